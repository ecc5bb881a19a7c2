import { HeaderActionButton } from '@/components/kit/buttons/HeaderActionButton';
import { entityTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import type { HeaderPart } from '@/shell/navigation/featureScreens';
import { navigationService } from '@/shell/navigation/navigationService';

/** Stands in for the lobby's own button while that is scrolled away. */
export const EventsHeaderButton: HeaderPart = ({ route }) => {
  const { t } = useTexts();
  if (!route.params.showButton) return null;
  return (
    <HeaderActionButton
      color={uiColorDefinitions[entityTypes.EVENT]}
      onPress={() => navigationService.navigate(screenGroupNames.CREATE_EVENT_MODAL)}>
      {t('events.header_create_button')}
    </HeaderActionButton>
  );
};
