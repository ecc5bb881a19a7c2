import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUserNationalityGroup } from '@/components/kit/hooks/useUser';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { isWebAddress } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { rolesApplyOriginTypes } from '@/core/vocabulary/analytics';
import { communityRoleTypes, type CommunityRoleType } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

const { EXPERT, INSIDER } = communityRoleTypes;

const looks = {
  [EXPERT]: {
    color: vardumColors.lightIndigo,
    hasRequest: true,
    card: { minHeight: 160 },
    figure: { width: 155, height: 176 },
    form: 'expertsForm',
  },
  [INSIDER]: {
    color: vardumColors.orange,
    hasRequest: false,
    card: { minHeight: 140, marginBottom: 30 },
    figure: { width: 155, height: 154 },
    form: 'insidersForm',
  },
} as const;

type Props = {
  type: CommunityRoleType;
  /** In place of the role, for statistics. */
  badgeOriginalType?: string;
};

/** Invites members to take on a role in the community. */
export function CommunityRoleBanner({ type, badgeOriginalType = type }: Props) {
  const { t } = useTexts();
  const { color, hasRequest, card, figure, form } = looks[type];
  const formAddress = useUserNationalityGroup()?.infoReferences?.[form];
  const { banner, gradiantBackground } = images.communityRoles[type];
  const text = (ending: string) => t(`community_roles.${type}.banner.${ending}`);

  const apply = () => {
    const componentName = rolesApplyOriginTypes.BANNER;
    analytics.actionEvents.clickedOnApplyNow({ badgeType: badgeOriginalType, componentName }).dispatch();
    navigationService.navigate(screenNames.WebView, { url: formAddress });
  };
  return (
    <View style={[styles.card, card, dropShadow(color, { opacity: 0.5, offsetY: 5, radius: 5 })]}>
      <Image source={gradiantBackground} resizeMode="stretch" style={styles.background} />
      <Image source={banner} resizeMode="contain" style={[styles.figure, figure]} />
      <View style={styles.texts}>
        <Text bold forceLTR size={20} lineHeight={26} color={vardumColors.white} role="heading">
          {text('question')}
        </Text>
        {hasRequest && (
          <Text size={15} lineHeight={20} color={vardumColors.white50} style={styles.request}>
            {text('request')}
          </Text>
        )}
      </View>
      {isWebAddress(formAddress) && (
        <Touchable activeOpacity={0.7} onPress={apply} style={styles.apply} testID="applyForRole">
          <Text bold center size={14} color={vardumColors.white}>
            {text('apply')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', gap: 10, marginTop: 20, marginHorizontal: 15, padding: 15, borderRadius: 10 },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    width: 'auto',
    height: 'auto',
    borderRadius: 10,
  },
  figure: { position: 'absolute', right: 0, bottom: 0 },
  texts: { gap: 10, paddingRight: 110 },
  // In every language, as the question above it.
  request: { textAlign: 'left' },
  apply: {
    marginTop: 'auto',
    justifyContent: 'center',
    minWidth: 138,
    height: 40,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: vardumColors.realBlack20,
  },
});
