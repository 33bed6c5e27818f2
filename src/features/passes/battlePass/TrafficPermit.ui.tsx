/*
 * Holds the layouts of both the battle pass and the arena pass, each a `PairScreen` with levels
 * and its own words, and passes on the shared cells.
 */
import { AwardBox, PairScreen } from '../screens';

export { BtnSkin, ListAaward, PrizeItem } from '../screens';

export const BtnAwardBox = () => (
  <AwardBox
    hint={{
      sc: '满级以后，每再升一级，就送一个宝箱！',
      en: 'Once the pass is complete, every further level earns a chest!',
    }}
  />
);

export const TrafficPermitView = () => (
  <PairScreen
    levels
    title={{ sc: '战 令', en: 'Battle Pass' }}
    about={{ sc: '挑战主线、完成每日任务即可升级', en: 'Chapters and daily quests raise the pass' }}
    activate={{ sc: '激活黄金', en: 'Go Gold' }}
  />
);

/**
 * `ArenaPassView.ts` asks for this layout by its name.
 */
export const ArenaPassView = () => (
  <PairScreen
    levels
    title={{ sc: '竞技场通行证', en: 'Arena Pass' }}
    about={{ sc: '每场比赛都有积分，获胜加倍', en: 'Every match earns points, a win twice as many' }}
  />
);
