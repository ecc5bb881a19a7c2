import { HeaderActionButton } from '@/components/kit/buttons/HeaderActionButton';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import type { HeaderPart } from '@/shell/navigation/featureScreens';
import { textOf } from '@/shell/navigation/screenProps';

import { isBoard } from './boardKinds';
import { getCreateAction } from './createPost';

/** Stands in for the board's own button while that is scrolled away. */
export const BoardHeaderButton: HeaderPart = ({ route: { params } }) => {
  const { t } = useTexts();
  const type = textOf(params.postType) ?? '';
  const create = isBoard(type) && getCreateAction(type);
  if (!params.showButton || !create) return null;
  return (
    <HeaderActionButton color={uiColorDefinitions[type] ?? ''} onPress={create}>
      {t(`city.boards_header_create_button.${type}`)}
    </HeaderActionButton>
  );
};
