import { useState } from 'react';

import { ThemeCardsView, ThemeChip, ThemesCarousel, ThemesChipsList, themesEnums } from '@/components/shared/themes';
import { xor } from '@/core/collections';

import type { Examples } from '../examples';

const tags = Object.values(themesEnums);
const themes = tags.map((tag, index) => ({ tag, total: index * 7 }));

function Choice() {
  const [chosen, setChosen] = useState<string[]>(['family']);
  return (
    <ThemeCardsView
      withSelection
      themes={themes.slice(0, 7)}
      selectedThemes={chosen}
      horizontalMargins={30}
      onThemePress={({ theme }) => setChosen(xor(chosen, [theme]))}
    />
  );
}

export const examples: Examples = {
  Carousel: () => <ThemesCarousel themes={themes} />,
  'On its way': () => <ThemesCarousel />,
  'To choose from': Choice,
  Chips: () => <ThemesChipsList themes={tags} />,
  Links: () => <ThemesChipsList themes={tags} viewType={ThemesChipsList.viewTypes.TEXT} />,
  'A small chip': () => <ThemeChip withArrow theme="eatDrink" size={ThemeChip.sizes.small} />,
};
