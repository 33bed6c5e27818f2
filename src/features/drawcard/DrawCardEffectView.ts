/*
 * Plays the show after a draw. InitData splits the cards into rows and waits for a tap; the tap
 * turns the page, and reveal then walks through the rows by timer while each HeroItemShow walks
 * through its own cards. When the last row is reached, the buttons appear. SetData prepares a card
 * while its front is still hidden, and Reveal relies on what it has set, so the order matters.
 */
import type { PB_ItemData } from '#proto';
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { ItemColor } from '../../core/enums/Items';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { Celebration } from '../../ui/reward/Celebration';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject, UNSEEN } from '../../uikit/UiObject';
import { askToDraw } from './askToDraw';
import { DrawButton } from './DrawButton';
import { DrawCardData } from './DrawCardData';
import { POOL_HERO, showPoolHero } from './poolHero';

const WATER_EFFECT = 1208136;
const POP_EFFECT = 1208026;
/** Seconds between two rows, and between two cards of a row. */
const ROW_PAUSE = 1.2;
/**
 * In a row of four the last card turns after 3 × 0.3 = 0.9 seconds, before the next row starts at
 * 1.2. A longer row or pause would make the rows overlap.
 */
const CARD_PAUSE = 0.3;
/** Where the rows of a ten-fold draw begin and end. The last one is empty: it is the pause before the buttons. */
const ROWS = [
  [0, 3],
  [3, 7],
  [7, 10],
  [10, 10],
] as const;
/** A card that is alone is shown larger. */
const SINGLE_SCALE = 1.7;
/** The time that a card takes to pop up. */
const POP = 0.36;

class HeroCell extends BaseItemCare {
  override readonly viewNode = nodes({
    ...POOL_HERO,
    Back: UiObject,
    GpShow: UiObject,
    Frame: EGLoader,
    Up: UiObject,
    Aura: UIEffectShow,
    Pop: UIEffectShow,
  });

  /**
   * An item without a hero row counts as green. Green cards have neither frame nor aura, blue ones
   * get the blue pair, and any other colour gets the remaining one.
   */
  override SetData({ itemId, num }: PB_ItemData): void {
    const { Frame, Up, Aura } = this.viewNode;
    const color: number = showPoolHero(this.viewNode, itemId, `x${num}`)?.hero_color ?? ItemColor.Green;
    Up.visible = DrawCardData.Inst()
      .GetJackpotUpCfg(1)
      .some((row) => row.itme_id === itemId);
    Frame.visible = color !== ItemColor.Green;
    if (!Frame.visible) return;
    UH.SpriteName(Frame, 'DrawCardEffect', color === ItemColor.Blue ? 'lan' : 'zi');
    Aura.PlayEff(color === ItemColor.Blue ? 1208137 : 1208138);
  }

  /**
   * The aura waits until the card has finished popping up; its effect was already chosen in
   * SetData. Up.visible also comes from there and decides whether the card gets the extra sound
   * and effect of a featured hero.
   */
  Reveal(): void {
    const { Back, GpShow, Up, Aura, Pop } = this.viewNode;
    AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangdan);
    Back.visible = false;
    GpShow.visible = true;
    Pop.PlayEff(POP_EFFECT);
    this.getTransition('pop')?.play();
    this.handleCollector.Add(RunTimerHandle.Create(() => (Aura.visible = true), POP));
    if (!Up.visible) return;
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
    Pop.PlayEff(1208019);
  }
}

class HeroItemShow extends BaseItemCare {
  override readonly viewNode = nodes({ List: UiList });

  override SetData(cards: readonly PB_ItemData[]): void {
    this.viewNode.List.SetData(cards);
    // The empty last row must take no height, or it would push the other rows off the middle of
    // the screen.
    if (cards.length === 0) this.height = 0;
  }

  /**
   * Turns one card and sets a timer for the next. The chain ends when there is no card at that
   * index, so an empty row stops at once.
   */
  Reveal(from = 0): void {
    const card = this.viewNode.List.itemAt(from);
    if (!(card instanceof HeroCell)) return;
    card.Reveal();
    this.handleCollector.Add(RunTimerHandle.Create(() => this.Reveal(from + 1), CARD_PAUSE));
  }
}

/** What a draw has brought: a pile of cards, and after a tap one hero after the other. */
@BaseView.registView
export class DrawCardEffectView extends Celebration {
  override readonly viewRegcfg = wholeScreen('DrawCardEffect');
  override readonly viewNode = nodes({
    bg: EGLoader,
    Water: UIEffectShow,
    BtnShow: UiComponent,
    List: UiList,
    GpShow: UiObject,
    BtnAgain: DrawButton,
    BtnDone: UiButton,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'HeroItemShow', ExtendsClass: HeroItemShow },
    { ResName: 'HeroCell', ExtendsClass: HeroCell },
    { ResName: 'ButtonAgain', ExtendsClass: DrawButton },
  ];

  override InitData({ reward_data: cards }: { reward_data: readonly PB_ItemData[] }): void {
    const { Water, BtnShow, List, BtnAgain, BtnDone, BtnClose } = this.viewNode;
    const isSingle = cards.length === 1;
    // Ten cards become rows of 3, 4, 3 and 0. A single card needs only the first range, as
    // slice(0, 3) stops at the end of the array.
    List.SetData((isSingle ? ROWS.slice(0, 1) : ROWS).map(([from, to]) => cards.slice(from, to)));
    List.setScale(isSingle ? SINGLE_SCALE : 1);
    Water.PlayEff(WATER_EFFECT);
    // Page 1 is "revealing", where BtnShow isn't shown, so a second tap can't start the rows
    // again.
    BtnShow.onClick(() => {
      this.view.setPage('ShowState', 1);
      AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangquanbu);
      this.play('deal');
      this.reveal(0);
    });
    // The number of cards stands for the kind of draw: 1 gives the price of one draw, any other
    // number the price of ten.
    BtnAgain.SetData(DrawCardData.Inst().GetCost(cards.length));
    // DrawCardCtrl sends no draw while this view is open, which is why askToDraw is given the
    // means to close it.
    BtnAgain.onClick(() => askToDraw(cards.length, () => this.closeView()));
    for (const button of [BtnDone, BtnClose]) button.onClick(() => this.closeView());
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/ui_bg/DrawCardEffectBg');
  }

  /**
   * For ten cards the rows start at 0, 1.2 and 2.4 seconds, and the empty one brings the buttons
   * at 3.6. For a single card the first row is also the last, so the buttons come together with
   * it.
   */
  private reveal(index: number): void {
    const { List, GpShow, BtnAgain } = this.viewNode;
    const row = List.itemAt(index);
    if (row instanceof HeroItemShow) row.Reveal();
    if (index + 1 < List.numItems) {
      this.after(ROW_PAUSE, () => this.reveal(index + 1));
      return;
    }
    GpShow.visible = true;
    // Many tap to hurry the cards.
    BtnAgain.ignoreTaps(UNSEEN.surprise);
  }
}
