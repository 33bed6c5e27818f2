import { Cell } from '#uic';
import { Spotlight } from './spotlight';

export const MiningRewardShowView = () => (
  <Spotlight title={{ sc: '收到了奖励', en: 'Treasure!' }} text="Name" button={{ sc: '确 认', en: 'OK' }}>
    <Cell name="ItemCell" scale={1.5} pivot={[0.5, 0.5]} />
  </Spotlight>
);
