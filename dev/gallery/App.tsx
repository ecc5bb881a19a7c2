import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { Text } from '@/components/kit/texts/Text';
import type { UserRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { provideFeatureComponents } from '@/root/navigators/featureComponents';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { apiCommand } from '@/store/requests/apiCommand';

import { pages, type Examples } from './examples';
import { wordings, WordsContext, type Wording, type Words } from './words';
import { demoAccount } from '../backend/demoAccount';

provideFeatureComponents();

const store = makeStore();
publishStore(store);
const member: UserRecord = {
  id: 'me',
  name: 'Noa Berg',
  themeColor: '7d85f4',
  userType: 0,
  community: { id: 'c1', name: 'Berlin' },
};
store.dispatch({ type: 'AUTH/SET_USER', payload: member });

/** What components ask the server for is answered as to the demo member. */
async function openSession() {
  const { data } = await store.dispatch(apiCommand('auth.signIn', demoAccount));
  store.dispatch({ type: 'AUTH/SET_USER', payload: { ...member, token: data.token } });
}

type Place = { example?: string; wording: Wording };

const isWording = (text: string | null): text is Wording => text !== null && text in wordings;

function readPlace(): Place {
  const search = new URLSearchParams(window.location.search);
  const wording = search.get('words');
  return { example: search.get('example') ?? undefined, wording: isWording(wording) ? wording : 'english' };
}

/** The kit's components in their states, each page under an address of its own: "?example=Text&words=hebrew". */
export function App() {
  const [place, setPlace] = useState(readPlace);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const showPages = () => setIsReady(true);
    openSession().then(showPages, showPages);
  }, []);

  useEffect(() => {
    const follow = () => setPlace(readPlace());
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);

  const open = (next: Partial<Place>) => {
    const { example = '', wording } = { ...place, ...next };
    window.history.pushState(null, '', `?${new URLSearchParams({ example, words: wording })}`);
    setPlace(readPlace());
  };

  const page = place.example ? pages.get(place.example) : undefined;
  const { locale } = useTexts();
  useEffect(() => i18n.changeLocalization({ locale: place.wording === 'hebrew' ? 'he' : 'en' }), [place.wording]);

  return (
    <Provider store={store}>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <View style={styles.bar}>
          <Choice label="‹ All" onPress={() => open({ example: '' })} />
          {Object.keys(wordings)
            .filter(isWording)
            .map(wording => (
              <Choice
                key={wording}
                label={wording}
                isChosen={wording === place.wording}
                onPress={() => open({ wording })}
              />
            ))}
        </View>
        {page && isReady && (
          <Page
            key={`${place.example} ${place.wording} ${locale}`}
            name={place.example}
            examples={page()}
            words={wordings[place.wording]}
          />
        )}
        {!page &&
          [...pages.keys()].map(example => <Choice key={example} label={example} onPress={() => open({ example })} />)}
      </ScrollView>
    </Provider>
  );
}

type PageProps = { name?: string; examples: Examples; words: Words };

function Page({ name, examples, words }: PageProps) {
  return (
    <>
      <Text bold size={22} lineHeight={28} style={styles.heading}>
        {name}
      </Text>
      {Object.entries(examples).map(([title, Example]) => (
        <View key={title} style={styles.example}>
          <Text size={12} color={vardumColors.b60} style={styles.title}>
            {title}
          </Text>
          <WordsContext value={words}>
            <Example {...words} />
          </WordsContext>
        </View>
      ))}
    </>
  );
}

function Choice({ label, isChosen, onPress }: { label: string; isChosen?: boolean; onPress: () => void }) {
  return (
    <Pressable role="link" style={styles.choice} onPress={onPress}>
      <Text bold={isChosen} color={vardumColors.azure}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  content: { paddingBottom: 40 },
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  choice: { paddingHorizontal: 15, paddingVertical: 10 },
  heading: { margin: 15, marginBottom: 5 },
  example: { paddingHorizontal: 15, paddingVertical: 10 },
  title: { marginBottom: 5 },
});
