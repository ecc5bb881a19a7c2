import { openings } from './openings';
import { startBackend, type Backend } from '../../dev/backend/server';
import { startPhone, type Phone } from '../../dev/phone/startPhone';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

/** Opens every screen that the phone knows, and tells what went wrong on each. */
async function openScreens(phone: Phone, home: string) {
  await phone.waitUntil(() => phone.getPlace() === home);
  const troubles: Record<string, unknown> = { start: phone.complaints.splice(0) };

  // Whoever is signed in comes home from there.
  for (const name of phone.getRoutes().filter(route => route !== 'Welcome')) {
    for (const params of openings[name] ?? [{}]) {
      phone.open(name, params);
      await phone.rest();
      const place = phone.getPlace();
      phone.close();
      troubles[name] = [...phone.complaints.splice(0), ...(place === name ? [] : [`It opened "${place}"`])];
    }
  }
  phone.switchOff();
  return troubles;
}

it.each([
  { who: 'visitor', home: 'Welcome' },
  { who: 'member', as: 'maya', home: 'Home' },
])('opens every screen for a $who on both systems', async ({ as, home }) => {
  const backendUrl = `http://localhost:${backend.port}`;
  const [android, ios] = await Promise.all(
    (['android', 'ios'] as const).map(system => openScreens(startPhone({ system, as, backendUrl }), home)),
  );
  const healthy = Object.fromEntries(Object.keys({ ...android, ...ios }).map(name => [name, []]));
  expect(android).toEqual(healthy);
  expect(ios).toEqual(healthy);
  expect(Object.keys(healthy).length).toBeGreaterThan(as ? 95 : 10);
});
