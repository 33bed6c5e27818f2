/*
 * Lays out shared widgets in many of their states, and opens a few small views that belong to
 * them. The sheet scenes open an empty Sheet and put widgets on it by resource name and position,
 * with a callback that fills each one with data. Shared models such as HeroData, FunOpen and
 * RoleData are changed before the widgets or views that depend on them are made.
 */
import { PB_HeroNode, PB_SCTodayGainInfo } from '#proto';
import { Timer } from '../../src/core/base/Timer';
import { CommonId } from '../../src/core/enums/Items';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import { HeroData } from '../../src/core/model/HeroData';
import { HeroDataModel } from '../../src/core/model/HeroDataModel';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import type { CommonBoard4 } from '../../src/ui/widget/board/CommonBoard4';
import { AvatarData } from '../../src/ui/widget/cell/avatars';
import { HeadItem } from '../../src/ui/widget/cell/HeadItem';
import { HeroCell } from '../../src/ui/widget/cell/HeroCell';
import { HeroSkillCell, HeroSkillCellItem, HeroSkillShowType } from '../../src/ui/widget/cell/HeroSkillCell';
import { ItemCell } from '../../src/ui/widget/cell/ItemCell';
import { Currencies } from '../../src/ui/widget/currency/currencies';
import { CurrencyShow } from '../../src/ui/widget/currency/CurrencyShow';
import { EnergyBuyView } from '../../src/ui/widget/currency/EnergyBuyView';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiPackages } from '../../src/uikit/UiPackages';
import { Sheet } from '../../tools/look/Sheet';
import { open, wait } from '../../tools/look/views';
import { TABS, TabsView } from '../rules/widget/tabs';

const record = (item_id: number, num: number) => ({ item_id, num });

export const cells = async () => {
  const sheet = await open(Sheet);
  // One row of five cells, 146 apart, from x = 40 to 40 + 4 * 146 = 624. The index also picks the
  // state: the last one is shown gray.
  const items = [record(40000, 12345), record(40001, 60), record(40004, 5), record(40002, 100), record(40075, 3)];
  items.forEach((one, i) =>
    sheet.put<ItemCell>('CommonItem/ItemCell', 40 + i * 146, 40, (cell) =>
      cell.SetData(Item.Create(one, { is_num: true, is_gray: i === 4 })),
    ),
  );
  // The item id is taken from the first jihuo entry of each hero's config. A hero without one
  // gives 0, so the row keeps its three places and nothing throws.
  const pieces = [1, 14, 30].map((id) => new HeroDataModel(id).data?.jihuo[0]?.item_id ?? 0);
  pieces.forEach((id, i) =>
    sheet.put<ItemCell>('CommonItem/ItemCell', 40 + i * 146, 180, (cell) =>
      cell.SetData(Item.Create(record(id, 20), { is_num: true })),
    ),
  );
  [1, 2, 3, 20].forEach((id, i) =>
    sheet.put<HeroCell>('CommonItem/HeroCell', 30 + i * 190, 340, (cell) => cell.SetData(id)),
  );
  // SetData takes a model as well as a bare hero id, and the row shows both: two models with
  // different flags, then the number 25.
  [new HeroDataModel(30, 0, true), new HeroDataModel(31, 2, false, true), 25].forEach((hero, i) =>
    sheet.put<HeroCell>('CommonItem/HeroCell', 30 + i * 190, 620, (cell) => {
      // The hero is set before LendShow, which is called for the first cell alone.
      cell.SetData(hero);
      if (i === 0) cell.LendShow();
    }),
  );
  [new AvatarData(101, 3, '', 1), new AvatarData(3, 3, '', 2), new AvatarData(999, 3, '', 4)].forEach((one, i) =>
    sheet.put<HeadItem>('CommonItem/HeadItem', 40 + i * 140, 900, (head) => head.SetData(one)),
  );
  // One cell per show type with the same count 3 and level 5, so the cells differ by type and
  // skill. The skill ids are 1 + i * 7, that is 1, 8, 15 and 22.
  [HeroSkillShowType.Node, HeroSkillShowType.Level, HeroSkillShowType.Count, HeroSkillShowType.Value].forEach(
    (showType, i) =>
      sheet.put<HeroSkillCellItem>('CommonItem/HeroSkillCellItem', 40 + i * 140, 1040, (cell) =>
        cell.SetData(new HeroSkillCell({ skill_id: 1 + i * 7, count: 3, level: 5, showType })),
      ),
  );
  [CommonId.Gold, CommonId.Energy, CommonId.Diamond].forEach((id, i) =>
    sheet.put<CurrencyShow>('CommonCurrency/CurrencyShow', 40 + i * 250, 1200, (bar) => {
      bar.SetCurrency(id);
      // False for the first currency, gold, and true for energy and diamonds, so both states of
      // the add button are seen.
      bar.BtnAddShow(i > 0);
    }),
  );
  sheet.put<CurrencyShow>('CommonCurrency/CurrencyShow', 40, 1300, (bar) =>
    bar.SetCurrency(CommonId.ArenaItemId, true),
  );
  // Nothing has to be set on this widget, so the callback is empty.
  sheet.put('CommonCurrency/ExpShow', 300, 1300, () => undefined);
  await wait(1);
};

/** What glows: a hero with an active weapon, one whose race is favoured today, and the board of great moments. */
export const glowing = async () => {
  const sheet = await open(Sheet);
  // Holds the scene until the board calls ready, so the cells are put up only once FlushShow has
  // reported back. If ready were not called, the scene would wait without end.
  await new Promise<void>((ready) =>
    sheet.put<CommonBoard4>('CommonBoard/CommonBoard4', 0, 0, (board) => board.FlushShow(ready)),
  );
  // Stored before the cells are made, so that they find today's favour when they get their hero.
  HeroData.Inst().TodayGainInfo = PB_SCTodayGainInfo.create({ seq: 1 });
  // Reports each function as open, whatever is asked. The replacement sits on the shared instance,
  // so later callers get the same answer too.
  FunOpen.Inst().GetFunIsOpen = () => ({ is_open: true, content: '' });
  const armed = new HeroDataModel(20, 5);
  // The model gets its hero info by hand, with a weapon level of 1, so it does not depend on what
  // the player owns. Hero id and level repeat the 20 and 5 of the model and should be changed
  // together with them.
  armed.heroInfo = PB_HeroNode.create({ heroId: 20, heroLevel: 5, horcruxesLevel: 1 });
  [armed, 1, 2, 3].forEach((hero, i) =>
    sheet.put<HeroCell>('CommonItem/HeroCell', 30 + i * 190, 500, (cell) => cell.SetData(hero)),
  );
  sheet.put<CurrencyShow>('CommonCurrency/CurrencyShow', 300, 900, (bar) => {
    bar.SetCurrency(CommonId.Energy);
    // The end time is 299 ahead of the timer's clock, so the countdown is running when the picture
    // is taken. The currency is set first.
    bar.FlushTimeShow(Timer.Inst().ServerTime + 299);
  });
  await wait(0.6);
};

/** Adverts are offered from the second level on. */
export const energy = () => {
  const role = RoleData.Inst().ResultData.RoleInfo?.roleinfo;
  // Changed before the view opens. Without role info the view opens with the level as it is.
  if (role) role.level = 2;
  return open(EnergyBuyView);
};

export const tabs = async () => {
  // The package has to be registered before the view that uses it opens.
  UiPackages.I.add(TABS);
  const { view } = await open(TabsView);
  // Sets two reminders for mail while the tabs are already on screen; the last child is then
  // clicked if it has a Choice.
  RemindCtrl.Inst().setCount(Mod.Mail.View, 2);
  const mails = view.children.at(-1);
  if (mails instanceof UiComponent) mails.getChild('Choice')?.click();
};

export const tickets = async () => {
  // Calls the add action of the arena currency directly, without a currency bar. If the entry or
  // its action is missing, nothing happens.
  Currencies.Inst().kinds.get(CommonId.ArenaItemId)?.add?.();
  await wait(1);
};
