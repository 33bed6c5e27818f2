/*
 * Fills the shared question window with the words and picture for buying one level. The button has
 * no label here because the view writes the price on it.
 */
import { Button } from '#uic';
import { Question } from './question';

export const TrafficPermitUnlockView = () => (
  <Question
    title={{ sc: '购买等级', en: 'Buy a Level' }}
    picture="Pass/LevelUp"
    text={{ sc: '立即升到下一级，领取该级的奖励？', en: 'Go up one level now, and get its rewards?' }}
  >
    <Button name="BtnBuy" icon="" width={280} />
  </Question>
);
