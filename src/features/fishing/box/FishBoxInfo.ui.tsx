/*
 * Lays out the list of boxed fish with a type filter. The list and the empty message fill the same
 * 648 by 904 area, and FishBoxInfoView.ts shows the message when no fish matches.
 */
import { Button, Column, Component, Empty, List, Loader, Popup, Stack, Text } from '#uic';
import { Drop, DropButton, DropEntry } from '../parts';

export const ButtonType = DropButton;
export const ButtonShow = DropEntry;

/**
 * A row is 140 high and the list adds a gap of 10, so a sold fish moves its followers up by 150,
 * each sell button landing where the one before it was. The view holds back taps for that reason.
 */
export const ShowItem = () => (
  <Component width={648} height={140} skin="row" layout="row" padding={[0, 20]} gap={18}>
    <Stack width={112} height={112}>
      <Loader name="QuaIcon" size={112} />
      <Loader name="IconSp" size={98} />
    </Stack>
    <Column grow align="start" gap={2}>
      <Text name="NameShow" style="light" size={34} width={300} height={48} align="left" fit="shrink" single />
      <Text name="LengthShow" style="body" width={300} height={34} align="left" single />
      <Text name="ScoreShow" style="hint" width={300} height={34} align="left" single />
    </Column>
    <Button name="BtnSell" mini height={80}>
      {{ sc: '出售', en: 'Sell' }}
    </Button>
  </Component>
);

export const FishBoxInfoView = () => (
  <Popup title={{ sc: '鱼缸详情', en: 'My Fish' }} width={720} height={1140}>
    <Stack width={648} height={904} margin={[96, 0, 0, 0]}>
      <List name="ShowList" item={ShowItem} gap={10} select="none" virtual width={648} height={904} />
      <Empty name="EmptyShow" of="fish/species6">
        {{ sc: '鱼缸里还没有这样的鱼', en: 'No such fish in the tank yet.' }}
      </Empty>
    </Stack>
    <Drop x={190} y={96} count={5} />
  </Popup>
);
