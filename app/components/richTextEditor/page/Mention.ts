import Embed from 'quill/blots/embed';

export type MentionData = { index: string; id: string; value: string; entityType: string };

/** The order of the attributes is part of the form in which texts are sent. */
const attributes = {
  index: 'data-index',
  denotationChar: 'data-denotation-char',
  id: 'data-id',
  value: 'data-value',
  entityType: 'data-entity-type',
} as const;

/** The name of an entity, as one piece between two invisible characters where the cursor can stand. */
export class Mention extends Embed {
  static blotName = 'mention';
  static tagName = 'span';
  static className = 'mention';

  static create(data: MentionData) {
    const element = super.create();
    if (!(element instanceof HTMLElement)) throw new TypeError('A mention is an element of the page');
    const values = { ...data, denotationChar: '@' };
    for (const [name, attribute] of Object.entries(attributes)) {
      element.setAttribute(attribute, String(values[name as keyof typeof values] ?? ''));
    }
    const sign = document.createElement('span');
    sign.className = 'ql-mention-denotation-char';
    sign.textContent = '@';
    element.append(sign, data.value);
    return element;
  }

  static value(element: HTMLElement): MentionData {
    const read = (name: keyof MentionData) => element.getAttribute(attributes[name]) ?? '';
    return { index: read('index'), id: read('id'), value: read('value'), entityType: read('entityType') };
  }

  /** Android's keyboard deletes only the invisible character beside the cursor: the whole mention was meant. */
  update(mutations: MutationRecord[], context: Record<string, unknown>) {
    const isWhole = [this.leftGuard, this.rightGuard].every(
      guard => guard.parentNode === this.domNode && guard.data.includes('\uFEFF'),
    );
    if (isWhole) super.update(mutations, context);
    else this.remove();
  }
}
