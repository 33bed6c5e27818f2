/** Window titles and large buttons have a blank between two Chinese letters; tabs and small buttons have none. */
export const spaced = (word: string): string => word.replace(/^([\u4e00-\u9fff])([\u4e00-\u9fff])$/, '$1 $2');
