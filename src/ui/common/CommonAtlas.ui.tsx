/** Pictures that all packages may use: frames and cards by quality, marks and small signs. `art/common.ts` has them. */
export const components = {};
