/** The skill objects of Lotus Mic. */
export enum LianOuMaiKeFengRes {
  Normal = 'lianoumaikefeng_1',
  JuFeng = 'lianoumaikefeng_2',
  YinFu = 'lianoumaikefeng_yinfu',
}
