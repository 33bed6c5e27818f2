/*
 * Plays all scene files in one language and expects no complaints and no view left unopened.
 */
import { expect, test } from 'vitest';
import { playScenes, sceneFiles } from '../../tools/look/playScenes';
import { ALL_VIEWS } from '../checks/allViews';

test('every view opens and is drawn without an error', async () => {
  const { complaints, views } = await playScenes({
    files: sceneFiles(),
    langs: ['2'],
    viewport: { width: 100, height: 200 },
  });
  // Soft, so that unopened views are still listed after a complaint.
  expect.soft(complaints).toEqual([]);
  expect(ALL_VIEWS.filter((view) => !views.has(view))).toEqual([]);
}, 1_500_000);
