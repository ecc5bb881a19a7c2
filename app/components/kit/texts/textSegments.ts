import { vardumColors } from '@/core/tokens';

import type { TextProps } from './Text';

/** A piece of a sentence with the properties that apply to it alone. */
export type TextSegment = Omit<TextProps, 'children'> & { text: string };

const looks: Record<string, Omit<TextProps, 'children'>> = {
  b: { bold: true },
  green: { color: vardumColors.green },
  azure: { color: vardumColors.azure },
  pinkishRed: { color: vardumColors.pinkishRed },
  boldLightIndigo: { color: vardumColors.lightIndigo, bold: true },
  strikeOpacity: { style: { opacity: 0.5, textDecorationLine: 'line-through' } },
};

const colors = 'green|azure|pinkishRed|boldLightIndigo|strikeOpacity';

// A bold run, a coloured run (the closing tag of any colour ends it) or a slot such as "%0%".
const pieces = new RegExp(`<(b)>([^]*?)</b>|<(${colors})>([^]*?)</(?:${colors})>|%(0|[1-9]\\d*)%`, 'g');

/** What members call themselves, for a place in such a text: a tag in it is only words. */
export const asPlainWords = (name?: string | null) => name?.replaceAll('<', '<\u200B') ?? '';

/** Splits a catalog text at its inline tags and slots; `slots` fill the numbered ones. */
export function splitIntoSegments(text: string, slots: TextSegment[] = []): TextSegment[] {
  const segments: TextSegment[] = [];
  const addPlain = (plain: string) => plain && segments.push({ text: plain });
  let end = 0;
  for (const match of text.matchAll(pieces)) {
    const [piece, bold, boldText, color, coloredText, slot] = match;
    addPlain(text.slice(end, match.index));
    end = match.index + piece.length;
    segments.push(
      slot === undefined
        ? { text: boldText ?? coloredText ?? '', ...looks[bold ?? color ?? ''] }
        : (slots[Number(slot)] ?? { text: piece }),
    );
  }
  addPlain(text.slice(end));
  return segments;
}
