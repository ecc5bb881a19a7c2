export const emptyStates = {
  event: { header: 'No events yet.', body: 'Select a different category or create a new event.' },
  group: { header: 'No groups yet.', body: 'Select a different category or create a new group.' },
  guide: { header: 'No guides yet.', body: 'Select a different category or create a new guide by yourself' },
  othersTheme: { header: 'No items yet.', body: "{{userName}} hasn't saved any item to this collection. " },
  profile: {
    header: 'Looks kinda quiet here.',
    body: {
      visitor: 'When {{name}} will publish something, it will appear here.',
      owner: 'Share something with your friends and community so they can get to know you.',
    },
  },
  myTheme: {
    saved: {
      header: 'It’s kinda lonely here.',
      body: 'Save things you love or just wanna read later. Come on, try it!',
    },
    explore: { header: 'No items here yet.', body: 'Select a different category or create a new item.' },
  },
  page: { header: 'No pages here yet.', body: 'Select a different category or create a new page.' },
  users: { header: "Couldn't find any people.", body: 'Try to readjust or clear your filters selections' },
  savedItems: { header: 'No saved items.', body: 'When you save items they will show up here waiting for you' },
  list: { header: 'No lists here yet.', body: 'Select a different category or create a new list.' },
};
