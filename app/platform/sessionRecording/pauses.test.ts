import { createPauses } from './pauses';

it('records only while the app is in front and nothing secret is on the screen', () => {
  const calls: string[] = [];
  const pauses = createPauses({ pause: () => calls.push('pause'), resume: () => calls.push('resume') });

  const showFirstPassword = pauses.hideScreen();
  expect(calls).toEqual([]); // recording is switched off: no call at all
  pauses.begin();
  const showSecondPassword = pauses.hideScreen();
  showFirstPassword();
  showFirstPassword();
  pauses.pause();
  showSecondPassword();
  expect(calls).toEqual(['pause']);
  pauses.resume();
  expect(calls).toEqual(['pause', 'resume']);
});
