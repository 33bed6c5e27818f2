import { Button, Field, Image, Popup } from '#uic';

export const SettingExchangeView = () => (
  <Popup title={{ sc: '兑换码', en: 'Gift Code' }} width={660} height={520} gap={22}>
    <Image sign="gift" size={150} />
    <Field
      name="InputField"
      width={560}
      height={88}
      size={34}
      align="center"
      max={40}
      prompt={{ sc: '请输入兑换码', en: 'Enter your code' }}
    />
    <Button name="BtnExchange">{{ sc: '兑 换', en: 'Redeem' }}</Button>
  </Popup>
);
