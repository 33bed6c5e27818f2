import { Image, type Kids, Popup, type Say, Stack, Text } from '#uic';

/** A small window: a picture, a sentence, and the button that is its child. */
export const Question = (props: { title: Say; picture: string; text: Say; children: Kids }) => (
  <Popup title={props.title} width={620} height={560} gap={18}>
    <Stack width={548} height={210} skin="boardBlue">
      <Image src={props.picture} size={170} />
    </Stack>
    <Text size={28} width={540} height={84} align="center" fit="shrink">
      {props.text}
    </Text>
    {props.children}
  </Popup>
);
