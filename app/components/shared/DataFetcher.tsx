import { useEffect, useState, type ComponentType } from 'react';

import { Spinner } from '@/components/kit/states/Spinner';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery, type QueryDescriptor } from '@/store/requests/apiQuery';

type RouteParams = { preventFetching?: boolean; dataFetcherParams?: object };
type OwnProps = { route: { params: object } };
type Fetching<Props> = ComponentType<Props & { data?: unknown }> & { apiQueryParams: QueryDescriptor };

/** Runs the screen's own query once, and draws the screen with the answer as `data`. */
export const DataFetcher = <Props extends OwnProps>(Component: Fetching<Props>) =>
  function DataFetchingScreen(props: Props) {
    const dispatch = useAppDispatch();
    const { preventFetching, dataFetcherParams }: RouteParams = props.route.params;
    const [answer, setAnswer] = useState<{ data?: unknown; error?: unknown } | undefined>(
      preventFetching ? {} : undefined,
    );

    useEffect(() => {
      if (answer) return;
      const { apiQueryParams } = Component;
      const params = { ...apiQueryParams.params, ...dataFetcherParams };
      dispatch(apiQuery({ query: Object.assign({}, apiQueryParams, { params }) })).then(
        response => setAnswer({ data: response.data.data }),
        (error: unknown) => setAnswer({ error }),
      );
      // eslint-disable-next-line react-hooks/exhaustive-deps -- once, with what the screen was opened with
    }, []);

    // The error page of the screen's boundary offers to try again.
    if (answer?.error) throw answer.error;
    return answer ? <Component {...props} data={answer.data} /> : <Spinner center />;
  };
