import { useUser } from '@/components/kit/hooks/useUser';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import type { EventRecord } from '@/core/records/community';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { openReportForm } from '@/posts/report/reportSheet';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { openEditor, openInvitation } from '../openEventScreens';
import { mainActionSheetDefinition, reportActionSheetDefinition } from './eventSheets';

const { EVENT } = entityTypes;
const { BAD_CONTENT } = reportTypes;

type Options = {
  event: EventRecord;
  /** Asks whether to delete the event. */
  onDelete: () => void;
};

/** Opens the menu of an event, whose rows do what they say. */
export function useEventMenu({ event, onDelete }: Options) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const isAdmin = isAppAdmin(user);
  const sharing = useSharing({
    entity: wrapWithSharedPostData({ entity: event, entityType: EVENT }),
    componentName: componentNamesForAnalytics.HEADER,
  });

  const report = () => {
    const reported = { entityType: EVENT, entityId: event.id };
    // Bad content is for administrators to judge, who report nothing else.
    const reports = Object.values(reportTypes).filter(type => (type === BAD_CONTENT) === isAdmin);
    const sheet = reportActionSheetDefinition({ ...reported, reports });
    dispatch(openReportForm({ ...reported, entityName: event.name, formSheet: sheet({}) }));
  };

  return () => {
    const menu = mainActionSheetDefinition({
      data: event,
      hasEditPermissions: event.hasEditPermissions ?? false,
      canReportBadContent: isAdmin,
      canAddToStory: isSuperAdmin(user),
      onEdit: () => openEditor(event),
      onShare: sharing.openShareActionSheet,
      onDelete,
      onInvite: () => openInvitation(event),
      onReport: report,
    });
    dispatch(openActionSheet(menu));
    analytics.actionEvents.openActionSheet({ entityType: EVENT }).dispatch();
  };
}
