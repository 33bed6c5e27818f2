/*
 * Takes a box from closed to emptied. InitData picks the hero pieces and the gold out of the
 * rewards and sizes the list; OpenCallBack then waits for a tap or opens the box itself. From
 * open() on, a chain of timers turns up one card after another, until the last card or the skip
 * button leads to showAll, which offers the button to leave. The settings for the next box live in
 * NextBox, outside the window, so they can be set before it exists.
 */
import { Singleton } from '../../core/base/Singleton';
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { CommonId } from '../../core/enums/Items';
import { ShopConfig } from '../../core/enums/Shop';
import { Views } from '../../core/mod/Views';
import type { ItemRecord } from '../../core/model/Item';
import { Outside } from '../../core/model/Outside';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { isHeroPiece } from '../../ui/res/itemIcon';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { CommonBoard4, waitForLight } from '../../ui/widget/board/CommonBoard4';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { AssessScoreData } from './AssessScoreData';
import { HeroItemShow } from './HeroItemShow';

export interface RewardGetBoxParam {
  readonly reward_data: readonly ItemRecord[];
  /** For a box that nobody has announced: in place of the class's settings. */
  readonly boxType?: number;
  readonly needClickOpen?: boolean;
}

/** Sparkles around the closed box. */
const WAITING = 1208025;
/** Seconds until the first card, and between two. */
const PACE = 0.3;
/**
 * Three cards of 200 with gaps of 20 take 640 of the list's 680; a fourth would not fit.
 */
const PER_ROW = 3;
/**
 * A card's 250 and a gap of 10.
 */
const ROW_HEIGHT = 260;
/**
 * The list's height in the layout, for which the places of the title and the buttons are made.
 */
const MOST_HEIGHT = 900;
const SCROLL_STEPS = 10;

/**
 * Holds the settings behind the two static properties of RewardGetBoxView.
 */
class NextBox extends Singleton {
  boxType = 0;
  needClickOpen = true;
}

/** A box opens, and the pieces of heroes in it are turned up one by one. Of all else only its gold is shown. */
@BaseView.registView
export class RewardGetBoxView extends BaseView {
  /** How the next box looks, 0 to 6; set by whoever asks the server to open one. */
  static get boxType(): number {
    return NextBox.Inst().boxType;
  }

  static set boxType(type: number) {
    NextBox.Inst().boxType = type;
  }

  /** False: the next box, and only that one, opens without a tap. */
  static get needClickOpen(): boolean {
    return NextBox.Inst().needClickOpen;
  }

  static set needClickOpen(waits: boolean) {
    NextBox.Inst().needClickOpen = waits;
  }

  override readonly viewRegcfg = wholeScreen('RewardGetBox', 'RewardGetBoxView', {
    OpenAudio: AudioTag.HuoDeDaoJu,
    IsNotice: true,
  });
  override readonly viewNode = nodes({
    Board: CommonBoard4,
    Light: UIEffectShow,
    GpOpen: UiObject,
    Box: UiButton,
    BtnOpen: UiButton,
    BtnOpen2: UiButton,
    GpHead: UiObject,
    GpGold: UiObject,
    GoldNum: UiText,
    List: UiList,
    BtnSkip: UiButton,
    BtnContinue: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'HeroItemShow', ExtendsClass: HeroItemShow }];
  /**
   * Kept from InitData until open() shows it; 0 leaves the purse hidden.
   */
  private gold = 0;

  override InitData({ reward_data, boxType, needClickOpen }: RewardGetBoxParam): void {
    // With `??`, a box type of 0 and a `false` below count as given; only a missing value falls
    // back to the setting.
    RewardGetBoxView.boxType = boxType ?? RewardGetBoxView.boxType;
    RewardGetBoxView.needClickOpen = needClickOpen ?? RewardGetBoxView.needClickOpen;
    const { Box, BtnOpen, BtnOpen2, BtnSkip, BtnContinue, List } = this.viewNode;
    for (const button of [Box, BtnOpen, BtnOpen2]) button.onClick(() => this.open());
    BtnSkip.onClick(() => this.showAll());
    BtnContinue.onClick(() => this.closeView());
    UH.SpriteName(Box, 'RewardGetBox', `BaoXiang${RewardGetBoxView.boxType}`);

    const rewards = reward_data.map(({ itemId = 0, num = 0 }) => ({ item_id: itemId, num }));
    const pieces = rewards.filter(({ item_id }) => isHeroPiece(item_id));
    // Takes the first entry of gold and does not add up several.
    this.gold = rewards.find(({ item_id }) => item_id === CommonId.Gold)?.num ?? 0;
    // The player can't scroll while the cards are being turned up; showAll gives the touch back.
    List.touchable = false;
    // Four pieces need two rows: 2 × 260 + 100 = 620. From four rows on, 1140 is cut to 900 and
    // the list scrolls.
    List.height = Math.min(MOST_HEIGHT, ROW_HEIGHT * Math.ceil(pieces.length / PER_ROW) + 100);
    List.SetData(pieces);
    this.moveToMiddle();
  }

  override DoOpenWaitHandle(): void {
    waitForLight(this, this.viewNode.Board);
  }

  override OpenCallBack(): void {
    if (RewardGetBoxView.needClickOpen) this.viewNode.Light.PlayEff(WAITING);
    else this.open();
    // Reset only after it has been read above, so a `false` holds for a single box. The box type
    // stays as it is.
    RewardGetBoxView.needClickOpen = true;
  }

  override CloseCallBack(): void {
    // At most one of the two windows follows. When the level rose, the wish for a rating stays set
    // for a later moment.
    if (Outside.Inst().BoxLevelRose()) Views.Inst().OpenView('ShopBoxLevelUpView');
    else AssessScoreData.Inst().GameRatingViewShow();
    GuideCtrl.Inst().LeadOn();
  }

  /** The title and the buttons close in on a short list. */
  private moveToMiddle(): void {
    const { GpHead, GpGold, List, BtnSkip, BtnContinue } = this.viewNode;
    // For a list of 620, spare is 140: the list moves from 400 to 540 and ends at 1160, the
    // buttons go from 1330 to 1190, and the 30 between them stays. The shifts are added to the
    // present places, so a second call would move everything again.
    const spare = (MOST_HEIGHT - List.height) / 2;
    for (const part of [GpHead, GpGold, List]) part.y += spare;
    for (const button of [BtnSkip, BtnContinue]) button.y -= spare;
  }

  private open(): void {
    const { Light, GpOpen, GpHead, GpGold, GoldNum, BtnSkip } = this.viewNode;
    Light.StopEff(WAITING);
    Light.PlayEff(ShopConfig.BoxGetSpine[RewardGetBoxView.boxType]);
    // Takes the box and both of its buttons away together, so that it is opened once.
    GpOpen.visible = false;
    this.next(() => {
      GpHead.visible = BtnSkip.visible = true;
      GpGold.visible = this.gold > 0;
      UH.SetText(GoldNum, this.gold);
      this.turnUp(0);
    });
  }

  /**
   * Turns up one card and sets the timer for the next. The pause of 0.3 seconds is shorter than a
   * card's bounce of 0.36, so two cards overlap a little.
   */
  private turnUp(index: number): void {
    const { List } = this.viewNode;
    const card = List.itemAt(index);
    if (card instanceof HeroItemShow) {
      AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangdan);
      card.TurnUp();
    }
    // Scrolls after the last card of a row, but not of the first row: at index 5, 8, 11 and so on.
    if (index > PER_ROW && (index + 1) % PER_ROW === 0) List.scrollPane?.scrollDown(SCROLL_STEPS, true);
    // With no pieces, 0 + 1 < 0 is false, and showAll follows at once.
    if (index + 1 < List.numItems) this.next(() => this.turnUp(index + 1));
    else this.showAll();
  }

  private showAll(): void {
    const { List, BtnSkip, BtnContinue } = this.viewNode;
    // After a skip, a step is still due; left alone, it would turn up a card that already shows.
    this.handleCollector.KeyRemove('next');
    for (const card of List.items) if (card instanceof HeroItemShow) card.Show();
    List.touchable = BtnContinue.visible = true;
    BtnSkip.visible = false;
  }

  /**
   * Every step uses the same key, so showAll can cancel whichever one is waiting.
   */
  private next(step: () => void): void {
    this.handleCollector.KeyAdd('next', RunTimerHandle.Create(step, PACE, 1));
  }
}
