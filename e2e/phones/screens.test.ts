import { startBackend, type Backend } from '../../dev/backend/server';
import { startPhone, type Phone } from '../../dev/phone/startPhone';
import { openings } from './openings';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

/** Opens every screen that the phone knows, and tells what went wrong on each. */
async function openScreens(phone: Phone, home: string) {
  await phone.waitFor(home);
  const { routes = [], navigationService } = phone.app;
  const troubles: Record<string, unknown> = { start: phone.complaints.splice(0) };
  for (const name of routes) {
    for (const params of openings[name] ?? [{}]) {
      navigationService?.navigate(name, params);
      await phone.rest();
      const opened = navigationService?.getCurrentRouteName();
      navigationService?.goBack();
      await phone.rest();
      troubles[name] = [...phone.complaints.splice(0), ...(opened === name ? [] : [`opened "${opened}"`])];
    }
  }
  phone.switchOff();
  return troubles;
}

describe.each([
  { who: 'visitor', home: 'Sign In' },
  { who: 'member', as: 'maya', home: 'customTabBar' },
])('a $who', ({ as, home }) => {
  it('can open every screen on both systems', async () => {
    const backendUrl = `http://localhost:${backend.port}`;
    const [android, ios] = await Promise.all(
      (['android', 'ios'] as const).map(system => openScreens(startPhone({ system, as, backendUrl }), home)),
    );
    const healthy = Object.fromEntries(Object.keys({ ...android, ...ios }).map(name => [name, []]));
    expect(android).toEqual(healthy);
    expect(ios).toEqual(healthy);
  });
});
