import { useEffect, useState } from 'react';

import { useUserNationalityGroupId } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import type { UserPresetRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { boardTypeColors } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

import { summarize } from './alertDraft';

type Props = { postType: string };

/** Invites to make an alert. */
export function AlertOffer({ postType }: Props) {
  const { t } = useTexts();
  return (
    <>
      <Text bold size={16} lineHeight={20} color={boardTypeColors[postType]}>
        {t(`alert.${postType}.title`)}
      </Text>
      <Text size={14} lineHeight={18} color={vardumColors.b60}>
        {t(`alert.${postType}.description`)}
      </Text>
    </>
  );
}

/** How many posts there are now that the alert would tell of. */
function useCount({ filters = {} }: UserPresetRecord) {
  const dispatch = useAppDispatch();
  const nationalityGroupId = useUserNationalityGroupId();
  const [count, setCount] = useState(0);
  useEffect(() => {
    let isAsked = true;
    const { postType, postSubType, tags, communityIds } = filters;
    const place = { communityId: communityIds?.[0], nationalityGroupId, nationalOnly: false };
    const params = { postType, postSubType, tags, ...place, active: true };
    dispatch(apiQuery({ query: { domain: 'posts', key: 'getPosts', params } })).then(
      ({ data }) => isAsked && setCount(data.totalCount ?? 0),
      // The number stays as it was; the failure has been reported.
      () => {},
    );
    return () => {
      isAsked = false;
    };
  }, [dispatch, filters, nationalityGroupId]);
  return count;
}

/** What the member's alert is about. */
export function AlertSummary({ alert, postType }: Props & { alert: UserPresetRecord }) {
  const texts = useTexts();
  const { t } = texts;
  const count = useCount(alert);
  const { communities, tags = [] } = alert.filters ?? {};
  const location = communities?.[0]?.cityName;
  const categories = tags.map(tag => getTagName(texts, tag, { postType }));
  const everything = location ? t(`alert.${postType}.all`, { location }) : t(`alert.${postType}.name.other`);
  return (
    <>
      <Text bold size={16} lineHeight={20} numberOfLines={2} color={vardumColors.b30}>
        {categories.length > 0 ? summarize(categories, t('filters.more')) : everything}
      </Text>
      {Boolean(location) && categories.length > 0 && (
        <Text size={14} lineHeight={18} numberOfLines={1} color={vardumColors.b60}>
          {location}
        </Text>
      )}
      {count > 0 && (
        <Text size={14} lineHeight={18} color={boardTypeColors[postType]}>
          {t(`alert.${postType}.counter`, { count })}
        </Text>
      )}
    </>
  );
}
