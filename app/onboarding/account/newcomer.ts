import type { JourneyCountry, NationalityGroupRecord, UserRecord } from '@/core/records/member';
import type { SignUpMethod } from '@/core/vocabulary/signIn';
import { i18n } from '@/i18n/i18n';
import type { WizardStep } from '@/onboarding/wizard/getRelevantOnboardingScreen';
import { signUp } from '@/shell/session/signUp';
import type { CommandParams } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';

import { enterAccount } from './enterAccount';
import { getRelevantOnboardingScreen } from '../wizard/getRelevantOnboardingScreen';

type NewcomerCountry = JourneyCountry & { alpha2?: string; isGDPR?: boolean };

/** What the wizard knows of who has no account yet; each of its screens hands it on. */
export type Newcomer = {
  matchedNationality?: NationalityGroupRecord | null;
  suggestedNationalities?: NationalityGroupRecord[];
  originCountry?: NewcomerCountry;
  destinationCountry?: NewcomerCountry;
};

/** Of a route's params. */
export const pickNewcomer = ({
  matchedNationality,
  suggestedNationalities,
  originCountry,
  destinationCountry,
}: Newcomer): Newcomer => ({ matchedNationality, suggestedNationalities, originCountry, destinationCountry });

type Credentials = Pick<
  CommandParams<'auth.signUp'>,
  'email' | 'password' | 'firstName' | 'lastName' | 'accessToken' | 'appleIdToken' | 'appleId'
>;

type NewcomersSignUp = {
  method: SignUpMethod;
  credentials: Credentials;
  newcomer: Newcomer;
  /** Of `useRevocableSubmit`. */
  signal: AbortSignal;
  /** Called for a new member with the step that follows. */
  openStep: (screenName: WizardStep, params: Newcomer) => void;
};

/** Signs up with what the wizard knows. Fails as the request does. */
export const signUpNewcomer =
  ({ method, credentials, newcomer, signal, openStep }: NewcomersSignUp): AppThunk<Promise<void>> =>
  dispatch => {
    const { matchedNationality, suggestedNationalities, originCountry, destinationCountry } = newcomer;
    const params = {
      ...credentials,
      originCountryCode: originCountry?.countryCode,
      originPlaceSearchCountryFilter: originCountry?.alpha2,
      originCountryName: originCountry?.name,
      destinationCountryCode: destinationCountry?.countryCode,
      destinationCountryName: destinationCountry?.name,
      settings: { language: i18n.getLocale() },
    };
    const goOn = ({ user }: { user: UserRecord }) =>
      openStep(getRelevantOnboardingScreen({ user, matchedNationality, suggestedNationalities }), {
        suggestedNationalities,
        originCountry,
        destinationCountry,
      });
    return enterAccount(signal, onError =>
      dispatch(signUp({ method, params, matchedNationality, onNewUserSignUp: goOn, onError, signal })),
    );
  };
