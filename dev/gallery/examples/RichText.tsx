import { Provider } from 'react-redux';

import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import images from '@/core/images';
import { userTypes } from '@/core/vocabulary/members';
import { makeStore } from '@/store/makeStore';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import type { Words } from '../words';

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const mentions = (name: string) => [{ entityType: 'user', entity: { id, name } }];
const picture = () => new URL(addressOf(images.common.empty_state), window.location.href).href;

const administrator = makeStore();
administrator.dispatch({
  type: 'AUTH/SET_USER',
  payload: { id: 'me', name: 'Noa Berg', userType: userTypes.ADMIN, settings: { language: 'en' } },
});

const article = ({ name, word, title, sentence, paragraph }: Words) =>
  `<h2>${title}</h2><p>${paragraph}</p><p><br></p><p>Ask <b>@user:${id}</b>, or read ` +
  `<a href="https://cooks.example/recipes/grandmothers">https://www.cooks.example/recipes/grandmothers/rice</a>.</p>` +
  `<h3>${word}</h3><ul><li>${sentence}</li><li><b>${name}</b><ol><li>${word}</li><li>${sentence}</li></ol></li></ul>` +
  `<blockquote>${sentence}</blockquote><p><img src="${picture()}"></p><h4>${title}</h4><p><u>${word}</u></p>` +
  `<blockquote class="unsplash"><img src="${picture()}"><blockquote class="unsplashCredits">Photo by ` +
  `<a class="unsplashLink" href="https://photos.example">${name}</a></blockquote></blockquote>`;

export const examples: Examples = {
  'Cut after three lines': ({ name, paragraph }) => (
    <HtmlTextWithLinks text={`@user:${id}: ${paragraph}`} mentions={mentions(name)} />
  ),
  'With lists, as one text': words => <HtmlTextWithLinks text={article(words)} numberOfLines={12} />,
  'With lists, as it is laid out': words => (
    <HtmlTextWithLinks text={article(words)} mentions={mentions(words.name)} numberOfLines={9} showExpand />
  ),
  'On two lines without more': ({ paragraph }) => (
    <HtmlTextWithLinks text={paragraph} numberOfLines={2} showExpand={false} />
  ),
  'Typed, with signs and empty lines': ({ word, sentence }) => (
    <HtmlTextWithLinks showFullText text={`${word} < 3 <3\n${sentence}\n\nwww.cooks-of-berlin.com\n`} />
  ),
  'For an administrator': ({ sentence }) => (
    <Provider store={administrator}>
      <HtmlTextWithLinks text={sentence} />
    </Provider>
  ),
  'In full': words => <HtmlTextWithLinks showFullText text={article(words)} mentions={mentions(words.name)} />,
};
