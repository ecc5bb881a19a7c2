import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import type { ActorRecord } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { PublishAsPicker } from './PublishAsPicker';

type Props = { publisher: ActorRecord; onSelect: (publisher: ActorRecord) => void };

/** As whom the comment will be published; a press lets the member choose. */
export function PublisherButton({ publisher, onSelect }: Props) {
  const { t } = useTexts();
  const [isChoosing, setIsChoosing] = useState(false);
  const { id, name, type, media, themeColor } = publisher;
  return (
    <>
      <Touchable
        aria-label={`${t('comment.comment_as')} ${name ?? ''}`}
        onPress={() => setIsChoosing(true)}
        style={styles.button}
        testID="commentAsBtn">
        <Avatar
          size="medium1"
          linkable={false}
          entityId={id}
          entityType={type}
          name={name}
          themeColor={themeColor}
          thumbnail={media?.thumbnail}
        />
        <AwesomeIcon name="caret-down" weight="solid" color={vardumColors.b30} />
      </Touchable>
      {isChoosing && (
        <PublishAsPicker
          headerText={t('comment.comment_as')}
          selectedIds={[id]}
          onSelect={({ data }) => onSelect(data)}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
