import { arriveAt, canGoBack, canGoForward, goBack, goForward, startAt, type PageSteps } from './pageSteps';

const to = (address: string) => (steps: PageSteps) => arriveAt(steps, address);

it.each<[string, ((steps: PageSteps) => PageSteps)[], { back: boolean; forward: boolean }]>([
  ['nothing before a link is followed', [to('a')], { back: false, forward: false }],
  ['back after a link', [to('a'), to('b')], { back: true, forward: false }],
  [
    'one step back however often a page reports',
    [to('b'), to('b'), to('b'), goBack, to('a')],
    { back: false, forward: true },
  ],
  ['both from the middle', [to('b'), to('c'), goBack, to('b')], { back: true, forward: true }],
  ['no way forward from a new link', [to('b'), goBack, to('a'), to('c')], { back: true, forward: false }],
  [
    'the end again after a step forward',
    [to('b'), goBack, to('a'), goForward, to('b')],
    { back: true, forward: false },
  ],
])('offers %s', (_case, moves, expected) => {
  const steps = moves.reduce((current, move) => move(current), startAt('a'));
  expect({ back: canGoBack(steps), forward: canGoForward(steps) }).toEqual(expected);
});
