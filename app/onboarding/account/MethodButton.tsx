import { StyleSheet } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import type { AwesomeIconWeight } from '@/components/kit/icons';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  method: keyof typeof looks;
  label: string;
  busy?: boolean;
  onPress: () => void;
  testID?: string;
};

/** One way into an account: "Continue with Apple". */
export function MethodButton({ method, label, ...buttonProps }: Props) {
  const { color, ...icon } = looks[method];
  const isRightToLeft = isRTL(label);
  return (
    <TextButton
      size="big50Height"
      {...icon}
      iconStyle={[styles.icon, isRightToLeft ? styles.right : styles.left]}
      containerStyle={{ backgroundColor: color, borderColor: color }}
      {...buttonProps}>
      {label}
    </TextButton>
  );
}

type Look = {
  color: string;
  iconName: string;
  iconSize: number;
  isAwesomeIcon?: boolean;
  iconWeight?: AwesomeIconWeight;
};

const looks = {
  facebook: { color: vardumColors.facebookBlue, iconName: 'facebook-logo', iconSize: 23 },
  email: {
    color: vardumColors.green,
    iconName: 'envelope',
    iconSize: 22,
    isAwesomeIcon: true,
    iconWeight: 'solid',
  },
  apple: { color: vardumColors.realBlack, iconName: 'apple', iconSize: 23, isAwesomeIcon: true, iconWeight: 'brands' },
} satisfies Record<string, Look>;

const styles = StyleSheet.create({
  icon: { position: 'absolute', marginRight: 0, lineHeight: 23 },
  left: { left: 15 },
  right: { right: 15 },
});
