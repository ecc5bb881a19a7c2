import { getCountriesFromBranchData, getSuggestionsFromBranchData } from './linkCampaign';

it.each([
  [{ campaign: 'mex usa' }, { originCountry: 'mx', destinationCountry: 'us' }],
  [
    { campaign: 'Mex USA', originCountry: '170' },
    { originCountry: 'co', destinationCountry: 'us' },
  ],
  [{ campaign: 'Latins CA' }, { destinationCountry: 'ca' }],
  [{ campaign: 'Organic' }, {}],
  [{ originCountry: 999, destinationCountry: 276 }, { destinationCountry: 'de' }],
])('fills in the countries of %j', (linkData, expected) => {
  const found = Object.entries(getCountriesFromBranchData(linkData)).map(([field, { alpha2 }]) => [field, alpha2]);
  expect(Object.fromEntries(found)).toEqual(expected);
});

it.each([
  [{ originCountrySuggestions: '484,170,999' }, ['mx', 'co']],
  [{ originCountrySuggestions: '999' }, []],
  [{ originCountrySuggestions: '484', campaign: 'UAE Asians' }, ['mx']],
  [{ campaign: 'UAE Asians' }, ['in', 'pk', 'bd', 'np', 'af', 'lk', 'mv']],
  [{ destinationCountrySuggestions: '840' }, []],
])('offers the origins of %j', (linkData, expected) => {
  expect(getSuggestionsFromBranchData(linkData, 'originCountry').map(({ alpha2 }) => alpha2)).toEqual(expected);
});
