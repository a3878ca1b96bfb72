// Switches between several pictures of a node.

import { Component, type Picture, Sprite } from '../../engine';

export class UIToggle extends Component {
  Frams: Picture[] = [];

  setToggle(index: number) {
    const picture = this.Frams[index];
    if (picture && this.node instanceof Sprite) this.node.picture = picture;
  }
}
