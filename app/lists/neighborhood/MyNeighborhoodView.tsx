import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PostButton } from '@/components/kit/buttons/PostButton';
import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { writePostIn } from '@/components/shared/entity/writePost';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { useThemeChoice } from '@/components/shared/themes/useThemeChoice';
import { isPlainObject } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId, selectNeighborhood } from '@/store/selectors/member';

import { HoodCover, type Hood } from './HoodCover';
import { getHoodList, getOptions, HoodItem } from './hoodLists';
import { HoodMembers } from './HoodMembers';
import { NoHoodView } from './NoHoodView';

type Props = ScreenProps<'MyNeighborhoodView'>;

/** A neighbourhood, or a city: its people, and everything that is there. Who has none yet chooses one first. */
export function MyNeighborhoodView(props: Props) {
  const ownHood = useAppSelector(selectNeighborhood);
  return ownHood?.id ? <HoodPage {...props} ownHood={ownHood} /> : <HoodPrompt {...props} />;
}

/** It lies over everything, and only its own buttons lead away. */
function HoodPrompt({ navigation }: Props) {
  useEffect(() => {
    navigation.setParams({ hideCustomTabBar: true });
    return () => navigation.setParams({ hideCustomTabBar: false });
  }, [navigation]);
  useBackHandler(() => true);
  return <NoHoodView />;
}

function HoodPage({ route: { params }, ownHood }: Props & { ownHood: Hood }) {
  const { t } = useTexts();
  const userId = useAppSelector(selectMemberId) ?? '';
  const known = useAppSelector(({ neighborhoods }) => neighborhoods.all.data);
  // A link gives texts alone.
  const given = isPlainObject(params?.neighborhood) ? params.neighborhood : undefined;
  const [hood, setHood] = useState<Hood>(() => {
    const opened = given ?? ownHood;
    return opened.media ? opened : { ...opened, media: known?.find(({ id }) => id === opened.id)?.media };
  });
  const [option, choose] = useThemeChoice(0);
  const { isPast, followScroll } = useScrolledPast(FloatingHeader.getAdjustedBreakpoint());

  const tab = params?.isShowSaved ? 'saved' : 'explore';
  const options = getOptions(tab);
  const shown = options[option] ?? options[0];
  const isOwn = hood.id === ownHood.id;
  const write = () => writePostIn({ entityType: entityTypes.NEIGHBORHOOD, id: hood.id ?? '', name: hood.name });

  const header = (
    <View style={styles.header}>
      <HoodCover hood={hood} isOwn={isOwn} firstHoodId={given?.id ?? ownHood.id} onChoose={setHood} />
      <HoodMembers key={hood.id} hood={hood} />
      <OptionsSelector
        optionsList={options.map(({ type, subType }) => t(`theme_view.options.${subType ?? type}`))}
        selectedOptionIndex={option}
        selectOption={choose}
        color={vardumColors.skyBlue}
        style={styles.options}
      />
      {isOwn && <PostButton text={t('neighborhood_view.post_button_text')} onPress={write} style={styles.post} />}
    </View>
  );
  return (
    <View style={styles.screen}>
      <InfiniteScroll
        {...getHoodList({ option: shown, hoodId: hood.id ?? '', userId, tab })}
        ListItemComponent={HoodItem}
        listItemProps={{ hood }}
        ListHeaderComponent={header}
        ListLoadingComponent={
          <EntitiesLoadingState
            type={EntitiesLoadingState.COMPONENT_TYPE[shown.type === 'feed' ? 'REGULAR' : 'COMPACT']}
          />
        }
        ListEmptyComponent={
          <GenericListEmptyState
            type="theme"
            headerText={t(`empty_states.myTheme.${tab}.header`)}
            bodyText={t(`empty_states.myTheme.${tab}.body`)}
            style={styles.belowShadow}
          />
        }
        ListErrorComponent={FailedFeed}
        onScroll={followScroll}
      />
      <ScrolledHeader isHideSearch isShown={isPast} title={hood.name} titleColor={vardumColors.b30} />
    </View>
  );
}

function FailedFeed() {
  const { t } = useTexts();
  return (
    <GenericEmptyState
      isVardumIcon
      iconName="block"
      headerText={t('neighborhood_view.feed_error_state.title')}
      bodyText={t('neighborhood_view.feed_error_state.text')}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  header: { paddingBottom: 5 },
  options: { marginTop: 15 },
  post: { marginTop: 15, marginHorizontal: 15 },
  belowShadow: { marginTop: 15 },
});
