import { Header } from '@/components/shared/headers/Header';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { textOf } from '@/shell/navigation/screenProps';

import { flat } from './routeHeaders';
import { screenStatics } from './screenStatics';
import { getParams, withHeader } from './stackOptions';

const boardsWithHeader: readonly unknown[] = [
  entityTypes.EVENT,
  postTypes.JOB,
  postTypes.REAL_ESTATE,
  postTypes.GIVE_TAKE,
  postTypes.DEAL,
  postTypes.TIP_REQUEST,
  postTypes.ACTIVATION,
];

function renderCreateButton(postType: string | undefined) {
  const { handleCreationButtonPressed, renderHeaderCreateButton } = screenStatics.CityResults;
  return renderHeaderCreateButton({ postType, onPress: handleCreationButtonPressed({ postType }) });
}

/** The deals tab's own board. */
export const dealsTabHeader = withHeader(({ postType, showButton }) => (
  <Header
    {...flat}
    boardType={textOf(postType)}
    rightComponent={showButton ? renderCreateButton(textOf(postType)) : undefined}
  />
));

const boardHeader = withHeader(({ postType, entityType, showButton, headerTitle }, t) => {
  const type = textOf(postType);
  const title = type === postTypes.ACTIVATION ? (textOf(headerTitle) ?? t(`city.page_headers.${type}`)) : undefined;
  return (
    <Header
      {...flat}
      hasBackButton
      boardType={type ?? textOf(entityType)}
      title={title}
      rightComponent={showButton && !title ? renderCreateButton(type) : undefined}
    />
  );
});

/** Boards that draw a header of their own get none here. */
export function boardOptions({ route }: { route: { params?: object } }) {
  const { postType, entityType } = getParams(route);
  return boardsWithHeader.includes(postType ?? entityType) ? boardHeader : {};
}
