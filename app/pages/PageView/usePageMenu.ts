import { useUser } from '@/components/kit/hooks/useUser';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import { without } from '@/core/collections';
import type { PageRecord } from '@/core/records/community';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { openReportForm } from '@/posts/report/reportSheet';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { mainActionSheetDefinition, reportActionSheetDefinition } from './pageSheets';

const { PAGE } = entityTypes;

/** Owners who look after the community report only what others have put there. */
function getReportTypes({ isOwner, isAdmin }: Record<'isOwner' | 'isAdmin', boolean>) {
  if (isAdmin && isOwner) return [reportTypes.BAD_CONTENT];
  const all = Object.values(reportTypes);
  return isAdmin ? all : without(all, reportTypes.BAD_CONTENT);
}

type Options = {
  isSaved: boolean;
  onToggleSave: () => void;
  onEdit: () => void;
  onDelete: () => void;
  onInvite: () => void;
  onClaim: () => void;
};

/** Opens the menu of a page. */
export function usePageMenu(page: PageRecord, options: Options) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { openShareActionSheet } = useSharing({
    entity: wrapWithSharedPostData({ entity: page, entityType: PAGE }),
    componentName: componentNamesForAnalytics.HEADER,
  });
  const isAdmin = isAppAdmin(user);
  const isOwner = Boolean(page.ownedByYou);
  const canManage = isOwner || isSuperAdmin(user);

  const report = () => {
    const reported = { entityType: PAGE, entityId: page.id };
    const formSheet = reportActionSheetDefinition({ ...reported, reports: getReportTypes({ isOwner, isAdmin }) })({});
    dispatch(openReportForm({ ...reported, formSheet, entityName: page.name }));
  };

  return () => {
    const menu = mainActionSheetDefinition({
      ...options,
      data: page,
      isOwner,
      canReportBadContent: isAdmin,
      canAddToStory: isSuperAdmin(user),
      canEdit: canManage,
      canDelete: canManage,
      onReport: report,
      onShare: openShareActionSheet,
    });
    dispatch(openActionSheet(menu));
    analytics.actionEvents.openActionSheet({ entityType: PAGE }).dispatch();
  };
}
