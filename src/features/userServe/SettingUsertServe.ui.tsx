/*
 * Lays out two reading windows: one with a single long text, and one with tabs, a text and buttons
 * to refuse or agree. Both show their text as a virtual list of cells that hold a part each, so a
 * long document need not be one huge text node. The cells come from one shared function, while the
 * lists and buttons carry names for the code that fills them.
 */
import { Button, Component, Group, Image, List, Popup, RichText, Row, Stack, Text, Welcome } from '#uic';

/**
 * Shared by the cell, its text and both lists, so that lines break at the list's edge; a change
 * here moves them all together.
 */
const WIDE = 580;

/** A part of a long text; as high as its words. Each window has a cell of its own: it binds the cell's class itself. */
const words = () => (
  <Component width={WIDE} height={60}>
    <RichText name="Text" x={0} y={0} width={WIDE} height={60} size={30} leading={12} align="left" valign="top" />
  </Component>
);
export const WordCell = () => words();
export const WordCell2 = () => words();

/** A long text to read. */
export const SettingUsertServeView = () => (
  <Popup width={720} height={900} title={{ sc: '说 明', en: 'Read me' }}>
    <Welcome width={648} />
    <Row width="100%" grow skin="boardLight" padding={[22, 30]}>
      <List name="List" item={WordCell} width={WIDE} height="100%" gap={0} virtual />
    </Row>
  </Popup>
);

/**
 * The two backgrounds stand on the same bottom edge, 60 high when up and 68 when down, so the
 * chosen tab rises 8 above its neighbour. Two tabs fill TabList exactly: 286 + 18 + 286 = 590. A
 * third would not fit, and that list does not scroll.
 */
export const TabCell = () => (
  <Component kind="button" press="none" width={286} height={68} controllers={{ button: ['up', 'down'] }}>
    <Image skin="tab" width="100%" height={60} x={0} bottom={0} only={{ button: 'up' }} />
    <Image skin="tabOn" width="100%" height={68} x={0} bottom={0} only={{ button: 'down' }} />
    <Text
      name="title"
      style="tab"
      width="90%"
      height={48}
      bottom={8}
      align="center"
      fit="shrink"
      single
      on={{ button: { down: { color: 'white' } } }}
    />
  </Component>
);

/** The agreement and the privacy policy, and the player's answer to them. */
export const UserProtocolView = () => (
  <Popup width={720} height={1080} title={{ sc: '说 明', en: 'Read me' }} gap={0}>
    <Stack height={236} justify="start">
      <Welcome width={648} />
    </Stack>
    <List name="TabList" item={TabCell} width={590} height={68} layout="row" gap={18} select="single" scroll="none" />
    <Row name="TabBg" width="100%" height={10}>
      <Image skin="bandOrange" width="100%" height={10} />
    </Row>
    <Stack width="100%" grow>
      <Image name="TextBg" skin="boardLight" width="100%" height="100%" />
      <List name="List" item={WordCell2} width={WIDE} height="94%" gap={0} virtual />
    </Stack>
    <Group name="GpBtn" height={124} justify="end">
      <Row gap={36}>
        <Button name="BtnNo" kind="blue">
          {{ sc: '拒 绝', en: 'Refuse' }}
        </Button>
        <Button name="BtnYes" kind="green">
          {{ sc: '同 意', en: 'Agree' }}
        </Button>
      </Row>
    </Group>
  </Popup>
);
