import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { getCountryImageByName } from '@/core/countries/countries';
import { findImage } from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import type { FoundCountry } from './countrySearch';
import { SearchAddressResultRow } from './results/SearchAddressResultRow';

type Props = {
  country: FoundCountry;
  /** The name to show. */
  name: string;
  query?: string;
  /** What is to know about choosing the country. */
  note?: string;
  onPress: () => void;
  withActiveCheckbox?: boolean;
  isActive?: boolean;
  activeColor?: string;
  testID: string;
};

/** A country with its flag. */
export function CountryRow({ country, name, query, note, onPress, testID, ...checkboxProps }: Props) {
  return (
    <>
      <SearchAddressResultRow
        searchResult={{ description: name }}
        searchQuery={query}
        onPress={onPress}
        renderIcon={() => <Flag country={country} />}
        testID={testID}
        withBorderBetweenItems={!note}
        style={styles.row}
        {...checkboxProps}
      />
      {Boolean(note) && (
        <Touchable
          tabIndex={-1}
          activeOpacity={0.5}
          onPress={onPress}
          style={[styles.note, isRTL(note) ? styles.besideRightFlag : styles.besideLeftFlag]}>
          <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60}>
            {note}
          </Text>
        </Touchable>
      )}
    </>
  );
}

function Flag({ country: { name, thumbnail } }: Pick<Props, 'country'>) {
  const uri = getCountryImageByName(name) ?? thumbnail;
  return <Image source={uri ? { uri } : findImage(`onboarding.${name.toLowerCase()}_flag`)} style={styles.flag} />;
}

const FLAG = 30;

const styles = StyleSheet.create({
  row: { height: undefined, minHeight: 50, marginHorizontal: 10 },
  // Many flags have white edges.
  flag: { width: FLAG, height: FLAG, borderRadius: FLAG / 2, borderWidth: 1, borderColor: vardumColors.b80 },
  note: {
    marginHorizontal: 10,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  besideLeftFlag: { paddingLeft: FLAG + 10 },
  besideRightFlag: { paddingRight: FLAG + 10 },
});
