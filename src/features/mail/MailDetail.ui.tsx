/*
 * Lays out the popup for one opened mail. The RewardState controller has two pages: 'plain'
 * stretches the board to 610 and shows the closing button, while 'items' keeps it at 420 and puts
 * the rewards and claim buttons beneath.
 */
import { Button, Column, Image, Items, Loader, Popup, Row, Scenery, Stack, Text } from '#uic';

/**
 * The view class picks pages by number, 0 for 'plain' and 1 for 'items', so their order matters.
 * BtnGet and BtnAd share one place, so only one may be visible.
 */
export const MailDetailView = () => (
  <Popup width={700} height={1040} gap={14} controllers={{ RewardState: ['plain', 'items'] }}>
    <Scenery width={628} height={170}>
      <Row gap={10} align="end">
        <Loader src="loader/icon/hero_big/1" size={140} />
        <Image sign="mail" size={100} />
      </Row>
    </Scenery>
    <Stack width={628} height={724}>
      <Image skin="boardLight" x={0} y={0} width={628} height={420} on={{ RewardState: { plain: { height: 610 } } }} />
      <Text
        name="ContentShow"
        style="body"
        size={30}
        leading={8}
        x={28}
        y={24}
        width={572}
        height={372}
        align="left"
        valign="top"
        fit="shrink"
      />
      <Column name="GpItems" x={0} y={436} width={628} gap={24} only={{ RewardState: 'items' }}>
        <Items name="RewardList" width={628} />
        <Stack width={260} height={84}>
          <Button name="BtnGet" kind="green" width={260}>
            {{ sc: '领 取', en: 'Claim' }}
          </Button>
          <Button name="BtnAd" kind="green" width={260} icon="sign/advert">
            {{ sc: '领 取', en: 'Claim' }}
          </Button>
        </Stack>
      </Column>
      <Button name="BtnOk" y={630} only={{ RewardState: 'plain' }}>
        {{ sc: '知道了', en: 'Got it' }}
      </Button>
    </Stack>
  </Popup>
);
