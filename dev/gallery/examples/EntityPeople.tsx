import { ScrollView, StyleSheet, View } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { EntitiesLoadingState, UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserCarouselItem } from '@/components/shared/entity/people/UserCarouselItem';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType, userTypes } from '@/core/vocabulary/members';

import { getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

const allowed = { friendRequests: true, chatRequests: true };

const member = (name: string, more: Partial<MemberRecord> = {}): MemberRecord => ({
  id: 'dana',
  name,
  themeColor: '7d85f4',
  media: { thumbnail: getPortrait('Dana Levy') },
  numOfMutualFriends: 3,
  privacyPermissions: allowed,
  journey: { destinationCity: { name: 'Berlin' }, arrivedDate: '2021-05-01' },
  ...more,
});

const { FRIENDS, REQUEST_SENT } = friendshipStatusType;

export const examples: Examples = {
  'Not a friend yet': ({ name }) => <UserEntityComponent data={member(name)} />,
  'Asked; with a role, without common friends': ({ name }) => (
    <UserEntityComponent
      data={member(name, {
        friendshipStatus: REQUEST_SENT,
        numOfMutualFriends: 0,
        roles: ['regionalManager'],
        rolePrefix: 'Berlin',
      })}
    />
  ),
  'A friend without a picture': ({ name }) => (
    <UserEntityComponent data={member(name, { friendshipStatus: FRIENDS, media: {} })} />
  ),
  'Takes no requests: to a member, and to an administrator': ({ name }) => {
    const shy = member(name, { privacyPermissions: {} });
    return (
      <>
        <UserEntityComponent data={shy} />
        <SignedIn as={{ userType: userTypes.ADMIN }}>
          <UserEntityComponent data={shy} />
        </SignedIn>
      </>
    );
  },
  'To choose in the onboarding': ({ name }) => (
    <>
      <UserEntityComponent isOnboarding disableNavigation data={member(name)} />
      <UserEntityComponent isOnboarding disableNavigation isInvited data={member(name, { roles: ['expert'] })} />
    </>
  ),
  'In a row of pictures': ({ name }) => (
    <ScrollView {...sideways} contentContainerStyle={styles.strip}>
      {['Dana Levy', 'Noa Berg', 'Omer Tal'].map(each => (
        <UserCarouselItem key={each} id={each} name={name} thumbnail={getPortrait(each)} />
      ))}
    </ScrollView>
  ),
  'Members are loading': () => (
    <View style={styles.page}>
      <UserEntityLoadingState />
    </View>
  ),
  'Entities are loading: regular, compact, thin': () => (
    <View style={styles.page}>
      <EntitiesLoadingState />
      <EntitiesLoadingState type="compact" />
      <EntitiesLoadingState type="thin" />
    </View>
  ),
};

const styles = StyleSheet.create({
  strip: { padding: 10 },
  page: { marginHorizontal: -15, paddingBottom: 20, backgroundColor: vardumColors.paleGreyTwo },
});
