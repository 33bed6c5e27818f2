import { Singleton } from '../../core/base/Singleton';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';

/** A short message that floats over the screen. */
export interface FloatingLine {
  desc: string;
  /** Shows a green arrow above 0, else a red one. */
  arrow?: number;
}

class FloatingTextResult {
  @smartdata val = false;
}

class WaitResult {
  @smartdata desc = '';
}

/** More than this nobody reads; what came first goes first. */
const MOST = 8;

/** The floating texts that wait to be shown, and what the player is told while waiting. */
export class FloatingTextDate extends Singleton {
  /** Its `val` is flipped when a line has come. */
  readonly resultData = CreateSMD(FloatingTextResult);
  readonly WaitData = CreateSMD(WaitResult);
  private lines: FloatingLine[] = [];

  AddFloatText(line: FloatingLine): void {
    if (!line.desc) return;
    this.lines.push(line);
    if (this.lines.length > MOST) this.lines.shift();
    flip(this.resultData, 'val');
  }

  /** Takes the line that has waited longest. */
  Next(): FloatingLine | undefined {
    return this.lines.shift();
  }

  get WaitDesc(): string {
    return this.WaitData.desc;
  }
}
