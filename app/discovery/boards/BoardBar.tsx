import { useUser } from '@/components/kit/hooks/useUser';
import type { LobbyBar } from '@/components/shared/lobby/Lobby';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { FiltersExpandable } from '@/search/filters';
import { slotPath } from '@/store/slots/paths';

import { getFilterKinds, getMaxPrice } from './boardKinds';
import type { BoardFilters } from './boardParams';
import { QuestionTags } from './QuestionTags';

type Props = LobbyBar<BoardFilters> & { type: string };

/** What narrows a board: tags for questions, filters for the others. */
export function BoardBar({ type, ...bar }: Props) {
  const user = useUser();
  const { filters } = bar;
  if (type === postTypes.TIP_REQUEST) return <QuestionTags {...bar} />;
  const { tags, postSubType } = filters;
  return (
    <FiltersExpandable
      {...bar}
      filterDefinitions={getFilterKinds(type, filters) ?? []}
      postType={type}
      postSubType={postSubType ?? undefined}
      maxPrice={getMaxPrice(user?.community?.destinationPricing, filters)}
      hoodsParams={{
        reducerStatePath: slotPath('posts', 'hoods'),
        apiQuery: {
          domain: 'posts',
          key: 'getHoodsByPosts',
          params: { postType: type, postSubType, tags: tags?.length ? tags : undefined },
        },
      }}
      screenName={screenNames.CityResults}
      isWithAllCommunities
      isWithMaxDistance
    />
  );
}
