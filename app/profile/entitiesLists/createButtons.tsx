import { HeaderCreateButton } from '@/components/shared/headers/HeaderCreateButton';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

const { CREATE_GROUP_MODAL, CREATE_PAGE_MODAL } = screenGroupNames;

const createButtonTo = (route: typeof CREATE_GROUP_MODAL | typeof CREATE_PAGE_MODAL) =>
  function CreateButton() {
    const { t } = useTexts();
    return (
      <HeaderCreateButton
        text={t('profile_entities_list.create_button')}
        onPress={() => navigationService.navigate(route)}
        testID="createEntityBtn"
      />
    );
  };

export const CreateGroupButton = createButtonTo(CREATE_GROUP_MODAL);
export const CreatePageButton = createButtonTo(CREATE_PAGE_MODAL);
