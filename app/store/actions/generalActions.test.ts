import { misc } from '@/core/storage/storedItems';
import { dialogs } from '@/platform/dialogs/dialogs';
import { analytics } from '@/telemetry/analytics';

import { ErrorModal } from '../ErrorModal';
import { makeStore } from '../makeStore';
import * as actions from './generalActions';
import { initialState } from '../slices/general';

jest.useFakeTimers();

const picker = { source: 'photos', onMediaSelect: () => {} };
it.each([
  [
    'the friend-request limit',
    actions.showFriendRequestLimitModal(),
    { showFriendRequestLimitModal: true },
    actions.closeFriendRequestLimitModal(),
  ],
  [
    'the explanation of a role',
    actions.showCommunityRoleModal({ type: 'expert', badgeOriginalType: 'pageExpert' }),
    { showCommunityRoleModal: true, communityRoleModalType: 'expert', badgeOriginalType: 'pageExpert' },
    actions.closeCommunityRoleModal(),
  ],
  [
    'the stock photos',
    actions.showOutsourceMediaPickerModal(picker),
    { mediaModal: { ...picker, showOutsourceMediaPickerModal: true } },
    actions.closeOutsourceMediaPickerModal(),
  ],
  ['the app menu', actions.toggleAppMenu(), { isAppMenuShown: true }, actions.toggleAppMenu()],
  [
    'a chosen community',
    actions.setSelectedCommunity({ id: 'c' }),
    { selectedCommunity: { id: 'c' } },
    actions.resetSelectedCommunity(),
  ],
  [
    'chosen countries',
    actions.setSelectedCountry([840]),
    { selectedContextCountryCode: [840] },
    actions.resetSelectedCountry(),
  ],
  [
    'a chosen nationality group',
    actions.setSelectedNationality({ id: 'n' }),
    { selectedNationalityGroup: { id: 'n' } },
    actions.resetSelectedNationality(),
  ],
])('opens and closes %s', (_, open, opened, close) => {
  const store = makeStore();
  store.dispatch(open);
  expect(store.getState().general).toEqual({ ...initialState, ...opened });
  store.dispatch(close);
  const closed = Object.fromEntries(Object.entries(store.getState().general).filter(([, value]) => value !== null));
  expect({ ...closed, actionSheet: null }).toEqual(initialState);
});

describe('a snackbar', () => {
  const isVisible = (store: ReturnType<typeof makeStore>) => store.getState().general.snackbars.settings?.isVisible;
  const show = (dismissAfter?: number) =>
    actions.showSnackbar({ snackbarType: 'settings', user: 'ann' }, { dismissAfter });

  it('stays until it is hidden, with what it shows', () => {
    const store = makeStore();
    store.dispatch(show());
    jest.advanceTimersByTime(60_000);
    expect(store.getState().general.snackbars.settings).toEqual({ isVisible: true, componentProps: { user: 'ann' } });
    store.dispatch(actions.hideSnackbar({ snackbarType: 'settings' }));
    expect(store.getState().general.snackbars.settings).toEqual({ isVisible: false, componentProps: { user: 'ann' } });
  });

  it('hides when the first of its times is over', () => {
    const store = makeStore();
    store.dispatch(show(5000));
    jest.advanceTimersByTime(3000);
    store.dispatch(show(5000));
    jest.advanceTimersByTime(1999);
    expect(isVisible(store)).toBe(true);
    jest.advanceTimersByTime(1);
    expect(isVisible(store)).toBe(false);
  });
});

it('tells analytics of a coach mark and shows it', () => {
  const dispatch = jest.fn();
  const view = jest.spyOn(analytics.viewEvents, 'annotationView').mockReturnValue({ name: '', params: {}, dispatch });
  const store = makeStore();
  store.dispatch(actions.showAnnotationsModal({ screenName: 'Home', annotationType: 'groups', componentTop: 9 }));
  expect(view).toHaveBeenCalledWith({ screenName: 'Home', annotationType: 'groups' });
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(store.getState().general).toMatchObject({
    showAnnotationsModal: true,
    annotationType: 'groups',
    annotationsModalProps: { componentTop: 9 },
  });
});

it('remembers what was seen on the device and through a reset, as it does the connection', async () => {
  const store = makeStore();
  store.dispatch(actions.updateAnnotations({ alert: true }));
  store.dispatch(actions.updateAnnotations({ welcome: true }));
  store.dispatch(actions.updateHasViewedDeals(true));
  store.dispatch(actions.setConnection({ online: false }));
  expect(await misc.get()).toMatchObject({ annotations: { alert: true, welcome: true }, hasViewedDeals: true });
  store.dispatch({ type: 'RESET_STORE' });
  expect(store.getState().general).toEqual({
    ...initialState,
    annotations: { alert: true, welcome: true },
    isOnline: false,
  });
});

it('completes the texts of an alert from the catalog', () => {
  const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
  ErrorModal.showAlert('Not sent');
  const body = "We're sorry for the inconvenience. Please try again later.";
  expect(alert).toHaveBeenCalledWith('Not sent', body, [{ text: 'Dismiss' }]);
});
