// Uploads images to the graphics card. Main memory keeps no copy of them.

import {
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type GlTexture,
  type Renderer,
  TextureSource,
} from 'pixi.js';
import { world } from '../engine';
import { Portions } from './portions';

/**
 * Images are uploaded in portions of this many bytes. For larger portions, browsers allocate extra memory, and the
 * whole image takes three times as long.
 */
const HANDFUL = 2 ** 18;

/** Maximum duration of one upload turn. The browser can draw frames between the turns. */
const TURN_MS = 8;
/** Pause between two upload turns while a finger is on the screen. */
const PAUSE_MS = 60;

const portions = new Portions();

/**
 * The remaining portions of each upload. After the graphics card has lost a texture, PixiJS creates a new `GlTexture`,
 * so the upload starts again.
 */
const rests = new WeakMap<GlTexture, Iterator<void, void>>();
const unfinished = new Set<TextureSource>();

const inBands: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'bands' },
  id: 'bands',
  /** Uploads as many portions as fit into `TURN_MS`. */
  upload(source, texture, gl, version) {
    const { pixelWidth: width, pixelHeight: height, resource } = source;
    const { target, internalFormat, format, type } = texture;
    texture.width = width;
    texture.height = height;
    // WebGL 1 cannot upload parts of an image.
    if (version === 1) return gl.texImage2D(target, 0, internalFormat, format, type, resource);
    let rest = rests.get(texture);
    if (!rest) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      let sent = 0;
      rest = portions.send(height, Math.ceil(HANDFUL / (width * 4)), (rows) => {
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, sent);
        gl.texSubImage2D(target, 0, 0, sent, width, rows, format, type, resource);
        gl.flush();
        sent += rows;
      });
      rests.set(texture, rest);
      unfinished.add(source);
    }
    const end = performance.now() + TURN_MS;
    while (unfinished.has(source) && performance.now() < end) if (rest.next().done) unfinished.delete(source);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  },
};
extensions.add(inBands);

type Options = ConstructorParameters<typeof TextureSource>[0];

function begin(image: ImageBitmap | HTMLCanvasElement, renderer: Renderer, options?: Options) {
  const source = new TextureSource({ ...options, resource: image });
  source.uploadMethodId = inBands.id;
  renderer.texture.initSource(source);
  return source;
}

/** Uploads a small image immediately. */
export function uploaded(image: HTMLCanvasElement, renderer: Renderer): TextureSource {
  const source = begin(image, renderer);
  while (unfinished.has(source)) source.update();
  source.resource = null!;
  return source;
}

/** Uploads an image over several frames, so that the game stays smooth. */
export async function uploadedInTurns(
  image: ImageBitmap,
  renderer: Renderer,
  options: Options,
): Promise<TextureSource> {
  const source = begin(image, renderer, options);
  while (unfinished.has(source)) {
    await new Promise((next) => setTimeout(next, world.fingers.count ? PAUSE_MS : 0));
    // If the graphics context was lost during the pause, the texture must be created again.
    renderer.texture.initSource(source);
    source.update();
  }
  source.resource = null!;
  return source;
}
