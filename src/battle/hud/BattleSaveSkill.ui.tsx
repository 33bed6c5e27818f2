/*
 * Lays out the wheel that draws a skill, with the button that starts it and the nodes that show
 * the result. The list is virtual and loops, so a few entries can pass by again and again.
 * SkillItem and SkillDesc begin transparent and appear through show_skill, which code plays once
 * the wheel has stopped.
 */
import {
  Button,
  Component,
  Effect,
  fade,
  Image,
  List,
  Loader,
  RichText,
  sound,
  Spine,
  Stack,
  Title,
  Use,
  View,
  zoom,
} from '#uic';

/** An entry on the wheel. */
export const SaveSkillItem = () => (
  <Component width={148} height={180} touch={false}>
    <Use name="SkillCell" of="CommonItem/HeroSkillCellItem" width={120} height={120} x={14} y={30} pivot={[0.5, 0.5]} />
  </Component>
);

/**
 * The list is 1332 wide, room for nine entries of 148, and from x -266 its middle falls on 400,
 * the middle of the stage; the rowOn frame is centred there too. In show_skill the last fade of
 * SkillDesc goes from 1 to 1 and changes nothing to see: it makes the transition last until 3.4,
 * and code closes the view at its end.
 */
export const BattleSaveSkillView = () => (
  <View
    layout="stack"
    transitions={{
      show_skill: [
        sound('audio/huodedaoju'),
        zoom('SkillItem', 0.2, 1.5, { time: 0.5, ease: 'backOut' }),
        fade('SkillItem', 0, 1, { time: 0.15 }),
        fade('SkillDesc', 0, 1, { at: 0.3, time: 0.3 }),
        fade('SkillDesc', 1, 1, { at: 3.4, time: 0 }),
      ],
    }}
  >
    <Use name="Board" of="CommonBoard/CommonBoard4" x={0} right={0} y={0} bottom={0} />
    <Loader name="ZheZhao" x={0} right={0} y={0} bottom={0} fill="cover" touch={false} />
    <Image name="bg" skin="wood" x={-40} right={-40} height={220} />
    <Stack width={800} height={1600}>
      <Title width={520} height={84} x={140} y={520}>
        {{ sc: '保留技能', en: 'Keep a Skill' }}
      </Title>
      <Loader src="loader/icon/hero_big/1" size={240} x={280} y={280} touch={false} />
      <Image skin="rowOn" width={176} height={200} x={312} y={700} />
      <List
        name="List"
        item={SaveSkillItem}
        layout="row"
        width={1332}
        height={180}
        x={-266}
        y={710}
        scroll="x"
        select="none"
        virtual
        loop
      />
      <Effect name="EndEffect" x={400} y={800} />
      <Effect name="GuangEffect" x={400} y={800} />
      <Spine name="SkillEffect" x={400} y={1110} />
      <Use name="SkillItem" of="CommonItem/HeroSkillCellItem" x={345} y={1055} pivot={[0.5, 0.5]} alpha={0} />
      <RichText
        name="SkillDesc"
        style="light"
        size={32}
        x={80}
        width={640}
        y={1210}
        height={120}
        align="center"
        fit="shrink"
        alpha={0}
      />
      <Button name="PlayBtn" kind="green" width={300} x={250} y={1040}>
        {{ sc: '开 始', en: 'Spin!' }}
      </Button>
    </Stack>
  </View>
);
