import { hair, skin } from '../../../art/drawing/palette';
import { bust, type Look } from '../../../art/drawing/people';
import { box, put } from '../../../art/drawing/svg';
import { chance } from '../../world/ids';
import { getGenderByName } from '../../world/members';

const styles: Record<string, Look['hairStyle'][]> = {
  f: ['long', 'bob', 'bun', 'curls'],
  m: ['short', 'crop', 'curls', 'bald'],
  o: ['bob', 'curls', 'crop'],
};

const tops = ['#f8495d', '#199fff', '#ffc800', '#40c9a2', '#7e86f5', '#fc7ea4', '#ffb866'];
const walls = ['#d9f4ec', '#e0f1ff', '#fff3cc', '#e9eafd', '#ffe1e5'];
const hairColours = [hair.black, hair.brown, hair.brown, hair.black, hair.ginger, hair.blond];

/** The same face for a name every time. */
export function drawPortrait(name: string) {
  const choose = <Choice>(trait: string, choices: readonly [Choice, ...Choice[]]) =>
    choices[chance(`${name} ${trait}`, choices.length)] ?? choices[0];
  const gender = getGenderByName(name) ?? 'o';
  const [style = 'bob', ...others] = styles[gender] ?? [];
  const look: Look = {
    skin: choose('skin', [skin.tan, skin.light, skin.tan, skin.brown]),
    hairStyle: choose('hair', [style, ...others]),
    hair: choose('hair colour', [hair.black, ...hairColours]),
    top: choose('top', ['#f8495d', ...tops]),
    beard: gender === 'm' && chance(`${name} beard`, 2) === 0,
    glasses: chance(`${name} glasses`, 4) === 0,
  };
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 300">',
    box(0, 0, 300, 300, 0, choose('wall', ['#d9f4ec', ...walls])),
    put(150, 128, bust(look), { scale: 3.6 }),
    '</svg>',
  ].join('');
}
