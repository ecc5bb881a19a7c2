import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import type { EntityActionProps } from '@/components/shared/entity/action/types';
import { vardumColors } from '@/core/tokens';
import { rsvpStatuses } from '@/core/vocabulary/events';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { friendshipStatusType, userTypes } from '@/core/vocabulary/members';

import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

type Case = [label: string, props: Omit<EntityActionProps, 'data'> & { data?: Partial<EntityActionProps['data']> }];

const draw = (cases: Case[], shared?: Partial<EntityActionProps>) =>
  cases.map(([label, { data, ...props }]) => (
    <View key={label} style={styles.case}>
      <Text size={12} color={vardumColors.b60} style={styles.label}>
        {label}
      </Text>
      <EntityAction {...props} {...shared} data={{ id: 'e', ...data }} />
    </View>
  ));

const { NOT_MEMBER, PENDING, MEMBER } = groupRoleTypes;

const others = { entityType: 'post', isCarousel: true };
const cases: Case[] = [
  ['group', { contentType: 'group', entityType: 'group', data: { memberType: NOT_MEMBER } }],
  ['asked to join', { contentType: 'group', entityType: 'group', data: { memberType: PENDING } }],
  ['member', { contentType: 'group', entityType: 'group', data: { memberType: MEMBER } }],
  ['with rules', { contentType: 'group', entityType: 'group', data: { memberType: NOT_MEMBER, rules: 'Be kind.' } }],
  ['event', { contentType: 'event', entityType: 'event', data: { userRSVP: rsvpStatuses.NO_RSVP } }],
  ['interested', { contentType: 'event', entityType: 'event', data: { userRSVP: rsvpStatuses.MAYBE } }],
  ['going', { contentType: 'event', entityType: 'event', data: { userRSVP: String(rsvpStatuses.YES) } }],
  ['page', { contentType: 'page', entityType: 'page' }],
  ['followed', { contentType: 'page', entityType: 'page', data: { followed: true } }],
  ['page in a collection', { contentType: 'page', entityType: 'page', isThemePage: true }],
  ['list', { contentType: 'list', ...others }],
  ['saved guide', { contentType: 'guide', ...others, data: { saved: true } }],
  ['status update', { contentType: 'statusUpdate', ...others }],
  ['thanked', { contentType: 'statusUpdate', ...others, data: { liked: true } }],
  ['job', { contentType: 'job', actor: { id: 'ann' } }],
  ['own job', { contentType: 'job', actor: { id: 'page', ownerId: 'me' } }],
  ['deal', { contentType: 'deal' }],
  ['new members', { contentType: 'passive', data: { payload: { postSubType: 'communityJoined' } } }],
];

const { NOT_FRIENDS, FRIENDS, REQUEST_SENT, REQUEST_RECEIVED } = friendshipStatusType;

const author = (friendshipStatus: number, mayAsk = true): Case[1] => ({
  contentType: 'introduction',
  data: {
    actor: { id: 'ann', friendshipStatus, privacyPermissions: { friendRequests: mayAsk, chatRequests: mayAsk } },
  },
});
const introductions: Case[] = [
  ['stranger', author(NOT_FRIENDS)],
  ['asked', author(REQUEST_SENT)],
  ['has asked', author(REQUEST_RECEIVED)],
  ['friend', author(FRIENDS)],
  ['wants no requests', author(NOT_FRIENDS, false)],
];

export const examples: Examples = {
  'For each kind of card and each state': () => <View style={styles.cases}>{draw(cases)}</View>,
  'Under an introduction': () => <View style={styles.cases}>{draw(introductions)}</View>,
  'The same to an administrator': () => (
    <SignedIn as={{ userType: userTypes.ADMIN }}>
      <View style={styles.cases}>
        {draw([
          ['stranger', author(NOT_FRIENDS, false)],
          ['friend', author(FRIENDS, false)],
        ])}
      </View>
    </SignedIn>
  ),
  Medium: () => <View style={styles.cases}>{draw(cases.slice(0, 4), { size: 'medium' })}</View>,
  'Tiny, over a picture': () => <View style={[styles.cases, styles.dark]}>{draw(cases, { size: 'tiny' })}</View>,
  'Over the picture of a deal, and on its page': () => (
    <View style={styles.column}>
      <View style={[styles.picture, styles.dark]}>
        <EntityAction isAbsoluteWrapper contentType="deal" data={{ id: 'e' }} />
      </View>
      <View style={[styles.picture, styles.dark]}>
        <EntityAction isAbsoluteWrapper contentType="deal" data={{ id: 'e', saved: true }} />
      </View>
      <EntityAction isPostPage isMessageActionOnly contentType="deal" data={{ id: 'e' }} />
      <EntityAction isPostPage isMessageActionOnly isMessageActionFixedWidth contentType="deal" data={{ id: 'e' }} />
    </View>
  ),
};

const styles = StyleSheet.create({
  cases: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  case: { width: 170, paddingBottom: 8, borderWidth: 1, borderColor: vardumColors.b95 },
  label: { margin: 4 },
  dark: { backgroundColor: vardumColors.b70 },
  column: { gap: 10 },
  picture: { height: 65 },
});
