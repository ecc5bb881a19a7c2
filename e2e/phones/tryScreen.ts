import { setTimeout } from 'node:timers/promises';

import { describe } from '../../dev/phone/describe';
import { isScroller } from '../../dev/phone/scrolling';
import type { Phone, PhoneSystem } from '../../dev/phone/startPhone';
import { isField, nameOf, walk, type View } from '../../dev/phone/views';

/** A field may be higher than what the keyboard leaves; its writer needs as much, in points. */
const ROOM_TO_WRITE = 100;

/** On a busy machine the screen may still be moving. */
async function staysSo(isSo: () => boolean) {
  for (let looks = 0; looks < 20 && isSo(); looks += 1) await setTimeout(100);
  return isSo();
}

/** A tap on an iPhone's clock leads to the top only if a single scroller in sight goes there. */
function tryWayToTop({ screen }: Phone) {
  const goers = screen.getViews().filter(([view]) => isScroller(view) && view.props.scrollsToTop !== false);
  return goers.length > 1 ? [`${goers.length} scrollers would go to the top`] : [];
}

/** Scrolls to the last field on show, brings the keyboard up for it, and tells if that covers it. */
async function tryKeyboard({ screen, keyboardTop, rest }: Phone) {
  const { getViews, scrollerOf, boxOf, commands } = screen;
  function look() {
    const field = getViews().findLast(([view]) => isField(view))?.[0];
    const scroller = scrollerOf(field);
    const [{ y, height }, frame] = [boxOf(field), boxOf(scroller ?? field)];
    return { field, scroller, y, end: y + height, height, frame, frameEnd: frame.y + frame.height };
  }

  const { field, scroller, end, height, frame, frameEnd } = look();
  if (!field) return [];
  if (scroller && end > frameEnd) {
    commands.scrollTo?.(scroller, 0, frame.y - boxOf(scroller.children.at(-1)).y + end - frameEnd);
    await rest();
  }
  commands.focus?.(field);
  await rest();

  const isCovered = () => {
    const seen = look();
    const room = Math.min(seen.end, seen.frameEnd, keyboardTop) - Math.max(seen.y, seen.frame.y);
    return room < Math.min(height, ROOM_TO_WRITE);
  };
  const { props } = field;
  const complaints = (await staysSo(isCovered)) ? [`The keyboard covers "${props.testID ?? props.placeholder}"`] : [];
  commands.blur?.(field);
  await rest();
  return complaints;
}

/** To a screen reader a text that can be pressed is a link, unless it says otherwise. */
function tryLabels(phone: Phone) {
  const lines = describe(phone)
    .split('\n')
    .map(line => line.trim());
  const isLabelled = (view: View) => isField(view) || view.props.role === 'checkbox';
  const labels = phone.screen.getViews().flatMap(([view]) => (isLabelled(view) ? [view.props.accessibilityLabel] : []));
  return labels.filter(label => lines.includes(`link ${label}`)).map(label => `The label "${label}" is a link`);
}

/** Where the system writes the time, in white or in black, whatever the screen has there. */
const CLOCK = { x: 40, y: 12 };

/** Tells if nobody can read the time. Pictures and colours between the two take either. */
async function tryClock({ asked, screen: { getViews, boxOf } }: Phone) {
  const isThere = ([view]: [View, ...unknown[]]) => {
    const { x, y, width, height } = boxOf(view);
    const isUnder = x <= CLOCK.x && CLOCK.x < x + width && y <= CLOCK.y && CLOCK.y < y + height;
    return isUnder && (view.props.backgroundColor || /Image|Video|Map|Lottie/.test(view.name));
  };
  const isLost = () => {
    const color = Number(getViews().findLast(isThere)?.[0].props.backgroundColor);
    const [opacity, ...shades] = [24, 16, 8, 0].map(place => (color >> place) & 255);
    const isLight = asked.findLast(([name]) => name === 'StatusBarManager.setStyle')?.[1] === 'light-content';
    return opacity === 255 && shades.every(shade => (isLight ? shade > 240 : shade < 150));
  };
  return (await staysSo(isLost)) ? ['Nobody can read the clock'] : [];
}

const buttonRoles = new Set<unknown>(['button', 'checkbox', 'link', 'menuitem', 'radio', 'switch', 'tab']);

/** What lies under a row until that is swiped aside. */
const hidden = 'deleteConversationBtn';

/** Looks whether a finger finds each field and button on show, wherever it has to be scrolled to. */
function tryTouches({ screen: { getFront, boxOf, bringToMiddle }, findObstacle }: Phone) {
  const front = getFront();
  const isInSight = (view: View) => {
    const { x, y, width, height } = boxOf(view);
    return width > 0 && height > 0 && x >= 0 && x + width <= boxOf(front).width && y >= 0;
  };
  const isForTouches = (view: View) =>
    isField(view) || (buttonRoles.has(view.props.role ?? view.props.accessibilityRole) && view.props.testID !== hidden);
  const targets = [...walk(front)].map(([view]) => view).filter(view => isForTouches(view) && isInSight(view));
  return targets.flatMap(view => {
    if (findObstacle(view)) bringToMiddle(view);
    const obstacle = findObstacle(view);
    return obstacle ? [`In place of ${nameOf(view).join(' ')} a finger finds ${obstacle}`] : [];
  });
}

/** Tries what a member does with any screen, and tells what fails. */
export async function tryScreen(phone: Phone, system: PhoneSystem) {
  return [
    ...tryLabels(phone),
    ...(await tryClock(phone)),
    ...(await tryKeyboard(phone)),
    ...tryTouches(phone),
    ...(system === 'ios' ? tryWayToTop(phone) : []),
  ];
}
