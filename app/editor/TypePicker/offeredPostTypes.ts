import { shouldRestrictPostTypes } from '@/core/roles';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { restrictedCreationPostTypes } from '@/shell/navigation/appConstants';
import { selectCanViewDeals } from '@/store/selectors/dealVisibility';
import type { StoreState } from '@/store/state';

import type { PostToOption, Publisher } from '../contract';
import { publisherKind } from '../postTo/postToValues';

const { STATUS_UPDATE, NEWS, DEAL, TIP_REQUEST, RECOMMENDATION, JOB, REAL_ESTATE, GIVE_TAKE, GUIDE } = postTypes;
const { EVENT, LIST } = entityTypes;

const inEvents = [STATUS_UPDATE, NEWS, DEAL, TIP_REQUEST, RECOMMENDATION, LIST, GUIDE];
const elsewhere = [
  ...[STATUS_UPDATE, NEWS, DEAL, TIP_REQUEST, RECOMMENDATION],
  ...[JOB, EVENT, REAL_ESTATE, GIVE_TAKE, GUIDE, LIST],
];

export type Offer = {
  publishAs?: Publisher | null;
  postIn: PostToOption;
  /** In place of the usual types: a group allows some of its own. */
  customPostTypesList?: readonly string[];
  /** What the editor was opened with; there is always a way back to it. */
  openedType?: string;
};

/** What the member may write there, under the chosen name. */
export function getOfferedPostTypes(state: StoreState, { publishAs, postIn, customPostTypesList, openedType }: Offer) {
  const usual: readonly string[] = postIn.entityType === EVENT ? inEvents : elsewhere;
  const publisher = { ...publishAs, type: publisherKind(publishAs) };
  const isRestricted = shouldRestrictPostTypes(state.auth.user, publisher);
  const offered = (customPostTypesList ?? usual)
    .filter(type => type !== DEAL || selectCanViewDeals(state))
    .filter(type => !isRestricted || !restrictedCreationPostTypes.includes(type));
  return openedType && !offered.includes(openedType) ? [openedType, ...offered] : offered;
}
