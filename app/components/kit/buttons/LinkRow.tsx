import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from './Touchable';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A row that leads somewhere. Without a press it is part of what is around it, also for a screen reader. */
export const LinkRow = ({ onPress, style, children }: Props) =>
  onPress ? (
    <Touchable role="link" activeOpacity={1} onPress={onPress} style={style}>
      {children}
    </Touchable>
  ) : (
    <View style={[style, styles.plain]}>{children}</View>
  );

const styles = StyleSheet.create({ plain: { pointerEvents: 'none' } });
