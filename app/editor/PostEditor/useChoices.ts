import { useRef, useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { compact } from '@/core/collections';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { OpenedEditor } from './openEditor';
import type { PostEditorForm, PostToOption, Publisher, Update } from '../contract';
import { defaultPostIn, nationalityPostIn, publisherKind } from '../postTo/postToValues';

/** What can lie over the editor to choose from. */
export type ChoicePicker = 'postAs' | 'postIn' | 'community' | 'region';

type Options = {
  opened: OpenedEditor;
  postType?: string;
  /** The post is written inside a group or page, and stays there. */
  isPostInFixed: boolean;
  updateForm: Update<PostEditorForm>;
};

/** Who publishes the post, where it goes, and which country's members see it. */
export function useChoices({ opened, postType, isPostInFixed, updateForm }: Options) {
  const texts = useTexts();
  const user = useUser();
  const [publishAs, setPublishAs] = useState<Publisher | null | undefined>(opened.publishAs);
  const [postIn, choosePostIn] = useState(opened.postIn);
  const [contextCountryCode, setCountries] = useState(opened.contextCountryCode);
  const [picker, setPicker] = useState<ChoicePicker | undefined>(
    postType === postTypes.DEAL && !opened.publishAs?.id ? 'postAs' : undefined,
  );
  const nextPicker = useRef<ChoicePicker>(undefined);

  const { nationalityGroup, journey } = user ?? {};
  const getAudience = (publisher?: Publisher | null) =>
    defaultPostIn({ ...publisher, nationalityGroupId: nationalityGroup?.id }, texts);
  const audience = getAudience(publishAs);
  const isOwnAudience = !postIn.type && postIn.id === audience.id && postIn.entityType === audience.entityType;
  /** The countries of a page, or the one that the member comes from. */
  const getCountries = (publisher?: Publisher | null) =>
    publisher?.contextCountryCode ?? compact([journey?.originCountry?.countryCode]).map(String);

  const setPostIn = (option: PostToOption) => !isPostInFixed && choosePostIn(option);
  const updatePostIn = (option?: PostToOption) => setPostIn(option?.id ? option : getAudience(publishAs));

  const updatePublishAs = (publisher: Publisher) => {
    setPublishAs(publisher);
    setPostIn(postType === postTypes.DEAL ? nationalityPostIn(nationalityGroup) : getAudience(publisher));
    updateForm({ page: publisherKind(publisher) === entityTypes.PAGE ? publisher : null });
  };

  const show = (which: ChoicePicker) => (isVisible: boolean) =>
    setPicker(current => (isVisible ? which : current === which ? undefined : current));

  return {
    publishAs,
    // In the words of today's language.
    postIn: isOwnAudience ? audience : postIn,
    contextCountryCode,
    picker,
    updatePostIn,
    setPostAsPickerVisibility: show('postAs'),
    setPostInPickerVisibility: show('postIn'),
    toggleCommunityPicker: show('community'),

    selectPostAs: ({ data }: { data: Publisher }) => {
      updatePublishAs(data);
      setCountries(getCountries(data));
    },
    /** Some rows lead to a choice of their own, which opens when the menu has gone. */
    selectPostIn: ({ data }: { data: PostToOption }) => {
      if (data.type === 'community' || data.type === 'region') nextPicker.current = data.type;
      else updatePostIn({ ...data, entityType: data.entityType ?? entityTypes.GROUP });
    },
    selectPlace: (place: PostToOption) => {
      updatePostIn(place);
      setPicker(undefined);
    },
    closePicker: () => {
      setPicker(nextPicker.current);
      nextPicker.current = undefined;
    },

    /** None for everybody. */
    limitToCountries: (countries: readonly number[]) => setCountries(countries.map(String)),

    /** A deal is for everybody, and a member chooses who offers it. Answers with the way back. */
    beginDeal: () => {
      setPostIn(nationalityPostIn(nationalityGroup));
      if (postIn.entityType !== entityTypes.PAGE && postIn.entityType !== entityTypes.GROUP) {
        setPublishAs(null);
        setPicker('postAs');
      }
      return () => {
        setPublishAs(publishAs);
        choosePostIn(postIn);
        setCountries(contextCountryCode);
      };
    },
  };
}
