import type { ViewTarget } from '../../view/ViewRegistry';

/** What a view tells its frame. */
export class BoardData {
  constructor(
    /** What the close button closes. */
    readonly view: ViewTarget,
    /** Absent: the title that the package gives. */
    readonly title = '',
    readonly help_key = 0,
  ) {}
}
