import { Singleton } from '../../core/base/Singleton';

/** What the screens about heroes and their genes share. */
export class HeroScreens extends Singleton {
  /** The hero whose detail was opened last: the gene screens act on it. */
  hero_id = 0;
  /** The gene slot that was tapped last, from 1, and the gene that it held then. */
  geneType = 0;
  geneIndex = 0;
}
