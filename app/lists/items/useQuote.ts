import type { ListItemRecord, TransferQuote } from '@/core/records/community';
import { useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

export type ShownQuote = TransferQuote & { isLoading: boolean };

/** What the provider behind an item offers for the amount that the member has entered. Without an offer there is none. */
export function useQuote({ listId, page }: ListItemRecord, formType?: string): ShownQuote | undefined {
  const provider = formType && page?.serviceType;
  const slot = useAppSelector(state => (provider ? selectList(state, listId)?.quotes : undefined));
  const quote = provider ? slot?.data?.[provider] : undefined;
  if (!slot || quote?.error) return undefined;
  return { ...quote, isLoading: slot.loading };
}
