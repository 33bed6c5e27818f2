/** What the page holds in memory and draws, counted at the browser's own interface. */
export interface Held {
  /** Bytes. */
  textures: number;
  peak: number;
  bitmaps: number;
  mostBitmaps: number;
  /** The most in one frame since `held` was asked last. */
  drawCalls: number;
}

const now: Held = { textures: 0, peak: 0, bitmaps: 0, mostBitmaps: 0, drawCalls: 0 };

export function held(): Held {
  const answer = { ...now };
  now.drawCalls = 0;
  return answer;
}

/** Calls `after` behind each call of a method. */
function spy<T extends object>(on: T, name: string, after: (self: T, args: unknown[], answer: unknown) => void): void {
  const original = Reflect.get(on, name) as (...args: unknown[]) => unknown;
  Reflect.set(on, name, function (this: T, ...args: unknown[]) {
    const answer = original.apply(this, args);
    after(this, args, answer);
    return answer;
  });
}

/** To be called before the game starts. The answer tells how many there were since it was asked last. */
export function countDrawCalls(): () => number {
  const gl = WebGL2RenderingContext.prototype;
  // A phone draws with sixteen textures at once, whatever this machine can.
  const { getParameter } = gl;
  gl.getParameter = function (name): unknown {
    return name === this.MAX_TEXTURE_IMAGE_UNITS ? 16 : getParameter.call(this, name);
  };
  let calls = 0;
  for (const name of ['drawElements', 'drawArrays', 'drawElementsInstanced']) spy(gl, name, () => (calls += 1));
  return () => {
    const answer = calls;
    calls = 0;
    return answer;
  };
}

/** To be called before the game starts. */
export function count(): void {
  const gl = WebGL2RenderingContext.prototype;
  const textures = new Map<unknown, number>();
  const resize = (texture: unknown, bytes: number): void => {
    now.textures += bytes - (textures.get(texture) ?? 0);
    now.peak = Math.max(now.peak, now.textures);
    textures.set(texture, bytes);
  };
  spy(gl, 'texImage2D', (self, args) => {
    const { width, height } = args.length > 6 ? { width: args[3], height: args[4] } : (args[5] as ImageBitmap);
    resize(self.getParameter(self.TEXTURE_BINDING_2D), 4 * Number(width) * Number(height));
  });
  spy(gl, 'deleteTexture', (_self, [texture]) => resize(texture, 0));

  const takeCalls = countDrawCalls();
  const frame = (): void => {
    requestAnimationFrame(frame);
    now.drawCalls = Math.max(now.drawCalls, takeCalls());
  };
  frame();

  const bitmaps = new WeakMap<object, number>();
  spy(window, 'createImageBitmap', async (_self, _args, coming) => {
    const bitmap = await (coming as Promise<ImageBitmap>);
    bitmaps.set(bitmap, 4 * bitmap.width * bitmap.height);
    now.bitmaps += bitmaps.get(bitmap) ?? 0;
    now.mostBitmaps = Math.max(now.mostBitmaps, now.bitmaps);
  });
  spy(ImageBitmap.prototype, 'close', (self) => {
    now.bitmaps -= bitmaps.get(self) ?? 0;
    bitmaps.delete(self);
  });
}
