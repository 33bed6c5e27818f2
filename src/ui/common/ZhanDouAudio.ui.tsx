/** The music of battles. */
export const sounds = { ZhanDouAudio: 'audio/ZhanDouAudio' };
