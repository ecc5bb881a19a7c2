import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { PostBreadcrumbs } from './PostBreadcrumbs';
import { PostContentMetaTitle } from './PostContentMetaTitle';
import { getPostMeta, type PostKind } from './postMeta';

type Props = PostKind & {
  price?: number | string | null;
  /** A press opens the board of such posts. Off, it goes to the card. */
  isLinkable?: boolean;
  isBreadcrumbsShown?: boolean;
  withMarginTop?: boolean;
  originType?: string;
  style?: StyleProp<ViewStyle>;
};

/** Says above a title what kind of post or entity it is: "Offering Job", "€980 · For Rent". Some kinds need no words. */
export function PostContentMeta({
  price,
  isLinkable = true,
  isBreadcrumbsShown = false,
  withMarginTop = true,
  originType,
  style,
  ...kind
}: Props) {
  const currencyCode = useAppSelector(selectCurrencyCode);
  const meta = getPostMeta(kind, useTexts());
  if (!meta) return null;

  const { title, isBold, isPriced, open } = meta;
  const line = (
    <PostContentMetaTitle
      title={title}
      prefixTitle={isPriced && price ? formatAmount(price, currencyCode) : undefined}
      bold={isBold}
      contentType={kind.contentType}
      withMarginTop={withMarginTop}
    />
  );
  return (
    <View style={style}>
      {isLinkable ? (
        // Without a board to open it still keeps the press from the card.
        <Touchable role={open && 'link'} activeOpacity={1} onPress={open}>
          {line}
        </Touchable>
      ) : (
        line
      )}
      {isBreadcrumbsShown && <PostBreadcrumbs meta={meta} type={kind.contentType} originType={originType} />}
    </View>
  );
}
