/*
 * Layout of the tackle popup: the tool with its skins button, the bonus text, a board comparing
 * levels, the price and the upgrade button. FishToolView.ts fills the nodes and hides what a tool
 * at its highest level does not need.
 */
import { Button, Cell, Column, Effect, Image, Popup, Row, type Say, Stack, Text } from '#uic';
import { Bonus, NEXT, NOW, Price } from '../parts';

/**
 * GpLevel and GpMax overlap in one Stack: the first sets the current value beside the next, the
 * second shows the current value alone. GpPrice wraps the price so that icon and amount vanish
 * together.
 */
export const FishToolView = () => (
  <Popup title={{ sc: '渔具信息', en: 'Tackle' }} width={680} height={830} gap={16}>
    <Stack width={608} height={190}>
      <Cell name="CellShow" count={false} scale={1.4} pivot={[0.5, 0.5]} />
      <Effect name="UIEffectShow" />
      <Button name="BtnFashion" kind="purple" mini height={80} right={10}>
        {{ sc: '外观', en: 'Skins' }}
      </Button>
    </Stack>
    <Text name="NameShow" style="heading" width={600} height={44} fit="shrink" single />
    <Bonus name="DescShow" width={608} />
    <Column width={608} height={170} skin="board" gap={4} justify="center">
      <Text style="hint">{{ sc: '等级加成', en: 'Level bonus' }}</Text>
      <Stack width={580} height={100}>
        <Row name="GpLevel" gap={20}>
          <Step label={NOW} name="CurShow" />
          <Image sign="arrowNext" size={52} />
          <Step label={NEXT} name="NextShow" isBetter />
        </Row>
        <Row name="GpMax">
          <Step label={NOW} name="MaxShow" />
        </Row>
      </Stack>
    </Column>
    <Row name="GpPrice">
      <Price icon="PriceSp" amount="PriceShow" />
    </Row>
    <Button name="BtnUp" width={380} />
  </Popup>
);

/**
 * Declared below its user, which works because FishToolView's body runs after the module has been
 * evaluated; rendering it during loading would fail.
 */
const Step = ({ label, name, isBetter }: { label: Say; name: string; isBetter?: boolean }) => (
  <Column width={220} gap={2}>
    <Text style="body">{label}</Text>
    <Text name={name} style="heading" size={42} color={isBetter ? 'good' : 'ink'} width={200} height={54} single />
  </Column>
);
