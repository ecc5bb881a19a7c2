import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getCountryByCode } from '@/core/countries/countries';
import { misc } from '@/core/storage/storedItems';
import { waitAtMost } from '@/core/values';
import type { FoundCountry } from '@/search/countrySearch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { getCountriesFromBranchData, type CountryField } from './linkCampaign';
import { logFailedMatch, matchNationality, type Choice } from './matchNationality';
import { adaptLanguage, getLanguageOfMatch } from './wizardLanguage';

type ChosenCountries = Partial<Record<CountryField, FoundCountry>>;

/** Whoever opens the first step may know less of a country than the table of countries tells. */
export type CountryParams = Partial<Record<CountryField, { countryCode?: number; adjustedName?: string }>>;

const noLinkData = {};

const LONGEST_WAIT = 2000;

function readCountries(params: CountryParams): ChosenCountries {
  const read = (field: CountryField) => {
    const country = getCountryByCode(params[field]?.countryCode);
    return country && { [field]: { ...country, adjustedName: params[field]?.adjustedName } };
  };
  return { ...read('originCountry'), ...read('destinationCountry') };
}

/**
 * The two countries and the groups that match them. A link may have named countries; the member's own choice stands
 * above it.
 */
export function useNationalityChoices(params: CountryParams) {
  const dispatch = useAppDispatch();
  const linkData = useAppSelector(({ auth }) => auth.branchData) ?? noLinkData;
  const [chosen, setChosen] = useState(() => readCountries(params));
  const [hasChosenHere, setHasChosenHere] = useState(false);
  const [latestMatch, setLatestMatch] = useState<Choice>();

  const countries: ChosenCountries = { ...getCountriesFromBranchData(linkData), ...chosen };
  const { originCountry, destinationCountry } = countries;
  const originCode = originCountry?.countryCode;
  const destinationCode = destinationCountry?.countryCode;
  const isSameCountry = originCode !== undefined && originCode === destinationCode;
  const way = originCountry && destinationCountry && !isSameCountry ? { originCountry, destinationCountry } : undefined;
  // A match of other countries counts for nothing.
  const isMatched =
    latestMatch?.originCountry.countryCode === originCode &&
    latestMatch?.destinationCountry.countryCode === destinationCode;
  const match = way && isMatched ? latestMatch : undefined;

  /** Whoever goes on with what they have told before keeps their language. */
  const speakFor = async (found: Choice) => {
    if (hasChosenHere) await adaptLanguage(getLanguageOfMatch(found));
  };
  const receiveMatch = useEffectEvent((found: Choice) => {
    if (match) return; // the member was faster, and may have chosen a group
    setLatestMatch(found);
    void speakFor(found);
  });
  const findMatch = useEffectEvent(async (signal: AbortSignal) => {
    if (!way || match) return undefined;
    try {
      return { ...way, ...(await dispatch(matchNationality(way, signal))) };
    } catch (err) {
      if (!signal.aborted) logFailedMatch(way, err);
      return undefined;
    }
  });
  const question = useRef<{ answer: Promise<Choice | undefined>; giveUp: () => void }>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    const answer = findMatch(signal);
    const giveUp = () => controller.abort();
    question.current = { answer, giveUp };
    void answer.then(found => {
      if (found && !signal.aborted) receiveMatch(found);
    });
    return giveUp;
  }, [originCode, destinationCode]);

  // From here the wizard goes on when the app is closed in the middle.
  const remember = useEffectEvent(() => {
    if (!hasChosenHere && !match) return;
    // A failed write has been reported by the stored item.
    misc.update({ nationalityChoices: { ...match, ...countries } }).catch(() => {});
  });
  useEffect(() => remember(), [originCode, destinationCode, match]);

  return {
    countries,
    way,
    match,
    isSameCountry,
    linkData,
    speakFor,
    /** For who goes on before the answer has come. Without one after a while it is better to ask anew. */
    async awaitMatch() {
      const asked = question.current; // the countries may change meanwhile
      const found = await waitAtMost(LONGEST_WAIT, Promise.resolve(asked?.answer));
      if (!found) asked?.giveUp();
      return found;
    },
    choose(field: CountryField, country: FoundCountry) {
      setChosen(current => ({ ...current, [field]: country }));
      setHasChosenHere(true);
    },
    /** Keeps what the wizard goes on with. */
    hold(choice: Choice) {
      setChosen({ originCountry: choice.originCountry, destinationCountry: choice.destinationCountry });
      setLatestMatch(choice);
    },
  };
}
