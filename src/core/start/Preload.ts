/*
 * Takes the client through its start in a fixed order: read the package, ask for the list of
 * servers, settle which bundles are used, load the resources. The steps share their findings
 * through `PackageData`, so the answer has to be stored there before `requestOnComplete` reads its
 * addresses. A failed question or load leads to another try or to a restart by the host, not to an
 * error for the caller. `start` gives true once the resources are loaded, false when a restart was
 * asked for.
 */
import { Assets } from '../../engine/assets/Assets';
import { platform } from '../../engine/platform/Platform';
import { Singleton } from '../base/Singleton';
import { BehaveType } from '../enums/BehaveType';
import { ChannelAgent } from '../host/ChannelAgent';
import { GameToChannel } from '../host/messages';
import { NativeAgent } from '../host/NativeAgent';
import { Debugger } from '../log/Debugger';
import { Outside } from '../model/Outside';
import { ReportManager } from '../report/ReportManager';
import { ReportType } from '../report/ReportType';
import { Language } from '../text/Language';
import { LH } from '../text/LH';
import { HandOver } from './HandOver';
import { loadLocBundle, onDownloadRetry, writeHandOver } from './hotUpdate';
import { loadLocalBundle } from './localCopies';
import { PackageData } from './PackageData';
import { PreloadToolFuncs } from './PreloadToolFuncs';
import { isQueryAnswer, reportPart } from './QueryAnswer';

/** So often a failed question for the servers is asked again, at once. */
const RETRIES = 5;
const FIRST_LOGIN = 'first_login_report';

/** From the program's first line to the moment when the game itself can begin. */
export class Preload extends Singleton {
  /** Answers false when the game starts again with other bundles. */
  async start(): Promise<boolean> {
    Debugger.init();
    this.readPackage();
    // Must follow `readPackage`, which puts a new object in `g_UserInfo`; earlier, this would get
    // the defaults that are then thrown away.
    LH.init(PackageData.Inst().g_UserInfo);
    await this.requestQueryData();
    return this.requestOnComplete();
  }

  readPackage(): void {
    const data = PackageData.Inst();
    data.init(NativeAgent.Inst()?.GetPkgData());
    this.introduce(data);
    ChannelAgent.Inst().init();
    ChannelAgent.Inst().saveUpdate = Preload.setUpdateInfo;
  }

  /** What the next start shall use. */
  static setUpdateInfo(this: void): void {
    writeHandOver();
  }

  /** Asks until the answer comes; after some failures, whenever the player wants. */
  async requestQueryData(): Promise<void> {
    const { Behaveious } = Outside.Inst();
    // `left` runs from 5 down to 0, so six questions fail before the player is asked. Setting it
    // to 6 there lets `left--` bring it back to 5, for six more.
    for (let left = RETRIES; ; left--) {
      ReportManager.Inst().sendPoint(ReportType.loading);
      Behaveious(BehaveType.beginQuery);
      const answer = await new Promise<object | undefined>((answered) =>
        PreloadToolFuncs.HttpGetJson(PackageData.Inst().query_url, (_, found) => answered(found)),
      );
      if (isQueryAnswer(answer)) {
        Behaveious(BehaveType.endQuery);
        PackageData.Inst().setQueryData(answer);
        return;
      }
      if (left > 0) continue;
      Behaveious(BehaveType.failQuery);
      await ask(Language.Login.NetCloseTip);
      left = RETRIES + 1;
    }
  }

  async requestOnComplete(): Promise<boolean> {
    const data = PackageData.Inst();
    const { chang_res, update_url2 } = data.params;
    data.setChangRes(decodedTwice(chang_res));
    Assets.I.redirect = (path) => data.g_UserInfo.changRes[path] ?? path;
    PreloadToolFuncs.reportGameStart2();
    // Set before `loadLocBundle`, which may already download a program.
    Assets.I.bundles.downloader.onRetry = update_url2 ? onDownloadRetry : undefined;
    if (data.getHotUpdate()) {
      if (!(await loadLocBundle())) return false;
      Outside.Inst().Behaveious(BehaveType.openGame);
    }
    await this.loadBundle();
    return true;
  }

  async loadBundle(): Promise<void> {
    const { Behaveious } = Outside.Inst();
    Behaveious(BehaveType.beginUpdataSource);
    // Only started here, so the report below goes out while the bundle loads; a failed load shows
    // at the `await` inside the `try`.
    const coming = Assets.I.bundles.load('resources');
    this.reportFirstEnter();
    try {
      await coming;
    } catch (error) {
      console.error('Load Resources Bundle ERROR:', error);
      HandOver.clear();
      Behaveious(BehaveType.failUpdataSource);
      const { Tip4 } = Language.Login;
      if (ChannelAgent.Inst().MainAgent) {
        // The host asks the player itself, and starts the game again.
        ChannelAgent.Inst().OnMessage(GameToChannel.reStartGame, Tip4);
        // Never settles, so `start` stays pending and the game cannot begin meanwhile.
        return new Promise(() => undefined);
      }
      await ask(Tip4);
      return this.loadBundle();
    }
    if (PackageData.Inst().getHotUpdate() && platform().native) await loadLocalBundle();
    Behaveious(BehaveType.endUpdataSource);
  }

  /** Puts what is known of the package where others look for it. */
  private introduce(data: PackageData): void {
    // A function, not a fixed record: `spid`, `plat_spid` and the answer change when the list of
    // servers arrives, and later reports must carry the new values.
    ReportManager.Inst().source = () => {
      const { spid, package_spid, plat_spid: platSpid, device, pkg, version, IMEA } = data.g_UserInfo;
      return { answer: reportPart(data.getQueryData()), spid, package_spid, platSpid, device, pkg, version, IMEA };
    };
    const outside = Outside.Inst();
    outside.PackageSpid = data.getPackage_spid;
    outside.Spid = data.getSpid;
    outside.InReview = () => data.isOn('wx_audit_version') && !data.getIsDebug();
  }

  private reportFirstEnter(): void {
    const { storage } = platform();
    if (storage.get(FIRST_LOGIN)) return;
    // Marked before sending, so a repeated `loadBundle` does not report again.
    storage.set(FIRST_LOGIN, '1');
    ReportManager.Inst().sendPoint(ReportType.firstEnterGame);
  }
}

/** Tells what is wrong, and goes on when the player wants to try again. */
const ask = (text: string): Promise<void> =>
  new Promise((again) => ChannelAgent.Inst().wxModal(Language.Login.Tip, text, again));

/**
 * The first parse yields a text, the second the map: "{\"a\":\"b\"}" with its outer quotes becomes
 * {"a":"b"}, then a map from a to b. A missing text fails to parse and gives an empty map, which
 * redirects nothing.
 */
function decodedTwice(text = ''): Readonly<Record<string, string>> {
  try {
    const map: unknown = JSON.parse(String(JSON.parse(text)));
    return map instanceof Object ? (map as Readonly<Record<string, string>>) : {};
  } catch {
    return {};
  }
}
