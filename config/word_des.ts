/*
 * Holds the titles and bodies of numbered texts in Chinese and English, and turns them into the
 * table that is exported. The pairs stand in a compact list of tuples; when the module loads, each
 * pair goes through `text` under a key made from the row's id. What `text` returns at that moment
 * is what the table keeps.
 */
import { text } from './text';

/** Longer texts that windows show by number, and the names under which offers are sold. */
export interface WordTable {
  /**
   * `name` is the short title and `word` the body that belongs to it. Both come from the same row
   * and share its `id`.
   */
  word: { id: number; name: string; word: string }[];
}

/**
 * The order within a row matters: id, Chinese title, English title, Chinese body, English body.
 * The last four are all strings, so the compiler does not notice when two of them are swapped. Ids
 * must be unique, because they become part of the text keys. An id is also not the place in the
 * list: id 1 stands at index 0.
 */
const rows: readonly (readonly [id: number, nameSc: string, nameEn: string, sc: string, en: string])[] = [
  [
    1,
    '联系客服',
    'Contact us',
    '遇到问题？把设置里的ID发给我们，园丁会尽快回复。',
    'Something wrong? Send us the ID from your settings, and a gardener will answer.',
  ],
  [
    2,
    '用户协议',
    'User Agreement',
    '欢迎来到花园！请友善待人，也请友善对待植物。',
    'Welcome to the garden! Be kind to people, and to plants.',
  ],
  [
    3,
    '隐私政策',
    'Privacy',
    '我们只保存游戏需要的数据，绝不出售。',
    'We keep only what the game needs and never sell it.',
  ],
  [4, '体力说明', 'Stamina', '体力随时间恢复，战斗会消耗体力。', 'Stamina comes back with time. Battles use it up.'],
  [
    5,
    '每日特惠',
    'Daily Deals',
    '特惠商品每天零点更新，每件限购一次。看广告或花钻石可以换一批。',
    'New deals come at midnight, and each is sold once. An ad or some diamonds bring others at once.',
  ],
  [
    6,
    '任务说明',
    'Quests',
    '每日任务在零点刷新，挑战任务一直有效。',
    'Daily quests change at midnight. Challenges stay.',
  ],
  [
    7,
    '适龄提示',
    'Age Notice',
    '本游戏适合所有年龄的玩家。画面明快，没有血腥内容。请注意休息，年幼的玩家最好有家人陪伴。',
    'For players of all ages. The pictures are bright, and nobody gets hurt. Take breaks, and let small children play with their family.',
  ],
  [8, '成长基金', 'Growth Fund', '随着等级提升领取大量钻石。', 'Diamonds for every few levels.'],
  [9, '成长礼包', 'Growth Pack', '英雄成长时出现的限时礼包。', 'Turns up when your heroes grow.'],
  [10, '存钱罐', 'Saving Pot', '赢下主线战斗时自动存入钻石。', 'Chapter battles that you win fill it with diamonds.'],
  [11, '回合通行证', 'Round Pass', '坚持的天数越多，奖励越多。', 'The more days you last, the more you get.'],
  [
    12,
    '英雄补给卡',
    'Hero Supply Card',
    '七天内每天领取英雄碎片，战斗更快更强。',
    'Seven days of hero shards, and faster battles.',
  ],
  [13, '庆典礼包', 'Festival Gifts', '庆典期间限时出售。', 'Only while the festival lasts.'],
  [
    14,
    '战令',
    'Battle Pass',
    '完成任务提升战令等级，领取奖励。',
    'Chapters and quests raise the pass, and every level brings a reward.',
  ],
  [15, '新手礼包', 'Newbie Pack', '送给新园丁的见面礼。', 'A present for new gardeners.'],
  [16, '章节礼包', 'Chapter Pack', '通过章节后出现的超值礼包。', 'A good offer after each chapter.'],
  [17, '免广告特权', 'Ad-Free', '从此直接领取广告奖励。', 'Take the rewards without the ads.'],
  [18, '限时礼包', 'Special Offer', '数量有限，先到先得。', 'Limited, first come, first served.'],
  [
    19,
    '僵尸冲冲冲',
    'Go! Zombies',
    '僵尸大军来袭！在活动期间击败尽可能多的僵尸，领取宝箱。',
    'They are coming in masses! Beat as many as you can and open the chests.',
  ],
  [20, '魔王战令', 'Demon Lord Token', '在魔王城收集徽章，领取奖励。', 'Collect badges in Demon City.'],
  [21, '超值礼包', 'Value Pack', '限时出售的超值礼包。', 'A good pack, for a limited time.'],
  [
    22,
    '基因说明',
    'Genes',
    '英雄7级后可装备基因，同名基因凑齐有套装效果。',
    'From level 7 on, heroes wear genes. A set of a hero’s own genes does even more.',
  ],
  [23, '武器说明', 'Weapons', '专属武器会强化英雄的技能。', 'A hero’s own weapon improves its skills.'],
  [24, '矿洞通行证', 'Mine Pass', '挖得越深，奖励越好。', 'The deeper, the better.'],
  [25, '钓鱼通行证', 'Fishing Pass', '钓得越多，奖励越多。', 'Every fish counts.'],
  [26, '零件包', 'Box of Parts', '给小车换上新零件。', 'New parts for your carts.'],
  [
    27,
    '矿洞说明',
    'Mining Cave',
    '用镐子、钻头和炸弹往下挖，红宝石可用于研究。',
    'Dig with pickaxe, drill and bomb. Red gems pay for research.',
  ],
  [28, '渔夫卡', 'Fisher Card', '钓鱼更快，还能自动钓。', 'Fish twice as fast, and let it run by itself.'],
  [
    29,
    '召唤说明',
    'Hero Draw',
    '召唤英雄碎片，达到次数必得本期英雄。',
    'Draw hero shards. After enough draws, the featured hero is yours.',
  ],
  [
    30,
    '竞技场说明',
    'Arena',
    '布置阵容和技能，与其他园丁的花园同时迎战僵尸，撑得更久的一方获胜。两分钟后仍未分出胜负，基地生命多的一方获胜。',
    'Set up heroes and skills. Two gardens meet the same zombies: who lasts longer wins. After two minutes, the healthier base wins.',
  ],
  [
    31,
    '轮盘说明',
    'Soul Roulette',
    '一张魂票转一次。每周更换三种武器碎片，转动次数和宝箱也重新计算。',
    'One Soul Ticket, one spin. Each week brings three other weapons, and new chests for your spins.',
  ],
  [32, '魂器特惠', 'Soul Offers', '魂票和武器材料。', 'Soul Tickets and materials for weapons.'],
];

/**
 * Each row gives two keys, so that title and body stay apart. Row 8, for example, asks for
 * `word_des_name_8` with "Growth Fund" as its English text, and for `word_des_word_8` with
 * "Diamonds for every few levels." A row that gets another id therefore changes both keys as well
 * as the number by which it is found.
 */
export const word_des: WordTable = {
  word: rows.map(([id, nameSc, nameEn, sc, en]) => ({
    id,
    name: text(`word_des_name_${id}`, nameSc, nameEn),
    word: text(`word_des_word_${id}`, sc, en),
  })),
};
