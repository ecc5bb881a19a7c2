import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** In the header of the experts' board. */
export function ExpertsTitle() {
  const { t } = useTexts();
  const title = t('community_roles.expert.name');
  return (
    <TurningRow text={title} style={{ gap: 6 }}>
      <AwesomeIcon name="badge-check" weight="solid" size={22} color={vardumColors.lightIndigo} />
      <Text bold size={16} color={vardumColors.lightIndigo} role="heading">
        {title}
      </Text>
    </TurningRow>
  );
}
