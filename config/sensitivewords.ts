/** Words that no name may hold, since they would pass for staff. */
export interface SensitiveWordsTable {
  words: string[];
}

export const sensitivewords: SensitiveWordsTable = {
  words: ['官方', '客服', '管理员', '系统', 'admin', 'official', 'support', 'moderator', 'system', 'GM'],
};
