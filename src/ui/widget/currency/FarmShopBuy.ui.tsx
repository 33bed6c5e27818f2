/*
 * Lays out two purchase popups around one shared body: the item with its single price, the row
 * that sets the amount, what remains, and the total. Only the buttons at the bottom differ, and
 * they come in as children. Titles, button captions and the word before the total are fixed here;
 * the named texts and loaders stand empty until code fills them. The amount row takes 546 of the
 * popup's 640: four buttons of 80, the field of 170 and four gaps of 14.
 */
import { Button, Cell, Column, type Kids, Loader, Popup, Row, SignButton, Stack, Text } from '#uic';

/** Several of a thing at once: what it is, how many, and what they cost together. */
const Purchase = ({ children }: { children: Kids }) => (
  <Popup title={{ sc: '购 买', en: 'Buy' }} width={640} height={650} gap={18}>
    <Row width="100%" height={160} skin="row" padding={[0, 24]} gap={24} justify="start">
      <Cell name="ItemCell" />
      <Column grow align="start" gap={6}>
        <Text name="Name" style="heading" width={360} height={42} align="left" fit="shrink" single />
        <Text name="ItemNum" style="note" width={360} height={30} align="left" fit="shrink" single />
        <Row gap={8}>
          <Loader name="Icon1" size={38} />
          <Text name="Price" style="hint" width={200} align="left" single />
        </Row>
      </Column>
    </Row>
    <Row gap={14}>
      <SignButton name="BtnMin" sign="min" width={80} height={80} />
      <SignButton name="BtnSubtract" sign="minus" width={80} height={80} />
      <Stack width={170} height={76} skin="input">
        <Text name="BuyNum" style="heading" size={40} width={140} height={56} align="center" fit="shrink" single />
      </Stack>
      <SignButton name="BtnAdd" sign="plus" width={80} height={80} />
      <SignButton name="BtnMax" sign="max" width={80} height={80} />
    </Row>
    <Text name="RemainNum" style="note" width={500} height={30} align="center" fit="shrink" single />
    <Row gap={10} height={56}>
      <Text style="body">{{ sc: '总价：', en: 'Total:' }}</Text>
      <Loader name="Icon2" size={48} />
      <Text name="TotalPrice" style="heading" align="left" room="9999900" />
    </Row>
    {children}
  </Popup>
);

/**
 * Opened by name from the arena ticket's plus button, with the item, price and limit as its
 * parameter.
 */
export const ArenaItemBuyView = () => (
  <Purchase>
    <Button name="BtnConfirm">{{ sc: '确 定', en: 'Confirm' }}</Button>
  </Purchase>
);

/**
 * Adds a cancel button beside the confirm button.
 */
export const FarmShopBuyView = () => (
  <Purchase>
    <Row gap={30}>
      <Button name="BtnClose" kind="blue">
        {{ sc: '取 消', en: 'Cancel' }}
      </Button>
      <Button name="BtnConfirm">{{ sc: '确 定', en: 'Confirm' }}</Button>
    </Row>
  </Purchase>
);
