/** The music of the home screens. */
export const sounds = { zhujiemian: 'audio/zhujiemian' };
