import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';

import type { MenuRow } from '@/components/lists/listMenu/menuRecord';
import type { AttachedMedia } from '@/components/media/useMediaUpload';
import type { Save } from '@/components/shared/forms/useWayOut';
import type { PostEditorHeaderProps } from '@/components/shared/headers/postEditor/PostEditorHeader';
import type { PageEditorForm } from '@/components/shared/PageEditor';
import type { ActorRecord, MediaRecord } from '@/core/records/common';
import type { EventRecord, GroupRecord, PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import type { ChosenAddress } from '@/core/records/search';
import type { EditMode } from '@/core/vocabulary/interface';
import type { MediaType } from '@/core/vocabulary/media';

/** Where a post goes: to friends or followers, a community, a people, a region, a neighbourhood or a group. */
export type PostToOption = {
  /** The fixed targets have a number while no id is known. */
  id?: string | number;
  name?: string;
  /** What choosing this row leads to; absent for the publisher's own audience. */
  type?: string;
  entityType?: string;
  /** How the menu draws the row. */
  extraProps?: MenuRow;
};

/** Who writes: the member or one of the member's pages. */
export type Publisher = {
  id?: string;
  type?: string;
  entityType?: string;
  name?: string;
  media?: { thumbnail?: string };
  themeColor?: string;
  canPublishToNationalityGroup?: boolean;
  nationalityGroupId?: string;
  regionIds?: string[];
  community?: { id?: string; name?: string };
  /** Of a member, or of a page: "expert". */
  roles?: string[];
  /** A page of the signed-in member. */
  ownedByYou?: boolean;
  isOwner?: boolean;
  /** Those that a page serves. */
  contextCountryCode?: string[];
};

/** One attached picture or video. It has a `url` once it is online, an `err` when it won't be. */
export type EditorMediaItem = AttachedMedia;

/** The fields of one type of post. */
export type TemplateData = Record<string, unknown>;

/**
 * What is being written. Type editors read it, and change it by `updateForm` and `updateTemplateData` alone. The page
 * that a recommendation is about is described in the same form.
 */
export type PostEditorForm = Omit<PageEditorForm, 'location'> & {
  postType?: string;
  postSubType?: string;
  location?: Partial<ChosenAddress> | null;
  templateData: TemplateData;
  /** An ISO date and time; a post without one is published at once. */
  scheduledDate?: string | null;
  active: boolean;
  viewType?: string;
  rank?: string;
  page?: Partial<PageRecord> | null;
  scrapedUrlId?: string | null;
};

/** All that the member has written and chosen for a post. */
export type Draft = PostEditorForm & {
  publishAs?: Publisher | null;
  /** The publisher's own audience and countries while nothing else is chosen. */
  postIn?: PostToOption;
  contextCountryCode?: string[];
};

/** What is being edited: a post, its payload's fields among its own; or a story, or a list. */
export type EditedPost = Omit<Partial<PostRecord>, 'communityId'> &
  NonNullable<PostRecord['payload']> & {
    communityId?: string | null;
    translatedLanguage?: string | null;
    // Story: `id` is of what a new one leads to
    isStory?: boolean;
    storyEntityType?: string;
    nationalityGroupId?: string | null;
    rank?: number | string | null;
    // List
    name?: string;
    description?: string | null;
    creator?: ActorRecord;
    media?: MediaRecord | null;
    collaborative?: boolean;
    viewType?: string;
  };

/** What a type editor says to the header above it, laid over what the screen says. */
export type HeaderState = PostEditorHeaderProps & { isSubmitEnabled: boolean };

/** Merges the changes into what stands, then goes on. */
export type Update<Fields, Merged = Fields> = (changes: Partial<Fields>, then?: (merged: Merged) => void) => void;

/** What the screen asks of the type editor below it. */
export type TypeEditorHandle = {
  /** There is something to lose, and to send. */
  isSubmitEnabled: () => boolean;
  inputFocus?: () => void;
  titleInput?: { focus: () => void } | null;
  textInput?: { focus: () => void } | null;
  /** The device's back button: answers whether the editor has gone a step back by itself. */
  stepBack?: () => boolean;
};

/** What every type editor is given. */
export type TypeEditorProps = {
  ref?: Ref<TypeEditorHandle>;
  mode: EditMode;
  form: PostEditorForm;
  postData: EditedPost;
  /** Draws the screen's header, which each editor puts at its top. */
  renderHeader: (state: HeaderState) => ReactNode;
  updateForm: Update<PostEditorForm>;
  updateTemplateData: Update<TemplateData>;
  /** Numeric codes of the countries whose members see the post; an empty list is everybody. */
  contextCountryCode?: string[];
  isShowCountryPicker: boolean;
  CountryPickerComponent: ComponentType<{ themeColor?: string }>;
  /** Closes the list of post types. */
  hidePicker: () => void;
};

/** For editors whose text is searched for links, and which show what is attached. */
export type MediaEditorProps = {
  attachedMedia: readonly EditorMediaItem[];
  onAddMedia: (type: MediaType, options?: { maxFiles?: number }) => void;
  onRemoveMedia: (item: { index: number }) => void;
  /** Uploads once more what couldn't be uploaded. */
  onRetryMedia: (item: { index: number }) => void;
  /** Replaces all that is attached by something that is online, or by nothing. */
  setMedia: (item: { media?: Pick<EditorMediaItem, 'url' | 'extraInfo'> | null }) => void;
  isUploading: boolean;
  /** The second text is searched for links in place of the first. */
  onRegularInputChange: (text: string, plainText?: string) => void;
};

/** For editors that show or change where the post goes, and who writes it. */
export type ChoicesEditorProps = {
  publishAs?: Publisher | null;
  postIn: PostToOption;
  /** An option without an id stands for the publisher's own audience. */
  updatePostIn: (option: PostToOption) => void;
  toggleCommunityPicker: (isVisible: boolean) => void;
  setPostAsPickerVisibility: (isVisible: boolean) => void;
  isPostPickerHidden: boolean;
  /** The member may choose a date: a new post's, or that of a post which waits for one. */
  isScheduleSupported: boolean;
  /** Sends the form as it is after all changes made before. */
  onSubmit: () => void;
  /** For editors that save by themselves. */
  send: (save: Save) => Promise<void>;
  /** For a step after this one, which has sent the post and heard no answer. */
  noteUnanswered: () => void;
  /** Closes the screen. */
  leave: () => void;
  /** Leads back to the post that was written before it became a deal. */
  leaveDeal?: () => void;
};

/** For the editor of an answer to an activation. */
export type AnswerEditorProps = {
  headerText?: string;
  textareaPlaceholder?: string;
  isPostTypeActivationWithOnlyImage?: boolean;
};

/** What the route says to single editors. */
export type RouteEditorProps = {
  sharedEntityType?: string;
  sharedEntity?: SharedRecord;
  screenNameBeforeEditorShow?: string;
  screenParamsBeforeEditorShow?: object;
  /** Only the dates of a deal are edited. */
  isUpdateDuration?: boolean;
};

/** The post, page, group, event or list that a share post shares, as its own screen knows it. */
export type SharedRecord = Partial<
  Pick<PostRecord, 'payload' | 'link' | 'actor' | 'mentions'> &
    Pick<PageRecord, 'name' | 'about' | 'media'> &
    Pick<GroupRecord, 'description' | 'privacyType' | 'membersCount'> &
    Pick<EventRecord, 'startTime' | 'address'>
> & {
  id?: string;
  /** It has just been created, and its creator tells of it. */
  sharedOnCreation?: boolean;
};

/** All that the screen has to give; each editor names the groups that it reads. */
export type AnyEditorProps = TypeEditorProps &
  MediaEditorProps &
  ChoicesEditorProps &
  AnswerEditorProps &
  RouteEditorProps;

export type TypeEditor<Props extends TypeEditorProps = TypeEditorProps> = (props: Props) => ReactElement | null;
