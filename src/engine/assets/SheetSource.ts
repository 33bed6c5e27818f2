import { TextureSource } from 'pixi.js';
import { report } from '../Errors';
import { Time } from '../Time';

/** Seconds. */
const AGAIN = 5;

/**
 * The pixels of a picture file. They are in memory once, on the graphics card, and only while they are wanted: the
 * renderer unloads what nobody holds and nothing has drawn for a while. The packed file stays, and is decoded again.
 */
export class SheetSource extends TextureSource {
  static readonly UPLOAD = 'sheet';
  override uploadMethodId = SheetSource.UPLOAD;
  private isAwake: boolean;
  private waking: Promise<void> | undefined;
  /** Until its pixels have come for the first time. */
  isNew: boolean;

  constructor(
    label: string,
    size: { readonly width: number; readonly height: number },
    private bitmap: ImageBitmap | undefined,
    private readonly decode: () => Promise<ImageBitmap>,
    /** Told when there is a bitmap to upload. */
    private readonly decoded: (source: SheetSource) => void,
  ) {
    super({ label, width: size.width, height: size.height, autoGarbageCollect: true });
    this.isAwake = bitmap !== undefined;
    this.isNew = !this.isAwake;
    this.on('unload', () => (this.isAwake = false));
  }

  /** It would be drawn as nothing now. */
  get isMissing(): boolean {
    return !this.isAwake;
  }

  /** Ends when the sheet can be drawn. */
  wake(): Promise<void> {
    if (this.isAwake) return Promise.resolve();
    this.waking ??= this.decode()
      .then((bitmap) => {
        this.bitmap?.close();
        this.bitmap = bitmap;
        this.isAwake = true;
        this.isNew = false;
        this.update();
        this.decoded(this);
      })
      .finally(() => (this.waking = undefined));
    return this.waking;
  }

  /** For the renderer, which closes the bitmap. A sheet that was unloaded, or lost with the context, has none yet. */
  takeBitmap(): ImageBitmap | undefined {
    const { bitmap } = this;
    this.bitmap = undefined;
    this.isAwake = bitmap !== undefined;
    this.want();
    return bitmap;
  }

  /** Wakes the sheet for somebody who does not wait. One that the network did not bring is asked for again. */
  want(): void {
    this.wake().catch((error: unknown) => {
      if (!this.isNew) report(error);
      else Time.I.after(AGAIN, () => !this.destroyed && this.want());
    });
  }
}
