/*
 * Lays out the daily challenge twice over: `Challenge` is the panel with banner, rules and quests,
 * and `EverydayChallengeView` is the popup that embeds it above the hero list and the start
 * button. The names given to the parts are what the view classes list in their `nodes`, so a part
 * renamed here has to be renamed there too. Nothing here holds state; the classes fill in the data
 * and attach the taps.
 */
import {
  Button,
  Column,
  Component,
  Image,
  Line,
  List,
  Loader,
  Popup,
  Row,
  SignButton,
  Spine,
  Stack,
  TimeLeft,
  Use,
} from '#uic';
import * as panel from './panel';

/**
 * Exported again under the panel's own name, since that is the `ResName` that `extendsCfg` pairs
 * with a class.
 */
export const ButtonChallengeReward = () => <panel.ButtonChallengeReward />;
export const ItemChallengeAttr = () => <panel.ItemChallengeAttr />;

/**
 * One rule's slot, with its place in the names: `rule(2)` gives `CellBg2` and `CellShow2`. The
 * icon lies over the button, so its touch is off to let the tap through to `CellBg`.
 */
const rule = (place: number) => (
  <Stack width={104} height={104}>
    <Component name={`CellBg${place}`} kind="button" width={104} height={104} opaque>
      <Image skin="slot" width={104} height={104} />
    </Component>
    <Loader name={`CellShow${place}`} size={78} touch={false} />
  </Stack>
);

/**
 * The parts add up to the fixed size: 390 + 16 + 184 makes the height of 590, and the boards of
 * 280 and 392 leave 16 of the width of 688 between them.
 */
export const Challenge = () => (
  <Component width={688} height={590} layout="column" gap={16}>
    <Stack width={688} height={390}>
      <Loader src="loader/icon/activity_combat/ChallengeBanner" width={688} height={390} fill="stretch" />
      <Spine name="Spine" x={344} y={200} scale={0.95} />
      <List
        name="AttrList"
        item={ItemChallengeAttr}
        x={18}
        y={72}
        width={104}
        height={270}
        gap={4}
        scroll="none"
        select="none"
      />
      <TimeLeft name="TimeShow" x={16} y={16} width={200} />
      <SignButton name="BtnTips" sign="help" width={80} height={80} right={14} y={14} />
      <Line name="RecordShow" style="gold" x={144} bottom={10} width={400} />
    </Stack>
    <Row width={688} justify="between">
      <Column width={280} height={184} skin="board" justify="center" gap={8}>
        <Line style="body" width={250}>
          {{ sc: '今日规则', en: 'Today’s rules' }}
        </Line>
        <Row gap={20}>
          {rule(1)}
          {rule(2)}
        </Row>
      </Column>
      <Column width={392} height={184} skin="board" justify="center" gap={12}>
        <Line style="body" width={360}>
          {{ sc: '今日任务', en: 'Quests' }}
        </Line>
        <Row gap={24}>
          {[1, 2, 3].map((slot) => (
            <Use name={`BtnReward${slot}`} of={ButtonChallengeReward} />
          ))}
        </Row>
      </Column>
    </Row>
  </Component>
);

/**
 * The side padding of 30 leaves 710 of the 770, enough for the panel's 688 and the hero list's
 * 698.
 */
export const EverydayChallengeView = () => (
  <Popup
    title={{ sc: '每日挑战', en: 'Daily Challenge' }}
    width={770}
    height={1180}
    gap={14}
    padding={[92, 30, 44, 30]}
  >
    <Use name="Content" of={Challenge} />
    <Line style="body" width={680}>
      {{ sc: '今天由这几位英雄出战', en: 'These heroes fight for you today' }}
    </Line>
    <List
      name="HeroList"
      item="CommonItem/HeroCell"
      layout="row"
      gap={6}
      scroll="none"
      select="none"
      clip={false}
      width={698}
      height={243}
    />
    <Button name="BtnStart" width={320} height={96} margin={[16, 0, 0, 0]}>
      {{ sc: '开始挑战', en: 'Fight' }}
    </Button>
  </Popup>
);
