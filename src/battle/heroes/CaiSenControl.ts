/** The skill objects of Coach Cabbage. */
export enum CaiSenRes {
  NormalFront1 = 'caisen_normal_fr1',
  NormalFront2 = 'caisen_normal_fr2',
  NormalFront3 = 'caisen_normal_fr3',
  QiGong = 'caisen_qigong',
}
