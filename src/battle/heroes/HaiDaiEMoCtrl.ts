/** The skill objects of Kelp Fiend. */
export enum HaiDaiEMoRes {
  Normal = 'haidaiemo_1',
  Normal2 = 'haidaiemo_2',
  ChanRao = 'haidaiemo_chanrao',
  KangFen = 'haidaiemo_kangfen',
  Ray = 'haidaiemo_ray',
}
