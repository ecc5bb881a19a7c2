import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';

import type { Examples } from '../examples';

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const mentions = (name: string) => [{ entityType: 'user', entity: { id, name } }];

export const examples: Examples = {
  'Cut after three lines': ({ name, paragraph }) => (
    <HtmlTextWithLinks text={`@user:${id}: ${paragraph}`} mentions={mentions(name)} />
  ),
  'In full, with markup and links': ({ name, sentence }) => (
    <HtmlTextWithLinks
      showFullText
      text={`<p>${sentence}</p><ul><li>www.cooks-of-berlin.com</li><li>5 < 6</li></ul>Ask <b>@user:${id}</b>`}
      mentions={mentions(name)}
    />
  ),
};
