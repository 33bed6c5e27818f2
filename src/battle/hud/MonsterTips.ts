import type { Transition } from '../../uikit/Transition';
import { BattleData } from '../state/BattleData';
import type { CfgMonsterData } from '../state/rows';
import type { BattleNodes } from './battleNodes';

/** Introduces monsters one after the other, and makes room for an offer of entries. */
export class MonsterTips {
  private shown: CfgMonsterData | undefined;

  constructor(
    private readonly nodes: BattleNodes,
    private readonly move: Transition | undefined,
  ) {}

  /** The newest first. */
  ShowMonsterTip(): void {
    const data = BattleData.Inst();
    const waiting = data.otherInfo.monsterTipList;
    if (this.shown || waiting.length === 0 || data.GetSelectSkillList()?.length) return;
    const monster = waiting.pop();
    if (!monster) return;
    this.shown = monster;
    const { MonterDesc } = this.nodes;
    MonterDesc.SetData(monster);
    MonterDesc.visible = true;
    this.move?.play(() => {
      this.shown = undefined;
      this.ShowMonsterTip();
    });
  }

  /** It will be the next one again. */
  interrupt(): void {
    const monster = this.shown;
    if (!monster) return;
    this.move?.stop();
    this.nodes.MonterDesc.visible = false;
    BattleData.Inst().AddMonsterTip(monster);
    this.shown = undefined;
  }
}
