/*
 * Decides what happens at the moment a side gains an entry, and which entries are worth offering.
 * Handlers are looked up by kind in BattleSkillHandle, which merges three tables; most are built
 * by the small factories side, flag, hero and once, the rest are written out where an effect needs
 * more than one step. They change the side's attributes, the board or the side's health, and their
 * answer tells the caller whether the entry stays owned. SkillIsCanAddCheckFunc is asked
 * separately, before an entry is offered, and changes nothing.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MonsterType } from '../../core/enums/Battle';
import { heroRow } from '../../core/model/heroRows';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { BaseBattleScene } from './BaseBattleScene';
import { MAX_MAP_ROW, MIN_ATTACK_SPEED } from './BattleConst';
import { MonsterObjBuffType } from './BattleEnums';
import type { BattleHeroAttriBuff } from './BattleHeroAttriBuff';
import type { BattleInfo } from './BattleInfo';
import type { BattleSkillAttriData } from './BattleSkillAttriData';
import { BattleSkillType as Kind } from './BattleSkillType';
import { RunningBattle } from './RunningBattle';

/** True: the side owns the entry once more. False: it had its effect once. A row: that is what the side owns. */
type Answer = boolean | CfgSkillData;
/**
 * The scene may be undefined, so each handler that needs it has to cope without one.
 */
export type EntryHandler = (entry: CfgSkillData, scene: BaseBattleScene | undefined, info: BattleInfo) => Answer;
type HandlerTable = Partial<Record<Kind, EntryHandler>>;

/**
 * Keeps just the names of the fields that hold numbers, so that a factory given a flag or a
 * misspelt field does not compile. Flags does the same for booleans.
 */
type Numbers<T> = { [K in keyof T]: T[K] extends number ? K : never }[keyof T];
type Flags<T> = { [K in keyof T]: T[K] extends boolean ? K : never }[keyof T];
type HeroField = Numbers<BattleHeroAttriBuff>;

/**
 * Tables write shares as whole percents: 25 becomes 0.25.
 */
const percent = (value: number): number => value / 100;
const plain = (value: number): number => value;

/**
 * Adds pram1 to a field of the whole side. Gains stack by addition: 10 percent twice makes 0.2,
 * not 0.21.
 */
function side(field: Numbers<BattleSkillAttriData>, scale: (value: number) => number): EntryHandler {
  return (entry, _, { skillAttri }) => {
    skillAttri[field] += scale(entry.pram1);
    return true;
  };
}

/**
 * Switches a rule on for the side. Gaining the entry again changes nothing more in the field.
 */
function flag(field: Flags<BattleSkillAttriData>): EntryHandler {
  return (_, __, { skillAttri }) => {
    skillAttri[field] = true;
    return true;
  };
}

/** Changes the hero that the entry belongs to. */
function hero(field: HeroField, scale = plain, more?: HeroField): EntryHandler {
  return (entry, _, { skillAttri }) => {
    const buff = skillAttri.GetHeroAttriBuff(entry.hero_id);
    buff[field] += scale(entry.pram1);
    // The second field takes pram2 with the same scale: XiangPuMao3 with 50 and 20 adds 0.5 to
    // harmScale and 0.2 to attackRangeScale.
    if (more) buff[more] += scale(entry.pram2);
    return true;
  };
}

/** Changes the board at once, where there is one; the entry itself is not kept. */
function once(effect: (board: NonNullable<BaseBattleScene['board']>, entry: CfgSkillData) => void): EntryHandler {
  return (entry, scene) => {
    // Without a board the effect is lost, not postponed, because the answer is false either way.
    if (scene?.board) effect(scene.board, entry);
    return false;
  };
}

const cheer = (): void => AudioManager.Inst().PlaySceneAudio(AudioTag.WuXiao);

/**
 * One shared handler, because the list of quickening kinds below is found by comparing with this
 * very object. A kind given its own hero('attackSpeed', percent) would work, but would miss the
 * speed limit check.
 */
const attackSpeed = hero('attackSpeed', percent);
const harmScale = hero('harmScale', percent);

const GENERAL: HandlerTable = {
  [Kind.AddExp]: side('monsterExpPercent', percent),
  [Kind.AddHarm]: side('harmPercent', percent),
  [Kind.AddAttackSpeed]: side('attackSpeedPercent', percent),
  [Kind.AddStep]: ({ pram1 }, _, info) => {
    info.AddStepNum(pram1);
    // Holds the latest pram1, not a sum over several such entries.
    info.data.otherInfo.skillAddStep = pram1;
    return false;
  },
  [Kind.WuXiaoBuff]: flag('isWuXiaoBuff'),
  [Kind.HeroRandomUp]: once((board, { pram1 }) => {
    board.HeroUpRandom(pram1);
    cheer();
  }),
  [Kind.AddHp]: ({ pram1 }, _, info) => {
    info.AddHP(pram1);
    return true;
  },
  [Kind.AddMapHp]: ({ pram1 }, _, info) => {
    // The maximum goes up first, so that AddHP already finds the new maxHp.
    info.maxHp += pram1;
    info.AddHP(pram1);
    return true;
  },
  [Kind.UpHero]: once((board, { pram1 }) => {
    if (!pram1) return;
    board.HeroUpById(pram1, 0);
    cheer();
  }),
  [Kind.ChengBao1]: flag('isChengBao1'),
  [Kind.MonsterSubMove]: ({ pram1 }, scene, { skillAttri }) => {
    skillAttri.monsterMoveParcent -= percent(pram1);
    // Monsters already on the field are told to set their speed again, after the share has
    // changed.
    for (const monster of scene?.dynamic.monsters.values() ?? []) monster.monsterCtrl?.SetMoveSpeed();
    return true;
  },
  [Kind.MapAddRow]: (_, scene, info) => {
    // mapRow must not grow when no board has gained a row. Otherwise the two grow together, with
    // mapRow stopping at MAX_MAP_ROW.
    if (!scene?.board) return false;
    scene.board.MapAddRow();
    info.mapRow = Math.min(MAX_MAP_ROW, info.mapRow + 1);
    return false;
  },
  [Kind.WuXiaoHuoDeJinBi]: flag('isWuXiaoHuoDeJinBi'),
  [Kind.ChengBao2]: flag('isChengBao2'),
  [Kind.XieJiao]: flag('isCanXieJiao'),
  [Kind.MeiRiHeChengAdd]: flag('isMeiRiHeChengAdd'),
  [Kind.ChuXianJiuShengJi]: ({ pram1 }, scene, { skillAttri }) => {
    // Here pram1 is the hero's id, not an amount. Without an id or a board the entry is not owned
    // either, and initLevel stays as it was.
    if (!pram1 || !scene?.board) return false;
    scene.board.HeroUpById(pram1, 0);
    skillAttri.GetHeroAttriBuff(pram1).initLevel = 1;
    cheer();
    return true;
  },
  [Kind.MeiRiAddStep]: (_, __, { skillAttri }) => {
    // Counts the entries owned; pram1 plays no part.
    skillAttri.isMeiRiAddStep += 1;
    return true;
  },
  [Kind.AddStageHeroCount]: side('stageHeroCount', plain),
  [Kind.ChengBao3]: flag('isChengBao3'),
  [Kind.RandomSwapHero]: (_, scene) => {
    const a = scene?.GetRandomHero(undefined, true);
    // The first hero is passed along to the second draw. If either draw finds nobody, nothing is
    // swapped.
    const b = a && scene?.GetRandomHero(a, true);
    if (!b || !scene?.board) return false;
    // Remembered before the first reset, which may overwrite it; the second hero could otherwise
    // be given its own stage back.
    const { stage } = a;
    scene.board.ResetHeroStage(a, b.stage);
    scene.board.ResetHeroStage(b, stage);
    return false;
  },
  [Kind.ZhiWUDuiBossJiaShang]: side('bossHarmAdd', percent),
  [Kind.ShuXingShangHaiTiSheng]: ({ pram1, pram2 }, _, info) => {
    // pram2 names the race and pram1 the percents. The gain goes to the heroes in the line-up at
    // this moment, each in its own attributes.
    for (const id of info.data.LineUp(info.tag))
      if (heroRow(id)?.hero_race === pram2) info.skillAttri.GetHeroAttriBuff(id).harmScale += percent(pram1);
    return true;
  },
  [Kind.WuXiaoJiaBuShu]: ({ pram1 }, _, { skillAttri }) => {
    // Set, not added: a later entry replaces the earlier value.
    skillAttri.wuXiaoJiaBuShu = pram1;
    return true;
  },
  [Kind.ShengJiZuiGaoYingXiong]: once((board) => {
    const piece = board.GetMaxCanUpHero();
    if (!piece) return;
    board.RemoveHero(piece);
    board.HeroUpByHero(piece);
  }),
  [Kind.ShengJiSuoYou0]: once((board, { pram1, pram2 }) => {
    for (const piece of board.GetHeroListByLevel(pram1)) {
      board.RemoveHero(piece);
      board.HeroUpByHero(piece, pram2);
    }
  }),
  [Kind.DaLuanShunXu]: once((board) => board.SwapAllHero()),
  [Kind.AAToBB]: once((board, { pram1, pram2 }) => {
    for (const piece of board.GetHeroListById(pram1)) board.HeroChange(piece, pram2);
  }),
};

const COMMON: HandlerTable = {
  [Kind.ComGongSu]: attackSpeed,
  [Kind.ComGongJi]: harmScale,
  [Kind.ComJianSuValue]: hero('slowDown'),
  [Kind.ComZhuoShaoTime]: hero('zuoshaotime'),
  [Kind.ComJianSuTime]: hero('jiansutime'),
  [Kind.ComZhongJi]: hero('zhongji'),
  [Kind.ComBaoJi]: hero('baoji'),
  [Kind.ComFuBaiJiaShang]: hero('fubaiScale', percent),
  [Kind.ComZhongDuJiaShang]: hero('zhongduScale', percent),
  [Kind.ComTanSheShuLiang]: hero('tansheshuliang'),
  [Kind.ComYiShang]: hero('yishangHarmScale', percent),
  [Kind.ComXuanYunTime]: hero('xuanyuanTime'),
  [Kind.ComMeiHuoTime]: hero('meihuoTime'),
  [Kind.ComZhuoShaoJiaShang]: hero('zuoshaoScale', percent),
  [Kind.ComLiuXueJiaShang]: hero('lixueScale', percent),
  [Kind.ComRangeScale]: hero('attackRangeScale', percent),
  [Kind.ComBaoJiAdd]: hero('baojiScale'),
};

const PLANTS: HandlerTable = {
  [Kind.TouDanShou4]: attackSpeed,
  [Kind.TouDanShou6]: hero('lixueScale', percent),
  [Kind.TouDanShou8]: harmScale,
  [Kind.BingShuang2]: hero('bingdonggailv'),
  [Kind.BingShuang3]: hero('jiansutime'),
  [Kind.BingShuang6]: hero('jianseHarmScale', percent),
  // Stored for a monster effect, not for a hero: the share is filed under JianSu for the whole
  // side.
  [Kind.BingShuang7]: ({ pram1 }, _, { skillAttri }) => {
    skillAttri.AddMonsterBuffHarmScale(MonsterObjBuffType.JianSu, percent(pram1));
    return true;
  },
  [Kind.BingShuang8]: hero('slowDown'),
  [Kind.ErMo2]: hero('zuoshaoScale', percent),
  [Kind.ErMo4]: hero('zuoshaotime'),
  [Kind.ErMo6]: hero('dianranHarmScale', percent),
  [Kind.ErMo7]: hero('dianranRange', (value) => value - 1),
  [Kind.ErMo8]: hero('jianseRange', percent),
  [Kind.ShiLaiMu3]: harmScale,
  [Kind.ShiLaiMu6]: attackSpeed,
  [Kind.ShiLaiMu8]: hero('otherValue'),
  [Kind.HuiMieGu4]: hero('LiuXueCount'),
  [Kind.HuiMieGu5]: hero('BatCount'),
  [Kind.BingDongGu3]: hero('slowDown'),
  [Kind.BingDongGu5]: attackSpeed,
  [Kind.YuMiJiQi1]: hero('attackRangeScale', percent),
  [Kind.YuMiJiQi3]: hero('chongDian'),
  [Kind.YuMiJiQi4]: hero('xuanyuanTime'),
  [Kind.HuiXuanHua4]: attackSpeed,
  [Kind.HuiXuanHua6]: harmScale,
  [Kind.ShuiLian3]: hero('JiTuiCount'),
  [Kind.ShuiLian4]: hero('HaiLangGaiLv'),
  [Kind.JianGuoQiang3]: attackSpeed,
  [Kind.JianGuoQiang4]: harmScale,
  [Kind.XianRenZhang4]: attackSpeed,
  [Kind.XianRenZhang6]: harmScale,
  [Kind.CanDouXiaoChou4]: hero('yishangcengshumax'),
  [Kind.CanDouXiaoChou6]: attackSpeed,
  [Kind.XiangPuMao3]: hero('harmScale', percent, 'attackRangeScale'),
  [Kind.XiangPuMao4]: attackSpeed,
  [Kind.XiangPuMao6]: harmScale,
};

/** What happens when a side gains an entry, by its `skill_type`. A kind without a row is only owned. */
export const BattleSkillHandle: Readonly<Partial<Record<number, EntryHandler>>> = { ...GENERAL, ...COMMON, ...PLANTS };

/** Sums of shares miss their round value by less. */
const SLACK = 1e-6;
/** No plant gets faster than `MIN_ATTACK_SPEED` allows. */
const canQuicken = ({ skillAttri }: BattleInfo, { hero_id }: CfgSkillData): boolean =>
  skillAttri.attackSpeedPercent + skillAttri.GetHeroAttriBuff(hero_id).attackSpeed < 1 - MIN_ATTACK_SPEED - SLACK;

/**
 * Kinds that end in attackSpeed are held to the speed limit by canQuicken. With a MIN_ATTACK_SPEED
 * of 0.5, a side share of 0.3 and a hero share of 0.2 reach the limit, and no more is offered.
 * TouDanShou7 has no handler in the tables, so it is listed by hand below.
 */
const quickening = Object.entries(BattleSkillHandle).filter(([, handler]) => handler === attackSpeed);

/** Entries that would do nothing now are not offered. */
export const SkillIsCanAddCheckFunc: Readonly<
  Partial<Record<number, (info: BattleInfo, entry: CfgSkillData) => boolean>>
> = {
  ...Object.fromEntries(quickening.map(([kind]) => [kind, canQuicken])),
  [Kind.AddHp]: ({ hp, maxHp }) => hp < maxHp,
  [Kind.MapAddRow]: ({ mapRow }) => mapRow < MAX_MAP_ROW,
  [Kind.TouDanShou7]: canQuicken,
  // Offered while another stage is to come, or while the scene's isStageEndCallback is set. With
  // three stages, index 1 passes (2 < 3) and index 2 does not.
  [Kind.AddStageHeroCount]: ({ cfg, stageIndex }) =>
    RunningBattle.Inst().battleScene?.isStageEndCallback === true || stageIndex + 1 < (cfg?.stage.length ?? 0),
  // Needs a boss among the battle's monsters; without a cfg the answer is no.
  [Kind.ZhiWUDuiBossJiaShang]: ({ cfg }) =>
    cfg?.monster_page.some(({ monster_type }) => monster_type === MonsterType.Boss) === true,
};
