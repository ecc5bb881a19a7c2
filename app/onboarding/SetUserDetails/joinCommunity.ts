import { pick } from '@/core/collections';
import type { CommunityRecord, JourneyRecord } from '@/core/records/member';
import { misc, user as storedMember } from '@/core/storage/storedItems';
import { delayInMilliseconds } from '@/core/values';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { joinedCommunity } from '@/shell/session/onboarding';
import { updateProfile } from '@/store/actions/profileActions';
import { apiQuery } from '@/store/requests/apiQuery';
import { getMemberId } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { endWizard } from '../wizard/endWizard';

export type DestinationCity = { name: string; cityId?: string };

const getMatchedGroup = async () => (await misc.get())?.nationalityChoices?.matchedNationality;

const pickJourney = (member?: { journey?: JourneyRecord } | null) => pick(member, 'id', 'name', 'journey');

/** How a member can get here without a country of origin is to be found out: the device may know more by then. */
const logMemberWithoutOrigin = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  await delayInMilliseconds(1000);
  const [userLS, miscLS] = await Promise.all([storedMember.get(), misc.get()]);
  Logger.debug({
    domain: 'onboarding',
    message: 'Multiple matched communities were returned - deferred user log',
    user: pickJourney(getState().auth.user),
    userLS: pickJourney(userLS),
    miscLS,
  });
};

/** The first of several, where the city has no community of its own; somebody is to look at its borders. */
const chooseNearest =
  (candidates: CommunityRecord[], city: DestinationCity): AppThunk<Promise<CommunityRecord>> =>
  async (dispatch, getState) => {
    const [nearest] = candidates;
    if (!nearest) throw new Error('No community takes the city in');
    const { originCountry, destinationCountry } = getState().auth.user?.journey ?? {};
    analytics.actionEvents
      .onboardingMissingPolygon({
        fromCountry: originCountry?.name,
        toCountry: destinationCountry?.name,
        requestedCity: city.name,
        chosenPolygon: nearest.name,
        polygonNationality: (await getMatchedGroup())?.name,
      })
      .dispatch();
    if (!originCountry?.countryCode) dispatch(logMemberWithoutOrigin()).catch(() => {});
    return nearest;
  };

const findCommunity =
  (city: DestinationCity, signal?: AbortSignal): AppThunk<Promise<CommunityRecord | null>> =>
  async (dispatch, getState) => {
    const params = {
      destinationCountryCode: getState().auth.user?.journey?.destinationCountry?.countryCode,
      destinationCityId: city.cityId,
      nationalityGroupId: (await getMatchedGroup())?.id,
    };
    const { data } = await dispatch(apiQuery({ query: { domain: 'auth', key: 'matchedCommunity', params }, signal }));
    return Array.isArray(data.data) ? dispatch(chooseNearest(data.data, city)) : data.data;
  };

/**
 * The member lives in the city, and is with the community that serves it. Fails as the requests do; may be repeated, and
 * given up while another city is chosen.
 */
export const joinCommunity =
  (destinationCity: DestinationCity, signal?: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getMemberId(getState());
    const community = await dispatch(findCommunity(destinationCity, signal));
    if (signal?.aborted) return;
    const { cityId: destinationCityId, name: destinationCityName } = destinationCity;
    const delta = { user: { journey: { destinationCityId, destinationCityName } }, communityId: community?.id };
    await dispatch(updateProfile({ userId, delta, signal }));
    if (signal?.aborted) return;
    await dispatch(
      joinedCommunity({
        communityId: community?.id,
        communityName: community?.name,
        destinationCity,
        isOnWaitingList: getState().auth.waitingList,
      }),
    );
  };

const FEWEST_TO_INTRODUCE = 4;

/** Whoever is among the first of their group has nobody to make friends with yet. */
export const openNextStep = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const group = getState().auth.user?.nationalityGroup ?? (await getMatchedGroup());
  const groupSize = group?.totals?.users ?? 0;
  if (groupSize < FEWEST_TO_INTRODUCE) await dispatch(endWizard());
  else navigationService.navigate(screenNames.OnBoardingAddFriends);
};
