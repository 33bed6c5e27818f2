import { Image, type Kids, Popup, type Say, Scenery, Text } from '#uic';

/** A small window: a picture, a sentence, and the button that is its child. */
export const Question = (props: { title: Say; picture: string; text: Say; children: Kids }) => (
  <Popup title={props.title} width={620} height={560} gap={18}>
    <Scenery width={548} height={210}>
      <Image src={props.picture} size={170} />
    </Scenery>
    <Text size={28} width={540} height={84} align="center" fit="shrink">
      {props.text}
    </Text>
    {props.children}
  </Popup>
);
