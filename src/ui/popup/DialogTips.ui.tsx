/*
 * Lays out two windows: a question with two buttons and an optional check box, and a plain help
 * text. The question holds a plain and a rich text node, of which its view fills one.
 */
import { Button, CheckBox, Close, Component, Meadow, Text, Title } from '#uic';
import { Dialog } from './dialog';

/**
 * The order of the `isToggle` pages matters, because the view picks them by index: 0 is `plain`, 1
 * is `day`, which shows the check box and its label. The buttons have no captions here, as the
 * view sets them each time.
 */
export const DialogTipsView = () => (
  <Dialog
    title={{ sc: '提 示', en: 'Notice' }}
    height={440}
    text="ContentShow"
    foot={196}
    controllers={{ isToggle: ['plain', 'day'] }}
  >
    <Text
      name="ContentRichtext"
      x={56}
      right={56}
      y={96}
      bottom={196}
      size={30}
      leading={10}
      align="center"
      fit="shrink"
      rich
    />
    <CheckBox name="Toggle" x={180} bottom={140} width={360} only={{ isToggle: 'day' }} />
    <Text
      name="ToggleText"
      style="note"
      size={24}
      x={240}
      bottom={140}
      width={300}
      height={48}
      align="left"
      fit="shrink"
      single
      only={{ isToggle: 'day' }}
    />
    <Button name="BtnCancel" kind="blue" x={112} bottom={40} width={216} />
    <Button name="BtnConfirm" x={392} bottom={40} width={216} />
  </Dialog>
);

/** Explains something; the text is as long as it has to be. */
export const HelpTipsView = () => (
  <Component width={700} height={400} opaque skin="panel">
    <Meadow />
    <Title name="Title" x={140} y={-20}>
      {{ sc: '说 明', en: 'Help' }}
    </Title>
    <Text
      name="Text"
      x={56}
      right={56}
      y={106}
      bottom={62}
      size={30}
      leading={12}
      align="left"
      valign="top"
      fit="shrink"
    />
    <Close name="CloseBtn" right={-14} y={-18} />
  </Component>
);
