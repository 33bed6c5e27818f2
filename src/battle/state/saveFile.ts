/*
 * Keeps a running battle as JSON text in the preferences and brings it back. writeSave lends the
 * board to the info while that is converted, adds an end time and a version, and shortens a text
 * that is too long. readSave goes the other way: it parses the text, tests its shape against SAVE,
 * then its age and version, and drops what fails. SAVE is put together from small tests that take
 * an unknown value and answer yes or no, so restoring can rely on the kinds of the fields that it
 * names.
 */
import { SceneType } from '../../core/enums/Battle';
import { LogWxError } from '../../core/log/Debugger';
import { Prefskey } from '../../core/storage/Prefskey';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import type { BaseBattleScene } from './BaseBattleScene';
import { MAX_MAP_ROW } from './BattleConst';
import type { BattleData } from './BattleData';
import { BattleHeroAttriBuff } from './BattleHeroAttriBuff';
import type { BattleInfo } from './BattleInfo';
import type { BattleSaveData } from './BattleSave';
import type { HeroBattleRow } from './rows';
import { MODIFIERS } from './sideSave';

/** Longer saves leave out who hit whom: the device has little room, and one boss can fill it. */
const LONGEST = 500_000;

/** Keeps the battle as it is now, with these pieces by their cell. Each role has one save. */
export function writeSave(
  info: BattleInfo,
  pieces: ReadonlyMap<number, HeroBattleRow>,
  kept: BattleInfo['heroKeptMap'] = new Map(),
): void {
  console.log('开始存档');
  // An earlier save stays as it is in this case; nothing is written or dropped.
  if (!info.isSave) return;
  // sideToSave reads the board from these two maps, so they must be filled before the conversion.
  // The pieces are copied into a new map, and the caller's map is not touched by what follows.
  info.heroInfoMap = new Map(pieces);
  info.heroKeptMap = kept;
  // The main scene gets -1, which isCurrent never takes for an end, so such a save does not run
  // out. Other scenes end at tomorrowStarTime.
  const save: BattleSaveData = {
    ...info.ConvertSaveData(),
    storageLifeTime: info.sceneType === SceneType.Main ? -1 : TimeCtrl.Inst().tomorrowStarTime,
    version: info.data.GetVersion(info.sceneType, info.sceneId ?? 0),
  };
  // The board was only lent for the conversion. The save holds its own lists by now, so emptying
  // the maps takes nothing from it.
  info.heroInfoMap = new Map();
  info.heroKeptMap = new Map();
  let text = JSON.stringify(save);
  // The length counts UTF-16 units, not bytes.
  if (text.length > LONGEST) {
    // By its first round the server knows a battle that it has paid for.
    const reports = save.reports.map((report, i) => (i === 0 ? report : { ...report, monsterList: [] }));
    // The reports are copied and not emptied in place: sideToSave hands over the array of the info
    // itself, and the battle that goes on would lose its lists. An empty monsterList still passes
    // the shape test.
    text = JSON.stringify({ ...save, reports });
  }
  Prefskey.SetValue(Prefskey.GetBattkeSaveKey(), text);
  // readSave takes a text without this key for damaged, so both keys have to be written.
  Prefskey.SetValue(Prefskey.GetBattkeSaveVersionKey(), '1');
  console.log('存档成功');
}

/** What the plants in these cells have counted; most count nothing. */
export function keptIn(scene: BaseBattleScene, cells: Iterable<number>): BattleInfo['heroKeptMap'] {
  // A cell is its row times maxCol plus its column: with 6 columns, cell 13 is row 2, column 1.
  // Cells without a hero, or whose hero has counted nothing, get no entry, and restoring treats
  // them the same way.
  const kept: BattleInfo['heroKeptMap'] = new Map();
  for (const cell of cells) {
    const { maxCol } = scene.battleBG;
    const own = scene.GetHero(Math.floor(cell / maxCol), cell % maxCol)?.heroCtrl?.kept;
    if (own && Object.keys(own).length > 0) kept.set(cell, own);
  }
  return kept;
}

/**
 * The version key is left alone; readSave looks at the text first and stops there when it has
 * none.
 */
export function dropSave(): void {
  Prefskey.SetValue(Prefskey.GetBattkeSaveKey());
}

/** The battle that can be taken up again. One that is damaged, too old or of another version is dropped. */
export function readSave(data: BattleData): BattleSaveData | undefined {
  const text = Prefskey.GetValue(Prefskey.GetBattkeSaveKey());
  if (!text) return undefined;
  // Without the version key the text is not even parsed: it goes straight to being dropped.
  const save = Prefskey.GetValue(Prefskey.GetBattkeSaveVersionKey()) ? parseSave(text) : undefined;
  if (save && isCurrent(save, data)) return save;
  dropSave();
  return undefined;
}

/**
 * The end is exclusive: a save is over as soon as the server time equals storageLifeTime. The
 * version is asked for with the scene type and id of the save itself, as writeSave did, and not
 * with those of the present battle.
 */
function isCurrent({ storageLifeTime, version, sceneType, sceneId }: BattleSaveData, data: BattleData): boolean {
  if (storageLifeTime > 0 && TimeCtrl.Inst().ServerTime >= storageLifeTime) return false;
  return version === data.GetVersion(sceneType, sceneId);
}

/** Undefined for a text that is no save. */
export function parseSave(text: string): BattleSaveData | undefined {
  // Broken JSON throws and lands in the catch; valid JSON of the wrong shape falls through. Both
  // end at the same log and return undefined.
  try {
    const value: unknown = JSON.parse(text);
    if (isSave(value)) return value;
  } catch {
    // Cut off, or never one.
  }
  LogWxError('战斗存档损坏', text.slice(0, 200));
  return undefined;
}

type Test = (value: unknown) => boolean;

/**
 * Unlike the global isFinite this converts nothing, so "5" is refused. JSON writes NaN and
 * Infinity as null, so a save with such a number is refused as well.
 */
const number: Test = Number.isFinite;
const flag: Test = (value) => typeof value === 'boolean';
const flagOrNumber: Test = (value) => flag(value) || number(value);
/**
 * An empty list passes, whatever the test.
 */
const listOf =
  (test: Test): Test =>
  (value) =>
    Array.isArray(value) && value.every(test);
/**
 * Fields that are not named here are ignored. A missing one reaches its test as undefined, which a
 * number test refuses. With no tests at all, any object passes.
 */
const record =
  (tests: Readonly<Record<string, Test>>): Test =>
  (value) =>
    value instanceof Object && Object.entries(tests).every(([name, test]) => test(Reflect.get(value, name)));
const numbers = (...names: string[]): Record<string, Test> => Object.fromEntries(names.map((name) => [name, number]));

/**
 * One pair of a spread Map: the cell, then an object whose values are all numbers.
 */
const keptOfCell: Test = (value) =>
  Array.isArray(value) && number(value[0]) && value[1] instanceof Object && Object.values(value[1]).every(number);

/** Each field is of the kind that it has in a new object; one that an older save lacks keeps its first value. */
const like =
  (make: () => object): Test =>
  (value) =>
    value instanceof Object &&
    Object.entries(make()).every(([name, first]) => {
      // Compares constructors: where a new object has 0, a saved 3 passes and a saved "3" does
      // not. Null is ruled out first, since reading its constructor would throw.
      const saved: unknown = Reflect.get(value, name);
      return saved === undefined || (saved !== null && first?.constructor === saved.constructor);
    });

/**
 * A field that is added to the save must be added here too, or it comes back unchecked. One that
 * older saves lack has to accept undefined, as heroKept, growRates and chance do.
 */
const SAVE = record({
  ...numbers('sceneType', 'sceneId', 'battleState', 'globalTimeScaleShow', 'stepNum', 'useStepNum', 'stageIndex'),
  ...numbers('roundIndex', 'roundProgerss', 'roundProgerssMax', 'exp', 'level', 'hp', 'maxHp'),
  // Number() is there for the type checker; isInteger has already refused whatever is not a
  // number.
  mapRow: (value) => Number.isInteger(value) && Number(value) >= 1 && Number(value) <= MAX_MAP_ROW,
  ...numbers('kill_elite', 'kill_boss', 'kill_monster', 'combo_num', 'box_num', 'comp_hero_num'),
  ...numbers('remainResurgence', 'freeBoxTimes', 'totalFreeBoxTimes', 'storageLifeTime', 'version'),
  isFreeSpeed3: flag,
  in_battle_heros: listOf(number),
  hero_infos: listOf(record(numbers('heroId', 'heroLevel'))),
  skillAttri: record({
    ...Object.fromEntries(MODIFIERS.map((name) => [name, name.startsWith('is') ? flagOrNumber : number])),
    heroAttriInfoList: listOf(record({ heroId: number, skillAttri: like(() => new BattleHeroAttriBuff()) })),
    monsterBuffHarmScaleList: listOf(record(numbers('buffType', 'value'))),
  }),
  heroInfoList: listOf(record(numbers('heroId', 'heroStage', 'posIndex'))),
  heroKept: (value) => value === undefined || listOf(keptOfCell)(value),
  skillInfoList: listOf(record(numbers('skillId', 'count'))),
  SpSkillInfoList: listOf(record(numbers('param', 'skill_id', 'num'))),
  harmInfoList: listOf(record(numbers('heroId', 'harmValue'))),
  reports: listOf(
    record({
      ...numbers('totalTime', 'comboAddStep'),
      heroList: listOf(record(numbers('heroId', 'heroLevel', 'heroStage'))),
      monsterList: listOf(record({})),
      buffId: listOf(number),
      moveList: listOf(record(numbers('heroIndex', 'moveDir'))),
    }),
  ),
  showBoosRangeCol: listOf(number),
  growRates: (value) => value === undefined || listOf(listOf(number))(value),
  // Four numbers or nothing; without them restoreSide leaves the generator in the state it has.
  chance: (value) => value === undefined || (listOf(number)(value) && (value as unknown[]).length === 4),
});

function isSave(value: unknown): value is BattleSaveData {
  return SAVE(value);
}
