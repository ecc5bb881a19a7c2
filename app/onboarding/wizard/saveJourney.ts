import type { Country } from '@/core/countries/countries';
import type { UserSettings } from '@/core/records/member';
import { user as storedMember } from '@/core/storage/storedItems';
import { updateProfile } from '@/store/actions/profileActions';
import { getMemberId } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';

type Journey = {
  originCountry: Country;
  destinationCountry: Country;
  settings?: UserSettings;
  signal: AbortSignal;
};

/** The member comes from one country and lives in another. This device knows too, for when the app is closed meanwhile. */
export const saveJourney =
  ({ originCountry, destinationCountry, settings, signal }: Journey): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const journey = {
      originPlaceSearchCountryFilter: originCountry.alpha2,
      originCountryName: originCountry.name,
      destinationCountryCode: destinationCountry.countryCode,
      destinationCountryName: destinationCountry.name,
      destinationCountryAlpha2: destinationCountry.alpha2,
    };
    const { user } = await dispatch(
      updateProfile({ userId: getMemberId(getState()), delta: { user: { journey }, settings }, signal }),
    );
    await storedMember.update({ journey: user.journey });
  };
