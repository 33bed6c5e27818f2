import type { ViewName } from '../../src/core/mod/ViewName';

/** What is open while nothing lies over the home screen. */
export const HOME: readonly ViewName[] = ['FillView', 'MaskView', 'TopLayerView', 'GuideView', 'MainMenu', 'MainView'];
