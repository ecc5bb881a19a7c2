import { useUser } from '@/components/kit/hooks/useUser';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import { isGroupManager } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { openReportForm } from '@/posts/report/reportSheet';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { leaveGroup } from '@/store/actions/groupActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { mainActionSheetDefinition, reportActionSheetDefinition } from './groupSheets';
import { openInvitation } from '../openMembers';

const { GROUP } = entityTypes;

/** Bad content is for administrators to judge, who have nothing else to report of a group that they run. */
function getReportReasons(isAdmin: boolean, memberType?: string | null) {
  const { BAD_CONTENT } = reportTypes;
  if (isAdmin && isGroupManager(memberType)) return [BAD_CONTENT];
  return Object.values(reportTypes).filter(type => isAdmin || type !== BAD_CONTENT);
}

type Options = {
  group: GroupRecord;
  /** Asks whether to delete the group. */
  onDelete: () => void;
  /** Once the member has left the group. */
  onLeft: () => void;
};

/** Opens the menu of a group or topic, whose rows do what they say. */
export function useGroupMenu({ group, onDelete, onLeft }: Options) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const componentName = componentNamesForAnalytics.HEADER;
  const sharing = useSharing({ entity: wrapWithSharedPostData({ entity: group, entityType: GROUP }), componentName });
  const { id: groupId, name, memberType } = group;
  const isAdmin = isAppAdmin(user);

  const leave = () => {
    if (user) void dispatch(leaveGroup({ groupId, user })).catch(tellFailure);
    onLeft();
  };

  const report = () => {
    const reported = { entityType: GROUP, entityId: groupId };
    const sheet = reportActionSheetDefinition({ ...reported, reports: getReportReasons(isAdmin, memberType) });
    dispatch(openReportForm({ ...reported, entityName: name, formSheet: sheet({}) }));
  };

  return () => {
    const menu = mainActionSheetDefinition({
      data: group,
      memberType,
      canReportBadContent: isAdmin,
      isSuperAdmin: isSuperAdmin(user),
      canAddToStory: isSuperAdmin(user),
      onShare: sharing.openShareActionSheet,
      onAddMembers: () => openInvitation(groupId),
      onEdit: () => navigationService.navigate(screenNames.GroupEdit, { data: group }),
      onDelete,
      onLeave: leave,
      onReport: report,
    });
    dispatch(openActionSheet(menu));
    analytics.actionEvents.openActionSheet({ entityType: GROUP }).dispatch();
  };
}
