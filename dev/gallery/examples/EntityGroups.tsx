import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { GroupHighlightsEmptyState } from '@/components/shared/entity/groups/GroupHighlightsEmptyState';
import { GroupRulesModal } from '@/components/shared/entity/groups/GroupRulesModal';
import { HighlightEntityGuideModal } from '@/components/shared/entity/groups/HighlightEntityGuideModal';
import { SaveModal } from '@/components/shared/modals/SaveModal';

import type { Examples } from '../examples';

function Opener({ label, children }: { label: string; children: (close: () => void) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TextButton onPress={() => setIsOpen(true)}>{label}</TextButton>
      {isOpen && children(() => setIsOpen(false))}
    </>
  );
}

export const examples: Examples = {
  'Rules before joining': ({ paragraph, sentence }) => (
    <View style={styles.row}>
      <Opener label="Long rules">
        {close => <GroupRulesModal show id="g" rules={paragraph.repeat(3)} onAccept={close} onClose={close} />}
      </Opener>
      <Opener label="A short rule">
        {close => <GroupRulesModal show id="g" rules={sentence} onAccept={close} onClose={close} />}
      </Opener>
    </View>
  ),
  'Saved, with the collections': () => (
    <Opener label="Save">
      {close => <SaveModal entityId="l" entityType="list" preSelectedThemes={['family', 'eatDrink']} onClose={close} />}
    </Opener>
  ),
  'Where highlights will stand': () => <GroupHighlightsEmptyState />,
  'How to highlight': () => (
    <Opener label="Guide">{close => <HighlightEntityGuideModal show onClose={close} />}</Opener>
  ),
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
