import { FunOpen } from '../../core/mod/FunOpen';
import { ModManger } from '../../core/mod/ModManger';
import type { ViewName, ViewParam } from '../../core/mod/ViewName';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { ViewManager } from '../../ui/view/ViewManager';
import { ViewRegistry } from '../../ui/view/ViewRegistry';

// Until every screen is there, the buttons to those that are missing answer with a short text.

/** Opens a view by its name. */
export function openScreen<N extends ViewName>(view: N, ...param: ViewParam<N>): void {
  if (ViewRegistry.Inst().find(view)) Views.Inst().OpenView(view, ...param);
  else Views.Inst().Center(Language.Common.NotOpenTips);
}

export function hasScreen(modKey: number): boolean {
  const modules = ModManger.Inst();
  const view = modules.GetView(modules.ParseKey(modKey).key);
  return view !== undefined && ViewRegistry.Inst().find(view) !== undefined;
}

/** Opens the screen of a module. False when that can't be; the player has been told why. */
export function openModule(modKey: number, param?: unknown): boolean {
  if (hasScreen(modKey) || !FunOpen.Inst().GetFunIsOpen(modKey).is_open)
    return ViewManager.Inst().OpenViewByKey(modKey, param);
  Views.Inst().Center(Language.Common.NotOpenTips);
  return false;
}
