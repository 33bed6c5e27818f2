/*
 * Shows single steps of a guide over the hero screen without running the guide up to them. Each
 * scene prepares its hero data and opens the screen, then `point` looks up the step and its target
 * and draws them itself.
 */
import { FIRST_NEW_HERO } from '../../config/ids';
import { HeroData } from '../../src/core/model/HeroData';
import { heroRow } from '../../src/core/model/heroRows';
import { GMCmdCtrl } from '../../src/features/gm/GMCmdCtrl';
import { HeroView } from '../../src/features/heroes/HeroView';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { GuideData } from '../../src/ui/guide/GuideData';
import { GuideView } from '../../src/ui/guide/GuideView';
import { open, wait } from '../../tools/look/views';

/** One step of a guide, over the screen that is open. */
async function point(id: number, index: number): Promise<void> {
  const guide = await open(GuideView);
  // Steps are counted from one, so index 2 reads element 1.
  const step = GuideData.Inst().GetStepCfg(id)[index - 1];
  const target = step && GuideCtrl.Inst().GetGuideUi(step.step_param_1);
  if (!target) throw new Error(`Step ${index} of guide ${id} has nothing to point at`);
  // A tap just hides the block and a lost target is ignored, so the guide stays on this step.
  guide.Show(target, step, { tapped: () => guide.ShowBlock(false), lost: () => {} });
  await wait(0.5);
}

export const guideCard = async () => {
  for (const { item_id, num } of heroRow(FIRST_NEW_HERO)?.jihuo ?? [])
    GMCmdCtrl.Inst().SendGMCommand('additem', `${item_id} ${num}`);
  await open(HeroView);
  await point(3, 2);
};
export const guidePlace = async () => {
  await open(HeroView);
  HeroData.Inst().heroBattleid = FIRST_NEW_HERO;
  await point(3, 7);
};
