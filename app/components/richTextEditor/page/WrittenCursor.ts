import Cursor from 'quill/blots/cursor';

const INVISIBLE = /\uFEFF/g;

/**
 * Holds the place of a format that was chosen before anything is written in it. Quill takes what is written there for
 * text only when the keyboard has finished the word; here it is text at once.
 */
export class WrittenCursor extends Cursor {
  private getWritten = () => this.textNode.data.replace(INVISIBLE, '');

  length() {
    return this.savedLength || this.getWritten().length;
  }

  value() {
    return this.getWritten();
  }

  index(node: Node, offset: number) {
    return node === this.textNode ? Math.min(offset, this.length()) : super.index(node, offset);
  }

  html() {
    const element = document.createElement('span');
    element.textContent = this.getWritten();
    return element.innerHTML;
  }
}
