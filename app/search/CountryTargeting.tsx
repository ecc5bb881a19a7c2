import type { ComponentProps } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { CountryPicker, type CountryResult } from '@/components/shared/CountryPicker';
import { useSlideUpModal } from '@/components/shared/useSlideUpModal';
import { compact } from '@/core/collections';
import { isBoundlessEnabled } from '@/core/communityFeatures';

import { CountrySearchModalContent } from './CountrySearchModalContent';

type CountryCode = number | string;

type Publisher = ComponentProps<typeof CountryPicker>['publishAs'] & { contextCountryCode?: readonly CountryCode[] };

type Props = Pick<ComponentProps<typeof CountryPicker>, 'forceLTR' | 'style'> & {
  /** ISO 3166-1 numeric codes, as a record has them; empty where members from everywhere are meant. */
  countries?: readonly CountryCode[] | null;
  onChange: (countries: number[]) => void;
  /** Its country comes before the member's own. */
  publishAs?: Publisher | null;
};

/** Limits what is being written to members from one country, in communities where members come from several. */
export function CountryTargeting({ countries, onChange, publishAs, ...look }: Props) {
  const user = useUser();
  const { showModal, hideModal } = useSlideUpModal();
  if (!isBoundlessEnabled(user?.nationalityGroup)) return null;

  const toggle = () => {
    const own = publishAs?.contextCountryCode?.[0] ?? user?.journey?.originCountry?.countryCode;
    onChange(countries?.length ? [] : compact([own]).map(Number));
  };
  const search = ({ onSelectResult }: { onSelectResult: (result: CountryResult) => void }) =>
    showModal({
      type: 'country',
      content: <CountrySearchModalContent onClose={hideModal} onSelectResult={onSelectResult} />,
    });
  return (
    <CountryPicker
      {...look}
      contextCountryCode={countries?.map(Number)}
      publishAs={publishAs ?? undefined}
      onChange={toggle}
      onPressChangeCountry={search}
      changeCountryCode={country => onChange([country])}
    />
  );
}
