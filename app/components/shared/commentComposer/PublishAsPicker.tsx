import { useUser } from '@/components/kit/hooks/useUser';
import { defaultConverter, ListMenuModal } from '@/components/lists/listMenu';
import type { MenuRow } from '@/components/lists/listMenu/menuRecord';
import type { ActorRecord } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { checkboxStyles, iconMaskTypes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { fetchTop } from '@/store/actions/pagedListActions';
import { slotPath } from '@/store/slots/paths';
import type { AppThunk } from '@/store/thunk';

type Props = {
  selectedIds: string[];
  /** Receives the member's record, or a page as the server sends it. */
  onSelect: (choice: { data: ActorRecord }) => void;
  /** When the sheet has gone. */
  onClose: () => void;
  headerText?: string;
  /** Of the chosen name. */
  themeColor?: string;
  /** Offers to create a page for a deal, and marks what is chosen. */
  onCreatePage?: () => void;
};

const CREATE = 'create';

type Row = ActorRecord & Pick<MenuRow, 'text' | 'icon'>;

const reducerStatePath = slotPath('pages', 'owned');

const getPagesQuery = (userId: string) =>
  ({ domain: 'pages', key: 'getOwned', params: { userId, perPage: 50 } }) as const;

/** For a screen that offers the picker, which then opens with its rows. */
export const preloadPublishers = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { auth, pages } = getState();
  // The picker loads them too, and tells of a failure.
  if (auth.user && !pages.owned.data)
    await dispatch(fetchTop({ reducerStatePath, query: getPagesQuery(auth.user.id) })).catch(() => undefined);
};

const convert = (row: Row) =>
  defaultConverter({ icon: { url: row.media?.thumbnail ?? '', iconMask: iconMaskTypes.AVATAR }, ...row });

/** Lets the member choose to publish as themselves or as one of their pages. */
export function PublishAsPicker({ selectedIds, onSelect, onClose, headerText = '', themeColor, onCreatePage }: Props) {
  const { t } = useTexts();
  const user = useUser();
  if (!user) return null;

  const { id, name, media, themeColor: memberColor, roles, userType, community } = user;
  const member = { id, name, media, themeColor: memberColor, roles, userType, community, type: entityTypes.USER };
  const newPage: Row = {
    id: CREATE,
    text: { caption: t('post_editor.deal.create_your_business_page'), color: vardumColors.lightIndigo },
    icon: {
      name: 'plus',
      weight: 'solid',
      size: 16,
      color: vardumColors.lightIndigo,
      iconWrapperStyle: { backgroundColor: vardumColors.lightIndigo10 },
    },
  };
  return (
    <ListMenuModal
      isSelectable
      closeOnClick
      isHeaderShown={headerText !== ''}
      isSubmitVisible={false}
      headerText={headerText}
      activeColor={themeColor}
      getCheckboxStyle={row => (onCreatePage && row.id !== CREATE ? checkboxStyles.RADIAL_END : undefined)}
      selectedIds={selectedIds}
      query={{
        reducerStatePath,
        apiQuery: getPagesQuery(id),
        adjustQueryItemData: convert,
        extraTopComponentsData: [member],
        extraBottomComponentData: onCreatePage && [newPage],
      }}
      onSelect={({ data }) => {
        if (data?.id === CREATE) onCreatePage?.();
        else if (data) onSelect({ data: { ...data, type: data.type ?? entityTypes.PAGE } });
      }}
      onClose={onClose}
    />
  );
}
