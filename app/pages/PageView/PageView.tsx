import { Spinner } from '@/components/kit/states/Spinner';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { WayBack } from '@/components/shared/headers/WayBack';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { getPage } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPage } from '@/store/selectors/entities';
import { analytics } from '@/telemetry/analytics';

import { ShownPage } from './ShownPage';

type Props = Pick<ScreenProps<'PageView'>, 'route'>;

/** The page of a business or an expert. */
export function PageView({ route }: Props) {
  const pageId = useNeededParam(textOf(route.params.entityId), route);
  return pageId ? <OpenedPage key={pageId} pageId={pageId} route={route} /> : null;
}

function OpenedPage({ pageId, route: { key, params } }: Props & { pageId: string }) {
  const dispatch = useAppDispatch();
  const { entity: page, reload } = useOpenedEntity({
    known: useAppSelector(state => selectPage(state, pageId)),
    isKnownWhole: true,
    load: () => dispatch(getPage({ pageId, resetData: false })),
    onOpened: ({ page: { name, affiliation = false } }) =>
      analytics.viewEvents
        .entityView({
          screenName: screenNames.PageView,
          origin: params.origin ?? params.previousScreenName,
          originType: params.originType,
          entityId: pageId,
          entityName: name,
          extraData: { ...params.extraData, affiliation },
        })
        .dispatch(),
  });
  const close = () => navigationService.goBack({ key });
  if (page) return <ShownPage page={page} params={params} onRefresh={reload} onClose={close} />;
  return (
    <>
      <Spinner center />
      <WayBack />
    </>
  );
}
