import { Views } from '../../core/mod/Views';
import { DataBase } from '../../core/net/DataBase';

/** The server's wish for a rating waits here for a happy moment: a won battle, an opened box. */
export class AssessScoreData extends DataBase {
  check_open = false;

  onGameRating(): void {
    this.check_open = true;
  }

  GameRatingViewShow(): void {
    if (!this.check_open) return;
    this.check_open = false;
    Views.Inst().OpenView('AssessScoreView');
  }

  override onSwitch(): void {
    this.check_open = false;
  }
}
