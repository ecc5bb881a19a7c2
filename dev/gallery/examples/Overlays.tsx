import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import { Text } from '@/components/kit/texts/Text';
import { ConnectionHeader } from '@/components/shared/ConnectionHeader';
import { AnnotationsModal, AppMenu, CommunityRoleModal } from '@/components/shared/modals';
import { Snackbar } from '@/components/shared/snackbars';
import { SlideUpModalHost, useSlideUpModal } from '@/components/shared/useSlideUpModal';
import { vardumColors } from '@/core/tokens';
import * as general from '@/store/actions/generalActions';
import type { ActionSheet } from '@/store/actionSheet';
import { useAppDispatch } from '@/store/hooks';
import { getStore } from '@/store/publishedStore';
import type { AppDispatch } from '@/store/thunk';

import type { Examples } from '../examples';
import type { Words } from '../words';

type Open = (dispatch: AppDispatch, words: Words) => unknown;

/** A button that asks the store for an overlay. */
const opener = (open: Open) =>
  function Opener(words: Words) {
    const dispatch = useAppDispatch();
    return <TextButton onPress={() => open(dispatch, words)}>Open</TextButton>;
  };

const getSheet = ({ title, word, name }: Words): ActionSheet => ({
  header: { text: title },
  options: [
    { id: 'save', text: word, iconName: 'like', shouldClose: true },
    { id: 'share', text: name, awesomeIconName: 'share-alt', awesomeIconSize: 18, shouldClose: true },
    { id: 'delete', text: title, awesomeIconName: 'trash-alt', color: vardumColors.red, shouldClose: true },
  ],
  hasCancelButton: true,
});

const withoutIcons = ({ name }: Words): ActionSheet => ({
  options: Array.from({ length: 20 }, (_, index) => ({ id: `${index}`, text: `${name} ${index}`, shouldClose: true })),
  hasCancelButton: true,
});

const coachMark = (type: 'top' | 'bottom') =>
  opener((dispatch, { title, sentence }) =>
    dispatch(
      general.showAnnotationsModal({
        annotationType: 'groups',
        componentTop: 320,
        componentBottom: 380,
        marginHorizontal: 15,
        renderComponent: () => <View style={styles.copy} />,
        bannerProps: { type, title, text: sentence, delay: 200 },
        overlayProps: { withAnimation: true },
      }),
    ),
  );

const roleExplanation = (type: 'expert' | 'insiders') =>
  opener(dispatch => dispatch(general.showCommunityRoleModal({ type, badgeOriginalType: type })));

function BottomSheet({ title, paragraph }: Words) {
  const { showModal, hideModal } = useSlideUpModal();
  const content = (
    <View style={styles.sheet}>
      <Text bold>{title}</Text>
      <Text>{paragraph}</Text>
      <TextButton onPress={hideModal}>Close</TextButton>
    </View>
  );
  return <TextButton onPress={() => showModal({ content })}>Open</TextButton>;
}

/** The root view holds these once, over all screens. */
function Hosts() {
  return (
    <View style={styles.screenTop}>
      <ConnectionHeader />
      <CommunityRoleModal />
      <Snackbar />
      <ActionSheetManager />
      <AppMenu />
      <AnnotationsModal />
    </View>
  );
}

function Page({ name }: Words) {
  const signIn = () =>
    getStore().dispatch({
      type: 'AUTH/SET_USER',
      payload: {
        id: 'me',
        name,
        themeColor: '7d85f4',
        nationalityGroup: {
          id: 'n1',
          name: 'Israelis in Germany',
          infoReferences: {
            expertsForm: 'https://forms.example/experts',
            insidersForm: 'https://forms.example/insiders',
            insidersGuide: 'g1',
          },
        },
      },
    });
  return <TextButton onPress={signIn}>Sign in</TextButton>;
}

export const examples: Examples = {
  'Where the bars come down; the connection’s own comes when the browser goes offline': Hosts,
  'The member whom the menu and the roles need': Page,
  'Action sheet': opener((dispatch, words) => dispatch(general.openActionSheet(getSheet(words)))),
  'Action sheet, long and without icons': opener((dispatch, words) =>
    dispatch(general.openActionSheet(withoutIcons(words))),
  ),
  AppMenu: opener(dispatch => dispatch(general.toggleAppMenu())),
  'Coach mark above': coachMark('top'),
  'Coach mark below': coachMark('bottom'),
  'Role: expert': roleExplanation('expert'),
  'Role: insider': roleExplanation('insiders'),
  'Snackbar: message sent': opener((dispatch, { name }) =>
    dispatch(general.showSnackbar({ snackbarType: 'chat', user: { id: 'u1', name } }, { dismissAfter: 5000 })),
  ),
  'Snackbar: settings updated': opener(dispatch =>
    dispatch(general.showSnackbar({ snackbarType: 'settings' }, { dismissAfter: 5000 })),
  ),
  'Bottom sheet': words => (
    <View style={styles.screen}>
      <SlideUpModalHost>
        <BottomSheet {...words} />
      </SlideUpModalHost>
    </View>
  ),
};

const styles = StyleSheet.create({
  copy: { height: 60, borderRadius: 10, backgroundColor: vardumColors.azure },
  screen: { height: 400 },
  screenTop: { height: 100, marginHorizontal: -15 },
  sheet: { gap: 10, padding: 20, backgroundColor: vardumColors.white },
});
