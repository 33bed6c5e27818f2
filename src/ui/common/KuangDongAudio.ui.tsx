/** The music of the cave. */
export const sounds = { KuangDongAudio: 'audio/KuangDongAudio' };
