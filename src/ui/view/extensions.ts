import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import type { ExtendsCfg } from './ViewCfg';

/** Objects of a package's component that are made from now on are of this class. */
export function SetExtension(packageName: string, component: string, type: new () => UiComponent): void {
  UiPackages.I.bind(`${packageName}/${component}`, type);
}

export function extendPackage(packageName: string, extendsCfg: readonly ExtendsCfg[]): void {
  for (const { ResName, ExtendsClass } of extendsCfg) SetExtension(packageName, ResName, ExtendsClass);
}

/** The classes of the common packages' components. They describe the program, not a running client. */
const widgets = new Map<string, [string, string, new () => UiComponent]>();

/** Stands on the class that every object of a common component is of: `@widget('CommonItem', 'ItemCell')`. */
export function widget(packageName: string, component: string) {
  return (type: new () => UiComponent): void => {
    widgets.set(`${packageName}/${component}`, [packageName, component, type]);
  };
}

/** Binds all that are known by now; a common package may be bound before it is loaded. */
export function bindWidgets(): void {
  for (const one of widgets.values()) SetExtension(...one);
}
