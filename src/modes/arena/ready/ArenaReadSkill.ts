/*
 * Lists the skills that the saved line-up may take along, grouped by hero, and lets the player
 * choose among them. Load reads the pool from ArenaData, builds the groups and marks the saved
 * choice; each group hands its skills, with the page's Lock, down to its cells. A cell writes the
 * choice into ArenaData, and the cells watch smdData there to show it. The page's counter and
 * details follow through FlushChoice, which the window calls when the choice changes. Locking the
 * page sends the chosen ids to the server.
 */
import type { CfgSkillData } from '../../../core/config/rows';
import { ArenaReq, MAX_IN_FIGHT_SKILL_COUNT } from '../../../core/enums/Arena';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { heroName, heroRow } from '../../../core/model/heroRows';
import { Highlight, highlighted } from '../../../core/text/highlight';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { BaseItem, BaseItemGBCare } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { type Nodes, nodes } from '../../../ui/view/nodes';
import { HeroSkillCell } from '../../../ui/widget/cell/HeroSkillCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import { Lock } from './Lock';

const PACK = 'ArenaReady';
/** A group's heading, and each line of so many skills. */
const HEAD = 70;
/**
 * A cell of 170 and the gap of 5 to the next line, as SkillGroup lays them out.
 */
const LINE = 175;
/**
 * Must equal the columns of SkillGroup's list, or the height of a group no longer fits its lines.
 */
const PER_LINE = 4;
/** The colour of the group of skills that belong to no hero. */
const COMMON = 2;
/** The guide's name for the button that takes the first skill along. */
const SELECT = 'ArenaReadySelectSkill';

const SKILL_NODES = { BG: EGLoader, Icon: EGLoader, Num: UiText };

/**
 * The frame's sprite is named by the prefix and the skill's colour: 'Qua' with colour 3 gives
 * 'Qua3'.
 */
function showSkill({ BG, Icon, Num }: Nodes<typeof SKILL_NODES>, skill: CfgSkillData, frame: string): void {
  UH.SpriteName(BG, PACK, `${frame}${skill.color}`);
  UH.SetIcon(Icon, skill.icon_res_id, ICON_TYPE.SKILL);
  UH.SetText(Num, skill.icon_num);
}

/** The skills that one hero brings; hero 0 has those of nobody. */
interface ArenaReadSkillGroupData {
  heroId: number;
  skillList: CfgSkillData[];
  /**
   * The page's own Lock, passed down so that a cell can ask it at the moment of a tap.
   */
  lock: Lock;
}

export class ArenaReadSkillItem extends BaseItemGBCare {
  override readonly viewNode = nodes({ ...SKILL_NODES, Chosen: UiObject, CtrlBtn1: UiButton, CtrlBtn2: UiButton });
  private shown: { skill: CfgSkillData; lock: Lock } | undefined;

  override InitData(): void {
    const { smdData } = ArenaData.Inst();
    // This picks the skill for the details panel; taking it along is left to the two buttons.
    this.onClick(() => (smdData.selectSkill = this.shown?.skill));
    this.viewNode.CtrlBtn1.onClick(() => this.choose(true));
    this.viewNode.CtrlBtn2.onClick(() => this.choose(false));
    // A skill with two sources has two cells.
    this.AddSmartDataCare(smdData, () => this.FlushChosen(), 'selectSkillList');
  }

  override SetData(shown: { skill: CfgSkillData; lock: Lock }): void {
    this.shown = shown;
    showSkill(this.viewNode, shown.skill, 'YuanQua');
    // The watcher reports changes of the choice, not a new skill in this cell, so the marks are
    // set here as well.
    this.FlushChosen();
  }

  get isChosen(): boolean {
    // Asks for the row object itself, not for its id, so the choice has to hold the very objects
    // that the cells show.
    return this.shown !== undefined && ArenaData.Inst().smdData.selectSkillList.has(this.shown.skill);
  }

  private choose(add: boolean): void {
    const { shown } = this;
    // A cell without a skill stops before it asks the lock, so the player gets no message then.
    if (shown && !shown.lock.refuses()) ArenaData.Inst().AddSelectSkill(shown.skill, add);
  }

  private FlushChosen(): void {
    const { Chosen, CtrlBtn1, CtrlBtn2 } = this.viewNode;
    const { isChosen } = this;
    // The two buttons lie on the same spot, so one is shown exactly when the other is not.
    Chosen.visible = CtrlBtn2.visible = isChosen;
    CtrlBtn1.visible = !isChosen;
  }
}

export class ArenaReadSkillGroup extends BaseItem {
  override readonly viewNode = nodes({ BG: EGLoader, Icon: EGLoader, Name: UiText, List: UiList });

  override SetData({ heroId, skillList, lock }: ArenaReadSkillGroupData): void {
    const { BG, Icon, Name, List } = this.viewNode;
    const hero = heroRow(heroId);
    // Five skills need two lines: 70 + 175 * 2 = 420. Four fit in one: 245.
    this.height = HEAD + LINE * Math.ceil(skillList.length / PER_LINE);
    List.SetData(skillList.map((skill) => ({ skill, lock })));
    // A group without a hero row takes the common colour, heading and icon.
    UH.SpriteName(BG, PACK, `SkillQua${hero?.hero_color ?? COMMON}`);
    UH.SetText(Name, hero ? heroName(hero) : Language.Arena.CommonSkills);
    if (hero) UH.SetIcon(Icon, heroId, ICON_TYPE.HEROSBIG);
    else UH.SpriteName(Icon, PACK, 'skill_icon');
  }
}

export class ArenaReadSkillInfo extends BaseItem {
  override readonly viewNode = nodes({ ...SKILL_NODES, Desc: UiText });

  override SetData(skill: CfgSkillData | undefined): void {
    // Without a skill the panel is hidden and keeps its old content until the next one.
    this.visible = skill !== undefined;
    if (!skill) return;
    showSkill(this.viewNode, skill, 'Qua');
    UH.SetText(this.viewNode.Desc, highlighted(HeroSkillCell.GetDesc(skill), Highlight.OnDark));
  }
}

/** The page on which the player chooses the skills that the saved line-up takes into a fight. */
export class ArenaReadSkill extends BaseItem {
  override readonly viewNode = nodes({
    GourpList: UiList,
    SkillInfo: ArenaReadSkillInfo,
    Hint: UiObject,
    SelectCount: UiText,
    OkBtn: UiButton,
  });
  /**
   * Made in onConstruct, because it needs the button. The window sets its first state, which also
   * gives the button its text.
   */
  lock!: Lock;
  /** The heroes whose skills are listed. */
  private listedFor = '';

  override onConstruct(): void {
    super.onConstruct();
    const { OkBtn, SelectCount } = this.viewNode;
    this.lock = new Lock(OkBtn);
    OkBtn.onClick(() => this.OnOkClick());
    GuideCtrl.Inst().AddGuideUi('ArenaReadySkillCount', SelectCount);
    GuideCtrl.Inst().AddGuideUi('ArenaReadySkillOkBtn', OkBtn);
  }

  /** Begins anew with what the server has saved. */
  Load(): void {
    const data = ArenaData.Inst();
    const heroes = data.GetSelfHeroNode();
    const groups = new Map<number, ArenaReadSkillGroupData>();
    // Kept as text for FollowLineUp; order and levels count, so the same heroes in another order
    // differ.
    this.listedFor = JSON.stringify(heroes);
    // Emptied first, so that nothing chosen for an earlier line-up stays; the saved skills are
    // added again in the loop.
    data.ClearSelectSkill();
    data.smdData.selectSkill = undefined;
    for (const skill of data.GetFightSkillPool(heroes)) {
      // A hero's first skill makes the group and later ones find it. A Map keeps the order of
      // insertion, so groups stand in the order in which the pool first names their heroes.
      const group = groups.get(skill.hero_id) ?? { heroId: skill.hero_id, skillList: [], lock: this.lock };
      groups.set(skill.hero_id, group);
      group.skillList.push(skill);
      // A saved skill that is not in the pool is not chosen again.
      if (data.GetSkillList().includes(skill.skill_id)) data.AddSelectSkill(skill, true);
    }
    // Highest colour first; the sort is stable, so equal colours keep the pool's order.
    for (const { skillList } of groups.values()) skillList.sort((a, b) => b.color - a.color);
    // Filled before the two calls below, since both look for the first cell in this list.
    this.viewNode.GourpList.SetData([...groups.values()]);
    this.FlushChoice();
    this.nameFirstCell();
  }

  /** The player may get here before the server has answered the locking of the line-up. */
  FollowLineUp(): void {
    // Loading drops choices that are not saved, so it is done only when the line-up differs from
    // the listed one.
    if (this.listedFor !== JSON.stringify(ArenaData.Inst().GetSelfHeroNode())) this.Load();
  }

  FlushChoice(): void {
    const { selectSkillList, selectSkill } = ArenaData.Inst().smdData;
    const { SelectCount, SkillInfo, Hint } = this.viewNode;
    UH.SetText(SelectCount, Format(Language.Arena.SkillCountText, selectSkillList.size, MAX_IN_FIGHT_SKILL_COUNT));
    SkillInfo.SetData(selectSkill);
    Hint.visible = selectSkill === undefined;
    // The button that the guide would point at has gone.
    if (this.firstCell?.isChosen) GuideCtrl.Inst().SkipNext(SELECT);
  }

  private OnOkClick(): void {
    // Turned first, so isOn below is the new state: locking sends the choice, unlocking sends
    // nothing.
    this.lock.set(!this.lock.isOn);
    const chosen = [...ArenaData.Inst().smdData.selectSkillList].map(({ skill_id }) => skill_id);
    if (this.lock.isOn) ArenaCtrl.Inst().SendReq(ArenaReq.SetSkill, chosen);
  }

  /**
   * Undefined while there is no first group or it has no cell; the callers then leave the guide
   * alone.
   */
  private get firstCell(): ArenaReadSkillItem | undefined {
    const group = this.viewNode.GourpList.itemAt(0);
    const cell = group instanceof ArenaReadSkillGroup ? group.viewNode.List.itemAt(0) : undefined;
    return cell instanceof ArenaReadSkillItem ? cell : undefined;
  }

  private nameFirstCell(): void {
    const cell = this.firstCell;
    if (!cell) return;
    const guide = GuideCtrl.Inst();
    guide.AddGuideUi('ArenaReadyClickSkill', cell);
    guide.AddGuideUi(SELECT, cell.viewNode.CtrlBtn1);
    guide.AddGuideUi('ArenaReadyCancelSkill', cell.viewNode.CtrlBtn2);
  }
}
