import { useCoverChange } from '@/components/media/useCoverChange';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import { omit } from '@/core/collections';
import type { MemberRecord, ProfileRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { openReportForm } from '@/posts/report/reportSheet';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { editImages } from '@/store/actions/profileActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsSuperAdmin } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { mainActionSheetDefinition, reportActionSheetDefinition } from './profileSheets';

/** What goes to other screens may be logged, and the keys to the member's accounts mustn't be. */
export const withoutKeys = (user: ProfileRecord['user']): MemberRecord =>
  omit(user, 'token', 'instagramToken', 'instagramV2Token');

type Shown = {
  /** Once it has come. */
  profile?: ProfileRecord;
  /** The member, with how the viewer stands with them. */
  member: MemberRecord;
};

/** What owners and visitors can do on a profile, from the picture and from the bar over it. */
export function useProfileActions({ profile, member }: Shown) {
  const dispatch = useAppDispatch();
  const canAddToStory = useAppSelector(selectIsSuperAdmin);
  const { state, end: onUnFriend } = useFriendship(member);
  const { id: userId, name, media } = member;

  const edit = (focusField?: string) => {
    const data = profile && { ...profile, user: withoutKeys(profile.user) };
    navigationService.navigate(screenNames.EditProfile, { data, focusField });
  };

  const savePicture = async (imageUrl: string | null) => {
    await dispatch(editImages({ userId, imageUrl }));
    analytics.actionEvents.updateProfilePicture().dispatch();
  };
  const { changeCover } = useCoverChange({
    entityType: entityTypes.PROFILE,
    withFacebook: true,
    save: ({ mediaUrl }) => savePicture(mediaUrl),
    remove: media?.thumbnail ? () => savePicture(null) : undefined,
  });

  const onReport = () => {
    const reported = { entityType: entityTypes.USER, entityId: userId };
    dispatch(openReportForm({ ...reported, entityName: name, formSheet: reportActionSheetDefinition(reported)({}) }));
  };
  /** For friends to part, and, with `withReport`, for anybody to report the member. */
  const openMenu = ({ withReport = false } = {}) => {
    const withUnfriend = state === 'friends';
    if (!withUnfriend && !withReport) return;
    const rows = { withUnfriend, withReport, canAddToStory };
    dispatch(
      openActionSheet(mainActionSheetDefinition({ data: member, userName: name, ...rows, onUnFriend, onReport })),
    );
  };

  return {
    edit,
    changePicture: changeCover,
    openMenu,
    ofHeader: {
      navigateBack: () => navigationService.goBack(),
      navigateToEditProfile: () => edit(),
      openProfileActionsheet: () => openMenu({ withReport: true }),
    },
  };
}

export type ProfileActions = ReturnType<typeof useProfileActions>;
