import type { JourneyRecord } from '@/core/records/member';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { getArrival } from '@/i18n/timesSince';
import { updatePost } from '@/store/actions/postActions';
import { createPost } from '@/store/actions/postPageActions';
import { getProfile, updateProfile } from '@/store/actions/profileActions';
import { apiCommand } from '@/store/requests/apiCommand';
import { getMemberId } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import type { Journey } from './useJourney';

type Introduction = {
  journey: Journey;
  /** The member's own words. */
  text: string;
};

const postType = postTypes.INTRODUCTION;

/** The sentence is kept as it reads today, in the member's language. */
function buildPost({ journey, text }: Introduction, stored?: JourneyRecord) {
  const { origin, currentlyLiveIn, arrivedDate } = journey;
  const sentence = i18n.t('posts.introduction.post_text', {
    origin,
    currentlyLiveIn: currentlyLiveIn || stored?.destinationCity?.name || stored?.destinationCountry?.name,
    arrivedDate: getArrival(arrivedDate),
  });
  return { postType, text, templateData: { introText: text ? `${sentence}\n` : sentence } };
}

export const createIntroduction =
  (introduction: Introduction): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState().auth;
    const place = { contextId: user?.id, contextType: entityTypes.USER };
    const data = { ...buildPost(introduction, user?.journey), ...place };
    const analyticsData = { postCreatorId: user?.id, postCreatorName: user?.name, mentions: [] };
    await dispatch(createPost({ data, analyticsData }));
  };

export const editIntroduction =
  ({ postId, ...introduction }: Introduction & { postId: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { postEdit } = analytics.actionEvents;
    const post = buildPost(introduction, getState().auth.user?.journey);
    try {
      const { data } = await dispatch(apiCommand('posts.edit', { postId, ...post }));
      postEdit({ success: true, postId, postType, delta: 'text, templateData' }).dispatch();
      dispatch(updatePost({ id: postId, payload: data.data.payload }));
    } catch (error) {
      postEdit({ success: false, postId, postType, failureReason: String(error) }).dispatch();
      throw error;
    }
  };

/** Home invites to introduce oneself until this is said. */
const introduced = { settings: { showIntroPost: false } };

export const declineIntroduction = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(updateProfile({ userId: getMemberId(getState()), delta: introduced }));
};

/** The profile tells the same as the introduction; what it already says of the member stays. */
export const updateIntroducedProfile =
  ({ journey, text }: Introduction): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getMemberId(getState());
    const { arrivedDate, originGoogleId, currentlyLiveInId } = journey;
    const places = {
      arrivedDate,
      ...(originGoogleId && { originGoogleId }),
      ...(currentlyLiveInId && { currentlyLiveInId }),
    };
    const hasBio = !text || Boolean((await dispatch(getProfile({ userId }))).bio);
    const delta = { ...introduced, ...(!hasBio && { bio: text }), user: { journey: places } };
    await dispatch(updateProfile({ userId, delta }));
  };
