import { DetailLine } from '@/components/shared/entity/compact/DetailLine';
import { prefixWebsite } from '@/core/text/urls';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

/** A web address, as a member or a page has written it. */
export const UrlRow = ({ url }: { url: string }) => (
  <DetailLine
    iconName="link"
    onPress={() => navigationService.navigate(screenNames.WebView, { url: prefixWebsite(url) })}>
    {url}
  </DetailLine>
);
