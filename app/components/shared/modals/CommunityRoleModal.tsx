import { Pressable, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUserNationalityGroup } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import type { NationalityGroupRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { isWebAddress } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { rolesApplyOriginTypes } from '@/core/vocabulary/analytics';
import { filterTypes } from '@/core/vocabulary/filters';
import { communityRoleTypes, type CommunityRoleType } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { closeCommunityRoleModal } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { DialogButton, DialogCard } from './parts/DialogCard';

const { EXPERT, INSIDER } = communityRoleTypes;

const colors = { [EXPERT]: vardumColors.lightIndigo, [INSIDER]: vardumColors.orange };

/** The address of the role's application form, where the community has all that the explanation leads to. */
function getFormAddress(role: CommunityRoleType, group: NationalityGroupRecord | undefined) {
  const { expertsForm, insidersForm, insidersGuide } = group?.infoReferences ?? {};
  const address = role === EXPERT ? expertsForm : insidersGuide && insidersForm;
  return isWebAddress(address) ? address : undefined;
}

const openLobby = {
  [EXPERT]: () => navigationService.navigate(screenNames.Pages, { type: EXPERT }),
  [INSIDER]: () =>
    navigationService.navigate(screenNames.PeopleTab, {
      initialFilters: {
        [filterTypes.COMMUNITY]: { id: 'all' },
        [filterTypes.INSIDERS]: ['regionalManager', 'nationalManager'],
      },
    }),
};

/** Explains the role whose badge a member has pressed. */
export function CommunityRoleModal() {
  const { t } = useTexts();
  const isShown = useAppSelector(({ general }) => general.showCommunityRoleModal);
  const role = useAppSelector(({ general }) => general.communityRoleModalType);
  const group = useUserNationalityGroup();
  const dispatch = useAppDispatch();

  const formAddress = role ? getFormAddress(role, group) : undefined;
  const close = () => void dispatch(closeCommunityRoleModal());
  return (
    <ModalWindow isOpen={isShown && formAddress !== undefined}>
      <View style={styles.backdrop}>
        <Pressable
          role="button"
          aria-label={t('common.buttons.close')}
          onPress={close}
          style={styles.outside}
          testID="communityRoleBackdrop"
        />
        {role && formAddress !== undefined && <RoleCard role={role} formAddress={formAddress} onClose={close} />}
      </View>
    </ModalWindow>
  );
}

type CardProps = { role: CommunityRoleType; formAddress: string; onClose: () => void };

function RoleCard({ role, formAddress, onClose }: CardProps) {
  const { t } = useTexts();
  const badgeType = useAppSelector(({ general }) => general.badgeOriginalType);
  const color = colors[role];
  const text = (ending: string) => t(`community_roles.${role}.modal.${ending}`);
  const isRightToLeft = isRTL(text('go_to_lobby'));

  const learnMore = () => {
    analytics.actionEvents.clickedOnLearnMore({ badgeType }).dispatch();
    onClose();
    openLobby[role]();
  };
  const apply = () => {
    analytics.actionEvents.clickedOnApplyNow({ badgeType, componentName: rolesApplyOriginTypes.POPUP }).dispatch();
    onClose();
    navigationService.navigate(screenNames.WebView, { url: formAddress });
  };
  return (
    <DialogCard style={styles.card}>
      <Image source={images.communityRoles[role].background} style={styles.picture} />
      <Text bold center size={24} lineHeight={24} color={vardumColors.b30} role="heading" style={styles.title}>
        {text('title')}
      </Text>
      <Text center size={16} lineHeight={22} color={vardumColors.b30}>
        {text('description')}
      </Text>
      <Touchable onPress={learnMore} style={[turnedRow(isRightToLeft), styles.learnMore]}>
        <Text bold center size={16} lineHeight={22} color={color} style={styles.learnMoreText}>
          {text('go_to_lobby')}
        </Text>
        <AwesomeIcon name="arrow-circle-right" weight="solid" size={16} color={color} style={mirrored(isRightToLeft)} />
      </Touchable>
      <View style={styles.line} />
      <Text bold center size={16} lineHeight={22} color={vardumColors.b30}>
        {text('question')}
      </Text>
      <Text center size={16} lineHeight={22} color={vardumColors.b70}>
        {text('request')}
      </Text>
      <DialogButton color={color} onPress={apply}>
        {text('apply')}
      </DialogButton>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', paddingHorizontal: 10, backgroundColor: vardumColors.paleBlack },
  outside: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  card: { paddingTop: 90 },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    width: 'auto',
    height: 150,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  title: { marginTop: 10 },
  learnMore: { justifyContent: 'center', gap: 7 },
  learnMoreText: { flexShrink: 1 },
  line: { height: 1, marginVertical: 10, backgroundColor: vardumColors.b95 },
});
