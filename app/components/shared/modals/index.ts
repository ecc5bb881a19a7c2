export { AppMenu } from '@/components/kit/sheets/AppMenu/AppMenu';
export { OutsourceMediaPickerModal } from '@/components/media/stockPhotos/OutsourceMediaPickerModal';
export { ErrorModal } from '@/store/ErrorModal';

export { AfterReportModal } from './AfterReportModal';
export { AnnotationsModal } from './AnnotationsModal';
export { CommunityRoleModal } from './CommunityRoleModal';
export { DeleteModal } from './DeleteModal';
export { FriendRequestLimitModal } from './FriendRequestLimitModal';
export { GenericConfirmationModal } from './GenericConfirmationModal';
export { GenericFullScreenModal } from './GenericFullScreenModal';
export { GenericHalfScreenModal } from './GenericHalfScreenModal';
export { GenericSuccessModal } from './GenericSuccessModal';
export { SaveModal } from './SaveModal';
export { TempLockedModal } from './TempLockedModal';
