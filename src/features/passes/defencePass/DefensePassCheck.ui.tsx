/*
 * Gives the shared track screen the title, slogan and progress unit of the defense pass.
 */
import { TrackScreen } from '../screens';

export { PrizeItem, RoundListCell } from '../screens';

export const DefensePassCheckView = () => (
  <TrackScreen
    title={{ sc: '守卫通行证', en: 'Defense Pass' }}
    about={{ sc: '守住家园的每一天都算数', en: 'Every day that you hold your home counts' }}
    unit={{ sc: '守卫天数', en: 'Days' }}
  />
);
