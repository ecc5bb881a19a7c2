import { openings } from './openings';
import { tryScreen } from './tryScreen';
import { startBackend, type Backend } from '../../dev/backend/server';
import { startPhone, type Phone, type PhoneSystem } from '../../dev/phone/startPhone';

/** Opens every screen that the phone knows, and tells what went wrong on each. */
async function openScreens(phone: Phone, system: PhoneSystem, home: string) {
  await phone.waitUntil(() => phone.getPlace() === home);
  const troubles: Record<string, string[]> = { start: phone.complaints.splice(0) };

  // Whoever is signed in comes home from there.
  for (const name of phone.getRoutes().filter(route => route !== 'Welcome')) {
    const found = (troubles[name] = [] as string[]);
    for (const params of openings[name] ?? [{}]) {
      phone.open(name, params);
      await phone.rest();
      found.push(...(await tryScreen(phone, system)));
      const place = phone.getPlace();
      phone.close();
      if (place !== name) found.push(`It opened "${place}"`);
      found.push(...phone.complaints.splice(0));
    }
  }
  return troubles;
}

/** Each system's screens are a test file of their own, so that they run side by side. */
export function testScreensOn(system: PhoneSystem) {
  let backend: Backend;
  let phone: Phone;
  beforeAll(async () => {
    backend = await startBackend();
  });
  afterEach(() => phone.switchOff());
  afterAll(() => backend.close());

  it.each([
    { who: 'visitor', home: 'Welcome', atLeast: 10 },
    { who: 'member', as: 'maya', home: 'Home', atLeast: 95 },
  ])('opens every screen for a $who', async ({ as, home, atLeast }) => {
    phone = await startPhone({ system, as, backendUrl: `http://localhost:${backend.port}` });
    const troubles = await openScreens(phone, system, home);
    expect(Object.entries(troubles).filter(([, found]) => found.length > 0)).toEqual([]);
    expect(Object.keys(troubles).length).toBeGreaterThan(atLeast);
  });
}
