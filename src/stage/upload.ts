// Gives images to the graphics card, which is all that remembers them.

import { ExtensionType, extensions, type GLTextureUploader, type Renderer, TextureSource } from 'pixi.js';
import { Portions } from './portions';

/** Bytes that browsers pass on at once. For a whole page they ask for more memory first, and it takes three times as long. */
const HANDFUL = 2 ** 18;

const portions = new Portions();

const inBands: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'bands' },
  id: 'bands',
  upload({ pixelWidth: width, pixelHeight: height, resource }, texture, gl, version) {
    const { target, internalFormat, format, type } = texture;
    // The older kind of card takes no parts of an image.
    if (version === 1) gl.texImage2D(target, 0, internalFormat, format, type, resource);
    else {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      let sent = 0;
      portions.send(height, Math.ceil(HANDFUL / (width * 4)), (rows) => {
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, sent);
        gl.texSubImage2D(target, 0, 0, sent, width, rows, format, type, resource);
        gl.flush();
        sent += rows;
      });
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    }
    texture.width = width;
    texture.height = height;
  },
};
extensions.add(inBands);

export function uploaded(
  image: ImageBitmap | HTMLCanvasElement,
  renderer: Renderer,
  options: ConstructorParameters<typeof TextureSource>[0] = {},
): TextureSource {
  const source = new TextureSource({ ...options, resource: image });
  source.uploadMethodId = inBands.id;
  renderer.texture.initSource(source);
  source.resource = null!;
  return source;
}
