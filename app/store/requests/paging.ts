import { apiDefaults } from '@/core/tokens/apiDefaults';

import { number, withDefault } from './fields';

const { startPage, perPage } = apiDefaults.pagination;

export const pagingBy = (perPageDefault: number) => ({
  page: withDefault(number, startPage),
  perPage: withDefault(number, perPageDefault),
});

/** Of every list, unless it names another size. */
export const paging = pagingBy(perPage);
