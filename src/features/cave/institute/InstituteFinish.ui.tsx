/*
 * Fills the mining spotlight with a quality frame and, after it, the talent's smaller icon.
 */
import { Loader } from '#uic';
import { Spotlight } from '../mining/spotlight';

export const InstituteFinishView = () => (
  <Spotlight title={{ sc: '研究完成', en: 'Research complete' }} text="Desc" button={{ sc: '确 定', en: 'OK' }}>
    <Loader name="CellQua" size={170} fill="stretch" />
    <Loader name="CellIcon" size={130} />
  </Spotlight>
);
