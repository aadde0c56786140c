const FOLDED_LENGTH = 190;

/** A tag, or a sign such as "&amp;", that the cut went through. */
const CUT_THROUGH = /<[^>]*$|&#?\w*$/;
/** The dots belong to the last word, not to a line of their own. */
const LAST_TAGS = /(?:<[^>]*>|\s)+$/;

/** The head of a long markup, until the rest is asked for. Tags count as they are written. */
export const foldMarkup = (html: string, isOpen: boolean) =>
  isOpen || html.length <= FOLDED_LENGTH
    ? { text: html, isFolded: false }
    : {
        text: `${html.slice(0, FOLDED_LENGTH).replace(CUT_THROUGH, '').replace(LAST_TAGS, '')}…`,
        isFolded: true,
      };
