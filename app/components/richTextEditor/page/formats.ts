import Quill from 'quill/core';
import Blockquote from 'quill/formats/blockquote';
import Bold from 'quill/formats/bold';
import Header from 'quill/formats/header';
import Image from 'quill/formats/image';
import IndentClass from 'quill/formats/indent';
import Italic from 'quill/formats/italic';
import Link from 'quill/formats/link';
import ListItem from 'quill/formats/list';
import Strike from 'quill/formats/strike';
import Underline from 'quill/formats/underline';

import { Mention } from './Mention';
import { WrittenCursor } from './WrittenCursor';

/** Of the schemes that texts are stored with; others leave plain words. */
class SafeLink extends Link {
  static PROTOCOL_WHITELIST = ['http', 'https', 'mailto', 'vardum'];

  static formats(element: HTMLElement) {
    const target = element.getAttribute('href') ?? '';
    return this.sanitize(target) === target ? target : null;
  }
}

/** A text only refers to pictures of the web. */
class WebImage extends Image {
  static value(element: Element) {
    const source = element.getAttribute('src') ?? '';
    return /^https?:/i.test(source) ? source : null;
  }
}

/** An item's mark stands where its text begins. */
class TurningItem extends ListItem {
  static create(value: string) {
    const element = super.create(value);
    element.dir = 'auto';
    return element;
  }
}

const all = {
  header: Header,
  bold: Bold,
  underline: Underline,
  list: TurningItem,
  link: SafeLink,
  image: WebImage,
  mention: Mention,
  // No button sets them, but stored texts have them and keep them.
  italic: Italic,
  strike: Strike,
  blockquote: Blockquote,
  indent: IndentClass,
};

export function registerFormats() {
  for (const [name, format] of Object.entries(all)) Quill.register(`formats/${name}`, format, true);
  Quill.register('blots/cursor', WrittenCursor, true);
}

/** All else, such as colours and sizes, is left out of what is pasted. */
export const formats = Object.keys(all);
