/** The skill objects of Bigmouth Bloom. */
export enum SkillRes {
  HuoQiu = 'DaZuiHuaHuoQiu',
}
