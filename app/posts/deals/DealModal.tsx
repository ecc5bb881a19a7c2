import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { ModalHeader } from '@/components/shared/modals/parts/ModalHeader';
import { vardumColors } from '@/core/tokens';

import { DealsSelectionField } from './DealsSelectionField';
import { isOfferValid, type OfferDraft } from './offerDraft';

type Props = {
  type: 'offer' | 'duration';
  initialField?: OfferDraft;
  currencyCode?: string;
  headerText: string;
  /** Without it each press on a row tells the choice. */
  okButtonText?: string;
  onPressOk?: (field: OfferDraft) => void;
  /** At every press and keystroke. */
  onFieldChange?: (field: OfferDraft) => void;
  /** Once, when the sheet has gone. */
  onClose: () => void;
};

const nothingChosen: OfferDraft = {};

/** A sheet in which an offer, or a deal's duration, is chosen. */
export function DealModal({ type, initialField = nothingChosen, currencyCode, onClose, ...props }: Props) {
  const { headerText, okButtonText, onPressOk, onFieldChange } = props;
  const [field, setField] = useState(initialField);
  return (
    <SlidingSheet onClose={onClose}>
      {close => (
        <>
          <ModalHeader
            headerText={headerText}
            okButtonText={okButtonText}
            okButtonColor={vardumColors.lightIndigo}
            okButtonDisabledColor={vardumColors.lightIndigo10}
            okButtonDisabled={type === 'offer' && !isOfferValid(field)}
            onPressOk={() => {
              onPressOk?.(field);
              close();
            }}
          />
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.choices} contentContainerStyle={styles.content}>
            <DealsSelectionField
              type={type}
              field={field}
              currencyCode={currencyCode}
              onChange={next => {
                setField(next);
                onFieldChange?.(next);
              }}
            />
          </ScrollView>
        </>
      )}
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  choices: { flexGrow: 0 },
  content: { paddingHorizontal: 15 },
});
