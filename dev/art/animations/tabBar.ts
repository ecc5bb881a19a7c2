import { vardumColors } from '@/core/tokens/colors';

import { frameAround, toAnimation, toOutlines, type Layer } from './shapes';
import { freeIcon } from '../fonts/glyph';

const LAST_FRAME = 18;

/** Room around an icon, into which it grows for a moment. */
const MARGIN = 50;

/** At rest a grey outline; when its tab opens, the icon hops and fills with green. */
function tabIcon(name: string) {
  const scale = [
    { t: 0, s: [100, 100, 100] },
    { t: 5, s: [82, 82, 100] },
    { t: 12, s: [110, 110, 100] },
    { t: LAST_FRAME, s: [100, 100, 100] },
  ];
  const outlines = { regular: toOutlines(freeIcon(name, 'regular')), fill: toOutlines(freeIcon(name, 'fill')) };
  const layer = (weight: 'regular' | 'fill', color: string, [from, to]: [number, number]): Layer => ({
    outlines: outlines[weight],
    color,
    scale,
    opacity: [
      { t: 0, s: [from] },
      { t: 4, s: [from] },
      { t: 8, s: [to] },
    ],
  });
  return toAnimation({ ...frameAround(outlines.regular, MARGIN), count: LAST_FRAME + 1 }, [
    layer('fill', vardumColors.green, [0, 100]),
    layer('regular', vardumColors.b30, [100, 0]),
  ]);
}

/** "NEW" on a red pill that beats twice and rests. */
function newBadge() {
  const scale = [
    { t: 0, s: [88, 88, 100] },
    { t: 8, s: [100, 100, 100] },
    { t: 16, s: [88, 88, 100] },
    { t: 24, s: [100, 100, 100] },
    { t: 32, s: [88, 88, 100] },
    { t: 59, s: [88, 88, 100] },
  ];
  const letters = 'M26 41V19L40 41V19 M66 19H52V41H66M52 30H63 M76 19L82 41L89 22L96 41L102 19';
  const pill = 'M30 5H98A25 25 0 0 1 98 55H30A25 25 0 0 1 30 5Z';
  return toAnimation({ left: 0, top: 0, width: 128, height: 60, count: 60 }, [
    { outlines: toOutlines(letters), color: vardumColors.white, lineWidth: 5, scale },
    { outlines: toOutlines(pill), color: vardumColors.pinkishRed, scale },
  ]);
}

/** The animations of the tab bar, by file name. */
export const tabBar = {
  home: tabIcon('house'),
  people: tabIcon('user'),
  solutions: tabIcon('lightbulb'),
  groups: tabIcon('users-three'),
  deals: tabIcon('tag'),
  activity: tabIcon('bell'),
  new_badge: newBadge(),
};
