import type { WaveTable } from '../../../config/wave/table';
import { Assets } from '../../engine/assets/Assets';
import { Time } from '../../engine/Time';
import { Singleton } from '../base/Singleton';
import type { SceneType } from '../enums/Battle';
import { BehaveType } from '../enums/BehaveType';
import { Debugger, LogWxError } from '../log/Debugger';
import { Outside } from '../model/Outside';
import { ReportManager } from '../report/ReportManager';
import { ReportType } from '../report/ReportType';
import { LH } from '../text/LH';
import { START_TABLES, type StartTable } from './catalogue';
import { putTable } from './Cfg';
import { fromColumns } from './columns';
import { GetSceneCfgPath } from './GetSceneCfgPath';

type Report = (loaded: boolean) => void;
type Loader = (report: Report) => void;

/** Seconds before a document that did not come is asked for again. */
const RETRIES = [0.5, 2] as const;

/** Loads the tables: those that every client needs once at the start, those of the stages when one is played. */
export class CfgManager extends Singleton {
  needLoadCount = 0;
  loadedCount = 0;
  private cb: (() => void) | undefined;
  private readonly cfgCacheMap = new Map<string, unknown>();
  /** Reads a document by its path. */
  source: (path: string) => Promise<unknown> = (path) => Assets.I.json(path).then(fromColumns);
  /** A start table did not come: without it nobody can play. `again` asks for it once more. */
  onStartTableFailed: (path: string, error: unknown, again: () => void) => void = () => {};

  /** Begins to load all start tables; the login asks for this once. */
  Init(): void {
    Outside.Inst().Behaveious(BehaveType.beginLoadConfig);
    // The total stands before the first one can report, so that none is taken for the last.
    for (const table of START_TABLES) this.createCfg((report) => this.loadTable(table, report));
  }

  createCfg(loader: Loader): void {
    this.needLoadCount += 1;
    loader((loaded) => {
      if (!loaded) return;
      this.loadedCount += 1;
      if (this.IsLoadCompleteNoCallBack()) this.complete();
    });
  }

  IsLoadCompleteNoCallBack(): boolean {
    return this.loadedCount === this.needLoadCount;
  }

  /** While tables are missing, `waiter` takes the place of the one before and runs once when they are all there. */
  IsLoadComplete(waiter: () => void): boolean {
    const complete = this.IsLoadCompleteNoCallBack();
    if (!complete) this.cb = waiter;
    return complete;
  }

  /** Hands over a document that has been loaded before within this call, and any other one later. */
  GetCfg(path: string, callback: (document: unknown) => void, failed?: () => void): void {
    if (this.cfgCacheMap.has(path)) {
      callback(this.cfgCacheMap.get(path));
      return;
    }
    this.read(path, (document) => {
      if (document === undefined) {
        Outside.Inst().Behaveious(BehaveType.failLoadConfig);
        failed?.();
        return;
      }
      this.PutCfg(path, document);
      callback(document);
    });
  }

  /** The waves of a stage, as `GetCfg` hands them over. */
  GetWaves(stage: number, type: SceneType, callback: (waves: WaveTable) => void, failed?: () => void): void {
    // The build writes these documents from rows of this type.
    this.GetCfg(GetSceneCfgPath(stage, type), (document) => callback(document as WaveTable), failed);
  }

  PutCfg(path: string, document: unknown): void {
    this.cfgCacheMap.set(path, document);
  }

  private complete(): void {
    Outside.Inst().Behaveious(BehaveType.endLoadConfig);
    ReportManager.Inst().sendPoint(ReportType.endLoadConfig);
    const waiter = this.cb;
    this.cb = undefined;
    waiter?.();
  }

  private loadTable(table: StartTable, report: Report): void {
    const { global, path } = table;
    const from = global === 'CfgLanguage' ? LH.LanguageCfgPath : path;
    this.read(from, (document, error) => {
      if (document === undefined) {
        report(false);
        this.onStartTableFailed(from, error, () => this.loadTable(table, report));
        return;
      }
      Debugger.ExportGlobalForDebug(global, putTable(global, document));
      report(true);
    });
  }

  /** `done` gets no document but the error when it does not come, however often it is asked for. */
  private read(path: string, done: (document: unknown, error?: unknown) => void, attempt = 0): void {
    const arrived = (document: unknown): void => done(document);
    this.source(path).then(arrived, (error: unknown) => {
      const wait = RETRIES[attempt];
      if (wait === undefined) {
        LogWxError('资源下载失败', path, error);
        done(undefined, error);
      } else Time.I.after(wait, () => this.read(path, done, attempt + 1));
    });
  }
}
