import { cancelScraping, clearScraping, scrapeUrl } from './linkPreviewActions';
import { makeAnsweringStore } from '../../../test/answeringStore';

const preview = { url: 'https://bakery.example', title: 'Bakery', scrapedUrlId: 's1' };
const start = () => makeAnsweringStore({}, { 'scraping.scrapeUrl': { data: preview } }).store;

it('shows what a link leads to, and nothing of a link that fails', async () => {
  const store = start();
  await store.dispatch(scrapeUrl({ url: preview.url }));
  expect(store.getState().urlScraping).toEqual({ scraping: false, success: true, data: preview });

  const { store: refused } = makeAnsweringStore();
  await refused.dispatch(scrapeUrl({ url: preview.url }));
  expect(refused.getState().urlScraping).toEqual({ scraping: false, success: false, data: null });
});

it.each([
  ['cleared', clearScraping()],
  ['cancelled', cancelScraping()],
  ['that of another link', { type: 'SCRAPING_START' } as const],
])('takes no answer once the preview is %s', async (_, action) => {
  const store = start();
  const scraping = store.dispatch(scrapeUrl({ url: preview.url }));
  store.dispatch(action);
  const { urlScraping } = store.getState();
  await scraping;
  expect(store.getState().urlScraping).toBe(urlScraping);
});
