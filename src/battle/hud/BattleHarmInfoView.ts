/*
 * Keeps a panel of damage per hero up to date during a battle. The view watches attackValueRecord;
 * each change fetches the rows again, fits the panel's height to their number and hands them to
 * the list. A row sets the hero's picture and frame, then passes the same data on to its bar,
 * which shows the number and the share.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { HeroData } from '../../core/model/HeroData';
import { DataHelper } from '../../core/text/DataHelper';
import type { Vec } from '../../engine/geometry';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { UiComponent } from '../../uikit/UiComponent';
import { UiImage } from '../../uikit/UiImage';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { BattleData, type HarmInfo } from '../state/BattleData';

const PACK = 'BattleHarmInfo';
/** The bar of all damage, and that of a hero while there is none. */
const FULL = 260;
const LEAST = 34;
/**
 * ROW is the height of HeroInfo in the layout, and EDGES the 8 over and the 8 under the list.
 */
const ROW = 56;
const EDGES = 16;

export class BattleHarmInfoProgress extends BaseItem {
  override readonly viewNode = nodes({ bar: UiImage, icon: EGLoader });

  override SetData({ heroId, value, sumValue }: HarmInfo): void {
    UH.SetText(this, DataHelper.ConverNum(value));
    // The test keeps a sum of zero from being a divisor. A value of 50 out of 200 makes the bar
    // 260 * 50 / 200 = 65 wide. Once there is any damage, a hero without a share gets 0, not
    // LEAST.
    this.viewNode.bar.width = sumValue > 0 ? (FULL * value) / sumValue : LEAST;
    // A hero without a base entry gets Type1.
    UH.SpriteName(this.viewNode.icon, PACK, `Type${HeroData.Inst().GetHeroBaseCfg(heroId)?.hero_race ?? 1}`);
  }
}

export class BattleHarmInfoItem extends BaseItem {
  override readonly viewNode = nodes({ Qua: EGLoader, Icon: EGLoader, Progress: BattleHarmInfoProgress });

  override SetData(info: HarmInfo): void {
    super.SetData(info);
    const { Qua, Icon, Progress } = this.viewNode;
    const heroes = HeroData.Inst();
    const level = BattleData.Inst().GetHeroLevel(info.heroId);
    UH.SetIcon(Icon, heroes.GetHeroLevelCfg(info.heroId, level)?.res_id, ICON_TYPE.ROLE);
    // Here the fallback is 0, unlike the 1 of the bar's icon.
    UH.SpriteName(Qua, PACK, `Qua${heroes.GetHeroBaseCfg(info.heroId)?.hero_color ?? 0}`);
    Progress.SetData(info);
  }
}

/** Which hero deals how much damage, while the battle goes on. */
@BaseView.registView
export class BattleHarmInfoView extends BaseView {
  override readonly viewRegcfg = { UIPackName: PACK, ViewName: 'BattleHarmInfoView', LayerType: ViewLayer.Normal };
  override readonly viewNode = nodes({ Pos: UiObject, Info: UiComponent });
  override readonly extendsCfg = [
    { ResName: 'HeroInfo', ExtendsClass: BattleHarmInfoItem },
    { ResName: 'ProgressBar', ExtendsClass: BattleHarmInfoProgress },
  ];
  private readonly rows: HarmInfo[] = [];

  override InitData(param?: { pos: Vec }): void {
    // Opened without a position, the panel stays where the layout puts it.
    if (param) this.viewNode.Pos.setPosition(param.pos.x, param.pos.y);
    this.AddSmartDataCare(BattleData.Inst().battleInfo, () => this.FlushShow(), 'attackValueRecord');
  }

  override OpenCallBack(): void {
    // Fills the panel on opening, without waiting for a change in the record.
    this.FlushShow();
  }

  private FlushShow(): void {
    const list = this.viewNode.Info.getChild('List');
    const rows = BattleData.Inst().GetHarmInfoList(this.rows);
    // Two rows make 56 * 2 + 16 = 128; with none, only the 16 of the edges remain.
    this.viewNode.Info.height = ROW * rows.length + EDGES;
    if (list instanceof UiList) list.SetData(rows);
  }
}
