import type { SolutionRecord } from '@/core/records/schemes';
import { navigationService } from '@/shell/navigation/navigationService';

import { handleOnPressBySolutionType } from './openSolution';

const service = {
  navigate: jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined),
  navigateToEntity: jest.spyOn(navigationService, 'navigateToEntity').mockReturnValue(undefined),
  navigateToTarget: jest.spyOn(navigationService, 'navigateToTarget').mockReturnValue(undefined),
  goBack: jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined),
};

const parent = { id: 's', name: 'First steps', solutionType: 'section' };

test.each<[Partial<SolutionRecord>, keyof typeof service, unknown[]]>([
  [{ solutionType: 'tree', id: 't' }, 'navigate', ['SolutionsResults', { id: 't' }]],
  [{ solutionType: 'tag', tagName: 'legal' }, 'navigate', ['SolutionTagResultsView', { tagName: 'legal' }]],
  [
    { solutionType: 'entity', id: 'e', entityType: 'list', entityId: 'l', parent },
    'navigateToEntity',
    [
      {
        entityType: 'list',
        params: { entityId: 'l', extraData: { 'Solution Id': 'e', 'Solution Parent Name': 'First steps' } },
      },
    ],
  ],
  [{ solutionType: 'screen', screenName: 'Experts' }, 'navigateToTarget', [{ screenName: 'Experts' }]],
  [{ solutionType: 'section' }, 'goBack', []],
])('a press on %j', (solution, method, expected) => {
  handleOnPressBySolutionType({ child: { name: 'Papers', ...solution } })();
  expect(service[method].mock.lastCall).toMatchObject(expected);
});
