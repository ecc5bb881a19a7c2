import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { getUserUpperLevelCountries } from '@/store/selectors/member';

import { SearchCountry, type SearchCountryProps } from './SearchCountry';

type Props = Pick<SearchCountryProps, 'onSelectResult'> & { onClose: () => void };

/** The sheet in which a member chooses among the countries that their nationality group comes from. */
export function CountrySearchModalContent({ onSelectResult, onClose }: Props) {
  const { t } = useTexts();
  const user = useUser();
  return (
    <View style={styles.sheet}>
      <SearchCountry
        isOnboarding
        closeButtonPlaceholder={t('header.cancel_button')}
        customCountryMapping={() => getUserUpperLevelCountries({ user })}
        onClose={onClose}
        onSelectResult={result => {
          onSelectResult(result);
          onClose();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    paddingTop: 15,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: vardumColors.white,
  },
});
