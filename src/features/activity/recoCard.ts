import { SMDHandle } from '../../core/base/SMDHandle';
import { Timer } from '../../core/base/Timer';
import { isModOpen } from '../../core/mod/FunOpen';
import { PackageData } from '../../core/start/PackageData';
import { GetCfgValue } from '../../core/util/CfgCommon';
import { ViewManager } from '../../ui/view/ViewManager';
import { ActivityData } from './ActivityData';

/** So long after the card a screen may still open by itself, in seconds. */
const PATIENCE = 10;

/** The player has come by a card that the host recommends; the server list says which screen it leads to. */
export function onRecoCard(data: unknown): void {
  const id = data instanceof Object && 'card_id' in data ? String(data.card_id) : '';
  const cards = PackageData.Inst().params.card_id ?? {};
  const card = GetCfgValue(cards, id) ?? GetCfgValue(cards, Number(id));
  if (!card?.mod) return;
  const { mod, act_type } = card;
  const activities = ActivityData.Inst();
  const isOpen = (): boolean => (act_type ? activities.ActfunOpen(mod, act_type) : isModOpen(mod));
  const open = (): void => void ViewManager.Inst().OpenViewByKey(mod);
  if (isOpen()) {
    open();
    return;
  }
  if (!act_type) return;
  // The server may not have told of the activity yet.
  const watcher = SMDHandle.Create(activities.ResuleData, () => {
    if (!isOpen()) return;
    watcher.Release();
    open();
  });
  Timer.Inst().AddRunTimer(() => watcher.Release(), PATIENCE, 1);
}
