/** From a stage of the piece on, another skill asset takes the place of the plain one. Sorted by stage. */
export type StageRes = readonly { stage: number; resName: string }[];

/** A skill asset that a plant may need. */
export abstract class SkillFuncRes {
  constructor(readonly stageRes: StageRes | null = null) {}

  /** Its name at a stage; `key` is the plain one. */
  nameAt(stage: number, key: string): string {
    return this.stageRes?.reduce((name, one) => (one.stage <= stage ? one.resName : name), key) ?? key;
  }
}

/** Needed from the start. */
export class SkillFuncResInit extends SkillFuncRes {
  static Create(stageRes?: StageRes): SkillFuncResInit {
    return new SkillFuncResInit(stageRes);
  }
}

/** Needed as soon as its side owns one of some skill entries. */
export class SkillFuncResUnlock extends SkillFuncRes {
  constructor(
    readonly skillId: readonly number[],
    stageRes?: StageRes,
  ) {
    super(stageRes);
  }

  static Create(skillId: number | readonly number[], stageRes?: StageRes): SkillFuncResUnlock {
    return new SkillFuncResUnlock(typeof skillId === 'number' ? [skillId] : skillId, stageRes);
  }
}
