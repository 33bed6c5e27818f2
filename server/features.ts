import { activities } from './activities';
import { advertFeature } from './adverts';
import { arenaFeature } from './arena';
import { bag } from './bag';
import { battle } from './battle';
import { dailyChallenge } from './dailyChallenge';
import { commands } from './commands';
import type { Feature } from './Feature';
import { heroFeature } from './heroes';
import { identity, onceOnlyRewards } from './identity';
import { mainlineFeature } from './mainlineRequests';
import { roleSettings } from './roleSettings';
import { savingPot } from './savingPot';
import { time } from './time';

/**
 * Everything that the server decides, in the order in which a login says it. The clock and the role come first, since
 * the client stores the rest under the role's id; the settings come last: they tell it that the role is complete.
 */
export const features: readonly Feature[] = [
  time,
  identity,
  bag,
  heroFeature,
  advertFeature,
  activities,
  mainlineFeature,
  savingPot,
  dailyChallenge,
  arenaFeature,
  battle,
  commands,
  onceOnlyRewards,
  roleSettings,
];
