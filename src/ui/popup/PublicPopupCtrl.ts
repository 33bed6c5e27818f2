import { PB_SCItemNotEnoughNotice, PB_SCNoticeNum } from '#proto';
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Cfg } from '../../core/config/Cfg';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { Prefskey } from '../../core/storage/Prefskey';
import { Language } from '../../core/text/Language';
import { LanguageChange, LH } from '../../core/text/LH';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import type { DialogTipsToggle } from './DialogTipsToggle';
import { FloatingTextDate } from './FloatingTextDate';
import type { DialogRecord, HelpTipsRecord } from './records';

/** Nobody is kept waiting for longer, in seconds, when the caller sets no end. */
const LONGEST_WAIT = 10;
/** What takes no longer needs no word. */
const SHORTEST_WAIT = 0.4;

type Choices = Required<Pick<DialogRecord, 'confirmFunc' | 'otherFunc'>>;

/** Tells the player small things, and asks small questions. */
export class PublicPopupCtrl extends BaseCtrl {
  private waitTimer: TimerHandle | undefined;

  constructor() {
    super();
    const views = Views.Inst();
    views.Center = (text) => this.Center(text);
    views.ItemNotEnoughNotice = (itemId) => this.ItemNotEnoughNotice(itemId);
    LanguageChange.Inst().Ask = (confirm) => this.askRestart(confirm);
  }

  override MsgCfg() {
    return [on(PB_SCNoticeNum, this.OnNoticeNum), on(PB_SCItemNotEnoughNotice, this.OnItemNotEnoughNotice)];
  }

  /** Floats a text over everything for a moment. */
  Center(text: string): void {
    FloatingTextDate.Inst().AddFloatText({ desc: text });
  }

  ItemNotEnoughNotice(itemId: number): void {
    this.Center(Item.GetName(itemId) + Language.Common.NotHasTip);
  }

  /** Asks the player, unless a box that was ticked earlier has answered already. */
  DialogTips(
    content: string,
    confirmFunc?: () => void,
    confirmText?: string,
    titleShow?: string,
    cancelFunc?: () => void,
    cancelText?: string,
    toggleObj?: DialogTipsToggle,
    isRichtext?: boolean,
  ): void {
    if (toggleObj && this.CheckToggle(toggleObj)) {
      confirmFunc?.();
      return;
    }
    this.open({ content, confirmFunc, confirmText, titleShow, cancelFunc, cancelText, toggleObj, isRichtext });
  }

  /** Offers two things to do, one on each button. Whoever closes the dialog in another way does neither. */
  Choose(record: Pick<DialogRecord, 'content' | 'confirmText' | 'cancelText' | 'titleShow'> & Choices): void {
    this.open(record);
  }

  DialogTipsAndToggle(content: string, confirmFunc: () => void, toggle: DialogTipsToggle): void {
    this.DialogTips(content, confirmFunc, undefined, undefined, undefined, undefined, toggle);
  }

  /** True while the player is not to be asked. */
  CheckToggle(toggle: DialogTipsToggle): boolean {
    const until = Number(Prefskey.GetValue(toggle.key) ?? NaN);
    if (Number.isNaN(until)) return false;
    if (TimeCtrl.Inst().ServerTime <= until) return true;
    this.SetToggle(toggle, false);
    return false;
  }

  SetToggle(toggle: DialogTipsToggle, on: boolean): void {
    Prefskey.SetValue(toggle.key, on ? TimeCtrl.Inst().tomorrowStarTime : '');
  }

  /** Explains something: in words, or by the number of a text of the tables. */
  HelpTip(what: string | number, title?: string): void {
    const word = typeof what === 'number' ? Cfg.CfgWordDes?.word.find(({ id }) => id === what)?.word : what;
    const record: HelpTipsRecord = {
      desc: word ? LH.GetLangCfgStrById(word) : '',
      ...(title !== undefined && { title }),
    };
    Views.Inst().OpenView('HelpTipsView', record);
  }

  /** Tells the player to wait, and takes no taps, until `HideWait` or for some seconds at most. */
  ShowWait(text: string, seconds = 0): void {
    FloatingTextDate.Inst().WaitData.desc = text;
    if (Views.Inst().IsOpen('WaitView')) this.keepWaiting(seconds);
    else
      this.waitFor(SHORTEST_WAIT, () => {
        Views.Inst().OpenView('WaitView');
        this.keepWaiting(seconds);
      });
  }

  HideWait(): void {
    Views.Inst().CloseView('WaitView');
    Timer.Inst().CancelTimer(this.waitTimer);
    this.waitTimer = undefined;
  }

  /** Only a few of the server's refusals have a text; the others are nothing that the player should see. */
  private OnNoticeNum({ noticeNum }: PB_SCNoticeNum): void {
    const texts: Readonly<Record<number, string>> = Language.ErrorInfo;
    const text = texts[noticeNum];
    if (text) this.Center(text);
  }

  private OnItemNotEnoughNotice({ itemId }: PB_SCItemNotEnoughNotice): void {
    this.ItemNotEnoughNotice(itemId);
  }

  private keepWaiting(seconds: number): void {
    this.waitFor(seconds || LONGEST_WAIT, () => this.HideWait());
  }

  private waitFor(seconds: number, then: () => void): void {
    Timer.Inst().CancelTimer(this.waitTimer);
    this.waitTimer = Timer.Inst().AddRunTimer(then, seconds, 1);
  }

  private askRestart(confirm: () => void): void {
    const { LangSwitchTips, LangSwitchTitle } = Language.Setting;
    this.open({ content: LangSwitchTips, titleShow: LangSwitchTitle, confirmFunc: confirm, btnShow: true });
  }

  private open(record: DialogRecord): void {
    Views.Inst().OpenView('DialogTipsView', record);
  }
}
