/*
 * Lays out the popup that offers a present for a home screen shortcut: a welcome, a sentence, a
 * row of rewards and one button. The button has no words here, because AddDesktopView chooses them
 * by state.
 */
import { Button, Cell, Component, Image, Line, List, Popup, Stack, Text, Welcome } from '#uic';

/**
 * The tick takes no touches of its own. Its x of 27 plus half its size, 38, gives 65, the middle
 * of the 130 wide item.
 */
export const ShowItem = () => (
  <Component width={130} height={164}>
    <Cell name="Cell" count={false} x={5} y={0} />
    <Image name="Got" sign="tick" size={76} x={27} y={22} touch={false} />
    <Line name="NumShow" style="body" size={28} x={0} y={122} width={130} />
  </Component>
);

export const AddDesktopView = () => (
  <Popup title={{ sc: '添加到桌面', en: 'Home Screen' }} width={700} height={790}>
    <Welcome width={628} />
    <Text style="body" size={28} width={628} height={80} align="center" fit="shrink">
      {{
        sc: '把花园添加到桌面，马上送你一份礼物',
        en: 'Put the garden on your home screen, and get a present at once.',
      }}
    </Text>

    <Stack width={628} height={200} skin="board">
      <List
        name="List"
        item={ShowItem}
        layout="row"
        gap={20}
        align="center"
        scroll="none"
        select="none"
        width={600}
        height={164}
      />
    </Stack>
    <Button name="BtnAdd" width={420} />
  </Popup>
);
