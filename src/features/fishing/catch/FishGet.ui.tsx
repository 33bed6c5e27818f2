import { Button, Column, Row, Spine, Stack, Text } from '#uic';
import { Gain, Price } from '../parts';

export const FishGetView = () => (
  <Gain title={{ sc: '钓 到 啦', en: 'Caught One!' }} y={700}>
    <Spine name="FishShow" x={400} y={700} scale={1.9} />
    <Stack name="NewRecord" x={540} y={490} width={220} height={60} skin="bandRed">
      <Text style="light" size={28} width={196} align="center" single>
        {{ sc: '新纪录', en: 'New record!' }}
      </Text>
    </Stack>
    <Column y={910} width={644} height={270} skin="panelPlain" padding={[18, 24]} gap={6}>
      <Text name="NameShow" style="lightBig" size={44} width={580} height={60} align="center" fit="shrink" single />
      <Text name="TypeShow" style="hint" width={580} height={34} align="center" single />
      <Text name="DescShow" style="body" width={596} height={48} align="center" fit="shrink" single />
      <Row gap={16}>
        {['LengthShow', 'ScoreShow'].map((name) => (
          <Stack width={288} height={56} skin="label">
            <Text name={name} style="body" width={268} height={40} align="center" fit="shrink" single />
          </Stack>
        ))}
      </Row>
    </Column>
    <Column name="GpSell" x={252} y={1200} width={296} gap={8}>
      <Price icon="PriceSp" amount="PriceShow" dark />
      <Button name="BtnSell" width={296}>
        {{ sc: '出 售', en: 'Sell' }}
      </Button>
    </Column>
    <Button name="BtnOrder" x={252} y={1260} width={296}>
      {{ sc: '提交订单', en: 'Hand in' }}
    </Button>
    <Button name="BtnBox" kind="green" x={426} y={1260} width={296}>
      {{ sc: '放入鱼缸', en: 'Into the tank' }}
    </Button>
  </Gain>
);
