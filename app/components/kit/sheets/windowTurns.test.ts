import { createWindowTurns } from './windowTurns';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('lets a window wait until the last one has left the screen', () => {
  const shown: string[] = [];
  const enter = createWindowTurns();
  const leaveSheet = enter(() => shown.push('sheet'));
  const leaveNotice = enter(() => shown.push('notice'));
  enter(() => shown.push('dialog'));

  leaveNotice(); // closed by its owner before it was seen
  leaveSheet();
  expect(shown).toEqual(['sheet']);
  jest.runAllTimers();
  expect(shown).toEqual(['sheet', 'dialog']);
});
