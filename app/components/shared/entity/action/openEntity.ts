import { navigationService } from '@/shell/navigation/navigationService';

import type { EntityActionProps } from './types';

export const openEntity = ({ entityType = '', contentType, data }: EntityActionProps) =>
  navigationService.navigateToEntity({ entityType, contentType, params: { entityId: data.id } });
