import { CommunitySelect } from '@/components/shared/forms/CommunitySelect';
import { LanguagePicker } from '@/components/shared/forms/LanguagePicker';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const ignore = () => {};
const tags = ['eatAndDrink', 'freeStuff', 'parenting'];

export const examples: Examples = {
  'TagPicker, empty': ({ word, sentence }) => (
    <>
      <TagPicker updateFunc={ignore} />
      <TagPicker placeholder={word} updateFunc={ignore} />
      <TagPicker placeholder={sentence} updateFunc={ignore} />
    </>
  ),
  'TagPicker, with tags': ({ word, title }) => (
    <>
      <TagPicker placeholder={word} selectedTags={tags} updateFunc={ignore} />
      <TagPicker placeholder={word} selectedTags={tags} themeColor={vardumColors.lightIndigo} updateFunc={ignore} />
      <TagPicker placeholder={word} selectedTags={[title]} tagThemeColor={vardumColors.rose} updateFunc={ignore} />
    </>
  ),
  CommunitySelect: ({ word, name, title }) => (
    <>
      <CommunitySelect placeholder={word} onChange={ignore} />
      <CommunitySelect placeholder={word} placeholderTitle={name} onChange={ignore} />
      <CommunitySelect placeholder={word} community={{ id: '1', cityName: title }} onChange={ignore} />
    </>
  ),
  LanguagePicker: ({ word }) => (
    <>
      <LanguagePicker placeholder={word} updateFunc={ignore} />
      <LanguagePicker placeholder={word} languages={['en', 'he', 'esmx', 'ptbr', 'zhCN']} updateFunc={ignore} />
    </>
  ),
};
