import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { DetailLine } from './DetailLine';

/** How large a home is. */
export function RoomsLine({ size, rooms }: { size?: string | number; rooms?: number }) {
  const { t, p } = useTexts();
  const isImperial = useAppSelector(selectNationalityGroup)?.destinationUseImperialSystem;
  if (!size && !rooms) return null;
  const unit = t(`shared.${isImperial ? 'imperial_units' : 'metric_units'}.smallArea`);
  const facts = [size && t('posts.real_estate.size', { size, unit }), rooms && p(rooms, 'posts.real_estate.rooms')];
  return <DetailLine iconName="building">{facts.filter(Boolean).join(' · ')}</DetailLine>;
}
