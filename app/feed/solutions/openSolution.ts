import type { SolutionRecord } from '@/core/records/schemes';
import { screenNames } from '@/core/vocabulary/routes';
import { solutionTypes } from '@/core/vocabulary/solutions';
import { navigationService } from '@/shell/navigation/navigationService';

export function getSolutionDataForAnalytics({ id, name, solutionType, parent }: SolutionRecord) {
  const isBack =
    solutionType === solutionTypes.TREE && navigationService.getPrevScreenName() === screenNames.SolutionsResults;
  return {
    'Solution Id': id,
    'Solution Name': name,
    'Solution Type': solutionType,
    ...(isBack && { 'Navigated Back From Solution Tag': true }),
    ...(parent && {
      'Solution Parent Id': parent.id,
      'Solution Parent Name': parent.name,
      'Solution Parent Type': parent.solutionType,
    }),
  };
}

type Open = (solution: SolutionRecord) => void;

type Press = {
  child: SolutionRecord;
  /** In place of opening the screen of the kind. */
  onPressTag?: Open;
  onPressTree?: Open;
  onPressEntity?: Open;
};

const openTree: Open = tree => navigationService.navigate(screenNames.SolutionsResults, tree);
const openTag: Open = tag => navigationService.navigate(screenNames.SolutionTagResultsView, tag);
const openEntity: Open = ({ entityType = '', entityId, ...solution }) =>
  navigationService.navigateToEntity({
    entityType,
    params: { entityId, extraData: getSolutionDataForAnalytics(solution) },
  });

/** Gives what a press on a solution does. */
export const handleOnPressBySolutionType =
  ({ child, onPressTag = openTag, onPressTree = openTree, onPressEntity = openEntity }: Press) =>
  () => {
    switch (child.solutionType) {
      case solutionTypes.TREE:
        return onPressTree(child);
      case solutionTypes.TAG:
        return onPressTag(child);
      case solutionTypes.ENTITY:
        return onPressEntity(child);
      case solutionTypes.SCREEN: {
        const { screenName, screenParams } = child;
        return screenName && navigationService.navigateToTarget({ screenName, screenParams });
      }
      default:
        return navigationService.goBack();
    }
  };
