/** The package comes without types; these are the parts in use. */
declare module 'zzfx' {
  export const ZZFX: {
    /** Made when the module is first loaded. */
    readonly audioContext: AudioContext;
    /** Reads the sample rate and the volume from the object that it is called on. */
    buildSamples(this: { sampleRate: number; volume: number }, ...zzfx: readonly number[]): number[];
  };
}
