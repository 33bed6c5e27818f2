import { Countdown, Image, List, Popup, Row } from '#uic';
import { questRow } from '../../ui/quest/parts';

export const TaskCell = questRow({ width: 648, rewards: 2 });

export const HorcruxesTaskView = () => (
  <Popup
    title={{ sc: '武器每周任务', en: 'Weekly Quests' }}
    width={720}
    height={1020}
    gap={14}
    padding={[76, 36, 40, 36]}
  >
    <Row width={280} height={52} skin="labelDark" justify="center">
      <Image sign="clock" size={40} />
      <Countdown name="timer" width={180} />
    </Row>
    <List name="List" item={TaskCell} gap={10} select="none" virtual grow />
  </Popup>
);
