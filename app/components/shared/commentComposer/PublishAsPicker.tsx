import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ActorRecord } from '@/core/records/common';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

type Choice = {
  selectedIds: readonly string[];
  /** Receives the member's record, or a page as the server sends it. */
  onSelect: (choice: { data: ActorRecord }) => void;
  /** Of the chosen name. */
  themeColor?: string;
  /** A ring before each name that fills when it is chosen. */
  withMarks?: boolean;
};

type Props = Choice & {
  headerText?: string;
  /** Offers to create a page; the sheet has gone when it is called. */
  onCreatePage?: () => void;
  /** When the sheet has gone. */
  onClose: () => void;
};

/** Lets the member choose to publish as themselves or as one of their pages. */
export function PublishAsPicker({ headerText, onCreatePage, onClose, onSelect, ...choice }: Props) {
  const user = useUser();
  const pages = useAppSelector(state => state.pages.owned.data);
  if (!user) return null;

  const { id, name, media, themeColor, roles, userType, community } = user;
  const member = { id, name, media, themeColor, roles, userType, community, type: entityTypes.USER };
  return (
    <SlidingSheet onClose={onClose}>
      {close => {
        const shared = {
          ...choice,
          onSelect: (chosen: { data: ActorRecord }) => {
            onSelect(chosen);
            close();
          },
        };
        return (
          <>
            {Boolean(headerText) && (
              <Text bold alignLocale size={16} lineHeight={20} style={styles.header} role="heading">
                {headerText}
              </Text>
            )}
            <View style={[styles.list, { height: ROW_HEIGHT * (1 + (pages?.length ?? 1)) }]}>
              <InfiniteScroll
                reducerStatePath={slotPath('pages', 'owned')}
                apiQuery={{ domain: 'pages', key: 'getOwned', params: { userId: id, perPage: 50 } }}
                ListItemComponent={PublisherRow}
                listItemProps={shared}
                extraTopComponentIndependent={<PublisherRow data={member} {...shared} />}
                ListEmptyComponent={<View />}
                disableRefresh
              />
            </View>
            {onCreatePage && (
              <CreatePageRow
                onPress={() => {
                  close();
                  onCreatePage();
                }}
              />
            )}
          </>
        );
      }}
    </SlidingSheet>
  );
}

type RowProps = Choice & { data: ActorRecord };

function PublisherRow({ data, selectedIds, onSelect, themeColor = vardumColors.green, withMarks = false }: RowProps) {
  const { id, name, type = entityTypes.PAGE, media } = data;
  const isSelected = selectedIds.includes(id);
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      hitSlop={0}
      onPress={() => onSelect({ data: { ...data, type } })}
      style={[turnedRow(isRTL(name)), styles.row]}
      testID="publisherRow">
      <Avatar
        size="medium1"
        linkable={false}
        entityId={id}
        entityType={type}
        name={name}
        themeColor={data.themeColor}
        thumbnail={media?.thumbnail}
      />
      <Text
        alignLocale
        size={16}
        lineHeight={20}
        numberOfLines={1}
        color={isSelected ? themeColor : vardumColors.b30}
        style={styles.name}>
        {name}
      </Text>
      {withMarks && (
        <Checkbox size="small" value={isSelected} selectedBackgroundColor={themeColor} style={styles.mark} />
      )}
    </Touchable>
  );
}

function CreatePageRow({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const text = t('post_editor.deal.create_your_business_page');
  return (
    <Touchable hitSlop={0} onPress={onPress} style={[turnedRow(isRTL(text)), styles.row]} testID="createPageRow">
      <View style={styles.plus}>
        <AwesomeIcon name="plus" weight="solid" size={16} color={vardumColors.lightIndigo} />
      </View>
      <Text size={16} lineHeight={20} color={vardumColors.lightIndigo}>
        {text}
      </Text>
    </Touchable>
  );
}

const ROW_HEIGHT = 60;

const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingHorizontal: 15, paddingBottom: 5 },
  list: { flexShrink: 1, marginVertical: 10 },
  row: { gap: 12, height: ROW_HEIGHT, paddingHorizontal: 15 },
  name: { flex: 1 },
  mark: { borderRadius: 25 },
  plus: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: vardumColors.lightIndigo10,
  },
});
