/*
 * Lays out the questionnaire popup: a text, a link in the shape of a button, the rewards and a
 * button to collect them. QuestionnaireView supplies the words, except for the note written here.
 */
import { Button, Component, Items, Line, Popup, Text, Welcome } from '#uic';

export const QuestionnaireView = () => (
  <Popup width={700} height={880} gap={14}>
    <Welcome width={628} />
    <Text name="ContentShow" style="body" size={28} width={628} height={80} align="center" fit="shrink" />
    <Component name="BtnLink" kind="button" width={628} height={84} skin="boardBlue" opaque>
      <Line name="title" style="link" size={30} width={590} />
    </Component>
    <Items name="RewardList" width={628} />
    <Line style="note" size={24} width={620}>
      {{ sc: '填完问卷，奖励就是你的。', en: 'The reward is yours once you have answered.' }}
    </Line>
    <Button name="BtnGet" />
  </Popup>
);
