import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { downloadLinks } from '@/core/vocabulary/links';
import { sharing } from '@/platform/sharing/sharing';
import { systemLinks } from '@/platform/systemLinks/systemLinks';

import { InviteFriends } from './InviteFriends';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(true);
const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined);
const share = jest.spyOn(sharing, 'share').mockResolvedValue(undefined);
const copy = jest.spyOn(sharing, 'copy').mockResolvedValue(undefined);
jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);

const user = { id: 'maya', nationalityGroup: { id: 'g', name: '', destinationCountryName: 'Germany' } };

/** What the server learns of the program when nobody has set one up. */
const referral = btoa('{"d":1800000000000}');
const enriched = (link: string) => `${link}?rid=maya&refData=${referral}`;
const { whatsapp, sms, email, messenger, download } = downloadLinks;

const write = (link: string) =>
  encodeURIComponent(
    `Hi!\nHave you heard of vardum? It’s a social network for expats in Germany. Sounds interesting? Join the community. Download the app!\n\n${enriched(link)}`,
  );

it.each<[string, jest.SpyInstance, unknown[]]>([
  ['Via Whatsapp', open, [`whatsapp://send?text=${write(whatsapp)}`]],
  ['Via SMS', open, [`sms:&body=${write(sms)}`]],
  ['Via Email', open, [`mailto:?body=${write(email)}`]],
  ['More', share, [{ title: '', message: '', url: enriched(messenger) }, { dialogTitle: 'Share : ' }]],
  [download, copy, [enriched(download)]],
])('invites by the button "%s" of an iPhone', async (button, send, sent) => {
  const { store } = makeAnsweringStore({ auth: { user } });
  render(
    <InviteFriends route={{ key: 'k', name: 'InviteFriends', params: { entityId: 'whoever-wrote-the-link' } }} />,
    withStore(store),
  );
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(send).toHaveBeenLastCalledWith(...sent);
});
