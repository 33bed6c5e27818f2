/*
 * Builds the mine pass from the shared pair screen and chest button, adding just its own words.
 * The re-exported components are shared with other passes, so a change to them belongs in the
 * screens module.
 */
import { AwardBox, PairScreen } from '../screens';

export { BtnSkin, ListAaward, PrizeItem } from '../screens';

export const BtnAwardBox = () => (
  <AwardBox
    hint={{
      sc: '当你完成通行证的所有内容，每挖掘100米可以获取一个奖励宝箱！',
      en: 'Once the whole pass is complete, every 100 m that you dig earns a bonus chest!',
    }}
  />
);

export const CavePassView = () => (
  <PairScreen
    title={{ sc: '矿洞通行证', en: 'Mine Pass' }}
    about={{ sc: '本期挖得越深，奖励越多', en: 'Every meter that you dig this season counts' }}
  />
);
