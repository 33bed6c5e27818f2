import { MainMenu } from '../../src/features/home/MainMenu';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { open, wait } from '../../tools/look/views';

/** A player's first look at the garden. */
export const home = async () => {
  await open(MainMenu);
  await open(TopLayerView);
  await wait(1);
};
