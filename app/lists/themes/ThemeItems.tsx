import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { ThemeEntityItem } from '@/components/shared/entity/saved/ThemeEntityItem';
import { entityTypes } from '@/core/vocabulary/content';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { themeItemsPath } from '@/store/slots/paths';

/** What a collection can be narrowed to, by the kinds of things; "default" is all of them. */
export const feedOptions = ['default', entityTypes.EVENT] as const;

/** The kind to ask for; all kinds are asked for by naming none. */
export const getEntityTypes = (option: (typeof feedOptions)[number] = 'default') =>
  option === 'default' ? undefined : [option];

type Props = {
  reducerStatePath: ReturnType<typeof themeItemsPath>;
  apiQuery: QueryDescriptor;
  renewsOnReturn?: boolean;
  /** Scrolls with the things. */
  header: ReactNode;
  emptyTexts: { headerText: string; bodyText: string };
  onScroll?: ScrollViewProps['onScroll'];
};

/** The things of one collection. */
export const ThemeItems = ({ header, emptyTexts, ...list }: Props) => (
  <InfiniteScroll
    {...list}
    normalizedSchema="MIXED_TYPE_ENTITIES"
    ListItemComponent={ThemeEntityItem}
    ListHeaderComponent={header}
    ListEmptyComponent={<GenericListEmptyState type="theme" {...emptyTexts} />}
    ListLoadingComponent={<EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />}
    ListErrorComponent={ErrorDefault}
  />
);
