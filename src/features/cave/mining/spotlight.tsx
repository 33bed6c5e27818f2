import { Button, Effect, type Kids, Stack, Text, Title, View, type Words } from '#uic';

/** One thing in rays of light over the darkened screen, with a line about it and a button that closes. */
export const Spotlight = ({
  title,
  text,
  button,
  children,
}: {
  title: Words;
  text: string;
  button: Words;
  children: Kids;
}) => (
  <View justify="center" gap={24}>
    <Stack width={800} height={440} overflow>
      <Effect name="Effect2" x={400} y={290} />
      <Effect name="Effect1" x={400} y={290} />
      <Title width={480} height={84} y={0}>
        {title}
      </Title>
      <Stack width={240} height={240} y={170}>
        {children}
      </Stack>
    </Stack>
    <Stack width={700} height={120} skin="tip">
      <Text name={text} style="lightBig" size={34} width={660} height={104} align="center" fit="shrink" />
    </Stack>
    <Button name="OkBtn">{button}</Button>
  </View>
);
