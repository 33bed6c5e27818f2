/*
 * Lays out the pause dialog: a grid for the skills gathered, a legend that explains four marks,
 * and the buttons to give up or play on. SkillDesc is a bubble that starts hidden until code fills
 * it, places it and plays its show transition. The nodes with names are the ones code works with;
 * the legend has none, as its content is fixed.
 */
import {
  Button,
  Column,
  Component,
  Empty,
  fade,
  Image,
  List,
  Meadow,
  RichText,
  Row,
  Stack,
  Text,
  Title,
  Use,
  View,
  zoom,
} from '#uic';

/** What an entry does, beside its picture. A tap takes it away. */
export const SkillDesc = () => (
  <Component
    width={360}
    height={150}
    opaque
    pivot={[0, 0]}
    transitions={{ show: [zoom('', 0.6, 1, { time: 0.2, ease: 'backOut' }), fade('', 0, 1, { time: 0.12 })] }}
  >
    <Image skin="tip" width="100%" height="100%" />
    <RichText name="title" style="light" x={18} y={12} width={324} height={126} align="center" fit="shrink" />
  </Component>
);

/**
 * A line of the legend. Picture, gap and text take 44 + 12 + 500 = 556 of the row's 560, so a
 * wider picture needs a narrower text. The texts carry colour tags, which is why they go into a
 * RichText.
 */
const Mark = ({ src, children }: { src: string; children: { sc: string; en: string } }) => (
  <Row gap={12} width={560} justify="start">
    <Image src={src} size={44} />
    <RichText width={500} align="left" size={24}>
      {children}
    </RichText>
  </Row>
);

/**
 * The list and EmptyShow share one board, and code shows EmptyShow when there are no skills to
 * list. SkillDesc stands outside the column, directly in the view: there it takes no room from the
 * dialog and can be placed beside whichever entry was tapped.
 */
export const BattlePause = () => (
  <View layout="stack">
    <Column width={680} height={990} skin="panel" padding={[76, 34, 34, 34]} gap={18} justify="start">
      <Meadow />
      <Title y={-22} height={74}>
        {{ sc: '暂 停', en: 'Paused' }}
      </Title>
      <Text style="heading">{{ sc: '技能', en: 'Skills' }}</Text>
      <Stack width={612} height={470} skin="board">
        <List
          name="List"
          item="CommonItem/HeroSkillCellItem"
          layout="flow"
          columns={5}
          gap={8}
          padding={10}
          width={604}
          height={458}
          select="none"
          clip
        />
        <Empty name="EmptyShow" of="sign/star" hidden>
          {{ sc: '在战斗中选择的技能会显示在这里', en: 'Your skills will gather here' }}
        </Empty>
      </Stack>
      <Column gap={6} width={612} padding={[10, 0]} skin="boardLight">
        <Mark src="Battle/DunPai1">
          {{
            sc: '僵尸<color=#d8362b>抵抗</color>了这种攻击',
            en: 'The zombie <color=#d8362b>resists</color> this attack',
          }}
        </Mark>
        <Mark src="Battle/PoJia">
          {{ sc: '击中了僵尸的<color=#2f8a1f>弱点</color>', en: 'Hit its <color=#2f8a1f>weak point</color>' }}
        </Mark>
        <Mark src="Battle/ZhongJi">
          {{ sc: '<color=#e07a12>重击</color>，伤害翻倍', en: '<color=#e07a12>Heavy hit</color>: twice the damage' }}
        </Mark>
        <Mark src="Battle/BaoJi">
          {{ sc: '<color=#e07a12>暴击</color>，伤害大增', en: '<color=#e07a12>Critical hit</color>: much more damage' }}
        </Mark>
      </Column>
      <Row gap={40}>
        <Button name="BtnExit" kind="red" width={250}>
          {{ sc: '放弃战斗', en: 'Give up' }}
        </Button>
        <Button name="BtnContinue" kind="green" width={250}>
          {{ sc: '继续战斗', en: 'Play on' }}
        </Button>
      </Row>
    </Column>
    <Use name="SkillDesc" of={SkillDesc} hidden />
  </View>
);
