import { blue, green, red, white } from '../../../art/drawing/palette';
import { pin } from '../../../art/drawing/scenery';
import { box, line, put, shape } from '../../../art/drawing/svg';
import { chance } from '../../world/ids';

/** A static map of no real streets, the same for the same place, with a pin in the middle. */
export function drawMap(place: string) {
  const at = (name: string, limit: number) => chance(`${place} ${name}`, limit);
  const streets = Array.from({ length: 9 }, (_, index) =>
    index % 2 === 0
      ? `M${at(`top ${index}`, 600)} 0L${at(`bottom ${index}`, 600)} 300`
      : `M0 ${at(`left ${index}`, 300)}L600 ${at(`right ${index}`, 300)}`,
  );
  const river = at('river', 200);
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="300" viewBox="0 0 600 300">',
    box(0, 0, 600, 300, 0, '#eef2f0'),
    box(at('park', 400), at('park top', 180), 150, 90, 14, green, { opacity: 0.35 }),
    shape(
      `M0 ${river}C200 ${river + 60} 380 ${river - 30} 600 ${river + 50}v26C380 ${river} 200 ${river + 90} 0 ${river + 30}Z`,
      blue,
      {
        opacity: 0.35,
      },
    ),
    line(streets.join(''), white, 9),
    put(300, 160, pin(red), { scale: 1.8 }),
    '</svg>',
  ].join('');
}
