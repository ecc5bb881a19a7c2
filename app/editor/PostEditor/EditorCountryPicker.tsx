import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

import { postTypes } from '@/core/vocabulary/content';
import { CountryTargeting } from '@/search/CountryTargeting';

import type { Publisher } from '../contract';

type CountryChoice = {
  postType?: string;
  publishAs?: Publisher | null;
  contextCountryCode?: readonly string[];
  limitToCountries: (countries: readonly number[]) => void;
};

/** Type editors draw the switch wherever it belongs among their fields; what it switches stands here. */
export const CountryChoiceContext = createContext<CountryChoice | undefined>(undefined);

const typesWithMargin: (string | undefined)[] = [postTypes.STATUS_UPDATE, postTypes.NEWS, postTypes.TIP_REQUEST];

/** Limits the post to members from one country. */
export function EditorCountryPicker() {
  const choice = use(CountryChoiceContext);
  if (!choice) return null;
  return (
    <CountryTargeting
      countries={choice.contextCountryCode}
      onChange={choice.limitToCountries}
      publishAs={choice.publishAs}
      style={typesWithMargin.includes(choice.postType) && styles.withMargin}
    />
  );
}

const styles = StyleSheet.create({ withMargin: { marginBottom: 20 } });
