import { Button, Component, Effect, Image, List, Loader, Stack, Text, Title, View, fade, zoom } from '#uic';

/** An item that was won. It jumps into its place when its turn comes. */
export const ItemShow = () => (
  <Component width={134} height={134} pivot={[0.5, 0.5]}>
    <Stack name="GpShow" width={134} height={134} hidden>
      <Loader name="QuaIcon" src="CommonAtlas/PinZhi0" width={134} height={134} fill="stretch" />
      <Loader name="Icon" size={106} />
      <Image name="PieceShow" src="CommonAtlas/SuiPian" size={40} x={6} y={6} />
      <Text
        name="RbTxt"
        style="count"
        size={26}
        x={10}
        right={10}
        bottom={6}
        height={34}
        align="right"
        fit="shrink"
        single
      />
      <Effect name="UIEffectShow" x={67} y={67} />
    </Stack>
  </Component>
);

/** A gene that was won, with what it does. */
export const GeneShow = () => (
  <Component width={220} height={300} pivot={[0.5, 0.5]}>
    <Stack name="GpShow" width={220} height={300}>
      <Image skin="panelPlain" width={220} height={300} />
      <Image skin="boardBlue" x={12} y={12} width={196} height={168} />
      <Loader name="Bg" src="CommonAtlas/TuBiaoDi0" x={45} y={28} size={130} />
      <Loader name="Icon" x={60} y={43} size={100} />
      <Loader name="AttrIcon" x={16} y={16} size={54} />
      <Text
        name="Lv"
        style="level"
        size={24}
        x={100}
        y={142}
        width={100}
        height={34}
        align="right"
        fit="shrink"
        single
      />
      <Text name="AttrNum1" size={22} x={9} y={192} width={202} height={40} align="center" fit="shrink" single />
      <Text name="AttrNum2" size={22} x={9} y={238} width={202} height={40} align="center" fit="shrink" single />
    </Stack>
  </Component>
);

/** Code places the lists one under the other, as large as what they show. */
export const RewardGetView = () => (
  <View
    layout="stack"
    transitions={{
      show: { auto: true, tracks: [zoom('Head', 0.4, 1, { time: 0.4, ease: 'backOut' }), fade('Head', 0, 1)] },
    }}
  >
    <Effect name="Light" x={400} y={440} />
    <Component name="Head" x={150} y={380} width={500} height={120} touch={false} pivot={[0.5, 0.5]}>
      <Image src="RewardGet/XingXing" size={72} x={52} y={-18} angle={-18} pivot={[0.5, 0.5]} />
      <Image src="RewardGet/XingXing" size={72} x={376} y={-18} angle={18} pivot={[0.5, 0.5]} />
      <Image src="RewardGet/XingXing" size={100} x={200} y={-58} />
      <Title x={40} y={30} height={80}>
        {{ sc: '恭喜获得', en: 'Rewards!' }}
      </Title>
    </Component>
    <Component name="ButtonShow" x={0} right={0} y={0} bottom={0} opaque />
    <List
      name="GeneShowList"
      item={GeneShow}
      layout="flow"
      gap={[25, 20]}
      align="center"
      scroll="y"
      select="none"
      x={43}
      y={500}
      width={713}
      height={320}
    />
    <List
      name="ShowList"
      item={ItemShow}
      layout="flow"
      gap={[10, 10]}
      align="center"
      scroll="y"
      select="none"
      x={45}
      y={840}
      width={710}
      height={144}
    />
    <Button name="BtnContinue" kind="green" x={280} y={1100} hidden>
      {{ sc: '收 下', en: 'Collect' }}
    </Button>
  </View>
);
