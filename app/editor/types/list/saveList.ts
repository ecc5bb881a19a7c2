import { getTextWithoutMentions } from '@/components/shared/mentions/mentionUtils';
import { isArraysContainsTheSameElements, omitBy } from '@/core/collections';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { createList, updateList } from '@/store/actions/listActions';
import { createPost } from '@/store/actions/postPageActions';
import { createScheduledPost } from '@/store/actions/scheduledPostActions';
import type { AppThunk } from '@/store/thunk';

import type { ChoicesEditorProps, EditorMediaItem, TypeEditorProps } from '../../contract';
import { publisherKind } from '../../postTo/postToValues';

type Written = Pick<TypeEditorProps, 'form' | 'postData' | 'contextCountryCode'> &
  Pick<ChoicesEditorProps, 'publishAs' | 'postIn'> & { cover?: EditorMediaItem };

export const isCollaborative = ({ templateData }: TypeEditorProps['form']) => templateData.collaborative !== false;

/** Creates the list, and tells of it by a post. Gives the list's id. */
export const createWrittenList =
  ({ form, cover, publishAs, postIn, contextCountryCode }: Written): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const contextId = String(postIn.id ?? publishAs?.id);
    const contextType = postIn.entityType ?? publisherKind(publishAs);
    const list = await dispatch(
      createList({
        list: {
          contextId,
          contextType,
          name: form.title,
          // Names that it has from a post are words here.
          description: getTextWithoutMentions(form.text ?? '', getState().mentions.mentionsList),
          collaborative: isCollaborative(form),
          mediaUrl: cover?.url,
          extraMediaInfo: cover?.extraInfo,
          publisherId: publishAs?.id,
          publisherType: publisherKind(publishAs),
          tags: form.tags ?? [],
          viewType: form.viewType,
          contextCountryCode,
          ...(contextType === entityTypes.REGION && { regionIds: [contextId] }),
        },
      }),
    );
    const { scheduledDate } = form;
    const data = {
      text: list.description,
      title: list.name,
      tags: list.tags,
      postType: postTypes.SHARE,
      contextId: list.context?.id,
      contextType: list.context?.type,
      templateData: { entityCreation: true },
      sharedEntityType: entityTypes.LIST,
      sharedEntityId: list.id,
      publisherId: list.creator?.id,
      publisherType: list.creator?.type,
      scheduledDate,
      contextCountryCode,
    };
    // The list is there, with its post or without; the failure is reported where it happens.
    void dispatch(scheduledDate ? createScheduledPost({ data }) : createPost({ data })).catch(() => undefined);
    return list.id;
  };

const isListChanged = (now?: readonly string[] | null, before?: readonly string[] | null) =>
  !isArraysContainsTheSameElements(now ?? [], before ?? []);

/** Sends what has changed of a list. */
export const saveWrittenList =
  ({ form, postData: before, cover, contextCountryCode }: Written): AppThunk<Promise<void>> =>
  dispatch => {
    const collaborative = isCollaborative(form);
    const hasNewCover = cover?.url !== before.media?.url;
    const delta = {
      mediaUrl: hasNewCover ? cover?.url : undefined,
      extraMediaInfo: hasNewCover ? cover?.extraInfo : undefined,
      name: form.title === before.name ? undefined : form.title,
      description: form.text === before.description ? undefined : form.text,
      tags: isListChanged(form.tags, before.tags) ? form.tags : undefined,
      viewType: form.viewType,
      contextCountryCode: isListChanged(contextCountryCode, before.contextCountryCode) ? contextCountryCode : undefined,
      collaborative: collaborative === before.collaborative ? undefined : collaborative,
    };
    return dispatch(updateList({ listId: before.id ?? '', delta: omitBy(delta, value => value === undefined) }));
  };
