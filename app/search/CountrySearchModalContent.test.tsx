import { render } from '@testing-library/react-native';

import { countries } from '@/core/countries/countries';
import { makeStore } from '@/store/makeStore';

import { CountrySearchModalContent } from './CountrySearchModalContent';
import { SearchCountry } from './SearchCountry';
import { withStore } from '../../test/withStore';

jest.mock('./SearchCountry', () => ({ SearchCountry: jest.fn(() => null) }));

it('offers the origins of the nationality group, and closes after the choice has been told', () => {
  const store = makeStore();
  const nationalityGroup = { id: 'n', name: 'German speakers', originNumericCountryCodes: [276, 40] };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', nationalityGroup } });
  const steps: string[] = [];
  render(
    <CountrySearchModalContent
      onSelectResult={({ country }) => steps.push(country.name)}
      onClose={() => steps.push('close')}
    />,
    withStore(store),
  );
  const { customCountryMapping, onSelectResult } = jest.mocked(SearchCountry).mock.lastCall![0];
  const offered = customCountryMapping!(countries);
  expect(offered.map(({ name }) => name)).toEqual(['Austria', 'Germany']);
  onSelectResult({ country: offered[0]! });
  expect(steps).toEqual(['Austria', 'close']);
});
