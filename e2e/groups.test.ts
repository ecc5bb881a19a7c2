import type { Page } from 'playwright-core';

import { eventually, flip, part, press, pressPart, seen, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { groupId } from '../dev/backend/world/groups';
import { memberId } from '../dev/backend/world/members';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const openGroup = (phone: Page, entityId: string) => openRoute(phone, 'GroupView', { entityId });

const findGroup = (name: string) => [...app.backend.world.groups.values()].find(group => group.name === name);
const getRole = (group: string, member: string) => findGroup(group)?.members.get(memberId(member))?.memberType;

it('takes a closed group from its creation to the first post of somebody who asked to join', async () => {
  await openRoute(page, 'CreateGroupModal');
  await page.getByTestId('groupNameInput').fill('Night bakers');
  await press(page, 'Select Categories');
  await press(page, 'Food & Drinks');
  await flip(page.getByRole('switch', { name: 'Closed Group' }));
  await pressPart(page, 'groupCreateFirstScreenSubmit');
  await tap(page.getByRole('checkbox', { name: 'Yonatan' }));
  await page.getByTestId('selectUsersSubmitCommand').dblclick();
  await pressPart(page, 'groupCreatedModalSubmitBtn');
  await page.getByText('Closed Group · 1 member').waitFor();
  expect([...app.backend.world.groups.values()].filter(({ name }) => name === 'Night bakers')).toHaveLength(1);
  await eventually(() => expect(getRole('Night bakers', 'yonatan')).toBe('5'));

  const id = findGroup('Night bakers')?.id ?? '';
  const other = await openPhoneOf(app, 'noa');
  await openGroup(other, id);
  await other.getByText('Sorry, this is a closed group.').waitFor();
  await press(other, 'Join Group');
  await other.getByText('Pending Approval').waitFor();

  await goBack(page);
  await openGroup(page, id);
  await pressPart(page, 'pendingApprovalsBar');
  await page.getByTestId('approveMemberBtn').dblclick(); // The second tap doesn't open the profile.
  await page.getByText('Noa Friedman joined your group.').waitFor();
  await eventually(() => expect(getRole('Night bakers', 'noa')).toBe('2'));

  await goBack(other);
  await openGroup(other, id);
  await pressPart(other, 'groupPostBtn');
  await press(other, 'Status Update');
  await other.getByTestId('postTextArea').fill('The first loaf is out.');
  await pressPart(other, 'postEditorSubmitCommand');
  await other.getByTestId('feedItemView').getByText('The first loaf is out.').last().waitFor();
  // The group shows it, below its long card.
  await other.waitForFunction(() => {
    const post = [...document.querySelectorAll('[data-testid="feedItemView"]')].at(-1);
    return post && post.getBoundingClientRect().top < innerHeight - 150;
  });

  const invited = await openPhoneOf(app, 'yonatan');
  await openGroup(invited, id);
  await press(invited, 'Accept Invitation');
  await invited.getByText('The first loaf is out.').last().waitFor();
  const getRoles = () => ['maya', 'noa', 'yonatan'].map(name => getRole('Night bakers', name));
  await eventually(() => expect(getRoles()).toEqual(['0', '2', '2']));
  await goBack(page);
  await goBack(page);
});

it.each([
  ['owner', 'swimmers', ['Edit', 'Post']],
  ['moderator', 'newcomers', ['Edit', 'Post']],
  ['member', 'parents', ['Rules', 'Post']],
  ['member without rules', 'kitchen', ['Post']],
  ['pending', 'flats', ['Pending Approval']],
  ['invited', 'singers', ['Accept Invitation']],
  ['visitor', 'runners', ['Join Group']],
  ['visitor of a closed group', 'night', ['Join Group']],
])('offers a viewer what is theirs: %s', async (_role, name, offered) => {
  await openGroup(page, groupId(name));
  const actions = part(page, 'groupActions');
  await actions.getByText(offered[0] ?? '', { exact: true }).waitFor();
  expect(await actions.getByRole('button').count()).toBe(offered.length);
  for (const text of offered) expect(await actions.getByText(text, { exact: true }).count()).toBe(1);
  await goBack(page);
});

const choose = async (row: string) => {
  await pressPart(page, 'groupMoreOptionsBtn');
  await press(page, row);
};
const isLeft = () => until(async () => (await getRoute(page)).name !== 'GroupView');

it('keeps what was written, and the group, for as long as the server refuses', async () => {
  const id = groupId('swimmers');
  await openGroup(page, id);
  await pressPart(page, 'editGroupBtn');
  await page.getByTestId('editGroupNameInput').fill('Swimmers all year round');
  app.backend.trouble({ path: `/v1/groups/${id}`, method: 'PUT', status: 500, times: 1 });
  await pressPart(page, 'editGroupSubmit');
  await press(page, 'Dismiss');
  await page.waitForTimeout(400); // Until then a press counts as the second of two.
  await pressPart(page, 'editGroupSubmit');
  await page.getByTestId('groupName').getByText('Swimmers all year round').last().waitFor();

  app.backend.trouble({ path: `/v1/groups/${id}`, method: 'DELETE', status: 500, times: 1 });
  await choose('Delete Group');
  await pressPart(page, 'modalConfirmBtn');
  await press(page, 'Dismiss');
  expect(findGroup('Swimmers all year round')).toBeDefined();
  await choose('Delete Group');
  await pressPart(page, 'modalConfirmBtn');
  await isLeft();
  await until(() => !findGroup('Swimmers all year round'));
});

it('tells that a group may be there though no answer came', async () => {
  await openRoute(page, 'CreateGroupModal');
  await page.getByTestId('groupNameInput').fill('Early risers');
  await press(page, 'Select Categories');
  await press(page, 'Food & Drinks');
  await pressPart(page, 'groupCreateFirstScreenSubmit');
  await tap(page.getByRole('checkbox', { name: 'Yonatan' }));
  app.backend.trouble({ path: '/v1/groups', method: 'POST', lose: true, times: 1 });
  await pressPart(page, 'selectUsersSubmitCommand');
  await press(page, 'Dismiss');
  await goBack(page);
  await pressPart(page, 'headerCancelBtn');
  await seen(page, /^It's unclear whether this has gone through/).waitFor();
  await press(page, 'Leave');
  expect(findGroup('Early risers')).toBeDefined();
});

it('leaves a group at once, and is out of it', async () => {
  await openGroup(page, groupId('parents'));
  await choose('Leave Group');
  await isLeft();
  await openGroup(page, groupId('parents'));
  await press(page, 'Join Group');
  await press(page, 'Accept');
  await part(page, 'groupPostBtn').waitFor();
  expect(app.problems.filter(problem => !/ 50\d /.test(problem))).toEqual([]);
});
