/*
 * Lays out the question for a player short of diamonds; `TrafficPermitCurrencyView` finds its
 * button by the name `BtnShop`.
 */
import { Button } from '#uic';
import { Question } from './question';

export const TrafficPermitCurrencyView = () => (
  <Question
    title={{ sc: '钻石不足', en: 'Out of Diamonds' }}
    picture="Shop/ZuanShi3"
    text={{ sc: '钻石不够了，去商店看看吧！', en: 'You need more diamonds for this. The shop has some!' }}
  >
    <Button name="BtnShop" width={300}>
      {{ sc: '前往商店', en: 'To the Shop' }}
    </Button>
  </Question>
);
