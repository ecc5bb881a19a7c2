import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

import { CountryPicker, type CountryResult } from '@/components/shared/CountryPicker';
import { useSlideUpModal } from '@/components/shared/useSlideUpModal';
import { postTypes } from '@/core/vocabulary/content';
import { CountrySearchModalContent } from '@/search/CountrySearchModalContent';

import type { Publisher } from '../contract';

type CountryChoice = {
  postType?: string;
  publishAs?: Publisher | null;
  contextCountryCode?: readonly string[];
  toggleCountrySwitcher: () => void;
  changeCountryCode: (countryCode: number) => void;
};

/** Type editors draw the switch wherever it belongs among their fields; what it switches stands here. */
export const CountryChoiceContext = createContext<CountryChoice | undefined>(undefined);

const typesWithMargin: (string | undefined)[] = [postTypes.STATUS_UPDATE, postTypes.NEWS, postTypes.TIP_REQUEST];

/** Limits the post to members from one country. */
export function EditorCountryPicker() {
  const choice = use(CountryChoiceContext);
  const { showModal, hideModal } = useSlideUpModal();
  if (!choice) return null;

  const showCountryModal = ({ onSelectResult }: { onSelectResult: (result: CountryResult) => void }) =>
    showModal({
      type: 'country',
      content: <CountrySearchModalContent onClose={hideModal} onSelectResult={onSelectResult} />,
    });
  return (
    <CountryPicker
      contextCountryCode={choice.contextCountryCode?.map(Number)}
      publishAs={choice.publishAs ?? undefined}
      onChange={choice.toggleCountrySwitcher}
      onPressChangeCountry={showCountryModal}
      changeCountryCode={choice.changeCountryCode}
      style={typesWithMargin.includes(choice.postType) && styles.withMargin}
    />
  );
}

const styles = StyleSheet.create({ withMargin: { marginBottom: 20 } });
