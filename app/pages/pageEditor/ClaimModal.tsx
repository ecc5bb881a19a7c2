import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { AwesomeIcon } from '@/components/kit/icons';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { DialogWindow } from '@/components/shared/modals/DialogWindow';
import { DialogButton, DialogCard } from '@/components/shared/modals/parts/DialogCard';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { claimPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';

type Props = {
  isModalVisible: boolean;
  pageId?: string;
  onCancelAction: () => void;
  /** The member has read the thanks. */
  onDoneAction: () => void;
};

/** The member explains why a page is theirs. What was written stays until the server has it. */
export function ClaimModal({ isModalVisible, pageId, onCancelAction, onDoneAction }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [claimerText, setClaimerText] = useState('');
  const [isClaimed, setIsClaimed] = useState(false);
  useUnsavedWork(isModalVisible && !isClaimed && claimerText.trim() !== '');
  const { submit, isBusy } = useSubmit(async () => {
    if (!pageId || !claimerText.trim()) return;
    keyboard.dismiss();
    await dispatch(claimPage({ pageId, claimerText }));
    setIsClaimed(true);
  });
  const cancel = () => {
    keyboard.dismiss();
    onCancelAction();
  };

  return (
    <DialogWindow show={isModalVisible} style={styles.window}>
      <KeyboardAvoidingView style={styles.aboveKeyboard}>
        <DialogCard style={styles.card}>
          {isClaimed ? (
            <View style={styles.thanks}>
              <AwesomeIcon name="check-circle" weight="solid" size={40} color={vardumColors.green} />
              <Text bold center size={18} lineHeight={24} role="heading">
                {t('page.claim_modal.done_header')}
              </Text>
              <Text center size={16} lineHeight={22} color={vardumColors.b30}>
                {t('page.claim_modal.done_explanation')}
              </Text>
              <DialogButton onPress={onDoneAction} testID="claimDone">
                {t('page.claim_modal.done_button')}
              </DialogButton>
            </View>
          ) : (
            <>
              <View style={styles.claim}>
                <Text bold alignLocale size={18} lineHeight={24} role="heading">
                  {t('page.claim_modal.header')}
                </Text>
                <TextArea
                  autoFocus
                  editable={!isBusy}
                  defaultHeight={125}
                  maxHeight={220}
                  value={claimerText}
                  onChange={setClaimerText}
                  placeholder={t('page.claim_modal.input_placeholder')}
                  style={styles.shrinking}
                  testID="claimText"
                />
              </View>
              <View style={styles.buttons}>
                <Touchable disabled={isBusy} onPress={cancel} style={styles.button}>
                  <Text size={16} lineHeight={20} color={vardumColors.b60}>
                    {t('page.claim_modal.cancel_button')}
                  </Text>
                </Touchable>
                <Touchable disabled={isBusy} onPress={() => void submit()} style={styles.button} testID="claimSubmit">
                  {isBusy ? (
                    <Spinner style={styles.busy} />
                  ) : (
                    <Text medium size={16} lineHeight={20} color={vardumColors.green}>
                      {t('page.claim_modal.submit_button')}
                    </Text>
                  )}
                </Touchable>
              </View>
            </>
          )}
        </DialogCard>
      </KeyboardAvoidingView>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-start', paddingTop: 100 },
  aboveKeyboard: { flex: 1 },
  card: { flexShrink: 1, gap: 0, padding: 0, borderRadius: 20 },
  thanks: { alignItems: 'center', gap: 15, padding: 20, paddingTop: 30 },
  // On a small phone a long text makes room for the buttons.
  claim: { flexShrink: 1, gap: 15, padding: 20 },
  shrinking: { flexShrink: 1 },
  buttons: { flexDirection: 'row', height: 60, borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  busy: { margin: 0 },
});
