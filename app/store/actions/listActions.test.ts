import { addItemToList, createList, getList, updateList } from './listActions';
import { makeAnsweringStore } from '../../../test/answeringStore';

const cover = { mediaUrl: 'm', extraMediaInfo: { by: 'Ann' } };

it.each([
  ['a page', { pageId: 'p', ...cover }, { pageId: 'p' }],
  ['a page, with a picture of the member', { pageId: 'p', isUserMedia: true, ...cover }, { pageId: 'p', ...cover }],
  ['nothing', { title: 'Bar', ...cover }, { title: 'Bar', ...cover }],
])('an item that points at %s is sent with the picture that it shows', async (_, item, sent) => {
  const newItem = { id: 'i', totalItems: 1 };
  const { store, requests } = makeAnsweringStore(
    { lists: { byId: { l: { id: 'l', items: { data: [] } } } } },
    { 'lists.addItemToList': { data: newItem }, 'lists.create': { data: { id: 'new', items: [newItem] } } },
  );
  await expect(store.dispatch(addItemToList({ data: { listId: 'l', ...item } }))).resolves.toEqual(newItem);
  await store.dispatch(createList({ list: { name: 'Bars', items: [item] } }));
  expect(requests).toEqual([
    ['lists.addItemToList', { listId: 'l', ...sent }],
    ['lists.create', { name: 'Bars', items: [sent] }],
  ]);
  expect(store.getState().lists.byId).toMatchObject({
    l: { totalItems: 1, items: { data: [{ id: 'i', idx: 0 }] } },
    new: { items: { data: [newItem] } },
  });
});

it('keeps the loaded items of a list that is loaded again or edited', async () => {
  const items = { page: 2, data: [{ id: 'i' }, { id: 'j' }] };
  const list = { id: 'l', name: 'Bars', items: [{ id: 'k' }] };
  const { store } = makeAnsweringStore(
    { lists: { byId: { l: { id: 'l', items } } } },
    { 'lists.getList': { data: list }, 'lists.edit': {} },
  );
  await expect(store.dispatch(getList({ listId: 'l', withoutItems: false }))).resolves.toEqual(list);
  await store.dispatch(updateList({ listId: 'l', delta: { mediaUrl: 'm' } }));
  expect(store.getState().lists.byId.l).toEqual({ id: 'l', name: 'Bars', items, media: { url: 'm' } });
});
