export { ThemeEntityItem } from '../entity/saved/ThemeEntityItem';
export { ThemeCard } from './ThemeCard';
export { ThemeCardsView } from './ThemeCardsView';
export { ThemeChip } from './ThemeChip';
export { GAP_BETWEEN_THEMES, getThemeTagTranslation, getThemeUI, MY_HOOD, themesEnums } from './themeLooks';
export { ThemesCarousel } from './ThemesCarousel';
export { ThemesChipsList } from './ThemesChipsList';
export { ThemeText } from './ThemeText';
