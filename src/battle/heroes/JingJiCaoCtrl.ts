/** The skill objects of Thornweed. */
export enum JingJiCaoRes {
  Normal = 'jingjicao_1',
  Normal2 = 'jingjicao_2',
  Chang = 'jingjicao_chang_1',
  Chang2 = 'jingjicao_chang_2',
  XueBao = 'jingjicao_xuebao',
}
