import { vardumColors } from '@/core/tokens';
import { uiColorDefinitions } from '@/core/vocabulary/looks';

/** The colour of what is filtered. */
export const getFilterColor = ({ postType = '', entityType = '' }: { postType?: string; entityType?: string }) =>
  uiColorDefinitions[postType] ?? uiColorDefinitions[entityType] ?? vardumColors.green;
