import { ConstValue } from '../../core/enums/ConstValue';
import { PackageData } from '../../core/start/PackageData';
import type { Needs } from '../../ui/res/fetchAhead';
import { Fonts } from '../../uikit/text/Fonts';

const FIRST_HEROES = [1, 2, 3, 4];

/** Comes while the fonts do. */
export const loginScreen = (): Needs => ({
  packages: [...ConstValue.FirstShowPoolPackNames, 'Login'],
  pictures: [PackageData.Inst().getLogin_logo(), 'fx/rays'],
});

/** Comes while the player looks at the login: the home screen and the first battle, as a new player sees them. */
export const wayIn = (): Needs[] => [
  {
    packages: [...ConstValue.PoolPackNames, 'TopLayer', 'BreakLine'],
    figures: ['spine/duanxian/duanxian', ...FIRST_HEROES.map((id) => `spine/hero/${id}`)],
  },
  { packages: ['MainMenu', 'Main'], pictures: ['loader/main/YingXiongTian'] },
  // The hedge that closes before a battle.
  { figures: ['effect/ui/1208021'] },
  {
    documents: ['config/Main_1_auto'],
    packages: ['Guide', 'ZhanDouAudio', 'Battle', 'ArenaOther', 'BattleGuide'],
    figures: ['battle/BattleScene', 'actors/monster/150080'],
    pictures: [
      ...['adorn/garden1_up', 'adorn/garden1_down', 'cell/garden1_field', 'cell/garden1_road'].map(scene),
      ...['fx/pow', 'fx/hammer', 'zombie/head78'],
    ],
  },
  // Numbers of the fight.
  { canWait: true, pictures: ['Battle/GuangFont/0'] },
  // What adorns the home screen. It is built behind the login, but a new player sees it only after that battle.
  {
    canWait: true,
    figures: [
      'spine/zhujiemianshu/zhujiemianshu',
      ...FIRST_HEROES.map((id) => `spine/hero_main/${id}`),
      ...['yun01', 'zhubeijing_cao01', 'zhubeijing_cao02'].map((name) => `spine/zhubeijing/${name}`),
    ],
    pictures: [
      ...['main_fb/1', 'challenge_rule/10', 'head_icon/1', 'head/1', 'act/first_charge', 'task/type0'].map(icon),
      'Main/Lair',
    ],
  },
  // The cards that follow the first fight.
  { canWait: true, pictures: ['skill/1', 'skill/16', 'skill/31', 'skill/33'].map(icon) },
  { canWait: true, fonts: Fonts.I.next },
];

const icon = (name: string): string => `loader/icon/${name}`;
const scene = (name: string): string => `loader/scene/${name}`;
