import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { medias } from '@/core/storage/storedItems';

import { photoService } from './instagramClient';
import { InstagramProvider } from './InstagramProvider';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

it('shows the account it is given last, however late the one before answers', async () => {
  await medias.remove();
  const answers: ((id: string) => void)[] = [];
  jest.spyOn(photoService, 'get').mockImplementation(
    () =>
      new Promise(resolve => {
        answers.push(id => resolve({ data: { data: [{ id, media_type: 'IMAGE', media_url: id }] } }));
      }),
  );
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me' } } });
  const onSuccess = jest.fn();
  const draw = (token: string) => (
    <InstagramProvider token={token} onFetchGallerySuccess={onSuccess} LoadingComponent={<Text>Loading</Text>}>
      {({ gallery }) => <Text>{gallery[0]?.id}</Text>}
    </InstagramProvider>
  );
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

  render(draw('old'), withStore(store));
  await settle();
  screen.rerender(draw('new'));
  await settle();
  expect(screen.getByText('Loading')).toBeTruthy();

  answers[1]?.('new');
  await settle();
  answers[0]?.('old');
  await settle();
  expect(screen.getByText('new')).toBeTruthy();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
