import { animationAssets } from '@/core/animationAssets';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { lookupTable } from '@/core/vocabulary/tables';
import type { AnimationDocument } from '@/platform/animation/types';

type Tab = {
  /** The label's key below "tab_names". */
  label: string;
  animation: AnimationDocument;
  icon: { height: number; width: number };
  /** Points by which the icon stands above its place. */
  raised: number;
  /** The icon lies on a disc that rises out of the bar. */
  onDisc?: boolean;
};

const { customTab } = animationAssets;

/** The tabs that have a button, by their route. */
export const tabs = lookupTable<string, Tab>({
  [screenGroupNames.HOME_TAB]: { label: 'home', animation: customTab.home, icon: { height: 29, width: 31 }, raised: 3 },
  [screenGroupNames.PEOPLE_TAB]: {
    label: 'people',
    animation: customTab.people,
    icon: { height: 28, width: 22 },
    raised: 3,
  },
  [screenGroupNames.SOLUTIONS]: {
    label: 'solutions',
    animation: customTab.solutions,
    icon: { height: 33, width: 33 },
    raised: 12,
    onDisc: true,
  },
  [screenGroupNames.GROUPS_TAB]: {
    label: 'groups',
    animation: customTab.groups,
    icon: { height: 29, width: 32 },
    raised: 4,
  },
  [screenGroupNames.DEALS]: { label: 'deals', animation: customTab.deals, icon: { height: 29, width: 32 }, raised: 4 },
  [screenGroupNames.NOTIFICATIONS]: {
    label: 'activity',
    animation: customTab.activity,
    icon: { height: 29, width: 23 },
    raised: 3,
  },
});
