/*
 * Fills the bubble about the day's bosses, with a picture, a description and up to two resistances
 * for each. `InitUI` turns the boss row's two ids into monster rows, hands them to the list and
 * sizes the background to match; each list item then draws its own monster.
 */
import { LH } from '../../core/text/LH';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { MainFBData } from '../mainline/MainFBData';
import type { MonsterRow } from '../mainline/MainFBTables';
import { MainViewChallengeAttrItem } from './MainViewChallenge';

/** Of the bubble around one boss, and what a second one adds. */
const HEIGHT = 216;
/**
 * The height of one `ItemShow` row, so two bosses come to 216 + 185 = 401.
 */
const MORE = 185;

class MainChallengeBossViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    SpineShow: UISpineShow,
    DescShow: UiText,
    AttrShow1: MainViewChallengeAttrItem,
    AttrShow2: MainViewChallengeAttrItem,
  });

  override SetData(monster: MonsterRow): void {
    super.SetData(monster);
    const { SpineShow, DescShow, AttrShow1, AttrShow2 } = this.viewNode;
    const resistances = MainFBData.Inst().GetMonsterDefType(monster);
    // There are just two slots: a monster with one resistance leaves the second hidden, and a
    // third resistance would not be shown.
    for (const [at, item] of [AttrShow1, AttrShow2].entries()) {
      const resistance = resistances[at];
      // Set both ways, so that a slot hidden for one monster comes back if the item is given
      // another.
      item.visible = resistance !== undefined;
      if (resistance) item.SetData(resistance);
    }
    UH.SetText(DescShow, LH.GetLangCfgStrById(monster.monster_word));
    SpineShow.LoadSpine(ResPath.Monster(monster.res_id));
  }
}

/** Tells of today's boss, or of both. */
@BaseView.registView
export class MainChallengeBossView extends BaseView {
  override readonly viewRegcfg = bubble('MainChallengeBoss', { OpenAudio: AudioTag.TanChuJieMian });
  override readonly viewNode = nodes({ BtnClose: UiComponent, bg: UiObject, List: UiList });
  override readonly extendsCfg = [
    { ResName: 'ItemShow', ExtendsClass: MainChallengeBossViewShowItem },
    { ResName: 'ItemAttr', ExtendsClass: MainViewChallengeAttrItem },
  ];

  override InitData(): void {
    this.viewNode.BtnClose.onClick(() => this.closeView());
    this.AddSmartDataCare(MainFBData.Inst().FlushData, () => this.InitUI(), 'FlushDailyChallengeInfo');
  }

  override InitUI(): void {
    const data = MainFBData.Inst();
    // With no boss for the day both ids fall back to 0, as does an id that the row leaves
    // undefined.
    const { monster_id1 = 0, monster_id2 = 0 } = data.CfgDailyChallengeDataChallengeBossInfo() ?? {};
    // An id that finds no monster adds nothing, so `bosses` holds 0 to 2 rows without gaps, and
    // the first id stays first.
    const bosses = [monster_id1, monster_id2].flatMap((id) => data.MonsterInfoById(id) ?? []);
    this.viewNode.List.SetData(bosses);
    // Set on each redraw, because a new day may change from two bosses to one. An empty list keeps
    // the height for one.
    this.viewNode.bg.height = HEIGHT + (bosses.length > 1 ? MORE : 0);
  }
}
