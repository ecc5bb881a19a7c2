import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { SearchAddress } from './SearchAddress';

/** The list as a screen of its own, under the header that searches. It closes with a choice. */
export function SearchAddressScreen({ route }: ScreenProps<'SearchAddress'>) {
  const { onAddressChosen } = route.params;
  // By the key: a member who has gone back meanwhile must not leave the next screen too.
  const close = () => navigationService.goBack({ key: route.key });
  // Any link can open the screen, but hands over texts alone.
  if (typeof onAddressChosen !== 'function') return <SearchAddress onAddressChosen={close} />;
  return <SearchAddress {...route.params} onAddressChosen={onAddressChosen} onDone={close} />;
}
