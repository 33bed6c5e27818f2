/*
 * Binds the child names of the HUD to the classes that its code expects, on top of those in
 * ENTRY_NODES. These are spread first, so a key repeated below would replace the shared one.
 */
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BattleActBtn } from './BattleActBtn';
import { BattleFreeBoxAnim } from './BattleFreeBoxAnim';
import { BattleFreeSpeedBtn } from './BattleFreeSpeedBtn';
import { BattleRountInfoItem } from './BattleRountInfoItem';
import { ENTRY_NODES } from './EntryHud';
import { MonsterDescItem } from './MonsterDescItem';

/** What the HUD is made of; its parts share it. */
export const battleNodes = () =>
  nodes({
    ...ENTRY_NODES,
    RoundMax: UiText,
    StepInfo: UiComponent,
    MonterDesc: MonsterDescItem,
    RoundInfo: BattleRountInfoItem,
    SpCellBtn: UiButton,
    RemainStepTip: UiComponent,
    FreeSpeedBtn: BattleFreeSpeedBtn,
    FreeBoxAnim: BattleFreeBoxAnim,
    ActApeedBtn: BattleActBtn,
    Mask: UiObject,
  });
/**
 * Derived from the function, so a node added there is at once known to MonsterTips and
 * SpeedOffers, which take this type.
 */
export type BattleNodes = ReturnType<typeof battleNodes>;
