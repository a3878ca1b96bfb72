// A node with several looks, switched by their number.

import { Component, type Picture, Sprite } from '../../engine';

export class UIToggle extends Component {
  Frams: Picture[] = [];

  setToggle(index: number) {
    const picture = this.Frams[index];
    if (picture && this.node instanceof Sprite) this.node.picture = picture;
  }
}
