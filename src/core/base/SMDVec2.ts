import { smartdata } from './SmartData';

/** An observable 2D vector. */
export class SMDVec2 {
  @smartdata x = 0;
  @smartdata y = 0;

  OnSMDCreate(): void {}

  OnSMDRelease(): void {}
}
