import type { ActivationRecord } from '@/core/records/post';
import { navigationService } from '@/shell/navigation/navigationService';

import { openAnswerEditor } from './openAnswerEditor';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);

const action = 'activation_action';
const open = (activation: Partial<ActivationRecord>, place = {}) => {
  openAnswerEditor({ id: 'a', activationType: action, ...activation }, { userId: 'me', ...place });
  return navigate.mock.lastCall;
};

test.each([
  ['sell', { postType: 'giveAndTake', postSubType: 'offering' }],
  ['jobLooking', { postType: 'job', postSubType: 'seeking' }],
  ['realEstateOfferingSublet', { postType: 'realEstate', postSubType: 'offering', tags: ['sublet'] }],
  ['guide', { postType: 'guide' }],
  ['promotion', { postType: 'activation', postSubType: action }],
])('asks for the post that "%s" wants', (activationSubType, postData) => {
  const fields = { header: 'Why?', cta: 'Tell', resultHeader: 'Because' };
  expect(open({ activationSubType, fields })).toMatchObject([
    'PostEditor',
    { postData: { ...postData, headerText: 'Why?', bodyText: 'Tell', title: 'Because', activationId: 'a' } },
  ]);
});

test.each<[string, Partial<ActivationRecord>]>([
  ['inviteFriends', { activationSubType: 'inviteFriends', activationType: 'activation_list' }],
  ['AddListItem', { activationSubType: 'listItem', fields: { listId: 'l' } }],
  ['AddListItem', { activationType: 'activation_list', fields: { listId: 'l' } }],
])('opens %s where no post is wanted', (screen, activation) => {
  const params = screen === 'AddListItem' ? { listId: 'l', postToHideOnSubmit: 'a' } : { entityId: 'me' };
  expect(open(activation)).toMatchObject([expect.stringMatching(new RegExp(screen, 'i')), params]);
});

it('names the group only when it is known whole', () => {
  expect(open({}, { screenContextId: 'g' })?.[1]).not.toHaveProperty('contextId');
  expect(open({}, { screenContextId: 'g', screenContextType: 'group' })?.[1]).toMatchObject({
    contextId: 'g',
    contextType: 'group',
  });
});
