import { act, render, screen, userEvent } from '@testing-library/react-native';

import type { ActivationRecord, PostRecord } from '@/core/records/post';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { ActivationCtaArea } from './ActivationCtaArea';
import { ActivationCtaPost } from './ActivationCtaPost';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
beforeAll(() => i18n.init());

const fields = { header: 'Away this summer?', cta: 'Offer a sublet', resultHeader: 'My flat' };
const user = { id: 'me', name: 'Me', nationalityGroup: { id: 'n', totals: { realEstate: 7 } } };

function draw(data: Partial<ActivationRecord>) {
  const answering = makeAnsweringStore({ auth: { user } });
  render(<ActivationCtaPost data={{ id: 'a', fields, ...data }} />, withStore(answering.store));
  return answering;
}

test.each<[string | null, Partial<ActivationRecord>]>([
  ['Watch 2 members who wrote on this', { numOfSimilarAnswers: 2 }],
  [null, { numOfSimilarAnswers: 1 }],
  [
    'Watch 7 Real Estate items in your community',
    { activationType: 'activation_action', activationSubType: 'realEstateOfferingSublet' },
  ],
  ['Watch 3 items in the list', { activationType: 'activation_list', numOfSimilarAnswers: 3 }],
  [null, { activationSubType: 'inviteFriends', numOfSimilarAnswers: 9 }],
])('leads to the answers: %s', (text, data) => {
  draw(data);
  const link = screen.queryByTestId('activationSeeMore');
  if (text === null) expect(link).toBeNull();
  else expect(link).toHaveTextContent(text, { exact: false });
});

it('goes for a day when it is closed', async () => {
  const { store } = draw({});
  await userEvent.press(screen.getByTestId('activationClose'));
  expect(screen.queryByTestId('activationCtaPost')).toBeNull();
  const hours = (Number(Object(store.getState().auth.hiddenPosts.a).expiration) - Date.now()) / 3_600_000;
  expect(Math.abs(hours - 24)).toBeLessThan(1.1); // The clocks may change meanwhile.
});

it('asks for the activation that a post answers, and then invites to the same', async () => {
  const answer: PostRecord = { id: 'p', payload: { templateData: { activationId: 'a' } } };
  const { store, requests } = makeAnsweringStore(
    { auth: { user } },
    { 'activations.getActivation': { data: { id: 'a', fields } } },
  );
  render(<ActivationCtaArea data={answer} />, withStore(store));
  expect(screen.queryByTestId('activationCta')).toBeNull();
  await act(async () => {});
  await userEvent.press(screen.getByText('Offer a sublet'));
  expect(requests).toEqual([['activations.getActivation', { activationId: 'a' }]]);
  expect(navigate.mock.lastCall?.[1]).toMatchObject({ postData: { title: 'My flat', activationId: 'a' } });
});
