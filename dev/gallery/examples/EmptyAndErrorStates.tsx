import { StyleSheet, View } from 'react-native';

import { EmptyList, GenericEmptyState, GenericListEmptyState } from '@/components/kit/states/emptyStates';
import {
  ErrorConnection,
  ErrorDefault,
  ErrorFeed,
  ErrorGoBack,
  ErrorMembersOnly,
  ErrorPageNotFound,
} from '@/components/kit/states/errorScreens';
import images from '@/core/images';

import type { Examples } from '../examples';

const withButton = { ErrorConnection, ErrorDefault, ErrorFeed, ErrorGoBack };
const withoutButton = { ErrorDefault, ErrorMembersOnly, ErrorPageNotFound };

export const examples: Examples = {
  GenericEmptyState: ({ title, sentence }) => (
    <GenericEmptyState isVardumIcon iconName="groups-fill" headerText={title} bodyText={sentence} />
  ),
  GenericListEmptyState: ({ word, sentence }) => (
    <View style={styles.column}>
      {['job', 'realEstate', 'group', 'page', 'theme', 'passive'].map(type => (
        <GenericListEmptyState key={type} type={type} headerText={word} bodyText={sentence} />
      ))}
    </View>
  ),
  EmptyList: ({ title, sentence }) => (
    <EmptyList title={title} text={sentence} imageSrc={images.chat.noMessages} imageStyle={styles.picture} />
  ),
  'Error pages with a button': () =>
    Object.entries(withButton).map(([name, ErrorPage]) => (
      <View key={name} style={styles.page}>
        <ErrorPage onRefresh={() => {}} />
      </View>
    )),
  'Error pages': () =>
    Object.entries(withoutButton).map(([name, ErrorPage]) => (
      <View key={name} style={styles.page}>
        <ErrorPage />
      </View>
    )),
};

const styles = StyleSheet.create({
  column: { gap: 10 },
  picture: { width: 120, height: 120, marginBottom: 20 },
  page: { height: 300 },
});
