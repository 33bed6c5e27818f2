/*
 * Lays out the strip of test buttons and the panel that one of them opens. The lists nest: the
 * panel's list holds a row per action, and each row holds a list of inputs beside its button. The
 * view classes ask for these nodes by name, so a name must change in both places.
 */
import { Button, Component, Field, Image, List, Row, Text, Use, View } from '#uic';

/**
 * The field limits which characters can be typed, not their order: 1-2 passes here and is read as
 * 0.
 */
export const BattleDebugParamItem = () => (
  <Component width={180} height={56} layout="row" gap={6} justify="end">
    <Text name="Text" style="lightSmall" align="right" grow room="词条id:" single />
    <Field name="Input" width={90} height={48} max={8} accept="[-0-9.]" />
  </Component>
);

/**
 * The height equals ROW in the panel's code, which multiplies it by the number of actions.
 */
export const BattleDebugGMItem = () => (
  <Component width={720} height={70} layout="row" gap={10} padding={[5, 12]}>
    <List name="ParamList" item={BattleDebugParamItem} layout="row" scroll="none" select="none" grow height={56} />
    <Button name="Btn" mini width={130} />
  </Component>
);

/**
 * Both heights of 560 and 490 hold until Fill fits them to the actions.
 */
export const BattleDebugPanel = () => (
  <Component width={740} height={560} opaque>
    <Image name="BG" skin="tip" width="100%" height={560} x={0} y={0} />
    <List name="List" item={BattleDebugGMItem} scroll="none" select="none" x={10} y={15} width={720} height={490} />
  </Component>
);

/** A strip along the lower edge, where the battle shows nothing. */
export const BattleDebugView = () => (
  <View layout="stack">
    <Use name="Panel" of={BattleDebugPanel} x={30} bottom={166} hidden />
    <Text name="SceneId" style="lightSmall" x={20} bottom={128} width={400} align="left" single />
    <Row x={10} right={10} bottom={66} height={58} gap={8} justify="center" alpha={0.8}>
      <Button name="HeroAttackBtn" kind="grey" mini>
        {{ sc: '英雄攻击', en: 'Heroes' }}
      </Button>
      <Button name="MonsterAttackBtn" kind="grey" mini>
        {{ sc: '怪物攻击', en: 'Monsters' }}
      </Button>
      <Button name="JumpBtn" kind="grey" mini>
        {{ sc: '跳过三消', en: 'Fight now' }}
      </Button>
      <Button name="OpenBtn" kind="grey" mini>
        {{ sc: '调试面板', en: 'Panel' }}
      </Button>
      <Button name="SaveBtn" kind="grey" mini>
        {{ sc: '提取存档', en: 'Save' }}
      </Button>
    </Row>
  </View>
);
