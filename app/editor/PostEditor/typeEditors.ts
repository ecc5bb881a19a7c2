import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { AnyEditorProps, TypeEditor } from '../contract';
import { DealsWizardEditor } from '../deals/DealsWizardEditor';
import { GiveTakePostEditor } from '../types/GiveTakePostEditor';
import { GuidePostEditor } from '../types/GuidePostEditor';
import { JobPostEditor } from '../types/JobPostEditor';
import { ListPostEditor } from '../types/list/ListPostEditor';
import { RealEstatePostEditor } from '../types/RealEstatePostEditor';
import { RecommendationPostEditor } from '../types/RecommendationPostEditor';
import { RegularPostEditor } from '../types/RegularPostEditor';
import { SharePostEditor } from '../types/SharePostEditor';
import { StoryEditor } from '../types/story/StoryEditor';
import { TitledPostEditor } from '../types/TitledPostEditor';

/** The other types are a text with pictures. */
const typeEditors: Partial<Record<string, TypeEditor<AnyEditorProps>>> = {
  [postTypes.GUIDE]: GuidePostEditor,
  [postTypes.DEAL]: DealsWizardEditor,
  [postTypes.SHARE]: SharePostEditor,
  [postTypes.JOB]: JobPostEditor,
  [postTypes.REAL_ESTATE]: RealEstatePostEditor,
  [postTypes.GIVE_TAKE]: GiveTakePostEditor,
  [postTypes.PROMOTION]: TitledPostEditor,
  [postTypes.GROUP_ANNOUNCEMENT]: TitledPostEditor,
  [postTypes.RECOMMENDATION]: RecommendationPostEditor,
  [entityTypes.LIST]: ListPostEditor,
};

export const getTypeEditor = (postType = '', isStory = false) =>
  isStory ? StoryEditor : (typeEditors[postType] ?? RegularPostEditor);
