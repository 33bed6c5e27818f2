import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BtnAwardBox, BtnSkin, ListAaward, PrizeItem } from './cells';
import { PASS_NODES, PassView } from './PassView';

export const PAIR_NODES = {
  ...PASS_NODES,
  ProgressShow: UiObject,
  NowadayLevel: UiText,
  BtnActivate: UiButton,
  BtnSkin,
};

const ROW = 208;
/** Every fifth row is a milestone. The list is taken to show four rows, whatever the screen. */
const MILESTONE = 5;
const IN_VIEW = 4;
const LAST_PREVIEW = 79;
/** Where the progress stands beside the button of the paid line, and where it does alone. */
const BESIDE = 31;
const ALONE = 231;

/** The screen of a pass with a free and a paid line, and boxes beyond its last row. Its package is a `PairScreen`. */
export abstract class PairPassView extends PassView {
  override readonly viewNode = nodes(PAIR_NODES);
  override readonly extendsCfg = [
    { ResName: 'ListAaward', ExtendsClass: ListAaward },
    { ResName: 'PrizeItem', ExtendsClass: PrizeItem },
    { ResName: 'BtnAwardBox', ExtendsClass: BtnAwardBox },
    { ResName: 'BtnSkin', ExtendsClass: BtnSkin },
  ];
  private progressX = BESIDE;

  /** What stands over the list: "Fish caught: 12". */
  protected abstract progressText(progress: number): string;
  /** What the milestone's button calls a row: "Depth 50". */
  protected abstract milestoneText(level: number): string;

  override InitData(): void {
    super.InitData();
    const { List, BtnSkin: milestone } = this.viewNode;
    List.itemProvider = (index) => (index < this.data.Terms.steps.length ? 'ListAaward' : 'BtnAwardBox');
    List.events.on('scroll', () => this.FlushMilestone());
    milestone.onClick(() => {
      const third = this.topRow() + 2;
      List.scrollPane?.scrollDown(MILESTONE - (third % MILESTONE), true);
    });
  }

  protected override FlushShow(): void {
    super.FlushShow();
    const { ProgressShow, NowadayLevel, BtnActivate } = this.viewNode;
    UH.SetText(NowadayLevel, this.progressText(this.data.Progress));
    this.sellLine(BtnActivate, 1);
    // By the difference: on a wider screen everything stands further right.
    const x = BtnActivate.visible ? BESIDE : ALONE;
    ProgressShow.x += x - this.progressX;
    this.progressX = x;
    this.FlushMilestone();
  }

  protected override entries(): readonly unknown[] {
    const { fetchEx, Terms } = this.data;
    const onTap = (): void => this.previewBox(Terms.extraBox ?? 0, fetchEx > 0, () => this.ctrl.SendFetchEx(), 0);
    return [...super.entries(), { count: fetchEx, onTap }];
  }

  /** The place of the row at the top of the list, from 1. */
  private topRow(): number {
    return Math.floor((this.viewNode.List.scrollPane?.posY ?? 0) / ROW) + 1;
  }

  private FlushMilestone(): void {
    const below = this.topRow() + IN_VIEW;
    const { steps } = this.data.Terms;
    const step = steps[MILESTONE * Math.ceil(below / MILESTONE) - 1] ?? steps.at(-1);
    const reward = step?.rewards[1];
    const { BtnSkin: milestone } = this.viewNode;
    milestone.visible = reward !== undefined && below < LAST_PREVIEW;
    if (step && reward) milestone.Show(this.milestoneText(step.level), reward);
  }
}
