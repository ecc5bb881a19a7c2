import { hair, skin } from '../../../art/drawing/palette';
import { bust, neighbours, type Look } from '../../../art/drawing/people';
import { box, put } from '../../../art/drawing/svg';
import { chance } from '../../world/ids';
import { getGenderByName } from '../../world/members';

const styles: Record<'f' | 'm' | 'o', [Look['hairStyle'], ...Look['hairStyle'][]]> = {
  f: ['long', 'bob', 'bun', 'curls'],
  m: ['short', 'crop', 'curls', 'bald', 'short'],
  o: ['bob', 'curls', 'crop'],
};

const tops = ['#f8495d', '#199fff', '#ffc800', '#40c9a2', '#7e86f5', '#fc7ea4', '#ffb866'];
const walls = ['#d9f4ec', '#e0f1ff', '#fff3cc', '#e9eafd', '#ffe1e5'];

function createLook(name: string): Look {
  const choose = <Choice>(trait: string, first: Choice, ...others: Choice[]) =>
    [first, ...others][chance(`${name} ${trait}`, others.length + 1)] ?? first;
  const gender = getGenderByName(name) ?? 'o';
  return {
    skin: choose('skin', skin.tan, skin.light, skin.brown, skin.tan),
    hairStyle: choose('hair', ...styles[gender]),
    hair: choose('hair colour', hair.black, hair.brown),
    top: choose('top', '#65cafc', ...tops),
    beard: gender === 'm' && chance(`${name} beard`, 2) === 0,
    glasses: chance(`${name} glasses`, 4) === 0,
  };
}

/** The same face for a name every time; the demo member is the one in the app's own pictures. */
export function drawPortrait(name: string) {
  const look = name === 'maya' ? neighbours.maya : createLook(name);
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="0 0 300 300">',
    box(0, 0, 300, 300, 0, walls[chance(`${name} wall`, walls.length)] ?? '#d9f4ec'),
    put(150, 128, bust(look), { scale: 3.6 }),
    '</svg>',
  ].join('');
}
