import { extensions, ExtensionType, type GLTextureUploader } from 'pixi.js';
import { SheetSource } from '../assets/SheetSource';

const CLEAR = new Uint8Array(4);

const uploader: GLTextureUploader = {
  id: SheetSource.UPLOAD,
  upload(source, texture, gl) {
    const { target, internalFormat, format, type } = texture;
    const bitmap = source instanceof SheetSource ? source.takeBitmap() : undefined;
    // Until it is decoded again, the sheet is drawn as one clear pixel.
    if (bitmap) gl.texImage2D(target, 0, internalFormat, format, type, bitmap);
    else gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, CLEAR);
    texture.width = bitmap?.width ?? 1;
    texture.height = bitmap?.height ?? 1;
    bitmap?.close();
  },
};

/** Teaches renderers that are made from now on to upload sheets. */
export function uploadSheets(): void {
  extensions.add({ ...uploader, extension: { type: ExtensionType.TextureUploaderWebGL, name: uploader.id } });
}
