import { entityTypes } from '@/core/vocabulary/content';

/** Who searches, and what is to be found. */
export type SupersetScope = {
  communityId?: string;
  destinationTagName?: string;
  nationalityGroupId?: string;
  /** Of the nationality group. */
  regionIds?: string[];
  /** Left out. */
  entityTypeFilter?: string;
  /** The only one kept. */
  singleEntityType?: string;
  /** Posts of these types, and nothing else. */
  showOnlyPostTypes?: string[];
  /** Of all posts, only those of these types. */
  extraPostTypes?: string[];
};

const quote = (value: string) => `"${value.replace(/["\\]/g, String.raw`\$&`)}"`;

/** An absent value stays in its clause as a word that no record has. Whatever isn't plain could break the filter. */
export const filterValue = (value = 'none') => (/^[\w-]+$/.test(value) ? value : quote(value));

const anyPostType = (types: string[]) => types.map(type => `postType: ${quote(type)}`);

/** Lets through what the member may see, is public and is not over, and of that what is asked for. */
export function buildSupersetFilter(scope: SupersetScope, now: number) {
  const { entityTypeFilter, singleEntityType, showOnlyPostTypes, extraPostTypes } = scope;
  const nationalityGroupId = filterValue(scope.nationalityGroupId);
  const near = [
    `communityId: ${filterValue(scope.communityId)}`,
    `destinationTagNames: ${filterValue(scope.destinationTagName)}`,
    `contextId: ${nationalityGroupId}`,
    `nationalityGroupId: ${nationalityGroupId}`,
    ...(scope.regionIds ?? []).map(filterValue).flatMap(id => [`regionIds: ${id}`, `contextId: ${id}`]),
  ];
  return [
    `(${near.join(' OR ')})`,
    'NOT privacyType: "1"',
    // What has no time starts before the year 1970.
    `(startTime < 0 OR startTime > ${now} OR endTime > ${now})`,
    entityTypeFilter && `NOT entityType: ${filterValue(entityTypeFilter)}`,
    singleEntityType && `entityType: ${quote(singleEntityType)}`,
    showOnlyPostTypes?.length && `(${anyPostType(showOnlyPostTypes).join(' OR ')})`,
    extraPostTypes?.length &&
      `(${[`NOT entityType: "${entityTypes.POST}"`, ...anyPostType(extraPostTypes)].join(' OR ')})`,
  ]
    .filter(Boolean)
    .join(' AND ');
}
