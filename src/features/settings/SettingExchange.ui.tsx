/*
 * Lays out the gift code popup: a picture, a field for the code and a button to redeem it.
 */
import { Button, Field, Image, Loader, Popup, Row, Scenery } from '#uic';

/**
 * The field takes 40 characters at most; SettingExchangeView reads it as InputField.
 */
export const SettingExchangeView = () => (
  <Popup title={{ sc: '兑换码', en: 'Gift Code' }} width={660} height={590} gap={22}>
    <Scenery width={588} height={220} sky="rose">
      <Row bottom={16} align="end">
        <Loader src="loader/icon/hero_big/1" size={170} />
        <Image sign="gift" size={120} />
      </Row>
    </Scenery>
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
