import { activationSubTypes } from './activations';
import { componentNamesForAnalytics } from './analytics';
import { entityTypes } from './content';
import { orientationTypes } from './device';
import { communityRoleTypes, destinationPartitionLevel, referrerStatus, settingsSectionsTypes } from './members';
import { shareTypes } from './sharing';

// The server, stored records or the catalogs know these by their odd spelling.
test.each([
  [referrerStatus.ELIGIBLE, 'eligble'],
  [referrerStatus.NOT_ELIGIBLE, 'not_eligble'],
  [communityRoleTypes.INSIDER, 'insiders'],
  [settingsSectionsTypes.PRIVACY, 'Leagal & Privacy'],
  [orientationTypes.PORTRAIT_UPSIDE_DOWN, 'PORTRAITUPSIDEDOWN'],
  [entityTypes.LIST_ITEM, 'listitem'],
  [activationSubTypes.LIST_ITEM, 'listItem'],
  [componentNamesForAnalytics.LIST_ITEM, 'list item'],
  [entityTypes.NEIGHBORHOOD, 'neighborhood'],
  [destinationPartitionLevel.NEIGHBOURHOOD, 'neighbourhood'],
  [shareTypes.LINK, 'copy link'],
])('"%s" keeps its spelling', (value, spelling) => {
  expect(value).toBe(spelling);
});
