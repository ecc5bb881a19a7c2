import { startBackend, type Backend } from './server';
import { idOf } from './world/ids';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const request = (path: string, init?: RequestInit) => fetch(`http://localhost:${backend.port}${path}`, init);

const communityId = idOf('community', 'Israelis in Germany, Berlin');
const near = `(communityId: ${communityId} OR destinationTagNames: berlin OR contextId: none)`;
const current = `AND NOT privacyType: "1" AND (startTime < 0 OR startTime > ${Date.now()} OR endTime > ${Date.now()})`;

const drawn = ['Draw Berlin', 'Drawing the Oberbaum bridge', 'Studio Levi: illustration and drawing classes'];

it.each([
  [
    'what is near, public and not over',
    'draw',
    `${near} ${current}`,
    [...drawn, 'Drawing class for children', 'Frontend developer'],
  ],
  ['one kind', 'draw', `${near} ${current} AND entityType: "group"`, ['Draw Berlin']],
  [
    'posts of one type only',
    'draw',
    `${near} AND (NOT entityType: "post" OR postType: "deal")`,
    [...drawn, 'Drawing class for children'],
  ],
  ['nothing of closed groups', 'flats', `${near} ${current}`, []],
  ['nothing elsewhere', 'draw', 'communityId: other', []],
])('searches the index for %s', async (_, query, filters, names) => {
  const response = await request('/search-index/1/indexes/dev_superset/query', {
    method: 'POST',
    headers: { 'content-type': 'text/plain' },
    body: JSON.stringify({ query, filters }),
  });
  const { hits, nbHits } = await response.json();
  expect(hits.map(({ name }: { name: string }) => name).sort()).toEqual([...names].sort());
  expect(nbHits).toBe(names.length);
});

it('keeps an uploaded file, and refuses one without a token', async () => {
  const headers = { 'content-type': 'application/json' };
  const { token } = await (
    await request('/v1/auth/login', { method: 'POST', headers, body: JSON.stringify(backend.world.demoAccount) })
  ).json();
  const asMember = { ...headers, authorization: `Bearer ${token}` };
  const body = JSON.stringify({ entityType: 'user', filename: 'me.png' });
  const answer = await request('/v1/uploads/gettoken', { method: 'POST', headers: asMember, body });
  const { params, uploadEndpoint } = (await answer.json()).data;

  const bytes = Uint8Array.from([137, 80, 0, 255, 10, 13]);
  const send = async (fields: Record<string, string>) => {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    form.append('file', new Blob([bytes], { type: 'image/png' }), 'me.png');
    return (await fetch(uploadEndpoint, { method: 'POST', body: form })).status;
  };
  expect(await send({})).toBe(403);
  expect(await send(params)).toBe(200);
  const stored = await fetch(`${uploadEndpoint}/${params.key}`);
  expect(stored.headers.get('content-type')).toBe('image/png');
  expect(new Uint8Array(await stored.arrayBuffer())).toEqual(bytes);
});

it.each([
  ['autocomplete/json?input=oranien&types=geocode|establishment', 'predictions.0.description', /^Oranienstraße/],
  ['autocomplete/json?input=ber&types=(cities)&components=country:de', 'predictions.1.description', /^Bernau/],
  ['autocomplete/json?input=qqq&types=', 'status', /ZERO_RESULTS/],
  ['textsearch/json?query=cafe&region=de&location=52.5,13.4', 'results.0.name', /Café Shemesh/],
  [`details/json?placeid=${idOf('place', 'Café Shemesh')}`, 'result.formatted_phone_number', /^\+49/],
])('answers places: %s', async (path, at, expected) => {
  const answer = await (await request(`/places/maps/api/place/${path}`)).json();
  const value = at.split('.').reduce((part, name) => part?.[name], answer);
  expect(value).toMatch(expected);
});
