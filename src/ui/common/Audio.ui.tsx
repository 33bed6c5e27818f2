/** What packages play by themselves: the buttons' click. */
export const sounds = { click: 'audio/dianjianniu' };
