import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { Item, type ItemRecord } from '../../core/model/Item';
import { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { weaponOfFragment } from '../../core/model/weaponRows';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UIEffectShow } from '../effect/UIEffectShow';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { type GridShape, gridSize } from './grid';
import { Reveal } from './Reveal';
import { RewardGetViewGeneShow } from './RewardGetViewGeneShow';
import { RewardGetViewShowItem } from './RewardGetViewShowItem';

export interface RewardGetParam {
  reward_data: readonly ItemRecord[];
  /** Called when the player has closed the popup. */
  call_back?: () => void;
  /** Prizes of a weapon draw: each piece of a weapon is shown with its weapon before the next prize comes. */
  is_turn_reward?: boolean;
}

/** The item type of genes. */
const GENE = 4;
const ITEMS: GridShape = { cell: 134, row: 144, width: 710, height: 450 };
/** Rays behind the title, and a burst of stars. */
const LIGHT = [1208105, 1208040];
/** Between the title, the genes, the items and the button. */
const GAP = 36;

/** What the player has just won, one thing after the other. */
@BaseView.registView
export class RewardGetView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'RewardGet',
    ViewName: 'RewardGetView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
    ShowAnim: true,
    NotHideAnim: true,
    IsNotice: true,
  };
  override readonly viewNode = nodes({
    Head: UiComponent,
    Light: UIEffectShow,
    BtnContinue: UiButton,
    ButtonShow: UiComponent,
    ShowList: UiList,
    GeneShowList: UiList,
  });
  override readonly extendsCfg = [
    { ResName: 'ItemShow', ExtendsClass: RewardGetViewShowItem },
    { ResName: 'GeneShow', ExtendsClass: RewardGetViewGeneShow },
  ];
  private param: RewardGetParam = { reward_data: [] };
  private items: ItemRecord[] = [];
  private reveal: Reveal | undefined;

  override InitData(param: RewardGetParam): void {
    this.param = param;
    const { BtnContinue, ButtonShow, ShowList, GeneShowList } = this.viewNode;
    BtnContinue.onClick(() => this.closeView());
    ButtonShow.onClick(() => {
      if (!param.is_turn_reward) this.reveal?.showAll();
    });
    for (const list of [ShowList, GeneShowList]) list.touchable = false;
    this.reveal = new Reveal(ShowList, {
      onEnd: () => this.shown(),
      onCard: (index, card, goOn) => this.cardShown(index, card, goOn),
    });
  }

  override InitUI(): void {
    const { BtnContinue, ShowList, GeneShowList } = this.viewNode;
    const isTurn = this.param.is_turn_reward ?? false;
    const genes = this.sort();
    const { items } = this;
    ShowList.itemRenderer = (index, card) => {
      if (!(card instanceof RewardGetViewShowItem)) return;
      card.SetData(items[index] ?? {});
      if (isTurn) card.TurnEff();
    };
    const size = gridSize(items.length, ITEMS);
    ShowList.setSize(size.width, size.height);
    ShowList.numItems = items.length;
    GeneShowList.itemRenderer = (index, card) => {
      if (card instanceof RewardGetViewGeneShow) card.SetData(index);
    };
    GeneShowList.setSize(...geneGrid(genes));
    GeneShowList.numItems = genes;
    BtnContinue.visible = items.length === 0;
  }

  override OpenCallBack(): void {
    for (const effect of LIGHT) this.viewNode.Light.PlayEff(effect);
    this.reveal?.start();
  }

  /** The lists stand one under the other, with the title above and the button below, in the middle of the screen. */
  override WindowSizeChange(): void {
    const { Head, Light, BtnContinue, ShowList, GeneShowList } = this.viewNode;
    const { width, height } = this.view;
    const parts = [Head, GeneShowList, ShowList, BtnContinue].filter(
      (part) => !(part instanceof UiList) || part.numItems > 0,
    );
    const heights = parts.map((part) =>
      part instanceof UiList ? Math.min(part.height, part.scrollPane?.contentHeight ?? 0) : part.height,
    );
    const top = (height - heights.reduce((sum, one) => sum + one + GAP, -GAP)) / 2;
    Light.setPosition(width / 2, top + Head.height / 2);
    let y = top;
    parts.forEach((part, i) => {
      part.setPosition((width - part.width) / 2, y);
      y += (heights[i] ?? 0) + GAP;
    });
  }

  override CloseCallBack(): void {
    this.reveal?.stop();
    this.param.call_back?.();
  }

  /** Genes that the bag has taken get cards of their own. Answers how many these are. */
  private sort(): number {
    const { reward_data } = this.param;
    const full = HeroData.Inst().IsGeneBagMax(false);
    const isGene = ({ itemId = 0 }: ItemRecord): boolean => !full && Item.GetItemType(itemId) === GENE;
    this.items = reward_data.filter((one) => !isGene(one));
    return reward_data.filter(isGene).reduce((sum, { num = 0 }) => sum + num, 0);
  }

  private cardShown(index: number, card: unknown, goOn: () => void): boolean {
    if (!this.param.is_turn_reward) return true;
    if (card instanceof RewardGetViewShowItem) card.TurnEff();
    const row = weaponOfFragment(this.items[index]?.itemId);
    if (!row) return true;
    const weapon = WeaponItemModel.Create(row.hero_id);
    Views.Inst().OpenView('HorcruxesGetWeaponView', { weapon, call_back: goOn });
    return false;
  }

  private shown(): void {
    const { BtnContinue, ButtonShow, ShowList, GeneShowList } = this.viewNode;
    BtnContinue.visible = true;
    for (const list of [ShowList, GeneShowList]) list.touchable = true;
    // From now on a tap beside the rewards closes the popup.
    ButtonShow.visible = false;
  }
}

const geneGrid = (count: number): [width: number, height: number] => [
  count < 3 ? 220 * count + 25 * (count - 1) : 713,
  Math.min(640, 320 * (Math.floor(count / 3) + 1)),
];
