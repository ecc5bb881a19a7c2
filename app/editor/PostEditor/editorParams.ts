import type { MentionRecord } from '@/core/records/comment';
import type { ActivationRecord, PostPayload } from '@/core/records/post';
import type { EditMode } from '@/core/vocabulary/interface';

import type { EditedPost, PostToOption, Publisher, RouteEditorProps, TemplateData } from '../contract';

/** A value that the form may start with stands in any of four places: see `readStart`. */
type StartValues = Omit<EditedPost, 'tags' | 'templateData' | 'mentions' | 'sharedEntity'> & {
  tags?: string[] | string;
  mentions?: MentionRecord[];
  templateData?: TemplateData;
  mediaUrl?: string;
  publishAs?: Publisher;
  editorFeatures?: string[];
  editorAdditionalProps?: Pick<RouteEditorProps, 'isUpdateDuration'>;
  /** The question or proposal that the post answers. */
  activation?: ActivationRecord;
};

/** An activation gives its question and what the answer's field says while it is empty. */
type Question = { activationId?: string; headerText?: string; bodyText?: string };

/** What screens open the editor with. A post, story or list that is edited is `postData`. */
export type PostEditorParams = StartValues &
  RouteEditorProps & {
    mode?: EditMode;
    /** "list" when `postData` is a list. */
    type?: string;
    postData?: StartValues & Question & { payload?: StartValues & PostPayload };
    payload?: StartValues;
    isPickerHidden?: boolean;
    /** Where the post goes; "contextEntityType" and the like say the same. */
    contextType?: string;
    contextId?: string;
    contextName?: string;
    contextEntityType?: string;
    contextEntityId?: string;
    contextEntityName?: string;
    customPostTypesList?: string[];
    additionalContexts?: PostToOption[];
    onCreated?: (postId: string) => void;
    /** Opens what has been written. */
    navigateToPostPage?: boolean;
    /** Where the editor was opened, which decides where a share leads back to. */
    origin?: string;
    activeHomeTab?: string;
    activeSubTab?: string;
    /** Whom statistics name as the author. */
    actorId?: string;
    actorName?: string;
    actorType?: string;
    actorThumbnail?: string | null;
    previousScreenName?: string;
    previousScreenParams?: object;
  };

/** Callers hand over a post, an entity or single values: what the post's payload says counts first. */
export function readStart<Name extends keyof StartValues>(
  { postData, payload, ...params }: PostEditorParams,
  name: Name,
): StartValues[Name] {
  const places: (StartValues | undefined)[] = [postData?.payload, postData, params, payload];
  return places.map(place => place?.[name]).find(Boolean);
}
