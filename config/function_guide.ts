/*
 * Scripts the guides as short lists of steps and flattens them into two tables: one names the
 * guides, the other has a row for every step. A step row finds its guide through `step_id` and its
 * place through `index`, so the order of steps in a list is the order of play. Controls and views
 * are plain strings that must match the names used by the screens; the type checker notices no
 * misspelling.
 */
import { FIRST_NEW_HERO } from './ids';
import { text } from './text';

/**
 * Guides over the screens: each step opens a view or waits for a tap on a control that a view has named.
 * A view that the server's answer opens comes during the next step, which must name it.
 */
export interface GuideTable {
  /**
   * `name` is a plain English label that doesn't go through `text`, unlike the arrow tips.
   */
  guide_list: { id: number; name: string }[];
  guide: {
    /**
     * The guide's id, shared by all of its steps; `index` tells them apart.
     */
    step_id: number;
    /**
     * Counts from 1 and starts again in each guide.
     */
    index: number;
    /** 1 opens a view, 2 waits for a tap. */
    step_type: number;
    /**
     * The view to open for type 1, the control to tap for type 2.
     */
    step_param_1: string;
    /** The one view that may open meanwhile. */
    step_param_2: string;
    /**
     * Alternates 1, 2, 1, 2 by position alone, so adding a step turns the arrows of all steps
     * after it.
     */
    arrow_dir: number;
    /**
     * Empty for a step that has no words, such as one that opens a view; no text is registered for
     * it.
     */
    arrow_tip: string;
  }[];
}

/**
 * In the order of the table's columns, then the tip in Chinese and English. Both stay empty
 * together, since the Chinese one alone decides whether there is a tip.
 */
type Step = readonly [type: number, what: string, view: string, sc: string, en: string];
/**
 * Goes into `step_type` unchanged, as does `TAP`, so both values must keep to what the table
 * promises.
 */
const OPEN = 1;
const TAP = 2;

/** Back to the home screen, where closing the offer starts the unlock notices, which a new role's login has left out. */
const HOMEWARD: readonly Step[] = [
  [TAP, 'MainMenuBtn3', 'MainView', '回去战斗吧', 'Back to the garden'],
  [OPEN, 'NewPackView', 'NewPackView', '', ''],
];

/**
 * Ids need not follow the order of the list: 5 stands before 4. They are part of the text keys, so
 * changing one also renames its tips. Guide 3 shows the rule for views that come late: the tap on
 * the summon button still names `HeroView`, and the step after it names `HeroActivateView`.
 */
const guides: readonly { id: number; name: string; steps: readonly Step[] }[] = [
  {
    id: 1,
    name: 'Upgrade a hero',
    steps: [
      [TAP, 'MainViewHero0', 'HeroInfoView', '打得好！来看看你的英雄', 'Well fought! Now meet your hero'],
      [TAP, 'HeroInfoViewBtnUp', 'HeroLevelUpView', '碎片够了，给它升一级！', 'You have the shards: give it a level!'],
      [TAP, 'HeroInfoLevelUpViewBtnContinue', 'HeroLevelUpView', '更强了！', 'Stronger already!'],
    ],
  },
  {
    id: 2,
    name: 'Open a box',
    steps: [
      [OPEN, 'ShopView', 'ShopView', '', ''],
      [TAP, 'ShopViewBoxBtnBox1', 'ShopTreasureBoxView', '英雄碎片都在宝箱里', 'More shards come from chests'],
      [TAP, 'ShopTreasureBoxViewBtnBuy', 'ShopTreasureBoxView', '用你的钥匙打开它！', 'You have a key. Open it!'],
    ],
  },
  {
    id: 3,
    name: 'A new hero',
    steps: [
      [TAP, 'MainMenuBtn4', 'HeroView', '碎片够唤醒一位新英雄了！', 'Enough shards for a new hero!'],
      [TAP, `HeroCard${FIRST_NEW_HERO}`, 'HeroView', '它在等你呢', 'This one has been waiting for you'],
      [TAP, `HeroSummon${FIRST_NEW_HERO}`, 'HeroView', '唤醒它！', 'Summon it!'],
      [TAP, 'HeroActivateViewBtnOnGo', 'HeroActivateView', '欢迎加入！', 'Welcome to the garden!'],
      [TAP, `HeroCard${FIRST_NEW_HERO}`, 'HeroView', '带它去战斗', 'Take it into battle'],
      [TAP, `HeroUse${FIRST_NEW_HERO}`, 'HeroView', '让它上阵', 'It joins your lineup'],
      [TAP, 'HeroPlace2', 'HeroView', '换下这一位，随时可以换回来', 'It takes this place. You can always change back'],
      ...HOMEWARD,
    ],
  },
  // In its place, for who has the hero already.
  { id: 5, name: 'Back to the fight', steps: HOMEWARD },
  {
    id: 4,
    name: 'Dig',
    steps: [[TAP, 'MiningPitItem3_3', 'MiningView', '敲开这一块', 'Break this one']],
  },
  {
    id: 6,
    name: 'Research',
    steps: [[TAP, 'InstituteUpBtn', 'InstituteView', '开始第一项研究', 'Start your first research']],
  },
  {
    id: 7,
    name: 'Territory',
    steps: [
      [TAP, 'TerritoryViewBtnRes3', 'TerritoryResView', '这里有资源', 'Something useful lies here'],
      [TAP, 'TerritoryResViewBtnGather', 'TerritoryResView', '派小车去拉', 'Send a cart for it'],
    ],
  },
  {
    id: 8,
    name: 'Carts',
    steps: [
      [TAP, 'TerritoryViewBtnCart', 'TerritoryCartView', '小车可以再买', 'You can have more carts'],
      [TAP, 'TerritoryCartViewBtnBuy', 'TerritoryCartView', '买一辆', 'Buy one'],
    ],
  },
  {
    id: 9,
    name: 'Neighbours',
    steps: [
      [TAP, 'TerritoryViewBtnNeighbour', 'TerritoryNeighbourView', '去邻居家看看', 'See the neighbors'],
      [TAP, 'TerritoryNeighbourViewBtnGo1', 'TerritoryView', '出发！', 'Off we go!'],
    ],
  },
  {
    id: 10,
    name: 'Place a hero',
    steps: [[TAP, 'BattleDefViewHeroBtn', 'BattleDefView', '从这里派英雄上场', 'Your heroes wait here']],
  },
  {
    id: 11,
    name: 'Choose a hero',
    steps: [
      [TAP, 'BattleDefViewHeroItem', 'BattleDefView', '把英雄放进花盆', 'Put a hero into a pot'],
      [TAP, 'BattleDefViewHeroItem', 'BattleDefGuideView', '再来一位', 'And one more'],
    ],
  },
  {
    id: 12,
    name: 'Start the defence',
    steps: [
      [TAP, 'BattleDefViewStartGameBtn', 'BattleDefView', '花盆放满后，从这里开始', 'Fill the pots, then start here'],
    ],
  },
  {
    id: 13,
    name: 'Arena',
    steps: [[TAP, 'ArenaMainViewArrayBtn', 'ArenaReadyView', '先布置阵容', 'Set up your lineup first']],
  },
  {
    id: 14,
    name: 'Arena heroes',
    steps: [
      [TAP, 'ArenaReadyHeroItem', 'ArenaReadyView', '选一位英雄', 'Choose a hero'],
      [TAP, 'ArenaReadyHeroItem', 'DragGuideView', '再来一位', 'And one more'],
    ],
  },
  {
    id: 15,
    name: 'Arena skills',
    steps: [
      [TAP, 'ArenaReadyHeroUpBtn', 'ArenaReadyView', '一键放满阵容', 'This fills the other places'],
      [TAP, 'ArenaReadyHeroOkBtn', 'ArenaReadyView', '锁定阵容', 'Lock your lineup'],
      [TAP, 'ArenaReadySkillTab', 'ArenaReadyView', '再选技能', 'Then choose skills'],
      [TAP, 'ArenaReadyClickSkill', 'ArenaReadyView', '看看这个技能', 'Look at this skill'],
      [TAP, 'ArenaReadySelectSkill', 'ArenaReadyView', '带上它', 'Take it along'],
      [
        TAP,
        'ArenaReadySkillOkBtn',
        'ArenaReadyView',
        '锁定技能，以后随时可以再改',
        'Lock them; you can add more later',
      ],
    ],
  },
  {
    id: 16,
    name: 'Arena match',
    steps: [[TAP, 'ArenaMainMatchBtn', 'ArenaMatching', '去找对手！', 'Find an opponent!']],
  },
];

/**
 * Tips are keyed by guide and step, so the shared homeward steps are registered once for each
 * guide that has them: the same words are `function_guide_3_8` at the end of guide 3 and
 * `function_guide_5_1` in guide 5. Inserting a step moves the keys of the later ones, and
 * translations stored by key must move along.
 */
export const function_guide: GuideTable = {
  guide_list: guides.map(({ id, name }) => ({ id, name })),
  guide: guides.flatMap(({ id, steps }) =>
    steps.map(([step_type, what, view, sc, en], i) => ({
      step_id: id,
      index: i + 1,
      step_type,
      step_param_1: what,
      step_param_2: view,
      arrow_dir: 1 + (i % 2),
      arrow_tip: sc === '' ? '' : text(`function_guide_${id}_${i + 1}`, sc, en),
    })),
  ),
};
