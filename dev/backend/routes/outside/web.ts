import { Reply, type Route } from '../../route';

const drawPage = (name = '') => {
  const title = name.replace(/[^\w-]/g, '').replaceAll('-', ' ');
  const style = 'font:17px/1.5 sans-serif;margin:2em;color:#32456b;text-transform:capitalize';
  // A browser doesn't tell the app what its frame shows, so the page does.
  const report = `<script>parent.postMessage({ page: { url: location.href, title: document.title } }, '*')</script>`;
  const head = `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>${report}`;
  return new Reply(`${head}<body style="${style}"><h1>${title}</h1><p>This page is part of the website.`, {
    'content-type': 'text/html',
  });
};

/** The pages of the website that the app opens or shares. */
export const webRoutes: Route[] = [
  ['GET', '/web/:page', ({ params }) => drawPage(params.page)],
  ['GET', '/web/:section/:page', ({ params }) => drawPage(params.section)],
  ['GET', '/invite/:channel', ({ params }) => drawPage(params.channel)],
];
