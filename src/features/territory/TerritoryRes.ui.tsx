/*
 * Lays out the window for choosing how many carts go to one resource. The tree holds names and
 * sizes but no behaviour: TerritoryResView finds nodes such as CurNum and BtnGather by name, fills
 * in their texts and binds the clicks, so a name changed here has to change there as well.
 * ItemShow is built from the shared Tug and set into the popup by Use.
 */
import { Button, Column, Component, Countdown, Image, Loader, Popup, Row, SignButton, Stack, Text, Use } from '#uic';
import { Tug } from './tug';

export { ButtonRes } from './tug';

/**
 * The tug stands in the middle, at 175 of 350. With no slope given, its two groups of carts centre
 * at 175 - 87 = 88 and 175 + 87 = 262, level with each other.
 */
export const ItemShow = () => (
  <Component width={350} height={130} touch={false} scale={1.4} pivot={[0.5, 0.5]}>
    <Image src="Territory/Rail" x={0} y={104} width={350} height={16} />
    <Tug at={[175, 70]} />
  </Component>
);

/**
 * EmptyNum and GpNum share one Stack because the view shows one or the other, depending on whether
 * a cart can be sent. BtnGather has no words here, since its label hangs on the same condition.
 */
export const TerritoryResView = () => (
  <Popup title={{ sc: '资 源', en: 'Resource' }} width={700} height={860} gap={16} padding={[76, 36, 44, 36]}>
    <Row width={628} height={140} skin="boardLight" padding={[0, 20]} gap={16}>
      <Loader name="IconSp" size={110} />
      <Column grow align="start" gap={2}>
        <Text name="ResName" style="heading" width={290} height={44} align="left" fit="shrink" single />
        <Text name="ResNum" style="hint" size={36} width={290} height={48} align="left" single />
      </Column>
      <Column width={150} gap={0}>
        <Image src="Territory/Cart1" size={72} />
        <Text name="CartNum" style="body" width={150} height={36} align="center" fit="shrink" single />
      </Column>
    </Row>
    <Stack width={628} height={290} skin="boardGreen">
      <Use name="ItemShow" of={ItemShow} x={139} y={46} scale={1.5} pivot={[0.5, 0.5]} />
      <Row name="GpTime" y={226} width={380} height={48} skin="labelDark" justify="center" gap={4}>
        <Image sign="clock" size={36} />
        <Countdown name="TimeShow" width={310} />
      </Row>
    </Stack>
    <Stack width={628} height={100}>
      <Row name="GpNum" gap={16}>
        <SignButton name="BtnMin" sign="min" width={80} height={80} />
        <SignButton name="BtnSub" sign="minus" width={80} height={80} />
        <Stack width={170} height={72} skin="input">
          <Text name="CurNum" style="heading" size={38} width={150} height={52} align="center" single />
        </Stack>
        <SignButton name="BtnAdd" sign="plus" width={80} height={80} />
        <SignButton name="BtnMax" sign="max" width={80} height={80} />
      </Row>
      <Text name="EmptyNum" style="bad" size={28} width={600} height={80} align="center">
        {{ sc: '没有空闲的小车了', en: 'All your carts are out.' }}
      </Text>
    </Stack>
    <Row height={40} gap={10}>
      <Text style="body">{{ sc: '空闲小车', en: 'Free carts:' }}</Text>
      <Text name="NumShow" style="hint" size={30} room="10/10" single />
    </Row>
    <Row width={560} justify="between">
      <Button name="BtnCart" kind="blue">
        {{ sc: '小 车', en: 'Carts' }}
      </Button>
      <Button name="BtnGather" />
    </Row>
  </Popup>
);
