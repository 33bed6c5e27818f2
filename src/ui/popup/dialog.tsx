import { Component, fade, type Kids, Loader, type Say, Text, type UiNode, Use, zoom } from '#uic';

/** Where the words of a dialog begin, under the title. */
const TOP = 96;

interface DialogProps {
  title?: Say;
  height: number;
  /** The name of the text. It gets as much room as the dialog has, and code makes the dialog grow with it. */
  text: string;
  /** What stands under the text, counted from the lower edge. */
  foot: number;
  /** The view manager lets it spring up already. */
  moves?: boolean;
  children?: Kids;
  controllers?: Readonly<Record<string, readonly string[]>>;
}

const SPRING = {
  auto: true,
  tracks: [zoom('', 0.82, 1, { time: 0.24, ease: 'backOut' }), fade('', 0, 1, { time: 0.1 })],
} as const;

/** A small window around a text. Its children keep to the lower edge: give them `bottom`. */
export const Dialog = ({ title, height, text, foot, moves = false, children, ...props }: DialogProps): UiNode => (
  <Component width={720} height={height} pivot={[0.5, 0.5]} {...(!moves && { transitions: { SPRING } })} {...props}>
    {!moves && (
      <Loader src="loader/icon/hero_big/1" size={150} x={0} y={-112} angle={-10} pivot={[0.5, 0.5]} touch={false} />
    )}
    <Use
      name="Board"
      of="CommonBoard/CommonBoard3"
      x={0}
      right={0}
      y={0}
      bottom={0}
      {...(title !== undefined && { title })}
    />
    <Text name={text} x={56} right={56} y={TOP} bottom={foot} size={30} leading={10} align="center" fit="shrink" />
    {children}
  </Component>
);
