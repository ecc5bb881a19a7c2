import { useEffect, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import type { Right } from '@/components/shared/entity/people/useFriendship';

type Props = Pick<ComponentProps<typeof IconButton>, 'onPress'> & {
  name: 'add-friend' | 'comment' | 'user-clock';
  label: string;
  right?: Right;
};

/** Whoever taps twice means the first icon, and not what has taken its place. */
const SECOND_TAP = 400;

/** A way to get in touch with a member, at the end of a row. */
export function ContactIcon({ name, label, right, onPress }: Props) {
  const [ready, setReady] = useState(name);
  const isReady = ready === name;
  useEffect(() => {
    const timer = setTimeout(() => setReady(name), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [name]);
  return (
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
      {!isReady && <Touchable aria-hidden focusable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
