import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';

import type { PickedMedia } from '@/components/media/pickedMedia';
import type { PostRecord } from '@/core/records/post';
import type { MediaType, UploadState } from '@/core/vocabulary/content';
import type { EditMode } from '@/core/vocabulary/interactions';

/** What the address search hands back. */
export type ChosenAddress = { value?: string; googlePlaceId?: string; id?: string };

/** Where a post goes: to friends or followers, a community, a people, a region, a neighbourhood or a group. */
export type PostToOption = {
  /** The fixed targets have a number while no id is known. */
  id?: string | number;
  name?: string;
  /** What choosing this row leads to; absent for the publisher's own audience. */
  type?: string;
  entityType?: string;
  extraProps?: { icon?: { name: string; weight?: string; size?: number }; withBorder?: boolean };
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
};

/** One attached picture or video. It has a `url` once it is online, an `err` when it won't be. */
export type EditorMediaItem = {
  type: MediaType;
  localUri?: string;
  remoteUri?: string;
  fileName?: string;
  uploadId?: string;
  extraInfo?: PickedMedia['extraInfo'];
  url?: string;
  err?: UploadState;
  /** Of a picture that the edited post has already. */
  id?: string;
};

/** The fields of one type of post. They stay when the member changes the type. */
export type TemplateData = Record<string, unknown>;

/** What is being written. Type editors read it, and change it by `updateForm` and `updateTemplateData` alone. */
export type PostEditorForm = {
  postType?: string;
  postSubType?: string;
  title?: string | null;
  /** Plain text as the text area gives it, or markup where the rich-text field is shown. */
  text?: string | null;
  location?: ChosenAddress | null;
  tags?: string[] | null;
  templateData: TemplateData;
  mediaUrl?: string;
  /** An ISO date and time; a post without one is published at once. */
  scheduledDate?: string | null;
  active: boolean;
  viewType?: string;
  rank?: string;
  pageId?: string;
  page?: Record<string, unknown>;
  scrapedUrlId?: string | null;
  googlePlaceId?: string;
  isAddressGooglePlaceId?: boolean;
  url?: string;
  phoneNumber?: string;
};

/** The post that is being edited, its payload's fields among its own. */
export type EditedPost = Partial<PostRecord> & NonNullable<PostRecord['payload']>;

/** What a type editor says of itself to the header above it. */
export type HeaderState = {
  isSubmitEnabled: boolean;
  /** In place of nothing, when a disabled button is pressed. */
  onDisabledSubmitClick?: () => void;
};

/** Merges the changes into what stands, then goes on. */
export type Update<Fields, Merged = Fields> = (changes: Partial<Fields>, then?: (merged: Merged) => void) => void;

/** What the screen asks of the type editor below it. */
export type TypeEditorHandle = {
  /** There is something to lose, and to send. */
  isSubmitEnabled: () => boolean;
  inputFocus?: () => void;
  titleInput?: { focus: () => void } | null;
  textInput?: { focus: () => void } | null;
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
  /** The second text is searched for links in place of the first. */
  onRegularInputChange: (text: string, plainText?: string) => void;
};

export type TypeEditor<Props extends TypeEditorProps = TypeEditorProps> = (props: Props) => ReactElement | null;
