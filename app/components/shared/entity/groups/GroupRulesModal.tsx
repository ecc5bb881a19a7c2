import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { getGroup } from '@/store/actions/groupActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { GroupRulesTitle } from './GroupRulesTitle';
import { GenericConfirmationModal } from '../../modals/GenericConfirmationModal';

type Props = {
  show?: boolean;
  /** The group's. */
  id: string;
  /** Where the owner has them; else they are loaded. */
  rules?: string | null;
  onAccept: () => unknown;
  onClose: () => void;
};

/** What a member accepts before joining a group. */
export function GroupRulesModal({ show, id, rules: givenRules, onAccept, onClose }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const storedRules = useAppSelector(({ groups }) => groups.byId[id]?.rules);
  const rules = givenRules || storedRules;
  const [needsLoading] = useState(!rules);
  const [hasAnswered, setHasAnswered] = useState(false);

  useEffect(() => {
    if (!needsLoading) return;
    const loading = dispatch(getGroup({ groupId: id }));
    void loading.catch(tellFailure).finally(() => setHasAnswered(true));
  }, [dispatch, id, needsLoading]);

  return (
    <GenericConfirmationModal
      show={show}
      confirmText={t('groups.rules.accept_button')}
      confirmTextColor={vardumColors.green}
      cancelText={t('groups.rules.cancel_button')}
      onConfirm={onAccept}
      onCancel={onClose}
      wrapperStyle={styles.card}
      contentStyle={styles.content}
      headerComponent={<GroupRulesTitle style={styles.title} />}>
      {!rules && !hasAnswered ? (
        <Spinner color={vardumColors.secondaryBlack} />
      ) : (
        <ScrollView contentContainerStyle={styles.body}>
          <Text size={16} color={vardumColors.b30} style={isRTL(rules) ? styles.right : styles.left}>
            {rules}
          </Text>
        </ScrollView>
      )}
    </GenericConfirmationModal>
  );
}

const styles = StyleSheet.create({
  card: { height: 350 },
  content: { flex: 1, gap: 0, paddingHorizontal: 0, paddingVertical: 0 },
  title: { justifyContent: 'center', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  body: { paddingHorizontal: 15, paddingVertical: 20 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
