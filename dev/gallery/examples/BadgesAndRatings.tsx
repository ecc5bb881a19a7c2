import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BreadCrumbs } from '@/components/kit/layout/BreadCrumbs';
import { FilledLine } from '@/components/kit/layout/FilledLine';
import { Indicator } from '@/components/kit/layout/Indicator';
import { BadgeIcon } from '@/components/kit/pictures/BadgeIcon';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const israel = { countryCode: 376 };
const germany = { countryCode: 276 };

function Rating() {
  const [rating, setRating] = useState(2);
  return <RatingStars rating={rating} size={30} gap={6} onChange={setRating} />;
}

export const examples: Examples = {
  BadgeIcon: () => (
    <View style={styles.picture}>
      <BadgeIcon icon="close" onPress={() => {}} />
    </View>
  ),
  Indicator: () => (
    <View style={styles.row}>
      {[1, 12, 120].map(counter => (
        <Indicator key={counter} counter={counter} />
      ))}
    </View>
  ),
  RatingStars: () => (
    <View style={styles.column}>
      {[0, 2.25, 3.5, 5].map(rating => (
        <RatingStars key={rating} rating={rating} />
      ))}
      <Rating />
    </View>
  ),
  FilledLine: () => (
    <View style={styles.lines}>
      {[0, 35, 100].map(percentage => (
        <FilledLine key={percentage} fillPercentage={percentage} />
      ))}
    </View>
  ),
  InsiderBadge: ({ name }) => (
    <View style={styles.column}>
      <InsiderBadge type="regionalManager" />
      <InsiderBadge type="regionalManager" rolePrefix={name} />
      <InsiderBadge type="nationalManager" />
      <InsiderBadge type="expert" tag="legal" secondarySize={10} />
      <InsiderBadge type="expert" tag="realEstate" align="right" breakText style={styles.atRight} />
    </View>
  ),
  'InsiderBadge, inline': ({ name }) => (
    <View style={styles.column}>
      <InsiderBadge inline type="expert" tag="legal" iconSize={8} />
      <InsiderBadge inline type="regionalManager" rolePrefix={name} iconSize={8} />
    </View>
  ),
  BreadCrumbs: ({ word, title }) => (
    <View style={styles.column}>
      <BreadCrumbs postType="job" mainTag={word} tags={['tech', 'workFromHome']} action={() => {}} />
      <BreadCrumbs entityType="group" mainTag={title} isArrowShown={false} />
      <BreadCrumbs postType="giveAndTake" mainTag={word} tags={['furniture', 'householdAppliances', 'music']} />
    </View>
  ),
  'CountryIcon and CountriesIcons': () => (
    <View style={styles.row}>
      <CountryIcon countryCode={376} />
      <CountriesIcons size={30} originCountry={israel} destinationCountry={germany} />
      <CountriesIcons size={30} originCountry={israel} destinationCountry={germany} isOverlap={false} />
    </View>
  ),
  AdminIndicator: () => (
    <View style={styles.button}>
      <AdminIndicator top={-5} end={-5} />
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  column: { alignItems: 'flex-start', gap: 12 },
  lines: { gap: 8 },
  picture: { width: 70, height: 70, backgroundColor: vardumColors.lakeBlue },
  button: { width: 60, height: 30, borderRadius: 8, backgroundColor: vardumColors.b90 },
  atRight: { alignSelf: 'flex-end' },
});
