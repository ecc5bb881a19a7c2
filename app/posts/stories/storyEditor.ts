import { compact, getKeyByValue, isEmpty, isNumber } from '@/core/collections';
import type { StoryRecord } from '@/core/records/story';
import { editModes } from '@/core/vocabulary/interface';
import { screenNamesAliases } from '@/core/vocabulary/links';
import { screenNames } from '@/core/vocabulary/routes';
import { storyActions, storyCreateScreen } from '@/core/vocabulary/screenTargets';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ActionSheetOption } from '@/store/actionSheet';

type Picture = {
  url?: string;
  /** In place of the address, for a member. */
  profile?: string;
};

/** What a story can take over from an entity, whatever its kind. */
type Described = {
  preText?: string | null;
  title?: string | null;
  name?: string | null;
  text?: string | null;
  about?: string | null;
  description?: string | null;
  mediaGallery?: Picture[] | null;
  media?: Picture | Picture[] | null;
  link?: { info?: { image?: string } } | null;
  rank?: number | null;
  contextCountryCode?: string[] | null;
  communityId?: string | null;
  nationalityGroupId?: string | null;
  translatedLanguage?: string | null;
};

type Entity = Described & { payload?: Described | null };

/** Posts and pages are shared in a wrapper. */
type Shared = Entity & { post?: Entity | null; page?: Entity | null };

type Sharer = Entity & { sharedEntity?: { entity?: Shared | null } | null };

const getAddress = ({ profile, url }: Picture) => profile ?? url;

const isGiven = (value: unknown) => isNumber(value) || !isEmpty(value);
const isMediaGiven = (media: unknown) =>
  [media].flat().some(picture => isGiven(picture) && getAddress(Object(picture)));

/** What the entity says itself counts before what it shares says. */
export function getFromDataPayloadOrSharedEntity<Field extends keyof Described>(entity: Sharer, field: Field) {
  const wrapped = entity.sharedEntity?.entity;
  const shared = wrapped?.post ?? wrapped?.page ?? wrapped;
  const values = [entity, entity.payload, shared, shared?.payload].map(each => each?.[field]);
  return values.find(field === 'media' || field === 'mediaGallery' ? isMediaGiven : isGiven);
}

/** What a story leads to: an entity type, or one of the aliases of links. */
export function getStoryEntityTypeByAction({ actionType, screenName }: Pick<StoryRecord, 'actionType' | 'screenName'>) {
  const names = actionType === storyActions.CREATE ? storyCreateScreen : screenNamesAliases;
  return getKeyByValue(names, screenName) ?? screenName;
}

type StorySource = Sharer &
  Pick<StoryRecord, 'actionType' | 'screenName'> & {
    /** Of the story, or of what a new one is about. */
    id: string;
    isCreation?: boolean;
    /** Of what a new story is about. */
    storyEntityType?: string;
  };

/** For the post editor, which writes stories too: a new one about an entity, or one that there is. */
export function getStoryEditorParams({ isCreation = false, storyEntityType, ...source }: StorySource) {
  const read = <Field extends keyof Described>(field: Field) => getFromDataPayloadOrSharedEntity(source, field);
  const pictures = compact([read('mediaGallery') ?? read('media')].flat());
  const ofLink = read('link')?.info?.image;
  return {
    mode: isCreation ? editModes.CREATE : editModes.EDIT,
    postData: {
      isStory: true,
      id: source.id,
      contextCountryCode: read('contextCountryCode') ?? [],
      storyEntityType: storyEntityType ?? getStoryEntityTypeByAction(source),
      communityId: read('communityId'),
      nationalityGroupId: read('nationalityGroupId'),
      translatedLanguage: read('translatedLanguage'),
      payload: {
        title: read('preText') ?? read('title') ?? read('name'),
        text: read('text') ?? read('about') ?? read('description'),
        mediaGallery:
          pictures.length || !ofLink ? pictures.map(each => ({ ...each, url: getAddress(each) })) : [{ url: ofLink }],
        rank: read('rank'),
      },
    },
    type: storyEntityType,
    isPickerHidden: true,
  };
}

/** The row of an entity's menu that makes a story of it. */
export const getAddStoryDefinition = ({
  data,
  entityType,
}: {
  data: Sharer & { id: string };
  entityType: string;
}): ActionSheetOption => ({
  id: 'story',
  text: i18n.t('stories.action_sheets.add'),
  awesomeIconName: 'stars',
  shouldClose: true,
  action: () => {
    const story = getStoryEditorParams({ ...data, storyEntityType: entityType, isCreation: true });
    navigationService.navigate(screenNames.PostEditor, story);
  },
});
