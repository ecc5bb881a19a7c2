import { createContext, useContext } from 'react';

/** What members write, in the ways that try a layout. */
export const wordings = {
  english: {
    name: 'Dana Levy',
    word: 'Join',
    title: 'Home cooks of Berlin',
    sentence: 'Bring your favourite recipe, we bring the wine.',
    paragraph:
      'We meet every second Thursday in a different kitchen. Newcomers are welcome, and nobody needs to be a chef: ' +
      'last time we burned the rice and had the best evening of the year. Tell us what you cannot eat, and whether ' +
      'you bring the children.',
  },
  hebrew: {
    name: 'דנה לוי',
    word: 'הצטרפות',
    title: 'מבשלים ביתיים בברלין',
    sentence: 'תביאו את המתכון האהוב עליכם, אנחנו נביא את היין.',
    paragraph:
      'אנחנו נפגשים כל יום חמישי שני במטבח אחר. מצטרפים חדשים מוזמנים, ואף אחד לא צריך להיות שף: בפעם הקודמת שרפנו ' +
      'את האורז והיה לנו הערב הכי טוב של השנה. ספרו לנו מה אתם לא אוכלים, ואם תביאו את הילדים.',
  },
  long: {
    name: 'Maria-Magdalena Wolfeschlegelsteinhausenbergerdorff Anastasopoulou',
    word: 'Become an honorary member',
    title: 'International home cooks, bakers and brewers of Charlottenburg-Wilmersdorf and its surroundings',
    sentence:
      'Bring your favourite recipe, the one that your grandmother never wrote down, and enough of it for everybody; ' +
      'see https://cooks.example/recipes/grandmothers/with-a-very-long-address-that-has-no-place-to-break',
    paragraph:
      'We meet every second Thursday in a different kitchen. Newcomers are welcome, and nobody needs to be a chef: ' +
      'last time we burned the rice and had the best evening of the year. '.repeat(4),
  },
};

export type Wording = keyof typeof wordings;

export type Words = (typeof wordings)['english'];

export const WordsContext = createContext(wordings.english);

/** For components inside an example; the example itself is given the words. */
export const useWords = () => useContext(WordsContext);
