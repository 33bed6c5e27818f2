/*
 * Holds the one period of the round pass, its 25 reward rows and its prices. `track` lays the
 * three reward lines out in flat columns, and `text` registers the announcement on import, so the
 * period keeps only the ids.
 */
import { ItemId } from './ids';
import { type TrackPrices, type TrackRow, track } from './passes';
import { ALWAYS, type ItemNum, item, range } from './row';
import { text } from './text';

/** A pass that counts the rounds survived; its period also fills its daily announcement. */
export interface RoundPassTable {
  time_stamp: {
    time_seq: number;
    time_stamp: number;
    inside_res_id: string;
    hero_id: number;
    out_res_id: string;
    out_top_word: string;
    out_down_word: string;
    main_icon: string;
  }[];
  round_pass_set: TrackRow[];
  other: (TrackPrices & { unlock_item: ItemNum })[];
}

/**
 * Levels run from 20 to 500. Every fifth row, first at level 100, gives pieces of hero 27 on both
 * paid lines; `hero_id` and `out_res_id` repeat that number and have to change with it.
 */
export const round_pass: RoundPassTable = {
  time_stamp: [
    {
      time_seq: 0,
      time_stamp: ALWAYS,
      inside_res_id: '',
      hero_id: 27,
      out_res_id: 'round_pass_27',
      out_top_word: text('round_pass_top', '回合通行证开启', 'The round pass is open'),
      out_down_word: text(
        'round_pass_down',
        '坚持得越久，奖励越多！',
        'Every day that you hold out\nbrings more rewards!',
      ),
      main_icon: '',
    },
  ],
  round_pass_set: track(
    range(1, 25).map((i) => i * 20),
    27,
  ),
  other: [{ price1: 680, price2: 1280, unlock_item: item(ItemId.Diamond, 40) }],
};
