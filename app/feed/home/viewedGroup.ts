import type { NationalityGroupRecord, OwnPlace } from '@/core/records/member';
import { viewedGroup } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';
import { impersonateBeam } from '@/shell/session/impersonation';
import { resetStore } from '@/shell/session/resetStore';
import { resetSelectedNationality, setSelectedNationality } from '@/store/actions/generalActions';
import { selectCommunity, selectIsSuperAdmin, selectNationalityGroup } from '@/store/selectors/member';
import { watchMember } from '@/store/session';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

// Super administrators see the app as the members of another nationality group do. The server switches them over, and
// all screens begin anew.

/** The signed-in record tells of the group that is being viewed. */
const getOwnPlace = (state: StoreState): OwnPlace =>
  state.auth.ownPlace ?? {
    nationalityGroupId: selectNationalityGroup(state)?.id,
    communityId: selectCommunity(state)?.id,
  };

export const viewNationalityGroup =
  (group: Partial<NationalityGroupRecord>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!selectIsSuperAdmin(getState())) return;
    const ownPlace = getOwnPlace(getState());
    await dispatch(impersonateBeam({ nationalityGroupId: group.id }));
    await viewedGroup.set({ group, ownPlace });
    await navigationService.navigateToReset(() => {
      dispatch(resetStore());
      dispatch(setSelectedNationality(group, ownPlace));
    });
  };

export const viewOwnNationalityGroup = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!selectIsSuperAdmin(getState())) return;
  await dispatch(impersonateBeam(getOwnPlace(getState())));
  await viewedGroup.remove().catch(() => {});
  dispatch(resetSelectedNationality());
  await navigationService.navigateToReset(() => dispatch(resetStore()));
};

/** After a restart, or a reset of the store, only the device knows whose home this is. */
export const recallViewedGroup = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasSignedOut = watchMember(getState);
  const viewed = await viewedGroup.get().catch(() => null);
  if (viewed && !hasSignedOut()) dispatch(setSelectedNationality(viewed.group, viewed.ownPlace));
};
