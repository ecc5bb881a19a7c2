import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { dealOfferTypes, dealRedeemTypes } from '@/core/vocabulary/deals';
import { editModes } from '@/core/vocabulary/interface';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';

import type { DealEditorProps } from './dealSteps';
import { DealsWizardEditor } from './DealsWizardEditor';
import { withStore } from '../../../test/withStore';
import type { HeaderState, PostEditorForm, TypeEditorHandle } from '../contract';
import { useEditorForm } from '../PostEditor/useEditorForm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ignore = () => undefined;
const page = {
  id: 'studio',
  name: 'Studio Levi',
  type: 'page',
  media: { url: 'https://media.example/studio.jpg', thumbnail: 'https://media.example/small.jpg' },
  tags: ['art'],
  website: 'studio-levi.example',
  phones: [{ number: '0142' }],
  address: { fullAddress: 'Oranienstr. 132, Berlin' },
  googlePlaceId: 'oranien',
};

/** The editor on a screen that keeps what is written. */
function openDeal(form: Partial<PostEditorForm>, props: Partial<DealEditorProps> = {}) {
  const store = makeStore();
  publishStore(store);
  const renderHeader = jest.fn((_: HeaderState) => null);
  const setMedia = jest.fn();
  const onRemoveMedia = jest.fn();
  const handle = createRef<TypeEditorHandle>();
  const written: { form?: PostEditorForm } = {};

  function Screen() {
    const editing = useEditorForm({ active: true, templateData: {}, ...form });
    written.form = editing.form;
    return (
      <DealsWizardEditor
        ref={handle}
        mode={editModes.CREATE}
        postData={{}}
        renderHeader={renderHeader}
        isShowCountryPicker={false}
        CountryPickerComponent={() => null}
        hidePicker={ignore}
        attachedMedia={[{ type: 'image', url: 'https://media.example/a.jpg' }]}
        onAddMedia={ignore}
        onRemoveMedia={onRemoveMedia}
        onRetryMedia={ignore}
        setMedia={setMedia}
        isUploading={false}
        onRegularInputChange={ignore}
        postIn={{}}
        updatePostIn={ignore}
        toggleCommunityPicker={ignore}
        setPostAsPickerVisibility={ignore}
        isPostPickerHidden
        isScheduleSupported={false}
        onSubmit={ignore}
        send={jest.fn()}
        noteUnanswered={ignore}
        leave={ignore}
        {...props}
        {...editing}
      />
    );
  }
  render(<Screen />, withStore(store));
  const getHeader = () => renderHeader.mock.lastCall?.[0];
  return {
    written,
    setMedia,
    onRemoveMedia,
    getHeader,
    goOn: () => act(() => getHeader()?.onSubmit?.()),
    goBack: () => {
      let isStep: boolean | undefined;
      act(() => {
        isStep = handle.current?.stepBack?.();
      });
      return isStep;
    },
  };
}

const offer = { redeemType: dealRedeemTypes.ONLINE, offer: { type: dealOfferTypes.FREE } };

it.each([
  ['the page', {}],
  ['a page that was chosen before the post became a deal', { page }],
])('takes over what is known of %s, and asks for the rest step by step', (_, chosen) => {
  const deal = openDeal({ title: 'Drawing', templateData: offer, ...chosen }, { publishAs: page });
  expect(deal.setMedia).toHaveBeenCalledWith({ media: page.media });
  expect(deal.written.form).toMatchObject({
    pageId: 'studio',
    tags: ['art'],
    location: { value: 'Oranienstr. 132, Berlin', googlePlaceId: 'oranien' },
    templateData: { ...offer, website: 'studio-levi.example', phones: [{ number: '0142' }] },
  });

  expect(deal.getHeader()).toMatchObject({ headerTitle: 'Create a Deal', isSubmitEnabled: true });
  deal.goOn();
  expect(deal.getHeader()?.headerTitle).toBe('Customize Deal');
  // There is no description yet.
  deal.goOn();
  expect(deal.getHeader()?.headerTitle).toBe('Customize Deal');

  deal.goBack();
  expect(deal.getHeader()?.headerTitle).toBe('Create a Deal');
  expect(deal.goBack()).toBe(false);
});

it('leaves a deal as it was when the member comes back from another type', () => {
  const changed = { tags: ['music'], location: null, templateData: { ...offer, website: 'own.example' } };
  const deal = openDeal({ ...changed, page, pageId: page.id }, { publishAs: page });
  expect(deal.written.form).toMatchObject(changed);
  expect(deal.setMedia).not.toHaveBeenCalled();
});

it("leaves the member's own pictures, and takes away that of another page", () => {
  const ofPage = { type: 'image' as const, url: 'https://media.example/other-page.jpg' };
  const own = { type: 'image' as const, url: 'https://media.example/own.jpg', uploadId: 'u1' };
  const deal = openDeal({}, { publishAs: page, attachedMedia: [ofPage, own] });
  expect(deal.onRemoveMedia.mock.calls).toEqual([[{ index: 0 }]]);
  expect(deal.setMedia).not.toHaveBeenCalled();
});

it('sends a deal that is edited only with its dates', () => {
  const onSubmit = jest.fn();
  const form = { title: 'Drawing', text: 'Paint', tags: ['art'], templateData: offer };
  const deal = openDeal(form, { mode: editModes.EDIT, postData: { id: 'drawing', page }, onSubmit });
  expect(deal.goBack()).toBe(false);
  deal.goOn();
  expect(deal.getHeader()?.headerTitle).toBe('Deal Preview');
  deal.goOn();
  expect(onSubmit).not.toHaveBeenCalled();
});
