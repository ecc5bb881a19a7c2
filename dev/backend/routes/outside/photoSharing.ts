/*
 * Plays the photo-sharing service with a consent page, a page that it leads to, one account and
 * its pictures. The app's redirect address, with code and state added, travels in the parameter u
 * of the leave page. That page posts its own address to the parent window, which can read code and
 * state from it.
 */
import { Reply, type Route } from '../../route';
import { getPicture, type Scene } from '../../world/pictures';
import { createTime } from '../../world/time';

/**
 * The order counts: the index times 24 is the age handed to ago, so 0 for "park", 24 for "coffee"
 * and 120 for "people". The scene is also the id, so none may stand here twice.
 */
const gallery: Scene[] = ['park', 'coffee', 'city', 'art', 'meal', 'people'];

/** The consent page of the photo-sharing service leads back over an address of its own, as the real one does. */
const drawConsent = (redirectUrl: string, state: string) => {
  // State is encoded here, then the whole address once more for u, so that its own "?" and "&"
  // stay inside that one parameter.
  const answer = new URLSearchParams({ code: 'local-code', state });
  const target = `/photo-sharing/auth/leave?u=${encodeURIComponent(`${redirectUrl}?${answer}`)}`;
  return `<!doctype html><meta name="viewport" content="width=device-width"><body style="font:18px sans-serif;padding:2em">
<h1>Share your photos?</h1><p>This stands in for the photo-sharing service.</p><a href="${target}">Allow</a>`;
};

// A browser doesn't tell the app where its frame has gone, so the page does.
const report = `<script>parent.postMessage({ page: { url: location.href, title: '' } }, '*')</script>`;

/**
 * One pass over the text, so the "&" of a new entity isn't replaced again: "<" becomes "&#60;".
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, character => `&#${character.charCodeAt(0)};`);

export const photoSharingRoutes: Route[] = [
  [
    'GET',
    '/photo-sharing/auth/oauth/authorize/',
    ({ query }) => new Reply(drawConsent(query.redirect_uri ?? '', query.state ?? ''), { 'content-type': 'text/html' }),
  ],
  [
    'GET',
    '/photo-sharing/auth/leave',
    ({ query }) =>
      new Reply(`${report}You can close this page. ${escapeHtml(query.u ?? '')}`, { 'content-type': 'text/html' }),
  ],
  ['GET', '/photo-sharing/media/me', () => ({ data: { id: 'gallery', username: 'maya.draws' } })],
  [
    'GET',
    '/photo-sharing/media/me/media',
    () => ({
      data: gallery.map((scene, index) => ({
        id: scene,
        media_type: 'IMAGE',
        media_url: getPicture(scene, 8).url,
        thumbnail_url: getPicture(scene, 8).url,
        owner: { id: 'gallery' },
        timestamp: createTime().ago(index * 24),
      })),
    }),
  ],
];
