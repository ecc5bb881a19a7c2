import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { flat, type DescribeHeader } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

const boardsWithHeader: readonly unknown[] = [
  entityTypes.EVENT,
  postTypes.JOB,
  postTypes.REAL_ESTATE,
  postTypes.GIVE_TAKE,
  postTypes.DEAL,
  postTypes.TIP_REQUEST,
  postTypes.ACTIVATION,
];

export const hasBoardHeader = (type: unknown) => boardsWithHeader.includes(type);

/** Boards that draw a header of their own get none here. The deals tab is a board too, with nothing to go back to. */
export const boardHeader: DescribeHeader = ({ name, params: { postType, entityType, headerTitle } }, t) => {
  if (!hasBoardHeader(postType ?? entityType)) return undefined;
  const type = textOf(postType);
  return {
    ...flat,
    hasBackButton: name !== 'Deals',
    boardType: type ?? textOf(entityType),
    title: type === postTypes.ACTIVATION ? (textOf(headerTitle) ?? t(`city.page_headers.${type}`)) : undefined,
  };
};
