import type { NationalityGroupRecord } from '@/core/records/member';
import type { FoundCountry } from '@/search/countrySearch';
import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

export type Way = { originCountry: FoundCountry; destinationCountry: FoundCountry };

export type Match = {
  /** The group to join: the first that matches, until the member chooses another. */
  matchedNationality?: NationalityGroupRecord;
  matchedNationalities: NationalityGroupRecord[];
  /** Active groups, where the way has none of its own. */
  suggestedNationalities?: NationalityGroupRecord[];
};

/** What the member settles on; the wizard's next steps get it as their params. */
export type Choice = Way & Match;

/** Asks which groups gather the people of one country in another. */
export const matchNationality =
  ({ originCountry, destinationCountry }: Way, signal?: AbortSignal): AppThunk<Promise<Match>> =>
  async dispatch => {
    const params = { originCode: originCountry.countryCode, destinationCode: destinationCountry.countryCode };
    const { data } = await dispatch(apiQuery({ query: { domain: 'auth', key: 'matchedNationality', params }, signal }));
    const matchedNationalities = data.data.matches ?? [];
    const suggestions = data.data.suggestions ?? [];
    return suggestions.length > 0
      ? { matchedNationalities, suggestedNationalities: suggestions }
      : { matchedNationalities, matchedNationality: matchedNationalities[0] };
  };

export const logFailedMatch = ({ originCountry, destinationCountry }: Way, err: unknown) =>
  Logger.error({
    message: 'fetch matched nationality request failed',
    data: { originCountry, destinationCountry },
    err,
  });

/** A group for the opposite way: the member may have taken one country for the other. */
export const findReversedGroup = ({
  originCountry,
  destinationCountry,
  matchedNationality,
  suggestedNationalities = [],
}: Choice) =>
  matchedNationality
    ? undefined
    : suggestedNationalities.find(
        group =>
          group.destinationNumericCountryCode === originCountry.countryCode &&
          group.originNumericCountryCodes?.includes(destinationCountry.countryCode),
      );
