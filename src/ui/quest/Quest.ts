import type { ItemNum } from '../../../config/row';
import { claimableFirst } from '../../core/util/sorting';

/** A task of an event, whatever the event. */
export interface Quest {
  /** Names it to the server. */
  readonly seq: number;
  /** The id of its text, in which "{0}" is the target. */
  readonly word: string;
  readonly value: number;
  readonly target: number;
  readonly isFetch: boolean;
  readonly rewards: readonly ItemNum[];
  /** So many days from now, if it does not yet run. */
  readonly opensIn?: number;
}

export const isQuestDue = ({ isFetch, value, target }: Quest): boolean => !isFetch && value >= target;

/** What can be claimed first, what has been claimed last; otherwise as in the table. */
export const sortQuests = (quests: readonly Quest[]): Quest[] =>
  claimableFirst(
    quests,
    ({ value, target }) => value >= target,
    ({ isFetch }) => isFetch,
  );
