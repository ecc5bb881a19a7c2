import { i18n } from '@/i18n/i18n';

import { ErrorStateLayout } from './ErrorStateLayout';

/** `onRefresh` tries again, or goes back. */
type Props = { onRefresh?: () => void };

const textsOf = (name: string) => ({
  title: i18n.t(`error_boundaries.${name}.title`),
  content: i18n.t(`error_boundaries.${name}.body`),
});

export const ErrorConnection = ({ onRefresh }: Props) => (
  <ErrorStateLayout icon="retry" {...textsOf('connection')} onRefresh={onRefresh} />
);

export const ErrorDefault = ({ onRefresh }: Props) => (
  <ErrorStateLayout icon="retry" {...textsOf('default')} onRefresh={onRefresh} />
);

export const ErrorFeed = ({ onRefresh }: Props) => (
  <ErrorStateLayout icon="retry" {...textsOf('feed')} onRefresh={onRefresh} />
);

export const ErrorMembersOnly = () => <ErrorStateLayout icon="block" {...textsOf('members_only')} />;

export const ErrorPageNotFound = () => <ErrorStateLayout icon="compass" {...textsOf('not_found')} />;

export const ErrorGoBack = ({ onRefresh }: Props) => (
  <ErrorStateLayout icon="back-arrow" {...textsOf('go_back')} onRefresh={onRefresh} />
);
