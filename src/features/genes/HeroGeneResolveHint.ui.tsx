/*
 * Lays out a confirming dialog whose `ResolveHintState` controller has two pages, one for what is
 * gained and one for what is paid, with the amount held below.
 */
import { Button, Popup, Row, Stack, Text, Use } from '#uic';
import { Material } from './geneParts';

export const MaterialItem = () => <Material />;

/**
 * On `gains` the material stands alone at x 189; on `costs` it moves to 84 to make room for the
 * gold at 294.
 */
export const HeroGeneResolveHintView = () => (
  <Popup frame="plain" width={620} height={430} gap={22} controllers={{ ResolveHintState: ['gains', 'costs'] }}>
    <Stack width={548} height={110} skin="board">
      <Use name="Material" of={MaterialItem} x={189} y={29} on={{ ResolveHintState: { costs: { x: 84 } } }} />
      <Use name="Gold" of={MaterialItem} x={294} y={29} only={{ ResolveHintState: 'costs' }} />
    </Stack>
    <Row gap={14}>
      <Text>{{ sc: '当前拥有', en: 'You have' }}</Text>
      <Use name="Held" of={MaterialItem} />
    </Row>
    <Row gap={36}>
      <Button name="BtnBack" kind="blue">
        {{ sc: '返 回', en: 'Back' }}
      </Button>
      <Button name="BtnConfirm">{{ sc: '确 定', en: 'Confirm' }}</Button>
    </Row>
  </Popup>
);
