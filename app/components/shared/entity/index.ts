export { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';

export { EntityAction } from './action/EntityAction';
export { EntityCompactView } from './compact/EntityCompactView';
export { EntitiesLoadingState, UserEntityLoadingState } from './people/loadingStates';
export { UserEntityComponent } from './people/UserEntityComponent';
export { EntityRecommendedBy } from './rows/EntityRecommendedBy';
export { EntityShareButtons } from './rows/EntityShareButtons';
export { UserRelatedEntityCard } from './rows/UserRelatedEntityCard';
