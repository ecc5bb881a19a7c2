import { render, screen, userEvent } from '@testing-library/react-native';

import { vardumColors } from '@/core/tokens';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';

import { AbusiveReportForm } from './AbusiveReportForm';
import { reportActionSheetDefinition, type ReportFormParams } from './reportSheet';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const reported = { entityType: 'post', entityId: 'p' };

function open(params: Partial<ReportFormParams>, answers?: Record<string, object>) {
  const { store, requests } = makeAnsweringStore({}, answers);
  const route = { key: 'form', name: 'AbusiveReportForm', params };
  render(<AbusiveReportForm route={route} />, withStore(store));
  return requests;
}

const formSheet = reportActionSheetDefinition(reported)({});
const getField = () => screen.getByTestId('reportDescription');
const send = () => userEvent.press(screen.getByTestId('sendReportButton'));

test('sends the chosen reason, once the member has described it', async () => {
  const requests = open({ ...reported, formSheet }, { 'reports.create': {} });
  expect(screen.getByText('Report Post')).toBeTruthy();
  await send();
  expect(requests).toEqual([]);
  expect(getField()).toHaveStyle({ borderColor: vardumColors.red });

  await userEvent.type(getField(), 'Rude');
  await userEvent.press(screen.getByText('Inappropriate'));
  await send();
  expect(requests).toEqual([['reports.create', { ...reported, reportType: 1, description: 'Rude' }]]);
  expect(alert.mock.calls[0]?.[0]).toBe('Thank you for your report');
  expect(goBack).toHaveBeenCalledWith({ key: 'form' });
});

test('a report that fails can be sent again', async () => {
  const requests = open({ ...reported, formSheet });
  await userEvent.type(getField(), 'Rude');
  await send();
  expect(alert.mock.calls[0]?.[0]).not.toBe('Thank you for your report');
  expect(goBack).not.toHaveBeenCalled();
  await send();
  expect(requests).toHaveLength(2);
});

test('without reasons, as from a link, there is nothing to report', () => {
  open(JSON.parse('{"entityType": "post", "formSheet": "anything"}'));
  expect(goBack).toHaveBeenCalledTimes(1);
});
