/*
 * Builds the question with the ticket's picture, its price and the number of draws, and sends the
 * draw request once the player agrees. The cost is looked up by `count`, the same number that is
 * sent.
 */
import { COLORSTR } from '../../core/enums/Colors';
import { Language } from '../../core/text/Language';
import { Format, TextHelper } from '../../core/text/TextHelper';
import { DialogTipsToggle, DialogTipsToggleKey } from '../../ui/popup/DialogTipsToggle';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { DrawCardCtrl } from './DrawCardCtrl';
import { DrawCardData } from './DrawCardData';

/** Asks before tickets are spent, unless the player has had enough of that for today. */
export function askToDraw(count: number, beforeDraw?: () => void): void {
  const { item_id, num } = DrawCardData.Inst().GetCost(count);
  const ticket = TextHelper.RichTextImg('CommonCurrency', `Small${item_id}`);
  const question = Format(
    Language.DrawCard.DrawTips,
    ticket,
    TextHelper.RichTextOutLine(`x${num}`, COLORSTR.Brown, 3),
    count,
  );
  // Handed to the dialog and not run here. `beforeDraw` comes first, so the caller can make ready
  // before the request leaves.
  const draw = (): void => {
    beforeDraw?.();
    DrawCardCtrl.Inst().SendDrawCard(count);
  };
  const toggle = DialogTipsToggle.CreateDay(DialogTipsToggleKey.DrawCard);
  PublicPopupCtrl.Inst().DialogTips(question, draw, undefined, undefined, undefined, undefined, toggle, true);
}
