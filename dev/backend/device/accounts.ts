/** Who is signed in to the social network and to Apple on the browser's "phone". */
export const socialAccounts = [
  { name: 'Maya', email: 'maya@example.com', accessToken: 'social-network-maya' },
  { name: 'Nora', email: 'nora.new@example.com', accessToken: 'social-network-nora' },
];

export const appleAccounts = [
  {
    name: 'Maya',
    email: 'maya@example.com',
    userId: 'apple-maya',
    identityToken: 'apple-identity-maya',
    givenName: null,
    familyName: null,
  },
  {
    name: 'Nora',
    email: 'nora.new@example.com',
    userId: 'apple-nora',
    identityToken: 'apple-identity-nora',
    givenName: 'Nora',
    familyName: 'Lind',
  },
  {
    name: 'Lior',
    email: 'lior.new@example.com',
    userId: 'apple-lior',
    identityToken: 'apple-identity-lior',
    // Apple told them the first time, to an attempt that has led nowhere.
    givenName: null,
    familyName: null,
  },
];
