/** Nothing grows on the farm, and its shop sells nothing: no button of a player leads there. */
export const IDLE = /^Farm\w*View\//;
