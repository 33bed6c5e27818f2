import { playScenes } from '../look/playScenes';
import type { Measured } from '../measure/Measured';

const LINES: Readonly<Record<string, { what: string; budget: number }>> = {
  home: { what: 'draw calls at home, late in the game', budget: 15 },
  crowd: { what: 'draw calls in a fight with 60 flashing zombies', budget: 30 },
  arena: { what: 'draw calls in an arena with 36 heroes', budget: 30 },
  defence: { what: 'draw calls in the tower defence', budget: 30 },
};

/** Of one frame of each full screen. Time is held there, so they are the same at every run. */
export async function drawCalls(): Promise<Measured[]> {
  const counts = new Map<string, number>();
  const { complaints } = await playScenes({
    files: ['tools/phone/fullScreens.ts'],
    only: Object.keys(LINES),
    langs: ['0'],
    viewport: { width: 130, height: 281 },
    async shown(page, _file, scene) {
      const calls = await page.evaluate(() => {
        takeDrawCalls();
        (window as unknown as { draw(): void }).draw();
        return takeDrawCalls();
      });
      counts.set(scene, calls);
    },
  });
  if (complaints.length > 0) throw new Error(complaints.join('\n'));
  // A frame without any call was not counted.
  return Object.entries(LINES).map(([scene, line]) => ({ ...line, value: counts.get(scene) || NaN, unit: '' }));
}
