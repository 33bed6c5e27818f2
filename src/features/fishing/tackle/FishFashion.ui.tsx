/*
 * Layout of the skin popup: the angler on a board, the bonus text, the row of skins and the action
 * at the bottom. FishFashionView.ts fills the named nodes.
 */
import { Button, Cell, Column, Component, Image, List, Popup, Spine, Stack, Text } from '#uic';
import { Bonus, Price } from '../parts';

/**
 * The cell takes no clicks, so a tap reaches the button around it, which selects the skin.
 */
export const ButtonFashion = () => (
  <Component kind="button" width={136} height={136} opaque>
    <Cell name="CellShow" count={false} click={false} />
    <Image name="SelShow" skin="slotOn" size={134} />
  </Component>
);

/**
 * BtnWear and GpActive share one Stack, and the view shows one of them at a time. Price passes
 * CostSp and CostShow on as node names, which the view looks up like the others.
 */
export const FishFashionView = () => (
  <Popup title={{ sc: '外 观', en: 'Skins' }} width={700} height={1070} gap={14}>
    <Stack width={628} height={440} skin="boardBlue">
      <Image skin="barBlue" x={4} right={4} bottom={4} height={130} />
      <Spine name="Angler" x={334} y={96} scale={0.85} />
    </Stack>
    <Bonus name="DescShow" width={628} height={96} />
    <List name="ShowList" item={ButtonFashion} layout="flow" align="center" select="none" gap={14} height={140} />
    <Text style="body" size={24} color="inkSoft" width={628} height={34} align="center" fit="shrink" single>
      {{ sc: '更改渔具外观可获得渔具附带属性', en: 'A skin adds its bonus while you use it.' }}
    </Text>
    <Stack width={628} height={150}>
      <Button name="BtnWear" width={300} />
      <Column name="GpActive" gap={8}>
        <Price label={{ sc: '消耗：', en: 'Needs:' }} icon="CostSp" amount="CostShow" />
        <Button name="BtnActive" width={300}>
          {{ sc: '解锁外观', en: 'Activate' }}
        </Button>
      </Column>
    </Stack>
  </Popup>
);
