/** The skill objects of Dazzling Dahlia. */
export enum DLHRes {
  Normal1 = 'dalihua_1',
  Normal2 = 'dalihua_2',
  Normal3 = 'dalihua_3',
  FenLie1 = 'dalihua_fenlie_1',
  FenLie2 = 'dalihua_fenlie_2',
  FenLie3 = 'dalihua_fenlie_3',
  Bomb = 'dalihua_bomb',
  ShenYing = 'dalihua_shenying',
}
