import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import { AppMenu } from '@/components/kit/sheets/AppMenu/AppMenu';
import { OutsourceMediaPickerModal } from '@/components/media/stockPhotos/OutsourceMediaPickerModal';
import { AnnotationsModal } from '@/components/shared/modals/AnnotationsModal';
import { CommunityRoleModal } from '@/components/shared/modals/CommunityRoleModal';
import { FriendRequestLimitModal } from '@/components/shared/modals/FriendRequestLimitModal';
import { TempLockedModal } from '@/components/shared/modals/TempLockedModal';
import { Snackbar } from '@/components/shared/snackbars/Snackbar';
import { useAppSelector } from '@/store/hooks';

/** What lies over every screen, the last one on top. Each learns from the store when to show. */
export function Overlays() {
  const isTempLocked = useAppSelector(({ auth }) => Boolean(auth.user?.tempLocked));
  return (
    <>
      <CommunityRoleModal />
      <OutsourceMediaPickerModal />
      <FriendRequestLimitModal />
      <Snackbar />
      <ActionSheetManager />
      <AppMenu />
      <AnnotationsModal />
      <TempLockedModal show={isTempLocked} />
    </>
  );
}
