import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import type { Right } from '@/components/shared/entity/people/useFriendship';

type Props = Pick<ComponentProps<typeof IconButton>, 'onPress'> & {
  name: 'add-friend' | 'comment' | 'user-clock';
  label: string;
  right?: Right;
};

/** A way to get in touch with a member, at the end of a row. */
export const ContactIcon = ({ name, label, right, onPress }: Props) => (
  <View>
    <IconButton
      name={name}
      isAwesomeIcon={name === 'user-clock'}
      weight="solid"
      iconSize={name === 'user-clock' ? 18 : 24}
      iconColor="b30"
      aria-label={label}
      onPress={onPress}
      testID={`contact-${name}`}
    />
    {right?.isForAdmins && <AdminIndicator top={-3} end={-3} />}
    <ChangeCover content={name} />
  </View>
);
