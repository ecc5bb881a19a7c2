import { useUser } from '@/components/kit/hooks/useUser';
import { destinationPartitionLevel } from '@/core/vocabulary/members';

/** Whether the member's community is divided into neighbourhoods or cities: the catalog words much for each of them. */
export const usePartitionLevel = () =>
  useUser()?.community?.destinationPartitionLevel ?? destinationPartitionLevel.NEIGHBOURHOOD;
