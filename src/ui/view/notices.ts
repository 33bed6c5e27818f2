import type { ViewName } from '../../core/mod/ViewName';

/** Popups that only tell something. Taps on them cost nothing, so they count however quickly they follow each other. */
const NOTICES: readonly ViewName[] = [
  'ArenaRankChange',
  'FishFashionGetView',
  'FishRewardView',
  'FunUnlockView',
  'GeneLevelUpView',
  'HeroActivateView',
  'HeroLevelUpView',
  'HorcruxesGetWeaponView',
  'InstituteFinishView',
  'MiningRewardShow',
  'RewardGetBoxView',
  'RewardGetView',
  'RoleLevelUpView',
  'ShopBoxLevelUpView',
  'TerritoryCartGetView',
  'WeaponActiveView',
  'WeaponBreakSuccView',
];

export const isNotice = ({ name }: { readonly name: string }): boolean => NOTICES.some((one) => one === name);
