/*
 * Brings up the general dialogs, tips, connection windows and short messages. Some are opened
 * directly as views; others go through the popup controller or a change in a data object, which
 * gives nothing to await, so a fixed wait follows. The scenes with short messages open the top
 * layer before they send anything.
 */
import { Cfg } from '../../src/core/config/Cfg';
import { Language } from '../../src/core/text/Language';
import { LH } from '../../src/core/text/LH';
import { FishData } from '../../src/features/fishing/FishData';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { TaskData } from '../../src/features/task/TaskData';
import { BreakLineInfo } from '../../src/ui/popup/BreakLineInfo';
import { BreakLineView } from '../../src/ui/popup/BreakLineView';
import { CommonConfirmTipView } from '../../src/ui/popup/CommonConfirmTipView';
import { CommonTipView } from '../../src/ui/popup/CommonTipView';
import { DialogTipsToggle } from '../../src/ui/popup/DialogTipsToggle';
import { DialogTipsView } from '../../src/ui/popup/DialogTipsView';
import { FloatingTextDate } from '../../src/ui/popup/FloatingTextDate';
import { FunUnlockView } from '../../src/ui/popup/FunUnlockView';
import { HelpView } from '../../src/ui/popup/HelpView';
import { PublicPopupCtrl } from '../../src/ui/popup/PublicPopupCtrl';
import { open, wait } from '../../tools/look/views';

const popups = () => PublicPopupCtrl.Inst();

export const dialog = async () => {
  // Arguments go by position: the four undefined ones keep the toggle in seventh place. The
  // confirm callback does nothing.
  popups().DialogTips(
    Language.BreakLIne.logout,
    () => undefined,
    undefined,
    undefined,
    undefined,
    undefined,
    DialogTipsToggle.CreateDay('DrawCard'),
  );
  await wait(0.5);
};

/**
 * The same text three times over makes the content long enough to show how the window copes with
 * it.
 */
export const dialogLong = () =>
  open(DialogTipsView, { content: LH.GetLangCfgStrById('word_des_word_6').repeat(3), btnShow: true });

export const language = async () => {
  // The type goes round 0, 1, 2 and back to 0. An unset type counts as 0 and so becomes 1.
  LH.LangType = ((LH.LangType ?? 0) + 1) % 3;
  await wait(0.5);
};

export const help = async () => {
  popups().HelpTip(6, Language.Common.Explain);
  await wait(0.5);
};

export const helpView = () => open(HelpView, 8);

export const tip = () =>
  open(CommonTipView, { title: Language.Common.Explain, desc: Language.Common.LoadAssetFialTips });
export const confirmTip = () =>
  open(CommonConfirmTipView, { title: Language.Common.Explain, desc: Language.Common.NotOpenTips2 });

export const lost = () =>
  open(
    BreakLineView,
    BreakLineInfo.Create({
      title: Language.BreakLIne.diffNet,
      tip: Language.BreakLIne.noNet,
      str_close: Language.BreakLIne.cencel,
      str_tautology: Language.BreakLIne.retry,
    }),
  );

/**
 * The close button is switched off, so this window gets a text for the other button alone, where
 * `lost` gives both.
 */
export const loggedOut = () =>
  open(
    BreakLineView,
    BreakLineInfo.Create({
      title: Language.BreakLIne.tip,
      tip: Language.BreakLIne.noLogin,
      showClose: false,
      str_tautology: Language.BreakLIne.confim,
      res_icon: null,
    }),
  );

export const waiting = async () => {
  // The scene does not close the waiting sign, so it is still asked for when the picture is taken.
  popups().ShowWait(Language.Common.payWait);
  await wait(0.6);
};

export const unlock = () => {
  // Takes the first row that names an interface. If the table is absent or has no such row, the
  // result is undefined and nothing opens.
  const row = Cfg.CfgFunOpen?.funopen.find((one) => one.interface);
  return row && open(FunUnlockView, row);
};

export const texts = async () => {
  await open(TopLayerView);
  // Three kinds of message are sent in one go, without waits between them, so that they are on
  // screen together.
  popups().ItemNotEnoughNotice(40001);
  FloatingTextDate.Inst().AddFloatText({ desc: '+120', arrow: 1 });
  popups().Center(Language.Common.LoadAssetFialTips);
  await wait(0.55);
};

export const toasts = async () => {
  await open(TopLayerView);
  const row = Cfg.CfgDailyMissionData?.missions[4];
  // Setting the property is the whole trigger here. A missing fifth mission leaves just the top
  // layer.
  if (row) TaskData.Inst().TopInfo = row;
  await wait(0.6);
};

export const fishing = async () => {
  await open(TopLayerView);
  // Properties are copied in the order written, so the old and new values, 1200 and 1350, are in
  // place before the flag is raised.
  Object.assign(FishData.Inst().FlushData, { TopShow: { pre: 1200, cur: 1350 }, FlushTopShow: true });
  await wait(0.6);
};
