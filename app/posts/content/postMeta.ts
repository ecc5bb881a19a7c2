import { getTranslatedPostType } from '@/components/shared/entity/texts/postTexts';
import type { PostRecord } from '@/core/records/post';
import { entityTypes, giveTakeTypes, postTypes } from '@/core/vocabulary/content';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import type { Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

export type PostKind = {
  /** A type of post or of entity. */
  contentType?: string;
  postSubType?: string;
  /** The first one names the kind of a home or a used thing. */
  tags?: readonly string[];
  privacyType?: string;
  /** Where it was posted. */
  context?: PostRecord['context'];
  /** The route from which the screen was opened. */
  origin?: string;
};

export type PostMeta = {
  title: string;
  isBold?: boolean;
  /** A price stands before the title. */
  isPriced?: boolean;
  /** Shows more of the kind, and of the same tags. */
  open?: () => void;
  /** Shows all of the kind, where that is something else. */
  openAll?: () => void;
  /** The name of the kind among the breadcrumbs, and the tags after it: those of the kind itself, and those of topics. */
  mainTag?: string;
  subTags?: readonly string[];
  additionalTags?: readonly string[];
};

/** Opens the board of such posts; whoever came from a board goes back to it. */
function openBoard({ contentType: postType, postSubType, origin }: PostKind, chosenFilter?: readonly string[]) {
  if (origin === screenNames.CityResults) return navigationService.goBack();
  const isTabbed = postType !== postTypes.RECOMMENDATION;
  navigationService.navigate(
    screenNames.CityResults,
    isTabbed ? { postType, initialTab: postSubType, chosenFilter } : { postType, postSubType },
  );
}

/** What the row above a title says of a post or an entity, and where it leads. Most kinds have such a row. */
export function getPostMeta(kind: PostKind, texts: Texts): PostMeta | undefined {
  const { t } = texts;
  const { contentType: postType, tags, privacyType, context } = kind;
  const title = t(`postTypes.${postType}`);
  const board = { openAll: () => openBoard(kind), open: () => openBoard(kind, tags), subTags: tags };

  switch (postType) {
    case postTypes.GIVE_TAKE:
    case postTypes.REAL_ESTATE:
    case postTypes.JOB:
      return {
        ...board,
        title: getTranslatedPostType({ ...kind, postType }, texts),
        mainTag: t(`tags.${boardTags[postType]}`),
        isPriced: postType !== postTypes.JOB,
        isBold: postType === postTypes.GIVE_TAKE && tags?.[0] === giveTakeTypes.FREE,
      };
    case postTypes.RECOMMENDATION:
      return { title, open: () => openBoard(kind), mainTag: t('tags.recommendation'), additionalTags: tags };
    case postTypes.GUIDE:
      return {
        title,
        open: () => navigationService.navigate(screenNames.PostListsView, { postType, selectedTheme: tags }),
      };
    case postTypes.GROUP_ANNOUNCEMENT:
      return {
        title,
        open: () => navigationService.navigate(screenNames.CityResults, { postType, contextId: context?.id }),
      };
    case postTypes.TIP_REQUEST:
    case postTypes.PROMOTION:
    case postTypes.PACKAGE:
      return { title, open: () => navigationService.navigate(screenNames.CityResults, { postType }) };
    case entityTypes.GROUP:
      return {
        title: t(`posts.group.${privacyType === groupPrivacyType.PRIVATE ? 'private_group' : 'public_group'}`),
        open: () => navigationService.navigate(screenGroupNames.GROUPS_TAB, { tags }, { tabReset: true }),
        mainTag: t('tags.groups'),
        additionalTags: tags,
      };
    case entityTypes.PAGE:
      return { title: t('tags.pages'), mainTag: t('tags.pages'), additionalTags: tags };
    default:
      return undefined;
  }
}

const boardTags = {
  [postTypes.GIVE_TAKE]: 'give_take',
  [postTypes.REAL_ESTATE]: 'real_estate',
  [postTypes.JOB]: 'jobs',
};
