import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { vardumColors } from '@/core/tokens';
import { useAppSelector } from '@/store/hooks';
import { getSlot } from '@/store/slots/paths';

import { CreateLink } from './CreateLink';
import { EntityListsViewSubheader, type SubheaderProps } from './EntityListsViewSubheader';
import { ListOptions, type OptionsProps } from './ListOptions';
import { TopSection, type TopList } from './TopSection';

/** A title row, or an element in its place. */
export type Subheader = Omit<SubheaderProps, 'badgeColor'> & { component?: ReactNode };

type Props<Row extends { data: unknown }, TopElement> = {
  ref?: Ref<Pick<InfiniteScrollRef, 'scrollToOffset'>>;
  bottomSectionListProps: InfiniteScrollProps<Row> & { listEmptyState?: ReactNode; listLoadingComponent?: ReactNode };
  bottomSectionSubHeaderProps?: Subheader;
  /** What of it is the member's own, in a strip that shows once there is something. */
  topSectionListProps?: TopList<TopElement>;
  topSectionSubHeaderProps?: Subheader;
  optionsSelectorProps?: OptionsProps;
  createEntityButton?: { action: () => void; text?: string; testID?: string };
  componentColor?: string;
  additionalHeaderComponent?: ReactNode;
  subOptionsHeaderComponent?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  listFooterComponent?: ReactNode;
  onScroll?: InfiniteScrollProps<Row>['onScroll'];
};

type AnyRow = ListItemProps<unknown>;

/** The screen of all entities of one kind: the member's own above, then options and the list itself. */
export function EntityListsView<Row extends { data: unknown }, TopElement = string>(
  props: Props<Row, TopElement>,
): ReactElement;
export function EntityListsView({
  ref,
  bottomSectionListProps,
  bottomSectionSubHeaderProps,
  topSectionListProps,
  topSectionSubHeaderProps,
  optionsSelectorProps,
  createEntityButton,
  componentColor,
  additionalHeaderComponent,
  subOptionsHeaderComponent,
  headerStyle,
  listFooterComponent,
  onScroll,
}: Props<AnyRow, unknown>) {
  const mainList = useRef<InfiniteScrollRef>(null);
  const topList = useRef<InfiniteScrollRef>(null);
  useImperativeHandle(ref, () => ({ scrollToOffset: place => mainList.current?.scrollToOffset(place) }));

  const hasTopEntries = useAppSelector(
    state => topSectionListProps && Boolean(getSlot(state, topSectionListProps.reducerStatePath)?.data?.length),
  );
  // Another option changes the rows alone: the header stays where it is, also while the list loads or holds little.
  const [headerSize, measureHeader] = useComponentSize();
  const [frameSize, measureFrame] = useComponentSize();
  const [hasChosen, setHasChosen] = useState(false);
  const heldHeight = hasChosen && headerSize && frameSize ? headerSize.height + frameSize.height : 0;
  const choose: OptionsProps['updateParentSelectedOption'] = choice => {
    setHasChosen(true);
    optionsSelectorProps?.updateParentSelectedOption?.(choice);
  };

  const isRightToLeft = useIsRightToLeft();
  const [button, measureButton] = useComponentSize();
  // The first title leaves the button its room.
  const reserved = createEntityButton && button ? button.width + 20 : 15;
  const room = isRightToLeft ? { paddingLeft: reserved } : { paddingRight: reserved };

  const header = (
    <View onLayout={measureHeader} style={[styles.header, headerStyle]}>
      {createEntityButton && (
        <CreateLink
          text={createEntityButton.text}
          color={componentColor}
          onPress={createEntityButton.action}
          testID={createEntityButton.testID}
          onLayout={measureButton}
          style={[styles.create, isRightToLeft ? styles.onLeft : styles.onRight]}
        />
      )}
      {additionalHeaderComponent}
      {topSectionListProps && (
        <TopSection
          list={topSectionListProps}
          listRef={topList}
          subheader={<TitleRow {...topSectionSubHeaderProps} {...{ componentColor, room }} />}
          isShown={hasTopEntries}
        />
      )}
      <TitleRow {...bottomSectionSubHeaderProps} componentColor={componentColor} room={!hasTopEntries && room} />
      {optionsSelectorProps && <ListOptions {...optionsSelectorProps} updateParentSelectedOption={choose} />}
      {subOptionsHeaderComponent && (
        <>
          <View style={styles.rule} />
          {subOptionsHeaderComponent}
        </>
      )}
    </View>
  );

  const list: InfiniteScrollProps<AnyRow> = {
    ...bottomSectionListProps,
    normalizedSchema: bottomSectionListProps.normalizedSchema ?? 'MIXED_TYPE_ENTITIES',
    ListEmptyComponent: bottomSectionListProps.listEmptyState,
    ListLoadingComponent: bottomSectionListProps.listLoadingComponent,
    ListHeaderComponent: header,
    ListFooterComponent: listFooterComponent,
    // Whoever pulls to refresh means the strip too.
    onTopFetchAction: ({ hasData }) => hasData && void topList.current?.fetchTop(),
    onScroll,
    contentContainerStyle: [{ minHeight: heldHeight }, bottomSectionListProps.contentContainerStyle],
  };
  return (
    <View onLayout={measureFrame} style={styles.screen}>
      <InfiniteScroll {...list} ref={mainList} />
    </View>
  );
}

type TitleRowProps = Subheader & { componentColor?: string; room: StyleProp<ViewStyle> };

function TitleRow({ component, componentColor, room, style, ...subheader }: TitleRowProps) {
  if (component) return component;
  const hasButton = subheader.rightButtonText || subheader.rightButtonIconName;
  return (
    <EntityListsViewSubheader
      {...subheader}
      badgeColor={componentColor}
      rightButtonColor={subheader.rightButtonColor ?? componentColor}
      style={[!hasButton && room, style]}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  header: { marginTop: 15 },
  create: { position: 'absolute', top: 0, zIndex: 1 },
  onLeft: { left: 10 },
  onRight: { right: 10 },
  rule: { height: 1, marginTop: 20, marginHorizontal: 15, backgroundColor: vardumColors.b90 },
});
