import type { UserPresetRecord } from '@/core/records/member';
import { jobTypes } from '@/core/vocabulary/content';
import { notificationsEventTypes } from '@/core/vocabulary/notifications';

import { Refusal, type Route } from '../route';
import { codes, get, post, put, remove, sent, type Asked } from './asked';
import { tell } from './tell';
import type { World } from '../world';
import type { Post } from '../world/posts';

const getPresets = ({ accounts }: World, memberId: string) => accounts.presets.get(memberId) ?? [];

/** Whether an alert is about a post. */
function isMet({ filters = {} }: UserPresetRecord, { postType, postSubType, tags, communityId, templateData }: Post) {
  const kinds = templateData.workFromHome === true ? [...tags, jobTypes.WORK_FROM_HOME] : tags;
  return (
    filters.postType === postType &&
    filters.postSubType === postSubType &&
    (!filters.communityIds?.length || filters.communityIds.includes(communityId ?? '')) &&
    (!filters.tags?.length || filters.tags.some(tag => kinds.includes(tag)))
  );
}

/** Notifies the others whose alerts a new post meets. */
export function tellOfPost(world: World, written: Post) {
  for (const [memberId, presets] of world.accounts.presets) {
    const preset = presets.find(each => isMet(each, written));
    const isSameGroup = world.members.get(memberId)?.nationalityGroupId === written.nationalityGroupId;
    if (!preset || !isSameGroup || written.author.entityId === memberId) continue;
    tell(world, memberId, {
      eventType: notificationsEventTypes.ALERT,
      eventAction: 'notif',
      payload: { title: 'Your Job Alert!', text: `New: ${written.title || written.text}`, filters: preset.filters },
    });
  }
}

function findPreset({ viewer, world, params }: Asked) {
  const preset = getPresets(world, viewer.id).find(({ id }) => id === params.presetId);
  if (!preset) throw new Refusal(404, codes.notFound);
  return preset;
}

export const alertRoutes: Route[] = [
  get('/userPresets/user/me', ({ viewer, world }) => ({ data: getPresets(world, viewer.id) })),
  post('/userPresets', asked => {
    const { viewer, world } = asked;
    const preset = { ...sent<UserPresetRecord>(asked), id: world.createId() };
    world.accounts.presets.set(viewer.id, [...getPresets(world, viewer.id), preset]);
    return { data: preset };
  }),
  put('/userPresets/:presetId', asked => {
    const preset = findPreset(asked);
    return { data: Object.assign(preset, sent<UserPresetRecord>(asked), { id: preset.id }) };
  }),
  remove('/userPresets/:presetId', asked => {
    const { viewer, world } = asked;
    const deleted = findPreset(asked);
    world.accounts.presets.set(
      viewer.id,
      getPresets(world, viewer.id).filter(preset => preset !== deleted),
    );
    return { data: {} };
  }),
];
