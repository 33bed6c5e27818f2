/** The skill objects of Kung Fu Bean. */
export enum KFDouRes {
  Normal1 = 'kfdou_normal1',
  Normal2 = 'kfdou_normal2',
  Jian = 'kfdou_jian',
  JianTrack = 'kfdou_jian_track',
}
