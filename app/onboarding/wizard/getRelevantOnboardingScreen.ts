import type { NationalityGroupRecord, UserRecord } from '@/core/records/member';
import { genderType } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';

type Progress = {
  user?: Pick<UserRecord, 'gender' | 'journey'> | null;
  matchedNationality?: Partial<NationalityGroupRecord> | null;
  /** An empty list means that the server has none to offer; without a list it hasn't been asked. */
  suggestedNationalities?: readonly unknown[] | null;
};

export type WizardStep = ReturnType<typeof getRelevantOnboardingScreen>;

/** The step that follows a settled choice of countries, or a sign-up. */
export function getRelevantOnboardingScreen({ user, matchedNationality, suggestedNationalities }: Progress) {
  if (matchedNationality) {
    if (!user) return screenNames.SignUp;
    const isGenderKnown = user.gender != null && user.gender !== genderType.UNKNOWN;
    return isGenderKnown ? screenNames.SetUserDetails : screenNames.SetUserGender;
  }
  const { originCountry, destinationCountry } = user?.journey ?? {};
  const isWayKnown = Boolean(originCountry?.countryCode && destinationCountry?.countryCode);
  return suggestedNationalities && isWayKnown ? screenNames.NoNationality : screenNames.SetUserNationality;
}
