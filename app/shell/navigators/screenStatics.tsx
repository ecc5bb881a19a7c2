import type { ReactNode } from 'react';

type Board = { postType?: unknown };

/**
 * What screens put into the headers that navigators draw for them. Each stands beside its screen, in a module small
 * enough to load with the navigators. None of these screens is built yet, so the headers go without their buttons.
 */
export const screenStatics = {
  CityResults: {
    /** Undefined for a board on which members can't post. */
    handleCreationButtonPressed: (_board: Board): (() => void) | undefined => undefined,
    renderHeaderCreateButton: (_button: Board & { onPress?: () => void }): ReactNode => null,
  },
  Events: { renderHeaderCreateButton: (): ReactNode => null },
  ProfileGroupsList: { renderCreateButton: (): ReactNode => null },
  ProfilePagesList: { renderCreateButton: (): ReactNode => null },
};
