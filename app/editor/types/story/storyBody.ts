import { omitBy } from '@/core/collections';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { screenNamesByEntityType } from '@/core/vocabulary/routes';
import { createStory, editStory } from '@/store/actions/storyActions';
import { selectCommunity, selectNationalityGroup } from '@/store/selectors/member';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

import type { ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../../contract';
import { getHosted, isMediaChanged } from '../../postChanges';

type Written = Pick<TypeEditorProps, 'form' | 'postData' | 'contextCountryCode'> &
  Pick<MediaEditorProps, 'attachedMedia'> &
  Pick<ChoicesEditorProps, 'postIn'>;

function getCoverImage({ attachedMedia }: Written) {
  const [cover] = getHosted(attachedMedia);
  return cover && { url: cover.url, id: cover.id, type: mediaTypes.IMAGE };
}

/** One community, or all of the nationality group. */
const getUpdatedPublishIn = ({ postIn }: Written, state: StoreState) =>
  postIn.entityType === entityTypes.COMMUNITY
    ? { communityId: String(postIn.id), nationalityGroupId: null }
    : { communityId: null, nationalityGroupId: selectNationalityGroup(state)?.id };

/** Gives nothing when the server has refused it, of which the member has been told. */
export const createWrittenStory =
  (written: Written): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { form, postData, contextCountryCode } = written;
    return dispatch(
      createStory({
        data: {
          active: form.active,
          preText: form.title,
          text: form.text,
          media: getCoverImage(written),
          contextCountryCode,
          rank: form.rank,
          screenName: screenNamesByEntityType[postData.storyEntityType ?? ''],
          screenParams: { entityId: postData.id },
          ...getUpdatedPublishIn(written, getState()),
        },
      }),
    );
  };

const toRank = (rank?: number | string | null) => {
  const number = Number.parseInt(String(rank), 10);
  return Number.isNaN(number) ? null : number;
};

/** Sends what has changed; null takes a value away. */
export const saveWrittenStory =
  (written: Written): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { form, postData: before, contextCountryCode } = written;
    const rank = toRank(form.rank);
    const { communityId, nationalityGroupId } = getUpdatedPublishIn(written, getState());
    const isSame = <Value>(value: Value, old: Value) => (value ?? null) === (old ?? null);
    const changes = {
      media: isMediaChanged(written.attachedMedia, before) ? (getCoverImage(written) ?? null) : undefined,
      preText: isSame(form.title, before.title) ? undefined : form.title,
      text: isSame(form.text, before.text) ? undefined : form.text,
      rank: rank === toRank(before.rank) ? undefined : rank,
      active: form.active,
      contextCountryCode: contextCountryCode === before.contextCountryCode ? undefined : contextCountryCode,
      communityId: isSame(communityId, before.communityId) ? undefined : communityId,
      nationalityGroupId: isSame(nationalityGroupId, before.nationalityGroupId) ? undefined : nationalityGroupId,
      translatedLanguage: before.translatedLanguage ?? null,
    };
    return dispatch(
      editStory({
        storyId: before.id ?? '',
        data: omitBy(changes, value => value === undefined),
        ownUserCommunityId: selectCommunity(getState())?.id,
      }),
    );
  };
