import { useState } from 'react';
import { Provider } from 'react-redux';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { vardumColors } from '@/core/tokens';
import { HeaderIconButton } from '@/feed/home/header/HeaderIconButton';
import { NewUserWelcomeOverlay } from '@/feed/home/NewUserWelcomeOverlay';
import { StoriesLoadingState } from '@/feed/home/stories/StoriesLoadingState';
import { StoryCard } from '@/feed/home/stories/StoryCard';
import { makeStore } from '@/store/makeStore';

import { getPicture } from '../../backend/world/pictures';
import type { Examples } from '../examples';

const ignore = () => {};

const group = { id: 'g', name: 'Israelis in the USA', originNativesName: 'israelis', destinationCountryCode: 'US' };

function Welcome() {
  const [store, setStore] = useState<ReturnType<typeof makeStore>>();
  const show = () => {
    const created = makeStore();
    created.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'm', name: 'Maya Levi', nationalityGroup: group } });
    created.dispatch({ type: 'TURN_ON_NEW_USER_WELCOME' });
    setStore(created);
  };
  return (
    <>
      <NewTextButton onPress={show}>Welcome a new member</NewTextButton>
      {store && (
        <Provider store={store}>
          <NewUserWelcomeOverlay onClose={() => setStore(undefined)} />
        </Provider>
      )}
    </>
  );
}

export const examples: Examples = {
  'icons of the header': () => (
    <TurningRow text="" style={{ gap: 30, paddingVertical: 10 }}>
      {[0, 5, '+9', 1000].map(count => (
        <HeaderIconButton
          key={count}
          iconName="comment"
          label="Chat"
          count={count}
          badgeColor={vardumColors.pinkishRed}
          action={ignore}
        />
      ))}
    </TurningRow>
  ),
  stories: ({ word, sentence }) => (
    <TurningRow text={word}>
      <StoryCard index={0} data={{ id: 'a', preText: word, text: sentence, media: getPicture('park') }} />
      <StoryCard index={1} data={{ id: 'b', preText: `<b>${word}</b> &amp; more`, text: word }} />
    </TurningRow>
  ),
  'stories that load': StoriesLoadingState,
  'the welcome of a new member': Welcome,
};
