import { StyleSheet, View } from 'react-native';

import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import { Text } from '@/components/kit/texts/Text';
import type { PostRecord } from '@/core/records/post';
import { userPermissions } from '@/core/vocabulary/content';
import { userTypes, type UserType } from '@/core/vocabulary/members';
import { PostActionSheetButton } from '@/posts/menu/PostActionSheetButton';

import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

const { EDIT, DELETE, PIN_POST, HIGHLIGHT } = userPermissions;

type Case = [who: string, userType: UserType, post: Partial<PostRecord>];

const group = { id: 'g', type: 'group', name: 'Home cooks' };

const cases: Case[] = [
  ['Member', userTypes.USER, {}],
  ['Member, a pinned guide', userTypes.USER, { payload: { postType: 'guide' }, injectedPinnedPost: true, saved: true }],
  ['Author', userTypes.USER, { hasPermissions: [EDIT, DELETE] }],
  ['Author of a deal', userTypes.USER, { payload: { postType: 'deal' }, hasPermissions: [EDIT, DELETE] }],
  ['Runs the group', userTypes.USER, { context: group, hasPermissions: [DELETE, PIN_POST, HIGHLIGHT] }],
  [
    'Runs the group, of a post that stands out',
    userTypes.USER,
    { context: group, hasPermissions: [DELETE, PIN_POST, HIGHLIGHT], pinned: true, highlighted: true },
  ],
  ['Administrator', userTypes.ADMIN, { hasPermissions: [EDIT, DELETE, PIN_POST], cq: 30 }],
  [
    'Super administrator, a guide',
    userTypes.SUPER_ADMIN,
    { payload: { postType: 'guide' }, hasPermissions: [EDIT, DELETE, PIN_POST], cq: 0 },
  ],
];

export const examples: Examples = {
  'The menu of a post, by who opens it': () =>
    cases.map(([who, userType, post]) => (
      <SignedIn key={who} as={{ userType }}>
        <View style={styles.row}>
          <PostActionSheetButton post={{ id: 'p', payload: { postType: 'statusUpdate' }, ...post }} />
          <Text>{who}</Text>
        </View>
        <ActionSheetManager />
      </SignedIn>
    )),
  'Over a picture': () => <PostActionSheetButton isRound post={{ id: 'p' }} />,
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 5 } });
