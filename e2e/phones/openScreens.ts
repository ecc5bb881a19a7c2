import { setTimeout } from 'node:timers/promises';

import { openings } from './openings';
import { startBackend, type Backend } from '../../dev/backend/server';
import { startPhone, type Phone, type PhoneSystem } from '../../dev/phone/startPhone';

/** A field may be higher than what the keyboard leaves; its writer needs as much, in points. */
const ROOM_TO_WRITE = 100;

/** Brings the keyboard up for the last field on show, and tells if it covers the part of the screen that holds it. */
async function tryKeyboard({ screen, keyboardTop, rest }: Phone) {
  const findField = () => screen.getViews().findLast(([{ name }]) => name.includes('TextInput'))?.[0];
  const field = findField();
  if (!field) return [];
  screen.commands.focus?.(field);
  await rest();

  const isCovered = () => {
    const holders = new Map(screen.getViews());
    const moved = findField();
    let scroller = moved && holders.get(moved);
    while (scroller && !scroller.name.includes('ScrollView')) scroller = holders.get(scroller);
    const { y, height } = screen.boxOf(scroller ?? moved);
    const room = Math.min(y + height, keyboardTop) - y;
    return room < Math.min(screen.boxOf(moved).height, ROOM_TO_WRITE);
  };
  // On a busy machine the screen may still be making room.
  for (let look = 0; look < 20 && isCovered(); look += 1) await setTimeout(100);
  const complaints = isCovered() ? [`The keyboard covers "${field.props.testID}"`] : [];
  screen.commands.blur?.(field);
  await rest();
  return complaints;
}

/** Opens every screen that the phone knows, and tells what went wrong on each. */
async function openScreens(phone: Phone, home: string) {
  await phone.waitUntil(() => phone.getPlace() === home);
  const troubles: Record<string, string[]> = { start: phone.complaints.splice(0) };

  // Whoever is signed in comes home from there.
  for (const name of phone.getRoutes().filter(route => route !== 'Welcome')) {
    const found = (troubles[name] = [] as string[]);
    for (const params of openings[name] ?? [{}]) {
      phone.open(name, params);
      await phone.rest();
      found.push(...(await tryKeyboard(phone)));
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
    const troubles = await openScreens(phone, home);
    expect(Object.entries(troubles).filter(([, found]) => found.length > 0)).toEqual([]);
    expect(Object.keys(troubles).length).toBeGreaterThan(atLeast);
  });
}
