import { memo, type ComponentType } from 'react';
import { shallowEqual } from 'react-redux';

import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';

import type { ListItemProps } from './types';

type Props = ListItemProps<unknown> & { Component: ComponentType<ListItemProps<unknown>>; shared?: object };

/** Screens put the shared props together anew whenever they are drawn. */
const isSame = ({ shared: before, ...row }: Props, { shared: after, ...next }: Props) =>
  shallowEqual(row, next) && shallowEqual(before, after);

/** One entry of a list. It is drawn anew only when something of its own changes. */
export const ListRow = memo(function ListRow({ Component, shared, ...item }: Props) {
  return (
    <ItemErrorBoundary boundaryName="scrollItem">
      <Component {...item} {...shared} />
    </ItemErrorBoundary>
  );
}, isSame);
