import {
  Column,
  type Common,
  Component,
  Countdown,
  Currency,
  Row,
  type Say,
  SignButton,
  Spine,
  Stack,
  Text,
  Use,
} from '#uic';

// What the screens of the events are made of. A package exports the components that it uses.

export const TimeLeft = ({ width = 400, ...place }: Common & { width?: number }) => (
  <Stack name="GpTime" width={width} height={46} skin="purse" {...place}>
    <Countdown name="timer" width={width - 20} />
  </Stack>
);

/** The head of a screen: its moving picture `Figure`, its `Title`, a line about it, and the time that is left. */
export const Banner = ({ title, about, height = 290 }: { title?: Say; about: Say; height?: number }) => (
  <Stack width={800} height={height}>
    <Spine name="Figure" x={176} y={height / 2} scale={height / 300} />
    <Column x={340} width={440} height={height} gap={10} justify="center">
      <Text name="Title" style="huge" size={54} width={440} height={76} fit="shrink" single>
        {title}
      </Text>
      <Text style="light" width={430} height={72} align="center" fit="shrink">
        {about}
      </Text>
      <TimeLeft />
    </Column>
  </Stack>
);

export const Purse = () => (
  <Row width={760} height={64} justify="end" gap={24}>
    <Currency name="Currency1" />
    <Currency name="Currency2" />
    <Currency name="Currency3" />
  </Row>
);

export const Back = () => <SignButton name="BtnClose" sign="back" width={92} height={92} x={25} bottom={20} />;

/** The light of a gain behind a whole screen; code waits for it with `waitForLight`. */
export const Light = () => (
  <>
    <Component x={0} right={0} y={0} bottom={0} opaque />
    <Use name="Board" of="CommonBoard/CommonBoard4" x={0} right={0} y={0} bottom={0} />
  </>
);
