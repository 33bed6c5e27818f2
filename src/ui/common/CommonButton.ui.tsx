/*
 * Builds the shared buttons from a few factories, each of which takes a colour or a sign and
 * returns a component. Large and small text buttons exist with and without an icon, and round ones
 * show just a sign. CheckBox stands apart: it is a button in check mode whose two pages swap the
 * empty sign for the ticked one.
 */
import { Component, Image, Loader, Row, Text } from '#uic';
import type { ButtonKind, SignName } from '../../../art/theme';

/**
 * The kind picks both the skin and the text style, so a new colour needs a `button…` entry in
 * each. The side padding leaves 240 - 2 × 18 = 204 for the title, and a longer one shrinks instead
 * of wrapping.
 */
const big = (kind: ButtonKind) => () => (
  <Component kind="button" width={240} height={84} skin={`button${kind}`} padding={[0, 18, 8, 18]}>
    <Text name="title" width="100%" height={56} style={`button${kind}`} align="center" fit="shrink" single />
  </Component>
);
/**
 * The title takes what the icon leaves: 240 - 2 × 16 - 54 - 6 = 148. The icon has no picture until
 * one is set.
 */
const bigIcon = (kind: ButtonKind) => () => (
  <Component kind="button" width={240} height={84} skin={`button${kind}`} layout="row" padding={[0, 16, 8, 16]} gap={6}>
    <Loader name="icon" size={54} />
    <Text name="title" grow height={56} style={`button${kind}`} align="center" fit="shrink" single />
  </Component>
);
/**
 * Uses the `mini…` skins and styles, a set separate from the large ones; the title gets 150 - 2 ×
 * 10 = 130.
 */
const mini = (kind: ButtonKind) => () => (
  <Component kind="button" width={150} height={58} skin={`mini${kind}`} padding={[0, 10, 5, 10]}>
    <Text name="title" width="100%" height={40} style={`mini${kind}`} align="center" fit="shrink" single />
  </Component>
);
/**
 * Only 150 - 2 × 10 - 38 - 4 = 88 remains for the title, so texts shrink here much sooner than in
 * the large form.
 */
const miniIcon = (kind: ButtonKind) => () => (
  <Component kind="button" width={150} height={58} skin={`mini${kind}`} layout="row" padding={[0, 10, 5, 10]} gap={4}>
    <Loader name="icon" size={38} />
    <Text name="title" grow height={40} style={`mini${kind}`} align="center" fit="shrink" single />
  </Component>
);

export const ButtonOrange = big('Orange');
export const ButtonGreen = big('Green');
export const ButtonBlue = big('Blue');
export const ButtonRed = big('Red');
export const ButtonPurple = big('Purple');
export const ButtonGrey = big('Grey');
export const ButtonOrangeIcon = bigIcon('Orange');
export const ButtonGreenIcon = bigIcon('Green');
export const ButtonBlueIcon = bigIcon('Blue');
export const ButtonRedIcon = bigIcon('Red');
export const ButtonPurpleIcon = bigIcon('Purple');
export const ButtonGreyIcon = bigIcon('Grey');

export const MiniOrange = mini('Orange');
export const MiniGreen = mini('Green');
export const MiniBlue = mini('Blue');
export const MiniRed = mini('Red');
export const MiniPurple = mini('Purple');
export const MiniGrey = mini('Grey');
export const MiniOrangeIcon = miniIcon('Orange');
export const MiniGreenIcon = miniIcon('Green');
export const MiniBlueIcon = miniIcon('Blue');
export const MiniRedIcon = miniIcon('Red');
export const MiniPurpleIcon = miniIcon('Purple');
export const MiniGreyIcon = miniIcon('Grey');

/**
 * The sign fills the whole square, so the size sets both the picture and the touch area. Without a
 * second argument it is 60, as for plus and minus.
 */
const round =
  (sign: SignName, size = 60) =>
  () => (
    <Component kind="button" width={size} height={size}>
      <Image sign={sign} size={size} />
    </Component>
  );
export const ButtonClose = round('close', 68);
export const ButtonBack = round('back', 76);
export const ButtonHelp = round('help', 52);
export const ButtonPlus = round('plus');
export const ButtonMinus = round('minus');
export const ButtonMax = round('max');
export const ButtonMin = round('min');

/** A box to tick, with what it is about. */
export const CheckBox = () => (
  <Component
    kind="button"
    mode="check"
    press="none"
    width={320}
    height={48}
    layout="row"
    gap={10}
    opaque
    controllers={{ button: ['up', 'down'] }}
  >
    <Row>
      <Image sign="check" size={44} only={{ button: 'up' }} />
      <Image sign="checkOn" size={44} only={{ button: 'down' }} float />
    </Row>
    <Text name="title" grow height={44} align="left" fit="shrink" single />
  </Component>
);
