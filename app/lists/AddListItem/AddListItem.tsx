import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { Spinner } from '@/components/kit/states/Spinner';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { PostEditorHeader } from '@/components/shared/headers/postEditor/PostEditorHeader';
import {
  PageEditor,
  pageEditorTypes,
  type PageEditorForm,
  type PageEditorHandle,
} from '@/components/shared/PageEditor';
import { isEqual, isPlainObject } from '@/core/collections';
import type { ListRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { clearScraping } from '@/store/actions/linkPreviewActions';
import { getList } from '@/store/actions/listActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

import { ItemAddedModal } from './ItemAddedModal';
import { useNewItem } from './useNewItem';

type Props = ScreenProps<'AddListItem'>;

/** Where a member adds a page, a place or something new to a list. */
export function AddListItem(props: Props) {
  const { list, listId } = props.route.params ?? {};
  // A link gives texts alone.
  const given = isPlainObject(list) ? list : undefined;
  const neededId = useNeededParam(given?.id ?? textOf(listId), props.route);
  if (given) return <ItemEditor {...props} list={given} />;
  return neededId ? <LoadedList {...props} listId={neededId} /> : null;
}

/** Nothing can be chosen before the list is there: it may have that already. */
function LoadedList({ listId, ...props }: Props & { listId: string }) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(state => selectList(state, listId));
  const { entity: list } = useOpenedEntity({ known, load: () => dispatch(getList({ listId })) });
  if (list) return <ItemEditor {...props} list={list} />;
  return (
    <View style={styles.screen}>
      <Header onClose={navigationService.goBack} />
      <Spinner size="large" />
    </View>
  );
}

function ItemEditor({ route, list }: Props & { list: ListRecord }) {
  const { key, params } = route;
  const dispatch = useAppDispatch();
  const [opened] = useState<PageEditorForm>(() => ({
    title: '',
    text: '',
    mediaUrl: '',
    url: '',
    tags: list.tags ?? [],
  }));
  const [form, setForm] = useState(opened);
  const close = () => navigationService.goBack({ key });
  const { isInList, add, addedItemId } = useNewItem({ list, form, params });

  // The preview of a link that another editor has left is none of this item's.
  useEffect(() => {
    dispatch(clearScraping());
    return () => void dispatch(clearScraping());
  }, [dispatch]);

  const editor = useRef<PageEditorHandle>(null);
  const wayOut = useWayOut({
    isChanged: !isEqual(form, opened),
    leave: close,
    stepBack: () => editor.current?.stepBack() ?? false,
  });
  const save = async () => {
    const isAdded = await add();
    return isAdded && !params?.showModalOnSubmit ? close : undefined;
  };
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <PageEditor
        ref={editor}
        withBottomButton
        type={pageEditorTypes.LIST_ITEM}
        mode={params?.mode ?? editModes.CREATE}
        themeColor={vardumColors.green}
        form={form}
        updateForm={changes => setForm(current => ({ ...current, ...changes }))}
        renderHeader={state => <Header {...state} onClose={wayOut.leave} />}
        onSelectExistingPage={page => isInList(page.id)}
        onSubmit={() => wayOut.send(save)}
        backAction={close}
      />
      {wayOut.question}
      <ItemAddedModal
        show={Boolean(addedItemId && params?.showModalOnSubmit)}
        mediaUrl={list.media?.url}
        listId={list.id}
        itemId={addedItemId}
        pageId={form.pageId}
      />
    </KeyboardAvoidingView>
  );
}

type HeaderProps = Omit<Parameters<typeof PostEditorHeader>[0], 'onClose'> & { onClose: () => void };

function Header(props: HeaderProps) {
  const { t } = useTexts();
  return (
    <PostEditorHeader
      isPickerHidden
      isMiddleSectionHidden
      headerTitle={t('list.add_item.add_header')}
      themeColor={vardumColors.green}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
