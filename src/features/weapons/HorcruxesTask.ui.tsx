/*
 * Lays out the weekly quests under a countdown. Rows are 648 wide: the popup's 720 less 36 of
 * padding on both sides.
 */
import { List, Popup, TimeLeft } from '#uic';
import { questRow } from '../../ui/quest/parts';

export const TaskCell = questRow({ width: 648, rewards: 2 });

export const HorcruxesTaskView = () => (
  <Popup
    title={{ sc: '武器每周任务', en: 'Weapon Quests' }}
    width={720}
    height={1020}
    gap={14}
    padding={[76, 36, 40, 36]}
  >
    <TimeLeft width={280} />
    <List name="List" item={TaskCell} gap={10} select="none" virtual grow />
  </Popup>
);
