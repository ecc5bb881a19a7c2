import { activationSubTypes } from '@/core/vocabulary/activations';
import { entityTypes, postSubTypes, postTypes, realEstateTypes } from '@/core/vocabulary/content';
import { lookupTable } from '@/core/vocabulary/tables';

type WantedPost = { postType: string; postSubType?: string; tags?: string[] };

const { GIVE_TAKE, JOB, REAL_ESTATE } = postTypes;
const { SEEKING, OFFERING } = postSubTypes;
const { RENT, SUBLET, ROOMMATES } = realEstateTypes;

const home = (postSubType: string, tag: string): WantedPost => ({ postType: REAL_ESTATE, postSubType, tags: [tag] });

/** The post that an activation asks for, by its sub-type. Others want an answer to their question. */
export const wantedPosts = lookupTable<string, WantedPost>({
  [activationSubTypes.DEAL]: { postType: postTypes.DEAL },
  [activationSubTypes.RECOMMENDATION]: { postType: postTypes.RECOMMENDATION },
  [activationSubTypes.GUIDE]: { postType: postTypes.GUIDE },
  [activationSubTypes.LIST]: { postType: entityTypes.LIST },
  [activationSubTypes.BUY]: { postType: GIVE_TAKE, postSubType: SEEKING },
  [activationSubTypes.SELL]: { postType: GIVE_TAKE, postSubType: OFFERING },
  [activationSubTypes.JOB_LOOKING]: { postType: JOB, postSubType: SEEKING },
  [activationSubTypes.JOB_OFFERING]: { postType: JOB, postSubType: OFFERING },
  [activationSubTypes.REAL_ESTATE_LOOKING_RENT]: home(SEEKING, RENT),
  [activationSubTypes.REAL_ESTATE_LOOKING_SUBLET]: home(SEEKING, SUBLET),
  [activationSubTypes.REAL_ESTATE_LOOKING_ROOMMATES]: home(SEEKING, ROOMMATES),
  [activationSubTypes.REAL_ESTATE_OFFERING_RENT]: home(OFFERING, RENT),
  [activationSubTypes.REAL_ESTATE_OFFERING_SUBLET]: home(OFFERING, SUBLET),
  [activationSubTypes.REAL_ESTATE_OFFERING_ROOMMATES]: home(OFFERING, ROOMMATES),
});
