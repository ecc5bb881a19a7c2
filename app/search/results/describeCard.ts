import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { getPostTimeText, getTranslatedPostType } from '@/components/shared/entity/texts/postTexts';
import { getThemeTagTranslation } from '@/components/shared/themes/themeLooks';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import { getFormattedDateAndTime } from '@/core/dates/formats';
import { getLocaleTimeForFeed } from '@/core/dates/relativeTime';
import type { MemberRecord } from '@/core/records/member';
import type { SearchHit } from '@/core/records/search';
import { removeAddressSuffix } from '@/core/text/addresses';
import { capitalizeFirstLetter } from '@/core/text/casing';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import type { Texts } from '@/i18n/useTexts';

type Viewer = MemberRecord | null;

const { DEAL, GIVE_TAKE, GUIDE, JOB, REAL_ESTATE, TIP_REQUEST } = postTypes;

const getFirstTagName = (texts: Texts, { tags }: SearchHit) => getThemeTagTranslation({ theme: tags?.[0] }, texts);

const getAuthor = ({ t }: Texts, name: string | undefined) => (name ? t('search.result.author', { name }) : '');

const count = ({ p }: Texts, number: number | undefined, ofWhat: string) =>
  number ? p(number, `search.result.num_of_${ofWhat}`) : '';

/** "For Rent", "Guide", "Group". */
export const getCardType = (texts: Texts, hit: SearchHit) =>
  hit.entityType === entityTypes.POST
    ? getTranslatedPostType({ postType: hit.postType, postSubType: hit.postSubType }, texts)
    : texts.t(`entity_type_to_name.${hit.entityType}`);

/** What tells the cards apart: the type of a post, the kind of anything else. */
const getKind = ({ entityType, postType }: SearchHit) => (entityType === entityTypes.POST ? postType : entityType);

/** When an event begins or something was posted. */
function getTime(texts: Texts, eventTime: string | number | undefined, user: Viewer) {
  if (!eventTime) return '';
  // The words for posts know no future: whatever is ahead would be "today".
  const isAhead = new Date(eventTime).getTime() > Date.now();
  return capitalizeFirstLetter(isAhead ? getLocaleTimeForFeed(eventTime) : getPostTimeText({ eventTime, user }, texts));
}

/** The line under the title, after what the hit is. That of a deal has inline tags. */
export function getCardDescription(texts: Texts, hit: SearchHit, viewer: Viewer): string {
  switch (getKind(hit)) {
    case entityTypes.GROUP:
      return count(texts, hit.membersCount, 'members');
    case entityTypes.PAGE:
    case entityTypes.LIST:
    case GUIDE:
      return getFirstTagName(texts, hit);
    case entityTypes.EVENT:
      return getTime(texts, hit.startTime, viewer);
    case DEAL:
      return convertOfferToTranslatedString(
        { ...hit.templateData, currencyCode: getCommunityCurrencyCode(viewer) },
        texts,
      );
    case GIVE_TAKE:
    case TIP_REQUEST:
    case JOB:
    case REAL_ESTATE:
      return getTime(texts, hit.createdAt, viewer);
    default:
      return hit.entityType === entityTypes.POST ? getAuthor(texts, hit.actor?.name) : '';
  }
}

function getWorkplace(texts: Texts, { location, templateData }: SearchHit) {
  const { company, fullAddress } = typeof location === 'object' ? location : {};
  return [getAuthor(texts, company), fullAddress ? removeAddressSuffix(fullAddress) : (templateData?.placeName ?? '')];
}

function getPrice({ templateData }: SearchHit, viewer: Viewer) {
  const price = templateData?.price ?? '';
  return price === '' ? '' : formatAmount(price, getCommunityCurrencyCode(viewer));
}

function getDetails(texts: Texts, hit: SearchHit, viewer: Viewer): string[] {
  const { postType, postSubType, tags, startTime } = hit;
  switch (getKind(hit)) {
    case entityTypes.GROUP:
      return [getFirstTagName(texts, hit)];
    case entityTypes.LIST:
      return [count(texts, hit.numOfItems, 'items')];
    case entityTypes.PAGE:
      return [count(texts, hit.followers, 'followers')];
    case entityTypes.EVENT:
      return [startTime ? getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime) : ''];
    case DEAL:
    case GUIDE:
      return [getAuthor(texts, hit.actor?.name)];
    case GIVE_TAKE:
    case REAL_ESTATE:
      return [getPrice(hit, viewer), getTranslatedPostType({ postType, postSubType, tags }, texts)];
    case JOB:
      return getWorkplace(texts, hit);
    default:
      return [];
  }
}

/** Up to two things to know before the hit is opened. */
export const getCardDetails = (texts: Texts, hit: SearchHit, viewer: Viewer) =>
  getDetails(texts, hit, viewer).filter(Boolean);

/** A question on as few lines as it takes. */
export const getQuestion = ({ description = '' }: SearchHit) =>
  description
    .split('\n')
    .map(line => line.trim())
    .filter(Boolean)
    .join(' ');
