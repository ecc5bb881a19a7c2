import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoverField } from '@/components/shared/cover/CoverField';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { CountryTargeting } from '@/search/CountryTargeting';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

function Cover({ title, word, hasError, mediaUrl }: Words & { hasError?: boolean; mediaUrl?: string }) {
  const [cover, setCover] = useState({ mediaUrl });
  return (
    <CoverField
      {...cover}
      onChange={setCover}
      entityType={entityTypes.GROUP}
      placeholder={title}
      updateText={word}
      hasError={hasError}
    />
  );
}

const american = { countryCode: 840, name: 'United States' };

function Countries() {
  const [countries, setCountries] = useState<number[]>([840]);
  return (
    <SignedIn
      as={{
        userType: 1,
        journey: { originCountry: american },
        nationalityGroup: { id: 'g', name: 'g', featureFlags: { useCountryGranularityFeatures: true } },
      }}>
      <View style={styles.sheet}>
        <SlideUpModalHost>
          <CountryTargeting countries={countries} onChange={setCountries} />
        </SlideUpModalHost>
      </View>
    </SignedIn>
  );
}

export const examples: Examples = {
  'CoverField, empty': words => <Cover {...words} />,
  'CoverField, missing': words => <Cover {...words} hasError />,
  'CoverField, given': words => <Cover {...words} mediaUrl={addressOf(images.neighborhood.default)} />,
  CountryTargeting: () => <Countries />,
  'ScrolledHeader, over what has scrolled away': ({ title }) => (
    <View style={styles.screen}>
      <ScrolledHeader isShown title={title} rightBtnIconName="more-horizontal" />
    </View>
  ),
};

const styles = StyleSheet.create({
  sheet: { height: 500 },
  screen: { height: 160, marginHorizontal: -15, backgroundColor: vardumColors.paleGreyTwo },
});
