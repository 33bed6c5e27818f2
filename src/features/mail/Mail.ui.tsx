/*
 * Lays out the mail window: a frame with a title, two panels of the same build for its lists, and
 * the row for one mail. Everything that changes with a mail has a `name` or hangs on the
 * `RewardState` controller.
 */
import { Button, Cell, Component, Countdown, Empty, Image, Line, List, Panel, RedPoint, Stack, TabWindow } from '#uic';

/**
 * `RewardState` decides what stands on the left: the mail sign for plain, a cell for items. `Bg`
 * fills the row and is its button; the pictures over it have touch switched off, so that a tap on
 * them still counts for the row.
 */
export const ItemShow = () => (
  <Component width={688} height={140} controllers={{ RewardState: ['plain', 'items'] }}>
    <Component name="Bg" kind="button" press="dark" width={688} height={140} skin="row" opaque />
    <Image sign="mail" size={84} x={28} y={26} touch={false} only={{ RewardState: 'plain' }} />
    <Cell name="CellShow" width={104} height={104} x={18} y={16} touch={false} only={{ RewardState: 'items' }} />
    <Image name="Taken" sign="tick" size={64} x={38} y={36} touch={false} />
    <Line name="TitleShow" style="heading" size={30} x={140} y={22} width={370} align="left" />
    <Line name="DateShow" style="note" size={24} x={140} y={80} width={150} align="left" />
    <Countdown name="TimeShow" plate x={294} y={78} width={212} height={38} />
    <Stack name="NewObj" x={6} y={0} width={76} height={34} skin="bandRed" touch={false}>
      <Line style="level" width={66} height={30}>
        {{ sc: '新', en: 'New' }}
      </Line>
    </Stack>
    <Button name="BtnAd" mini kind="green" icon="sign/advert" right={20} y={26} width={150} height={84}>
      {{ sc: '领取', en: 'Claim' }}
    </Button>
    <RedPoint name="RedPoint" right={4} y={2} />
  </Component>
);

/**
 * Gives back a component, not a layout: each call makes a separate function, so the two exports
 * stay distinct although they look alike.
 */
const panel = () => () => (
  <Panel>
    <List name="ShowList" item={ItemShow} gap={10} align="center" select="none" grow virtual />
    <Empty name="GpEmpty" of="sign/mail">
      {{ sc: '邮箱里空空的。', en: 'No mail. Even the snails are late today.' }}
    </Empty>
  </Panel>
);
export const MailViewSystemPanel = panel();
export const MailViewNormalPanel = panel();

export const MailView = () => <TabWindow title={{ sc: '邮 箱', en: 'Mail' }} />;
