/**
 * Nothing grows on the farm, and its shop sells nothing: no button of a player leads there. A cast shows in the angler's
 * movement alone.
 */
export const IDLE = /^Farm\w*View\/|^FishView\/FishPanel\/BtnFish$/;

/** Requests that no tap brings through all trials, by the reason why. */
const UNTRIED: Readonly<Record<string, readonly string[]>> = {
  'no part of the game sends it': [
    ...['CavePass 0', 'DeepCele 1', 'DefensePassCheck 0', 'FishPass 0', 'LoseTemple 0', 'LoseTemple 1', 'RoundPack 0'],
    ...['ZombieGoGoGo 0', 'ZombieRushPass 0', 'PB_CSHeroReq 0', 'PB_CSMailReq 5', 'PB_CSMailReq 6', 'PB_MainFBOper 0'],
    ...['PB_CSShopBoxReq 1', 'PB_CSShopReq 1'],
  ],
  'the button that claims all is hidden': [
    ...[
      'ArenaPass 2',
      'CavePass 2',
      'DefensePassCheck 2',
      'DevilWarorder 2',
      'FishPass 2',
      'PassCheck 4',
      'RoundPack 2',
    ],
    ...['ZombieRushPass 2', 'PB_CSGrowthFundReq 1'],
  ],
  'the clock, the login or an answer sends it': [
    ...['ArenaPass 0', 'DevilWarorder 0', 'LoseTemple 3', 'LoseTemple 9', 'LoseTemple 11', 'ShopGift 0'],
    ...['PB_CSChongZhiConfigReq', 'PB_CSDailyBuyReq 2', 'PB_CSHeartbeatReq', 'PB_CSMiningCaveReq 8'],
    ...['PB_CSTerritoryReq 3', 'PB_CSTimeReq', 'PB_SevenDayReq 0'],
  ],
  'it is dragged or typed': ['PB_CSMiningCaveReq 2', 'PB_CSMiningCaveReq 3', 'PB_CSRoleWXInfoSetReq'],
  'it needs a host': ['PB_CSGameCircleReq 2'],
  'the pass sells no levels': ['DefensePassCheck 3'],
};

export const whyUntried = (request: string): string | undefined =>
  Object.entries(UNTRIED).find(([, requests]) => requests.includes(request))?.[0];
