export { InHoodLink } from '@/components/shared/entity/InHoodLink';

export { NeighborhoodUsersEmptyState } from './HoodMembers';
export { NeighborhoodChip } from './NeighborhoodChip';
export { NoHoodView } from './NoHoodView';
