import { Fragment, useState, type ReactNode } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectCommunity } from '@/store/selectors/member';

type Props = { children: ReactNode };

function CommunityScreen({ children }: Props) {
  const id = useAppSelector(selectCommunity)?.id;
  const [home, setHome] = useState({ id, moves: 0 });
  // It is unknown while the member signs out, and for a moment after a sign-up.
  if (id && id !== home.id) setHome({ id, moves: home.id ? home.moves + 1 : 0 });
  return <Fragment key={home.moves}>{children}</Fragment>;
}

/** A tab's first screen never closes. One that is all about the community begins anew when the member has moved. */
export const ofCommunity = <Route extends object>(route: Route) => ({
  ...route,
  layout: ({ children }: Props) => <CommunityScreen>{children}</CommunityScreen>,
});
