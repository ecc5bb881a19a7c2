import type { ProfileRecord } from '@/core/records/member';
import { relationshipType } from '@/core/vocabulary/members';
import { getAge } from '@/i18n/timesSince';
import type { Texts } from '@/i18n/useTexts';
import { pluralTranslateWithZero } from '@/store/normalisation/pluralTranslateWithZero';

// What a profile says of a member, in words; the empty text where nothing is known.

type Details = Pick<ProfileRecord, 'birthday' | 'relationship' | 'numOfKids' | 'workDetails'>;

export const describeAge = ({ birthday }: Details, texts: Pick<Texts, 'p'>) => getAge(birthday, texts);

/** "Married +2", with the number of children. */
export function describeRelationship({ relationship, numOfKids }: Details, texts: Pick<Texts, 't'>) {
  const isKnown = typeof relationship === 'number' && relationship < relationshipType.UNKNOWN;
  return isKnown ? pluralTranslateWithZero(numOfKids ?? 0, `profile.profile_relationship.${relationship}`, texts) : '';
}

export function describeWork({ workDetails }: Details, { t }: Pick<Texts, 't'>) {
  const { title, place } = workDetails ?? {};
  return title && place ? t('profile.view.workplace', { title, place }) : title || place || '';
}
