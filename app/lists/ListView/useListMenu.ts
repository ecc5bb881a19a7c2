import { useUser } from '@/components/kit/hooks/useUser';
import { useSaving } from '@/components/shared/entity/action/useSaving';
import { ShareableProvider, useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { omit } from '@/core/collections';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { listPermissions } from '@/core/vocabulary/lists';
import { screenNames } from '@/core/vocabulary/routes';
import { openReportForm, reportActionSheetDefinition } from '@/posts/report/reportSheet';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { deleteList } from '@/store/actions/listActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import type { StoredList } from '@/store/slices/lists';
import { analytics } from '@/telemetry/analytics';

import { listActionSheetDefinition, listDeleteActionSheetDefinition } from './listSheets';

const { HEADER, ACTION_SHEET } = componentNamesForAnalytics;
const originType = originTypes.LIST_PAGE;

/** Saving a list, and all else that its menu offers. The modal, which does the saving, is drawn by the screen. */
export function useListMenu(list: StoredList) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { id: entityId, hasPermissions = [] } = list;
  const entityType = entityTypes.LIST;
  const { openShareActionSheet } = useSharing({
    entity: ShareableProvider.wrapWithSharedPostData({ entity: list, entityType }),
    originType,
    componentName: HEADER,
  });

  const { isSaved, toggleSavedIn, saveModal } = useSaving({ data: list, entityType, originType });

  const edit = () => {
    const postData = omit(list, 'mapUrl', 'items', 'quotes');
    navigationService.navigate(screenNames.PostEditor, { mode: editModes.EDIT, postData, type: entityType });
  };
  const remove = () => {
    navigationService.goBack();
    dispatch(deleteList({ listId: entityId })).catch(tellFailure);
  };
  const report = () => {
    const reported = { entityType, entityId };
    const formSheet = reportActionSheetDefinition({ ...reported, reports: [reportTypes.BAD_CONTENT] })({});
    dispatch(openReportForm({ ...reported, formSheet }));
  };

  const openMenu = () => {
    analytics.actionEvents.openActionSheet({ entityType }).dispatch();
    dispatch(
      openActionSheet(
        listActionSheetDefinition({
          data: list,
          isSaved,
          onToggleSave: () => toggleSavedIn(ACTION_SHEET),
          onShare: openShareActionSheet,
          canEdit: hasPermissions.includes(listPermissions.EDIT),
          onEdit: edit,
          canDelete: hasPermissions.includes(listPermissions.DELETE),
          onDelete: () => dispatch(openActionSheet(listDeleteActionSheetDefinition({ onDelete: remove }))),
          canReportBadContent: isAppAdmin(user),
          onReport: report,
          canAddToStory: isSuperAdmin(user),
        }),
      ),
    );
  };

  return { isSaved, toggleSaved: () => toggleSavedIn(HEADER), openMenu, saveModal };
}
