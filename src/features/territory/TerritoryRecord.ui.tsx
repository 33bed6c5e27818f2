/*
 * Lays out the record window, with a list of records and, in the same place, a note for when there
 * are none. The note starts hidden and the view decides on it when records arrive, so it does not
 * show while the answer is still on its way.
 */
import { Button, Component, Empty, Head, List, Popup, Stack, Text } from '#uic';

/**
 * The texts on the left end at 126 + 350 = 476, which keeps them 10 units clear of the column with
 * the time and the button.
 */
export const ItemShow = () => (
  <Component width={668} height={156} skin="row">
    <Head name="HeadShow" x={14} y={26} width={100} height={100} />
    <Text
      name="NameShow"
      style="heading"
      size={30}
      x={126}
      y={12}
      width={350}
      height={44}
      align="left"
      fit="shrink"
      single
    />
    <Text
      name="DescShow"
      style="body"
      size={24}
      x={126}
      y={56}
      width={350}
      height={84}
      align="left"
      valign="top"
      fit="shrink"
    />
    <Text
      name="TimeShow"
      style="note"
      size={24}
      x={486}
      y={12}
      width={166}
      height={36}
      align="center"
      fit="shrink"
      single
    />
    <Button name="BtnGo" x={486} y={56} width={166}>
      {{ sc: '前 往', en: 'Visit' }}
    </Button>
  </Component>
);

/**
 * Padding leaves 740 - 72 = 668 in width and 1060 - 120 = 940 in height, of which list and note
 * share 930.
 */
export const TerritoryRecordView = () => (
  <Popup title={{ sc: '记 录', en: 'Records' }} width={740} height={1060} padding={[76, 36, 44, 36]}>
    <Stack width={668} height={930}>
      <List name="ShowList" item={ItemShow} gap={10} width={668} height={930} select="none" virtual />
      <Empty name="GpEmpty" of="Territory/Records" hidden>
        {{ sc: '还没有发生什么，院子里静悄悄的', en: 'Nothing has happened yet. All quiet in the yard.' }}
      </Empty>
    </Stack>
  </Popup>
);
