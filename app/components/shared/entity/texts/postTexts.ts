import { getDaysDifference } from '@/core/dates/calendar';
import { translateDateTimeAMPM } from '@/core/dates/formats';
import type { DateValue } from '@/core/dates/formatter';
import { getLocaleTimeForFeed } from '@/core/dates/relativeTime';
import type { MemberRecord } from '@/core/records/member';
import { isolateName } from '@/core/text/direction';
import { postSubTypes, postTypes } from '@/core/vocabulary/content';
import type { Texts } from '@/i18n/useTexts';

type PostTime = {
  eventTime?: DateValue;
  /** Of a post that isn't published yet. */
  scheduledDate?: DateValue;
  /** The signed-in member, whose community may show the hour of today's posts. */
  user?: Pick<MemberRecord, 'nationalityGroup'> | null;
};

/** How old a post is. Components ask `usePostTime`. */
export function getPostTimeText(
  { eventTime, scheduledDate, user }: PostTime,
  { t, p }: Texts,
  now: DateValue = Date.now(),
) {
  if (scheduledDate) {
    const date = isolateName(translateDateTimeAMPM(scheduledDate), t('posts.header.today'));
    return t('posts.header.scheduled_to', { scheduledDate: date });
  }
  const days = getDaysDifference(eventTime ?? now, now);
  if (days < 1 && !user?.nationalityGroup?.featureFlags?.showPublishTime) return t('posts.header.today');
  if (days < 1 || days >= 28) return getLocaleTimeForFeed(eventTime, now);
  return days < 7 ? p(days, 'posts.header.days', { days }) : p(Math.ceil(days / 7), 'posts.header.weeks');
}

type PostKind = { postType?: string; postSubType?: string | null; tags?: readonly string[] | null };

/** What a post is, as the title above it: "For Rent", "Questions". */
export function getTranslatedPostType({ postType, postSubType, tags }: PostKind, { t }: Texts) {
  const [tag] = tags ?? [];
  const ofType = `postTypes.${postType}`;
  const ofSubType = `${ofType}.${postSubType}`;
  const general = { scope: `${ofType}.generic_header` };
  switch (postType) {
    case postTypes.JOB:
      return t(ofSubType);
    case postTypes.GIVE_TAKE:
      // Who looks for something has one title, whatever the tag.
      if (postSubType === postSubTypes.SEEKING) return t(ofSubType);
      return t(tag ? `${ofSubType}.${tag}` : general.scope, { defaults: [general] });
    case postTypes.REAL_ESTATE:
      return t(tag ? `${ofSubType}.${tag}` : general.scope, { defaults: [general] });
    default:
      return t(`postTypes.titles.${postType}`);
  }
}

/** What one post is, in a word: "Question". The carousels have a name for most types, the editor for all. */
export const getPostTypeName = (postType: string, { t }: Texts) =>
  t(`carousels.post_type_names.${postType}`, {
    defaults: [{ scope: `post_editor.post_type_definitions.${postType}.text` }],
  });
