import { type BehaveEvent, BehaveType } from './BehaveType';

/** A step of the battle's tutorial → what is reported when it begins. */
const BehaveTypeToGuide: Readonly<Record<number, BehaveEvent>> = {
  0: BehaveType.moveItemTutor,
  1: BehaveType.moveItemTutor,
  2: BehaveType.fourMatchTutor,
  3: BehaveType.fiveMatchTutor,
  4: BehaveType.moveOutTutor,
  5: BehaveType.matchTermTutor,
  6: BehaveType.stepLeftTutor,
  7: BehaveType.x2SpeedTutor,
};

/** Rounds finished in the tutorial battle → what is reported then. */
const BehaveTypeToGuideBattle: Readonly<Record<number, BehaveEvent>> = {
  1: BehaveType.battleToDay2,
  2: BehaveType.battleToDay3,
  3: BehaveType.battleToDay4,
  4: BehaveType.battleToDay5,
  5: BehaveType.battleToDay6,
  6: BehaveType.battleToDay7,
  7: BehaveType.battleToDay8,
  8: BehaveType.battleToDay9,
  9: BehaveType.battleToDay10,
};

export const ConstValue = {
  /** UI packages from which code makes components by name. */
  PKGNAME: { CommonItem: 'CommonItem', CommonWidgets: 'CommonWidgets' },
  /** UI packages that are loaded together before the main screens. */
  PoolPackNames: ['CommonBoard', 'CommonAtlas', 'CommonButton', 'CommonItem', 'CommonCurrency', 'CommonComboBox'],
  /** UI packages that are loaded first, before the login screen. */
  FirstShowPoolPackNames: ['CommonScreen', 'CommonWidgets', 'CommonFont', 'Audio'],
  /** In a UI effect, the node with the animation is named this and the effect's own name. */
  NameEffect: 'UItexiao_',
  /** Local storage of a few values per device, which are numbered. */
  LocalStrogeKey: { Game: 'GameValue', DeviceId: 0 },
  BehaveType,
  BehaveTypeToGuide,
  BehaveTypeToGuideBattle,
  UiBaseUserValue: {
    /** Up to this many likes, the game club asks the host for the likes again. */
    likeTime: 2,
    /** Kept for a permission that was refused: the next request offers the host's settings. */
    openSetting: 1,
  },
} as const;
