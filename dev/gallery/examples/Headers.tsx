import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { EnhancedHeader } from '@/components/shared/headers/EnhancedHeader';
import { Header } from '@/components/shared/headers/Header';
import { HeaderCreateButton } from '@/components/shared/headers/HeaderCreateButton';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { provideSearchHeader } from '@/components/shared/headers/SearchHeader';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { vardumColors } from '@/core/tokens';
import { SearchHeader } from '@/search/SearchHeader';

import type { Examples } from '../examples';

provideSearchHeader(SearchHeader);

const ignore = () => {};
const Frame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>;

export const examples: Examples = {
  'Header, with a title': ({ word, title }) => (
    <Frame>
      <Header hasBackButton title={word} />
      <Header hasBackButton title={title} subTitle={word} closeAction={ignore} />
      <Header
        hasBackButton
        title={title}
        counter={<Text color={vardumColors.b60}>(12)</Text>}
        rightComponent={<HeaderCreateButton text={word} onPress={ignore} />}
      />
      <Header
        hasBackButton
        title={title}
        titleColor={vardumColors.white}
        buttonColor="white"
        backgroundColor={vardumColors.azureTwo}
      />
    </Frame>
  ),
  'Header, with a search field': ({ word }) => (
    <Frame>
      <Header />
      <Header hasBackButton boardType="job" rightComponent={<HeaderCreateButton text={word} onPress={ignore} />} />
    </Frame>
  ),
  'Header, of a search': () => (
    <Frame>
      <Header searchMode />
    </Frame>
  ),
  SimpleHeader: ({ word, title }) => (
    <Frame>
      <SimpleHeader title={word} cancelAction={ignore} doneAction={ignore} />
      <SimpleHeader title={title} cancelAction={ignore} doneAction={ignore} isDoneBtnActive={false} />
      <SimpleHeader hasBackBtn title={title} subTitle={word} doneAction={ignore} doneText={word} />
      <SimpleHeader forceRTL hasBackBtn title={word} doneAction={ignore} themeColor={vardumColors.lightIndigo} />
    </Frame>
  ),
  HeaderRoundButton: () => (
    <View style={styles.picture}>
      <HeaderRoundButton name="back-arrow" onPress={ignore} />
      <HeaderRoundButton isAwesomeIcon name="camera" iconSize={18} onPress={ignore} />
    </View>
  ),
  EnhancedHeader: () => (
    <Frame>
      <EnhancedHeader contextId="1" headerItems={['lists', 'guide', 'job', 'recommendation', 'giveAndTake']} />
      <EnhancedHeader
        contextId="1"
        showSeparator
        headerItems={['tipRequest', 'job', 'guide', 'promotion', 'realEstate']}
        totals={{ job: 0, guide: 3, promotion: 1200, realEstate: 7 }}
      />
    </Frame>
  ),
};

const styles = StyleSheet.create({
  frame: { gap: 10, marginHorizontal: -15 },
  picture: { flexDirection: 'row', gap: 10, padding: 10, backgroundColor: vardumColors.apricot },
});
