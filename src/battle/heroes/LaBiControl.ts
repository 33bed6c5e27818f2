/** The skill objects of Chili Crayon. */
export enum LaBiRes {
  Normal = 'labi_1',
  Hit = 'labi_hit_1',
  BigFire = 'labi_2',
  PenHuo = 'labi_penhuo',
}
