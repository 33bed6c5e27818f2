/** `audio/sounds.json`: sounds as parameters; the player makes the samples. Sound name → its voices. */
export type SoundsFile = Record<string, Voice[]>;

/** One tone or noise of a sound. Times are in seconds, frequencies in hertz. */
export interface Voice {
  /** Starts this long after the sound. */
  at?: number;
  /** The 21 parameters of zzfx, in its order: volume, randomness, frequency, … */
  zzfx: number[];
}

/** `audio/music.json`: music name → the notes of a piece that repeats for ever. */
export type MusicFile = Record<string, Tune>;

export interface Tune {
  /** Seconds of a beat. */
  beat: number;
  /** Beats until the piece starts again. */
  length: number;
  parts: TunePart[];
}

export interface TunePart {
  /** How each note sounds; its frequency is that of the A above middle C, and its sustain is set by the note. */
  voice: number[];
  /** Beat, half tones above that A, length in beats, and loudness if other than 1. */
  notes: [at: number, tone: number, length: number, loudness?: number][];
}
