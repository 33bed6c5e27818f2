/** Bitmap fonts that all packages may use. The language's own font is loaded by the view manager. */
export const components = {};
