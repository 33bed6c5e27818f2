import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { BattleActBtn } from './BattleActBtn';
import { BattleFreeBoxAnim } from './BattleFreeBoxAnim';
import { BattleFreeSpeedBtn } from './BattleFreeSpeedBtn';
import { BattleRountInfoItem } from './BattleRountInfoItem';
import { BattleSkillSelect } from './BattleSkillSelect';
import { MonsterDescItem } from './MonsterDescItem';

/** What the HUD is made of; its parts share it. */
export const battleNodes = () =>
  nodes({
    HarmRoot: UiComponent,
    SkillSelect: BattleSkillSelect,
    FlushBtn: UiButton,
    PauseBtn: UiButton,
    StepInfo: UiComponent,
    RoundNum: UiText,
    HpProgerssBar: UiProgressBar,
    HpNum: UiText,
    ExProgress: UiProgressBar,
    SkillGetTip: UiComponent,
    HpEffect: UIEffectShow,
    SubHpEffect: UIEffectShow,
    ExFillEffect: UIEffectShow,
    BGEffect: UIEffectShow,
    MonterDesc: MonsterDescItem,
    RoundInfo: BattleRountInfoItem,
    AddSpeedBtn: UiButton,
    HarmInfoBtn: UiButton,
    SpCellBtn: UiButton,
    RemainStepTip: UiComponent,
    FreeSpeedBtn: BattleFreeSpeedBtn,
    FreeBoxAnim: BattleFreeBoxAnim,
    ActApeedBtn: BattleActBtn,
    Mask: UiObject,
  });
export type BattleNodes = ReturnType<typeof battleNodes>;
