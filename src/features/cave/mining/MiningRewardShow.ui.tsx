/*
 * Places an enlarged item cell in the spotlight frame, with title, name and button.
 */
import { Cell } from '#uic';
import { Spotlight } from './spotlight';

export const MiningRewardShowView = () => (
  <Spotlight title={{ sc: '挖到宝贝了！', en: 'Treasure!' }} text="Name" button={{ sc: '确 定', en: 'OK' }}>
    <Cell name="ItemCell" scale={1.5} pivot={[0.5, 0.5]} />
  </Spotlight>
);
