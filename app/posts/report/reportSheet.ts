import { AfterReportModal } from '@/components/shared/modals/AfterReportModal';
import { reportTypes, type ReportType } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { closeActionSheet, type SheetTools } from '@/store/actions/generalActions';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';
import { tellFailure } from '@/store/ErrorModal';
import type { AppThunk } from '@/store/thunk';

type Reported = { entityType: string; entityId: string };

export type ReportReason = ActionSheetOption & { type: ReportType };

export type ReportSheet = Omit<ActionSheet, 'options'> & { options: ReportReason[] };

type Sheet = Reported &
  Pick<ActionSheet, 'header'> & {
    reasons: ReportReason[];
    /** The types that are offered; without it all are. */
    reports?: readonly ReportType[];
  };

/** The reasons of a feature, worded below a place in the catalogs. */
export const wordReasons = (place: string, reasons: readonly [id: string, textKey: string, type: ReportType][]) =>
  reasons.map(([id, textKey, type]): ReportReason => ({ id, text: i18n.t(`${place}.${textKey}`), type }));

/** The reasons for a report. Opened as a sheet each sends it; without `apiCommand` they are the choices of the form. */
export const createReportSheet =
  ({ entityType, entityId, header, reasons, reports }: Sheet) =>
  ({ apiCommand }: Partial<SheetTools>): ReportSheet => {
    const getAction = (reportType: ReportType) => {
      if (!apiCommand) return undefined;
      const send = async () => {
        await apiCommand('reports.create', { entityType, entityId, reportType });
        AfterReportModal.showAlert();
      };
      return () => void send().catch(tellFailure);
    };
    return {
      header,
      options: reasons
        .filter(({ type }) => reports?.includes(type) ?? true)
        .map(reason => ({ ...reason, shouldClose: true, action: getAction(reason.type) })),
      hasCancelButton: true,
    };
  };

const { SPAM, OFFENSIVE, BAD_CONTENT } = reportTypes;

const getReasons = (): ReportReason[] => [
  { id: 'spam', text: i18n.t('posts.action_sheets.report.spam'), type: SPAM, iconName: 'delete' },
  { id: 'inappropriate', text: i18n.t('posts.action_sheets.report.inappropriate'), type: OFFENSIVE, iconName: 'flag' },
  {
    id: 'lowQuality',
    text: i18n.t('posts.action_sheets.report.bad_content'),
    type: BAD_CONTENT,
    awesomeIconName: 'thumbs-down',
  },
];

/** Of a post, a comment or a list. */
export const reportActionSheetDefinition = ({
  reports = [SPAM, OFFENSIVE],
  ...reported
}: Reported & { reports?: readonly ReportType[] }) =>
  createReportSheet({ ...reported, reports, reasons: getReasons() });

/** What analytics learn of the report beyond the report itself. */
type Details = Partial<Record<'entityName' | 'creatorName' | 'creatorId' | 'pageId' | 'pageName', string>>;

export type ReportFormParams = Reported & Details & { formSheet: ReportSheet };

/** From a menu, which closes. */
export const openReportForm =
  (params: ReportFormParams): AppThunk =>
  dispatch => {
    dispatch(closeActionSheet());
    navigationService.navigate(screenNames.AbusiveReportForm, params);
  };
