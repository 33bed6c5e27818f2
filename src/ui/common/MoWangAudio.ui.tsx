/** The music of the temple. */
export const sounds = { MoWangAudio: 'audio/MoWangAudio' };
