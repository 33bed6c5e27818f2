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
  'it needs a host': ['PB_CSGameCircleReq 2', 'PB_CSRoleOtherOperReq'],
  'no start brings its moment about yet': [
    'ArenaPass 3',
    'CavePass 3',
    'Cultivate 4',
    'DefenseHome 1',
    'DefensePassCheck 3',
    'DrawCard 2',
    'FishPass 3',
    'LoseTemple 14',
    'PB_CSArenaReq 1',
    'PB_CSArenaReq 2',
    'advert task_flush',
    'PB_CSArenaReq 10',
    'PB_CSArenaReq 9',
    'PB_CSDailyBuyReq 1',
    'PB_CSDailyTaskReq 2',
    'PB_CSGameRatingReq',
    'PB_CSHeroReq 11',
    'PB_CSHeroReq 12',
    'PB_CSHorcruxesReq 3',
    'PB_CSKnapsackReq 0',
    'PB_CSMailReq 1',
    'PB_CSRoleFishReq 1',
    'PB_CSRoleFishReq 11',
    'PB_CSRoleFishReq 4',
    'PB_CSRoleFishReq 6',
    'PB_CSSevenDayHeroReq',
    'PB_DailyChallengeFetch',
    'PB_MainFBOper 1',
    'PassCheck 3',
    'ZombieGoGoGo 1',
    'advert Energ_recover',
    'advert act_hou_zai',
    'advert mail',
    'advert mining_bit',
    'advert mining_bomb',
    'advert mining_excavate',
    'advert win_box',
    'order BarrierPack',
    'order DevilWarorder',
    'order HouZai',
    'order ShopGift',
    'order TerritoryModGift',
    'order ZombieRushPass',
  ],
};

export const whyUntried = (request: string): string | undefined =>
  Object.entries(UNTRIED).find(([, requests]) => requests.includes(request))?.[0];
