import type { CommunityRecord, TopicRecord } from '@/core/records/member';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import type { Texts } from '@/i18n/useTexts';

/** The collections that have a look of their own. The server may name others. */
export const themesEnums = {
  MY_HOOD: 'myhood',
  FAMILY: 'family',
  EAT_DRINK: 'eatDrink',
  ESSENTIALS: 'essentials',
  HEALTH: 'health',
  LIFESTYLE: 'lifestyle',
  LEGAL: 'legal',
  TRAVEL: 'travel',
  OTHER: 'other',
  DEFAULT: 'default',
} as const;

/** What lies in the member's own neighbourhood, or city. */
export const MY_HOOD = themesEnums.MY_HOOD;

/** From one card to the next. */
export const GAP_BETWEEN_THEMES = 8;

type ThemeLook = {
  /** General glyphs; the second stands right after the first. */
  iconName: string;
  secondIconName?: string;
  backgroundColor: string;
};

const anyTheme: ThemeLook = { iconName: 'folder', backgroundColor: vardumColors.silver };

const looks = new Map<string, ThemeLook>([
  [MY_HOOD, { iconName: 'map-marker-alt', backgroundColor: vardumColors.skyBlue }],
  [themesEnums.FAMILY, { iconName: 'male', secondIconName: 'female', backgroundColor: vardumColors.liliac }],
  [themesEnums.EAT_DRINK, { iconName: 'utensils', backgroundColor: vardumColors.pinky }],
  [themesEnums.ESSENTIALS, { iconName: 'toolbox', backgroundColor: vardumColors.periwinkleBlue }],
  [themesEnums.HEALTH, { iconName: 'user-md', backgroundColor: vardumColors.sandYellow }],
  [themesEnums.LIFESTYLE, { iconName: 'paint-brush', backgroundColor: vardumColors.tiffanyBlue }],
  [themesEnums.LEGAL, { iconName: 'gavel', backgroundColor: vardumColors.lightTeal }],
  [themesEnums.TRAVEL, { iconName: 'plane', backgroundColor: vardumColors.apricotTwo }],
  [themesEnums.OTHER, { iconName: 'feather-alt', backgroundColor: vardumColors.lightGreyBlue }],
]);

export const getThemeUI = (theme?: string): ThemeLook => looks.get(theme ?? '') ?? anyTheme;

type Named = {
  theme?: string;
  /** The signed-in member's: it says whether their "hood" is a neighbourhood or a city. */
  community?: Pick<CommunityRecord, 'destinationPartitionLevel'> | null;
};

/** The name under which members know a collection. */
export function getThemeTagTranslation({ theme, community }: Named, { t }: Texts) {
  if (!theme) return '';
  const key = theme === MY_HOOD ? `${theme}.${community?.destinationPartitionLevel}` : theme;
  return t(`shared.tags.${key}`, {
    defaults: [{ scope: `themes.${key}` }],
    defaultValue: addSpaceOnCapitalsAndCapitalize(theme),
  });
}

/** The server's names are English. The catalogs translate the topics that they know, by their tags. */
export const getTopicName = ({ name = '', tags }: Pick<TopicRecord, 'name' | 'tags'>, { t, locale }: Texts) =>
  tags?.[0] && locale !== 'en' ? t(`shared.tags.${tags[0]}`, { defaultValue: name }) : name;
