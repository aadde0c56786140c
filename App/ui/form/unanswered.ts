/**
 * What forms have saved and the server hasn't answered yet. The store doesn't know of it until then,
 * but a form that opens meanwhile starts from it. All of it ends with the session, whose end answers
 * whoever waits.
 */
export const createUnanswered = <Saved>() => {
  let saves: readonly { readonly subject?: string; readonly saved: Saved }[] = [];
  return {
    /** The last save comes last. */
    about: (subject?: string): readonly Saved[] =>
      saves.flatMap((save) =>
        subject !== undefined && save.subject === subject ? [save.saved] : [],
      ),
    during: async <Answer>(
      subject: string | undefined,
      saved: Saved,
      send: () => Promise<Answer>,
    ): Promise<Answer> => {
      const save = { subject, saved };
      saves = [...saves, save];
      try {
        return await send();
      } finally {
        saves = saves.filter((other) => other !== save);
      }
    },
  };
};
