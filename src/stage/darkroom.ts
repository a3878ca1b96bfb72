// Takes photos: renders nodes into a texture, which a picture shows from then on.

import { Container, Matrix, type Renderer, RenderTexture } from 'pixi.js';
import type { Box, Node, Darkroom as Photographer, Picture } from '../engine';
import { developed } from './sheets';
import type { Views } from './view';

export class Darkroom implements Photographer {
  constructor(
    private readonly renderer: Renderer,
    private readonly views: Views,
  ) {}

  develop(photo: Picture, nodes: readonly Node[], { left, top }: Box) {
    const [x, y, width, height] = photo.data.frame;
    const target = RenderTexture.create({ width: Math.ceil(width) + 2 * x, height: Math.ceil(height) + 2 * y });
    const { density } = photo.sheet;
    let clear = true;
    for (const { container, holder } of nodes.map((node) => this.find(node))) {
      const place = container.parent;
      if (!place) continue;
      const at = place.getChildIndex(container);
      // Transform of the node's parent, relative to the upper left corner of the photo.
      const { a, b, c, d, tx, ty } = holder.worldMatrix();
      const film = new Container();
      film.addChild(container);
      const seen = new Matrix(a, -b, -c, d, tx - left, top - ty).scale(density, density).translate(x, y);
      this.renderer.render({ container: film, target, transform: seen, clear, clearColor: [0, 0, 0, 0] });
      place.addChildAt(container, at);
      film.destroy();
      clear = false;
    }
    developed.set(photo, target);
  }

  private find(node: Node) {
    const view = this.views.of(node);
    // Apply changes that the node has had since the last frame.
    view.update();
    return { container: view.container, holder: node.parent! };
  }

  forget(photo: Picture) {
    developed.get(photo)?.destroy(true);
    developed.delete(photo);
  }
}
