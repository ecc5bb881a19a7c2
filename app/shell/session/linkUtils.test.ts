import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { call, getVardumWebLink, mailto, sendSMSLink, sendWhatsappLink } from './linkUtils';

const canOpen = jest.spyOn(systemLinks, 'canOpen');
const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined);
const report = jest.spyOn(Logger, 'error').mockReturnValue(undefined);

beforeEach(() => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
});

it.each<[string, () => Promise<unknown>]>([
  ['mailto:?body=Look%20%26%20see%26bcc%3Dx%40y.example', () => mailto('', '', 'Look & see&bcc=x@y.example')],
  ['mailto:a%40b.example?subject=Hi%3F&body=Bye', () => mailto('a@b.example', 'Hi?', 'Bye')],
  ['tel:+493012345*%23', () => call('+49 (30) 123-45*#;ext')],
  ['whatsapp://send?text=a%20b', () => sendWhatsappLink('a b')],
  ['sms:?body=a%26b', () => sendSMSLink('a&b')],
])('opens %s', async (url, send) => {
  expect(await send()).toBe(true);
  expect(open).toHaveBeenCalledWith(url);
});

it('reports an address that nothing opens', async () => {
  canOpen.mockResolvedValue(false);
  expect(await sendWhatsappLink('x')).toBe(false);
  expect(open).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledWith('This url is no supported: whatsapp://send?text=x');
});

it('finds an entity’s public address', () => {
  const store = makeStore();
  publishStore(store);
  const group = { entityId: 'g1', entityType: 'group' };
  const path = (entity: Parameters<typeof getVardumWebLink>[0]) => new URL(getVardumWebLink(entity)).pathname;

  expect(path({ ...group, urlSlug: 'berlin/groups/runners' })).toBe('/web/berlin/groups/runners');
  expect(path(group)).toBe('/web');
  const community = { id: 'c1', name: 'Berlin', slug: 'berlin' };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'm1', community } });
  expect(path(group)).toBe('/web/berlin/groups/g1');
});
