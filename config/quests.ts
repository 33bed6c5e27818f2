import { Deed } from './deeds';
import { text } from './text';

/** How the events word what they ask for; "{0}" is the target. */
const WORDS = {
  [Deed.Login]: ['累计登录{0}天', 'Days logged in: {0}'],
  [Deed.MainBattle]: ['进行{0}场主线战斗', 'Fight {0} chapter battles'],
  [Deed.MainWin]: ['赢得{0}场主线战斗', 'Chapter battles won: {0}'],
  [Deed.MainStage]: ['通过第{0}章', 'Clear chapter {0}'],
  [Deed.Battle]: ['进行{0}场战斗', 'Fight {0} battles'],
  [Deed.Dungeon]: ['完成{0}次财富之船或翡翠梦境', 'Clear Fortune Ship or Jade Dreamland {0} times'],
  [Deed.Kill]: ['击败{0}只僵尸', 'Beat {0} zombies'],
  [Deed.KillBoss]: ['击败{0}个首领', 'Beat {0} bosses'],
  [Deed.Merge]: ['合成{0}次植物', 'Merge plants {0} times'],
  [Deed.HeroUp]: ['升级{0}次英雄', 'Upgrade heroes {0} times'],
  [Deed.OpenBox]: ['打开{0}个商店宝箱', 'Open {0} shop chests'],
  [Deed.IdleClaim]: ['领取{0}次挂机收益', 'Claim idle rewards {0} times'],
  [Deed.Task]: ['完成{0}个每日任务', 'Finish {0} daily quests'],
  [Deed.SpendEnergy]: ['消耗{0}点体力', 'Spend {0} stamina'],
  [Deed.SpendDiamond]: ['消耗{0}钻石', 'Spend {0} diamonds'],
  [Deed.Money]: ['累计充值{0}元', 'Top up ¥{0} in all'],
} as const;

export type QuestDeed = keyof typeof WORDS;

/** The text of a quest, under an id of its own if its table prescribes one. */
export const questText = (deed: QuestDeed, id = `quest_${deed}`): string => text(id, WORDS[deed][0], WORDS[deed][1]);
