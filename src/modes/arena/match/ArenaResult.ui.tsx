/*
 * Lays out the popup that ends a quick fight: the outcome on top, then the two players, the points
 * and the rewards. Everything that differs between victory and defeat hangs on the result
 * controller, so the view code sets a single page and need not touch pictures or titles.
 */
import { Button, Column, Component, Image, List, Meadow, Row, Stack, Text, Title, Use } from '#uic';
import { Player } from '../parts';

/**
 * Makes the player card a component of this package as well, so that the view can bind ArenaPlayer
 * to it.
 */
export { Player };

/**
 * The order of the pages matters: the view passes Number(isWin), so 0 must be lost and 1 won. The
 * points have the good colour by default, and only the lost page overrides it.
 */
export const ArenaResultView = () => (
  <Component width={800} height={1600} controllers={{ result: ['lost', 'won'] }}>
    <Component width={760} height={620} y={560} skin="panel" opaque>
      <Meadow />
    </Component>
    <Image src="BattleFinish/Ying" y={316} only={{ result: 'won' }} />
    <Image src="BattleFinish/Shu" y={316} only={{ result: 'lost' }} />
    <Title y={520} height={84} only={{ result: 'won' }}>
      {{ sc: '胜 利', en: 'Victory!' }}
    </Title>
    <Title y={520} height={84} skin="bandNight" only={{ result: 'lost' }}>
      {{ sc: '失 败', en: 'Defeat' }}
    </Title>
    <Column y={630} width={720} gap={20}>
      <Row gap={8}>
        <Stack width={350} height={130} skin="boardBlue">
          <Use name="Left" of={Player} />
        </Stack>
        <Stack width={350} height={130} skin="boardLight">
          <Use name="Right" of={Player} />
        </Stack>
      </Row>
      <Row gap={14} height={70}>
        <Text style="heading">{{ sc: '积分', en: 'Points' }}</Text>
        <Text
          name="Value1"
          style="heading"
          size={52}
          color="good"
          room="+99"
          single
          on={{ result: { lost: { color: 'bad' } } }}
        />
      </Row>
      <List
        name="List"
        item="CommonItem/ItemCell"
        layout="row"
        gap={16}
        align="center"
        width={680}
        height={120}
        scroll="none"
        select="none"
      />
      <Button name="OkBtn" width={280} height={92} margin={[20, 0, 0, 0]}>
        {{ sc: '确 定', en: 'OK' }}
      </Button>
    </Column>
  </Component>
);
