import { useTexts } from '@/i18n/useTexts';

import { ErrorStateLayout } from './ErrorStateLayout';

/** `onRefresh` tries again, or goes back. */
type Props = { onRefresh?: () => void };

type FailureProps = Props & { name: string; icon: string };

function Failure({ name, ...layout }: FailureProps) {
  const { t } = useTexts();
  return (
    <ErrorStateLayout
      {...layout}
      title={t(`error_boundaries.${name}.title`)}
      content={t(`error_boundaries.${name}.body`)}
    />
  );
}

export const ErrorConnection = (props: Props) => <Failure {...props} name="connection" icon="retry" />;
export const ErrorDefault = (props: Props) => <Failure {...props} name="default" icon="retry" />;
export const ErrorFeed = (props: Props) => <Failure {...props} name="feed" icon="retry" />;
export const ErrorMembersOnly = () => <Failure name="members_only" icon="block" />;
export const ErrorPageNotFound = () => <Failure name="not_found" icon="compass" />;
export const ErrorGoBack = (props: Props) => <Failure {...props} name="go_back" icon="back-arrow" />;
