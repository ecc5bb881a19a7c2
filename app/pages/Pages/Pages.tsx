import { useEffect, useEffectEvent, useState } from 'react';

import { useUserNationalityGroupId } from '@/components/kit/hooks/useUser';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import { EntityListsView } from '@/components/shared/entity/lists/EntityListsView';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { compact } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { communityRoleTypes } from '@/core/vocabulary/members';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { resetSuggestedPages } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId, selectTopics } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

import { CommunityRoleBanner } from './CommunityRoleBanner';
import { ExpertsTitle } from './ExpertsTitle';
import { OwnPageCard } from './OwnPageCard';

const { PAGE } = entityTypes;
const { EXPERT } = communityRoleTypes;

const loading = <EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />;

/** All pages of the community, with the member's own above; or those of its experts, which others may join. */
export function Pages({ route: { params }, navigation }: Pick<ScreenProps<'Pages'>, 'route' | 'navigation'>) {
  const isExpertsBoard = params.type === EXPERT;
  const texts = useTexts();
  const { t } = texts;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId) ?? '';
  const nationalityGroupId = useUserNationalityGroupId();
  const topics = (useAppSelector(selectTopics) ?? []).filter(({ tags }) => tags?.[0]);
  /** Its tag and those below it; all pages without one. */
  const [theme, setTheme] = useState<string>();

  const nameBoard = useEffectEvent(() => {
    if (isExpertsBoard) navigation.setParams({ headerParams: { titleComponent: <ExpertsTitle /> } });
  });
  useEffect(() => nameBoard(), []);

  const chooseTheme = (index: number) => {
    const { tags = [], subTags = [] } = topics[index] ?? {};
    const chosen = index < 0 ? undefined : compact([tags[0], ...subTags]).join();
    if (chosen === theme) return;
    dispatch(resetSuggestedPages());
    setTheme(chosen);
  };

  const ofExperts = { roles: [EXPERT], nationalityGroupId };
  return (
    <EntityListsView
      componentColor={vardumColors.b30}
      createEntityButton={
        isExpertsBoard
          ? undefined
          : {
              text: t('page.all_pages.create_button'),
              action: () => navigationService.navigate(screenGroupNames.CREATE_PAGE_MODAL),
              testID: 'createPage',
            }
      }
      topSectionSubHeaderProps={{ leftText: t('page.all_pages.top_header') }}
      topSectionListProps={
        isExpertsBoard
          ? undefined
          : {
              apiQuery: { domain: 'pages', key: 'getOwnedAndFollowed', params: { userId } },
              reducerStatePath: slotPath('pages', 'myPages'),
              EntityComponent: OwnPageCard,
            }
      }
      bottomSectionSubHeaderProps={
        isExpertsBoard ? { component: <></> } : { leftText: t('page.all_pages.bottom_header') }
      }
      optionsSelectorProps={{
        showOptionAll: true,
        options: topics.map(({ tags = [] }) => getTagName(texts, tags[0] ?? '')),
        updateParentSelectedOption: ({ index }) => chooseTheme(index),
      }}
      subOptionsHeaderComponent={isExpertsBoard && <CommunityRoleBanner type={EXPERT} />}
      bottomSectionListProps={{
        apiQuery: {
          domain: 'pages',
          key: 'getSuggestedPagesByTheme',
          params: { theme, ...(isExpertsBoard && ofExperts) },
        },
        reducerStatePath: slotPath('pages', isExpertsBoard ? 'experts' : 'suggestedPages'),
        ListItemComponent: EntityCompactView,
        listItemProps: {
          entityType: PAGE,
          testIdPrefix: 'pageDisplayComponent',
          originType: isExpertsBoard ? originTypes.EXPERTS_LOBBY : undefined,
        },
        listEmptyState: (
          <GenericListEmptyState
            type={PAGE}
            headerText={t(`empty_states.${PAGE}.header`)}
            bodyText={t(`empty_states.${PAGE}.body`)}
          />
        ),
        listLoadingComponent: loading,
      }}
    />
  );
}
