import type { ComponentProps } from 'react';

import { Header } from '@/components/shared/headers/Header';
import { i18n } from '@/i18n/i18n';
import { textOf } from '@/shell/navigation/screenProps';

import { withHeader } from './stackOptions';

type HeaderProps = ComponentProps<typeof Header>;

export const flat = { withShadow: false, withBorderBottom: false } satisfies HeaderProps;

/** A back button and a title from the catalog, in the language of the moment. */
export const titled = (titleKey: string, props?: HeaderProps) =>
  withHeader(() => <Header hasBackButton title={i18n.t(titleKey)} {...props} />);

/** A back button alone. */
export const untitled = (props?: HeaderProps) => withHeader(() => <Header hasBackButton isHideSearch {...props} />);

export const addressSearch = withHeader(({ testId }) => (
  <Header searchMode searchAddressMode testId={textOf(testId)} />
));
