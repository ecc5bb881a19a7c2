import type { ReactNode } from 'react';

import { omit } from '@/core/collections';
import type { NeighborhoodRecord } from '@/core/records/member';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { shareableTypes } from '@/core/vocabulary/sharing';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppDispatch } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import {
  canBeShared,
  describeShare,
  getSharedThing,
  wrapWithSharedPostData,
  type ShareableEntity,
  type ShareOrigin,
} from './shareData';
import { shareActionSheetDefinition } from './shareSheet';

type Shared = ShareOrigin & { entity: ShareableEntity };

type Viewer = { dispatch: AppDispatch; neighborhood?: Partial<NeighborhoodRecord> };

/** Data and sheet are made when they are read: a feed has many things to share, and a member shares few. */
function createSharing({ entity, ...origin }: Shared, { dispatch, neighborhood }: Viewer) {
  const navigateToPostEditor = () =>
    navigationService.navigate(screenNames.PostEditor, {
      mode: editModes.CREATE,
      postData: { payload: { postType: postTypes.SHARE } },
      ...getSharedThing(entity),
      ...(neighborhood?.id && { additionalContexts: [{ ...neighborhood, entityType: entityTypes.NEIGHBORHOOD }] }),
    });

  const getData = () => describeShare(entity, origin);
  const getActionSheet = () => shareActionSheetDefinition({ ...getData(), navigateToPostEditor });

  return {
    get data() {
      return getData();
    },
    get actionSheet() {
      return getActionSheet();
    },
    get shouldShowShare() {
      return canBeShared(entity);
    },
    openShareActionSheet: () => {
      const data = omit(getData(), 'screenName');
      analytics.actionEvents.clickedShareAction(data).dispatch();
      if (!shareableTypes.includes(data.entityType)) return navigateToPostEditor();
      dispatch(openActionSheet(getActionSheet()));
    },
  };
}

export type EntitySharing = ReturnType<typeof createSharing>;

/** How a thing is shared, from the button to the sheet or the editor of a share post. */
export function useSharing(shared: Shared): EntitySharing {
  const dispatch = useAppDispatch();
  const neighborhood = useAppSelector(({ auth }) => auth.user?.journey?.neighborhood);
  return createSharing(shared, { dispatch, neighborhood });
}

type Props = Shared & { children: (sharing: EntitySharing) => ReactNode };

/** Hands its child what a control for sharing needs. */
export const ShareableProvider = ({ children, ...shared }: Props) => children(useSharing(shared));

ShareableProvider.wrapWithSharedPostData = wrapWithSharedPostData;
