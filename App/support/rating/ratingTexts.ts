export type Rating = 1 | 2 | 3 | 4 | 5;

interface Answer {
  readonly title: string;
  readonly subtitle: string;
}

/** How the prompt answers each rating. */
export const RATING_TEXTS: { readonly [Stars in Rating]: Answer } = {
  1: { title: 'This is not done !', subtitle: 'We will look into this ASAP.' },
  2: { title: 'Oh no !', subtitle: 'We are sorry to hear that.' },
  3: { title: 'Ouch !', subtitle: 'We promise to do better.' },
  4: { title: 'Hurray !!', subtitle: 'We are happy to hear that.' },
  5: { title: 'Wohoo !!', subtitle: 'We literally loved it.' },
};

export const QUESTION: Answer = {
  title: 'Like Using Corvanite',
  subtitle: 'How would you rate our service?',
};

/** These lead to the store, the others to a comment. */
export const isHappy = (rating?: Rating): boolean => rating !== undefined && rating > 3;
