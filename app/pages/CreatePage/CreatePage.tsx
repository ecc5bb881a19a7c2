import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { PostEditorHeader } from '@/components/shared/headers/postEditor/PostEditorHeader';
import {
  pageEditorTypes,
  type PageEditorForm,
  type PageEditorHandle,
  type PageEditorType,
} from '@/components/shared/PageEditor';
import { isEmpty } from '@/core/collections';
import type { PageRecord } from '@/core/records/community';
import { prefixWebsite } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { createPage } from '@/store/actions/pageActions';
import { createPost } from '@/store/actions/postPageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { PageEditor } from '../pageEditor/PageEditor';
import { isForDeal, isPageCreationFlow } from '../pageEditor/submitRules';

const { PAGE, RECOMMENDATION, DEAL } = pageEditorTypes;

export type CreatePageParams = {
  headerTitle?: string;
  type?: PageEditorType;
  themeColor?: string;
  onPageCreated?: (page: PageRecord) => unknown;
  /** Answers whether it has taken the page. */
  onSelectExistingPage?: (page: PageRecord) => boolean | Promise<boolean>;
};

const emptyForm: PageEditorForm = { title: '', location: null, url: '', phoneNumber: '', tags: [] };

/** A link gives any text, and no functions. */
const typeOf = (value: unknown) => Object.values(pageEditorTypes).find(type => type === value) ?? PAGE;
const functionOf = <Value,>(value: Value) => (typeof value === 'function' ? value : undefined);

/** Where members make a page, or choose one for a deal. */
export function CreatePage({ route: { key, params } }: ScreenProps<'CreatePage'>) {
  const type = typeOf(params?.type);
  const themeColor = textOf(params?.themeColor) ?? vardumColors.green;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId) ?? '';
  const [form, setForm] = useState(emptyForm);
  const close = () => navigationService.goBack({ key });

  const begin = useEffectEvent(() => {
    const previousScreenName = navigationService.getPrevScreenName();
    const isClaimOwnership = isPageCreationFlow(type);
    analytics.actionEvents.clickedOnCreatePage({ previousScreenName, isClaimOwnership, type }).dispatch();
  });
  useEffect(() => begin(), []);

  /** Tells the member's friends of the page. */
  const share = ({ id, tags }: PageRecord) =>
    dispatch(
      createPost({
        data: {
          tags,
          postType: postTypes.SHARE,
          contextId: memberId,
          contextType: entityTypes.USER,
          templateData: { entityCreation: true },
          sharedEntityType: entityTypes.PAGE,
          sharedEntityId: id,
          publisherId: memberId,
          publisherType: entityTypes.USER,
        },
      }),
    );

  const create = async () => {
    const page = await dispatch(
      createPage({
        name: form.title ?? '',
        isAddressGooglePlaceId: true,
        googleId: form.googlePlaceId,
        phoneNumber: form.phoneNumber,
        website: prefixWebsite(form.url),
        tags: form.tags ?? [],
        mediaUrl: form.mediaUrl,
        extraInfo: form.extraInfo,
        about: form.about,
        spokenLanguages: form.spokenLanguages,
        createWithoutOwnership: type === DEAL || type === RECOMMENDATION,
      }),
    );
    // The page is there, whether friends are told or not; the request reports its own failure.
    if (!isForDeal(type)) share(page).catch(() => undefined);
    return () => {
      if (!isForDeal(type)) {
        close();
        navigationService.navigate(screenNames.PageView, { entityId: page.id, isPageCreatedModalVisible: true });
      }
      functionOf(params?.onPageCreated)?.(page);
    };
  };
  const isBegun = !form.pageId && Object.values(form).some(value => !isEmpty(value));
  const editor = useRef<PageEditorHandle>(null);
  const wayOut = useWayOut({
    isChanged: isBegun,
    leave: close,
    stepBack: () => editor.current?.stepBack() ?? false,
  });

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <PageEditor
        ref={editor}
        type={type}
        themeColor={themeColor}
        form={form}
        updateForm={changes => setForm(current => ({ ...current, ...changes }))}
        renderHeader={state => (
          <PostEditorHeader
            isPickerHidden
            isMiddleSectionHidden
            headerTitle={textOf(params?.headerTitle) || t('page.create.screen_header')}
            themeColor={themeColor}
            onClose={wayOut.leave}
            {...state}
          />
        )}
        onSelectExistingPage={functionOf(params?.onSelectExistingPage)}
        onSubmit={() => wayOut.send(create)}
        backAction={close}
      />
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
