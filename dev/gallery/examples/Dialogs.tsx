import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Text } from '@/components/kit/texts/Text';
import {
  AfterReportModal,
  DeleteModal,
  FriendRequestLimitModal,
  GenericConfirmationModal,
  GenericFullScreenModal,
  GenericHalfScreenModal,
  GenericSuccessModal,
  TempLockedModal,
} from '@/components/shared/modals';
import { ModalHeader, Overlay } from '@/components/shared/modals/parts';
import { vardumColors } from '@/core/tokens';
import { showFriendRequestLimitModal } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';

import type { Examples } from '../examples';

type Dialog = { show: boolean; close: () => void };

function Opener({ children }: { children: (dialog: Dialog) => ReactNode }) {
  const [show, setShow] = useState(false);
  return (
    <>
      <TextButton onPress={() => setShow(true)}>Open</TextButton>
      {children({ show, close: () => setShow(false) })}
    </>
  );
}

function FriendRequestLimit() {
  const dispatch = useAppDispatch();
  return (
    <>
      <TextButton onPress={() => dispatch(showFriendRequestLimitModal())}>Open</TextButton>
      <FriendRequestLimitModal />
    </>
  );
}

export const examples: Examples = {
  GenericConfirmationModal: ({ title, sentence, word }) => (
    <Opener>
      {({ show, close }) => (
        <GenericConfirmationModal
          show={show}
          headerText={title}
          confirmText={word}
          cancelText="Cancel"
          confirmTextColor={vardumColors.azure}
          onConfirm={close}
          onCancel={close}>
          <Text center size={15} color={vardumColors.buttonGrey}>
            {sentence}
          </Text>
        </GenericConfirmationModal>
      )}
    </Opener>
  ),
  DeleteModal: ({ title }) => (
    <Opener>
      {({ show, close }) => <DeleteModal show={show} headerText={title} onDelete={close} onCancel={close} />}
    </Opener>
  ),
  GenericSuccessModal: ({ title, sentence, word }) => (
    <Opener>
      {({ show, close }) => (
        <GenericSuccessModal show={show} headerText={title} mainText={sentence} confirmText={word} onConfirm={close} />
      )}
    </Opener>
  ),
  GenericHalfScreenModal: ({ sentence }) => (
    <Opener>
      {({ show, close }) => (
        <GenericHalfScreenModal show={show} height={300} showCloseBtn closeModal={close}>
          <Text center style={styles.content}>
            {sentence}
          </Text>
        </GenericHalfScreenModal>
      )}
    </Opener>
  ),
  FriendRequestLimitModal: FriendRequestLimit,
  'TempLockedModal, which nothing closes': () => <Opener>{({ show }) => <TempLockedModal show={show} />}</Opener>,
  AfterReportModal: () => <TextButton onPress={AfterReportModal.showAlert}>Open</TextButton>,
  GenericFullScreenModal: ({ title, word }) => (
    <View style={styles.frame}>
      <GenericFullScreenModal
        headerText={title}
        cancelText="Cancel"
        doneText={word}
        onCancelAction={() => {}}
        onDoneAction={() => {}}
      />
    </View>
  ),
  'GenericFullScreenModal, without actions': ({ name }) => (
    <View style={styles.frame}>
      <GenericFullScreenModal headerText={name} />
    </View>
  ),
  'Overlay with ModalHeader': ({ title, word }) => (
    <View style={styles.overlay}>
      <Overlay withAnimation>
        <ModalHeader headerText={title} />
        <ModalHeader headerText={title} okButtonText={word} onPressOk={() => {}} />
        <ModalHeader
          headerText="Disabled"
          okButtonText="OK"
          okButtonDisabled
          okButtonDisabledColor={vardumColors.disabledGrey}
          onPressOk={() => {}}
        />
      </Overlay>
    </View>
  ),
};

const styles = StyleSheet.create({
  content: { padding: 20 },
  frame: { height: 80, borderWidth: 1, borderColor: vardumColors.b90 },
  overlay: { height: 300 },
});
