/*
 * Lays out the testers' panel: a folding column with a free input and the list of commands, and
 * the toggle outside it so that folding does not hide it. The child names are those that the
 * classes in GMCmdItem.ts look up, so rename both together.
 */
import { Button, Column, Component, Field, Line, List, Row, Use } from '#uic';

export const GMParamItem = () => (
  <Component width={166} height={84} layout="column" gap={0}>
    <Line name="Label" style="fine" width={166} />
    <Field name="Input" width={166} height={52} size={22} max={40} />
  </Component>
);

/**
 * The three fields match the three `Param` slots of the class. Button, fields and gaps take 196 +
 * 3 * 166 + 3 * 8 = 718 of the 720.
 */
export const GMItem = () => (
  <Component width={720} height={92} layout="row" gap={8}>
    <Button name="Btn" mini kind="blue" width={196} height={72} />
    {[0, 1, 2].map((at) => (
      <Use name={`Param${at}`} of={GMParamItem} />
    ))}
  </Component>
);

/** The small button stays in sight for testers; it unfolds the rest. */
export const GMCmdItem = () => (
  <Component width={800} height={1100}>
    <Column name="Panel" x={24} y={60} width={752} height={1040} gap={12} padding={16}>
      <Component x={0} right={0} y={0} bottom={0} skin="tip" opaque />
      <Row gap={8}>
        <Field name="Input" width={404} max={100} prompt="additem:40000 100" />
        <Button name="BtnSend" mini kind="green">
          {{ sc: '发送', en: 'Send' }}
        </Button>
        <Button name="BtnTest" mini kind="grey">
          {{ sc: '测试', en: 'Test' }}
        </Button>
      </Row>
      <List name="List" item={GMItem} width={720} gap={4} select="none" grow />
    </Column>
    <Button name="BtnToggle" mini kind="grey" width={90} height={52} x={355} y={0} alpha={0.75}>
      GM
    </Button>
  </Component>
);
