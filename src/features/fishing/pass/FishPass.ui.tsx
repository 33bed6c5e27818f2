import { AwardBox, PairScreen } from '../../passes/screens';

export { BtnSkin, ListAaward, PrizeItem } from '../../passes/screens';

export const BtnAwardBox = () => (
  <AwardBox
    hint={{
      sc: '当你完成通行证的所有内容，每钓到200条鱼，可以获取一个奖励宝箱！',
      en: 'Beyond the last prize, every 200 fish earn you a bonus chest!',
    }}
  />
);

export const FishPassView = () => (
  <PairScreen
    title={{ sc: '钓鱼通行证', en: 'Fishing Pass' }}
    about={{ sc: '钓得越多，奖励越多', en: 'Every fish that you land counts' }}
  />
);
