/** The skill objects of Jester Bean. */
export enum CDXiaoChouRes {
  Normal1 = 'cdxiaochou_normal1',
  Normal2 = 'cdxiaochou_normal2',
  Normal3 = 'cdxiaochou_normal3',
  BombPoke = 'cdxiaochou_bombpoke',
  BombFeiDao = 'cdxiaochou_bombfeidao',
  KongJuBomb = 'cdxiaochou_kongjubomb',
}
