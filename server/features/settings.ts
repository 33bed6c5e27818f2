/*
 * Keeps one number for each client setting and sends the whole list at login and after a change.
 * The same request, when empty, serves as a question about stamina and leaves the settings alone.
 */
import { PB_CSRoleSystemSetReq, PB_SCKnapsackSingleInfo, PB_SCRoleSystemSetInfo } from '#proto';
import { ItemId } from '../../config/ids';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { countOf, energyUpTime } from '../role/counts';
import { type Feature, handle, Turn } from '../role/Feature';
import type { Out } from '../role/Out';
import { roleChange } from '../role/profile';
import { part, type Role } from '../role/Role';

/**
 * Settings are numbered from 0, so `Max` itself needs a place too.
 */
const COUNT = ROLE_SETTING_TYPE.Max + 1;

const settings = part('settings', ({ world }) => ({
  values: Array.from({ length: COUNT }, (_, index) => {
    const { SettingGuide, SettingBattleDefGuide, SettingGuideStart } = ROLE_SETTING_TYPE;
    // Guide settings start at 1 in a world without the tutorial, and all others at 0. The last
    // test is strict: `SettingGuideStart` itself is not covered by it.
    const isGuide = index === SettingGuide || index === SettingBattleDefGuide || index > SettingGuideStart;
    return Number(isGuide && !world.tutorial);
  }),
}));

/** Always the whole list: the client finds a setting by its place. */
const allSettings = (role: Role): PB_SCRoleSystemSetInfo =>
  PB_SCRoleSystemSetInfo.create({
    systemSetList: Array.from({ length: COUNT }, (_, index) => ({
      systemSetType: index,
      // An older save has fewer.
      systemSetParam: settings(role).values[index] ?? 0,
    })),
  });

/** An empty list asks for fresh stamina: the client's count-down has ended. */
function change(role: Role, { systemSetList }: PB_CSRoleSystemSetReq, out: Out): void {
  if (systemSetList.length === 0) {
    // Sends the total held, not a difference, followed by the time for the count-down.
    out.push(PB_SCKnapsackSingleInfo.create({ item: { itemId: ItemId.Energy, num: countOf(role, ItemId.Energy) } }));
    return out.push(roleChange(role, { energyUpTime: energyUpTime(role) }));
  }
  for (const { systemSetType, systemSetParam } of systemSetList) {
    // A type beyond the list is skipped, and the remaining entries are still stored.
    if (systemSetType < COUNT) settings(role).values[systemSetType] = systemSetParam;
  }
  return out.push(allSettings(role));
}

export const feature: Feature = {
  turn: Turn.Settings,
  login: (role, out) => out.push(allSettings(role)),
  requests: [handle(PB_CSRoleSystemSetReq, change)],
};
