/*
 * Opens the card-draw screens in set states, one exported function to a state. The tab scenes go
 * through `tab`, which opens DrawCardView at a mod key. The reveal scenes build a reward list from
 * the jackpot config in `cards`, hand it to DrawCardEffectView, and `revealed` then clicks BtnShow
 * and waits, so the seconds passed in decide which moment is left on screen.
 */
import { PB_ItemData, PB_SCRaPickUpInfo } from '#proto';
import { Mod } from '../../src/core/mod/Mod';
import { askToDraw } from '../../src/features/drawcard/askToDraw';
import { DrawCardChanceView } from '../../src/features/drawcard/DrawCardChanceView';
import { DrawCardData } from '../../src/features/drawcard/DrawCardData';
import { DrawCardEffectView } from '../../src/features/drawcard/DrawCardEffectView';
import { DrawCardView } from '../../src/features/drawcard/DrawCardView';
import { open, wait } from '../../tools/look/views';
import { below, child } from '../../tools/play/child';

export const lateGame = true;

const tab = (modkey: number) => open(DrawCardView, { modkey });

export const draw = () => tab(Mod.DrawCard.Draw);
export const drawTasks = () => tab(Mod.DrawCard.Task);
export const drawTasksToCome = async () => {
  const { view } = await tab(Mod.DrawCard.Task);
  // The first panel that yields a result supplies the button. If none does, nothing is clicked and
  // the tab stays as it opened.
  const days = view.children.map((panel) => below(panel, ['DayList', 2])).find(Boolean);
  days?.click();
};
export const drawChances = () => open(DrawCardChanceView);

export const drawPacks = () => {
  const data = DrawCardData.Inst();
  // The current Info is spread first, so the two named fields override it and the rest of the
  // message stays as it was.
  data.onDrawCardInfo(PB_SCRaPickUpInfo.create({ ...data.Info, giftBuyCount: [3, 1], drawCount: 24 }));
  return tab(Mod.DrawCard.Gift);
};

export const drawQuestion = async () => {
  await draw();
  askToDraw(10);
  await wait(0.5);
};

/** One of the featured heroes, and others of all colours. */
function cards(count: number) {
  const data = DrawCardData.Inst();
  // The featured row leads, so `cards(1)` shows it alone. The rest takes one row in three from the
  // end: of nine rows, indexes 8, 5 and 2.
  const rows = [
    ...data.GetJackpotUpCfg(1).slice(0, 1),
    ...data
      .GetJackpotUpCfg(0)
      .reverse()
      .filter((_, at) => at % 3 === 0),
  ];
  const reward_data = rows.slice(0, count).map(({ itme_id, num }) => PB_ItemData.create({ itemId: itme_id, num }));
  return open(DrawCardEffectView, { reward_data });
}

async function revealed(count: number, seconds: number): Promise<void> {
  child(await cards(count), 'BtnShow')?.click();
  await wait(seconds);
}

export const revealWaits = () => cards(10);
export const revealHalf = () => revealed(10, 1.3);
export const revealTen = () => revealed(10, 4);
export const revealOne = () => revealed(1, 0.6);
