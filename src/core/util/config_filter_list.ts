const list = (words: string): readonly string[] => words.split(' ');

/** What no player's name may hold, in small letters. */
export const config_filter_list = {
  /** Forbidden wherever they stand, also with signs or blanks between them. */
  phrases: list(
    '傻逼 傻b 煞笔 操你 草你妈 草泥马 肏 他妈的 你妈的 婊子 妓女 嫖娼 卖淫 鸡巴 屌 狗日的 王八蛋 色情 裸聊 强奸 乱伦 毒品 海洛因 ' +
      '冰毒 赌博 赌场 六合彩 代充 官方客服 系统管理员 游戏管理员',
  ),
  /** Forbidden within any word. */
  parts: list('fuck bitch whore nigger nigga faggot asshole blowjob porn'),
  /** Forbidden as whole words only: harmless words hold these letters, too. */
  words: list('ass cock cunt dick shit slut rape rapist fag cum heroin nazi gm admin sb nmsl cnm tmd'),
};
