import type { ComponentProps } from 'react';

import { Header } from '@/components/shared/headers/Header';
import { textOf } from '@/shell/navigation/screenProps';

import { withHeader } from './stackOptions';

type HeaderProps = ComponentProps<typeof Header>;

export const flat = { withShadow: false, withBorderBottom: false } satisfies HeaderProps;

/** A back button and a title from the catalog. */
export const titled = (titleKey: string, props?: HeaderProps) =>
  withHeader((_params, t) => <Header hasBackButton title={t(titleKey)} {...props} />);

/** A back button alone. */
export const untitled = (props?: HeaderProps) => withHeader(() => <Header hasBackButton isHideSearch {...props} />);

export const addressSearch = withHeader(({ testId }) => (
  <Header searchMode searchAddressMode testId={textOf(testId)} />
));
