import { useRef, useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { compact } from '@/core/collections';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { OpenedEditor } from './openEditor';
import type { Draft, PostToOption, Publisher, Update } from '../contract';
import { defaultPostIn, nationalityPostIn, publisherKind } from '../postTo/postToValues';
import { isForEveryCountry } from '../postTypeRules';

/** What can lie over the editor to choose from. */
export type ChoicePicker = 'postAs' | 'postIn' | 'community' | 'region';

type Options = {
  opened: OpenedEditor;
  form: Draft;
  /** The post is written inside a group or page, and stays there. */
  isPostInFixed: boolean;
  updateForm: Update<Draft>;
};

/** Who publishes the post, where it goes, and which country's members see it. */
export function useChoices({ opened, form, isPostInFixed, updateForm }: Options) {
  const texts = useTexts();
  const user = useUser();
  const { postType, publishAs } = form;
  const [picker, setPicker] = useState<ChoicePicker | undefined>(
    postType === postTypes.DEAL && !opened.publishAs?.id ? 'postAs' : undefined,
  );
  const nextPicker = useRef<ChoicePicker>(undefined);

  const { nationalityGroup, journey } = user ?? {};
  const audience = defaultPostIn({ ...publishAs, nationalityGroupId: nationalityGroup?.id }, texts);
  const postIn = (isPostInFixed ? opened.postIn : form.postIn) ?? audience;
  const isOwnAudience = !postIn.type && postIn.id === audience.id && postIn.entityType === audience.entityType;
  /** The countries of a page, or the one that the member comes from. */
  const getCountries = (publisher?: Publisher | null) =>
    publisher?.contextCountryCode ?? compact([journey?.originCountry?.countryCode]).map(String);
  const usualCountries = isForEveryCountry(postType) ? [] : getCountries(publishAs);

  const updatePostIn = (option: PostToOption) => updateForm({ postIn: option.id ? option : undefined });

  const show = (which: ChoicePicker) => (isVisible: boolean) =>
    setPicker(current => (isVisible ? which : current === which ? undefined : current));

  return {
    publishAs,
    // In the words of today's language.
    postIn: isOwnAudience ? audience : postIn,
    contextCountryCode: form.contextCountryCode ?? (isBoundlessEnabled(nationalityGroup) ? usualCountries : undefined),
    picker,
    updatePostIn,
    setPostAsPickerVisibility: show('postAs'),
    setPostInPickerVisibility: show('postIn'),
    toggleCommunityPicker: show('community'),

    selectPostAs: ({ data }: { data: Publisher }) =>
      updateForm({
        publishAs: data,
        postIn: postType === postTypes.DEAL ? nationalityPostIn(nationalityGroup) : undefined,
        contextCountryCode: getCountries(data),
        page: publisherKind(data) === entityTypes.PAGE ? data : null,
      }),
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
    limitToCountries: (countries: readonly number[]) => updateForm({ contextCountryCode: countries.map(String) }),
  };
}
