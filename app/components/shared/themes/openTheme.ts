import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { MY_HOOD } from './themeLooks';

type Wanted = {
  theme: string;
  originType?: string;
  /** It opens on what the member has saved there. */
  isShowSaved?: boolean;
};

/** The member's neighbourhood is a collection with a screen of its own. */
export const openTheme = ({ theme, originType, isShowSaved }: Wanted) =>
  theme === MY_HOOD
    ? navigationService.navigate(screenNames.MyNeighborhoodView, { isShowSaved })
    : navigationService.navigate(screenNames.MyThemeView, { theme, originType, isShowSaved });
