import type { UserRecord } from '@/core/records/member';
import type { PostRecord } from '@/core/records/post';

/** What analytics are told of a deal that a member uses. */
export const describeDeal = ({ id, communityId, tags, payload }: PostRecord, member?: UserRecord | null) => ({
  dealId: id,
  dealName: payload?.title ?? undefined,
  dealCategories: tags,
  communityId,
  nationalityGroupId: member?.nationalityGroup?.id,
  pageId: payload?.pageId,
  pageName: payload?.page?.name,
  redeemType: payload?.templateData?.redeemType,
});
