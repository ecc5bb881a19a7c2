import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

const { JOB, REAL_ESTATE, GIVE_TAKE, RECOMMENDATION, TIP_REQUEST, DEAL } = postTypes;

const creatable: readonly string[] = [JOB, REAL_ESTATE, GIVE_TAKE, RECOMMENDATION, TIP_REQUEST, DEAL];

/** What adds a post to a board; nothing where members can't. */
export const getCreateAction = (postType: string, tags?: string[]) =>
  creatable.includes(postType)
    ? () =>
        navigationService.navigate(screenNames.PostEditor, {
          postType,
          tags,
          navigateToPostPage: true,
          isPickerHidden: true,
        })
    : undefined;
