import type { ReactNode, Ref } from 'react';

import type { PageRecord } from '@/core/records/community';
import type { EditMode } from '@/core/vocabulary/interface';

import { featureComponent } from './featureComponent';
import type { PostEditorHeaderProps } from './headers/postEditor/PostEditorHeader';

/** What a page is made or chosen for. */
export const pageEditorTypes = {
  PAGE: 'page',
  RECOMMENDATION: 'recommendation',
  LIST_ITEM: 'list_item',
  /** A page of the member's own, for a deal to come. */
  DEAL_PAGE_CREATION: 'deal_page_creation',
  /** Who offers a deal. */
  DEAL: 'deal',
} as const;
export type PageEditorType = (typeof pageEditorTypes)[keyof typeof pageEditorTypes];

/** A page that is made or chosen. The record is its owner's, who also sends it. */
export type PageEditorForm = {
  /** The title is that of a new page. */
  isNewPage?: boolean;
  /** Of a page that exists. */
  pageId?: string;
  title?: string | null;
  text?: string | null;
  mediaUrl?: string;
  /** Whom the picture is owed to. */
  extraInfo?: object | null;
  /** The member has given the picture. */
  isUserMedia?: boolean;
  location?: { value?: string } | null;
  googlePlaceId?: string;
  /** It comes from the search for addresses. */
  isAddressGooglePlaceId?: boolean;
  url?: string;
  phoneNumber?: string;
  tags?: string[] | null;
  /** Codes of the languages in which one is served. */
  spokenLanguages?: string[];
  /** Markup. */
  about?: string;
  translatedLanguage?: string;
};

export type PageEditorHandle = {
  /** From the second step to the first; answers whether there was that way. */
  stepBack: () => boolean;
};

export type PageEditorProps = {
  ref?: Ref<PageEditorHandle>;
  type: PageEditorType;
  mode?: EditMode;
  themeColor: string;
  form: PageEditorForm;
  /** Merges the changes into the form. */
  updateForm: (changes: Partial<PageEditorForm>) => void;
  /** Draws the header above the steps. */
  renderHeader?: (state: PostEditorHeaderProps & { isSubmitEnabled: boolean }) => ReactNode;
  /** For hosts without a button in the header. */
  withBottomButton?: boolean;
  onTitleInputFocus?: () => void;
  /** Asked about a page that exists; once it answers true, the host has taken the page. */
  onSelectExistingPage?: (page: PageRecord) => boolean | Promise<boolean>;
  /** Called once all that the form must hold is there. Its promise keeps the button busy, and a failure is told. */
  onSubmit: () => unknown;
  /** Closes the host. */
  backAction: () => void;
};

/** Makes or chooses a page, in two steps. The pages provide it. */
export const { Component: PageEditor, provide: providePageEditor } = featureComponent<PageEditorProps>(() => null);
