/*
 * Gives the guide's code its table rows and the view that is open at present. GuideView enters
 * itself here and GuideCtrl and the steps fetch it from here.
 */
import type { GuideTable } from '../../../config/function_guide';
import { Cfg } from '../../core/config/Cfg';
import { DataBase } from '../../core/net/DataBase';
import type { GuideView } from './GuideView';

export type GuideRow = GuideTable['guide_list'][number];
export type StepRow = GuideTable['guide'][number];

/**
 * The values match `step_type` in the table; GuideCtrl needs an executor for each.
 */
export enum StepType {
  AutoOpenView = 1,
  ClickButton = 2,
}

export class GuideData extends DataBase {
  private readonly steps = new Map<number, readonly StepRow[]>();
  private guide_view: GuideView | undefined;

  GetGuideCfg(id: number): GuideRow | undefined {
    return Cfg.CfgGuideData?.guide_list.find((row) => row.id === id);
  }

  /** In the table's order. */
  GetStepCfg(id: number): readonly StepRow[] {
    // An empty result is kept too, so the table must be there before an id is first asked for.
    const steps = this.steps.get(id) ?? Cfg.CfgGuideData?.guide.filter((row) => row.step_id === id) ?? [];
    this.steps.set(id, steps);
    return steps;
  }

  SetGuideView(view: GuideView | undefined): void {
    this.guide_view = view;
  }

  GetGuideView(): GuideView | undefined {
    return this.guide_view;
  }

  /** Nothing here belongs to an account; the login screen's opening stops a guide that runs. */
  override onSwitch(): void {}
}
