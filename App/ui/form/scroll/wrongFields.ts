import { createContext, type RefObject, useCallback, useContext, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { type Focusable, takeFocus } from '../../../platform/input/takeFocus';
import { useIsInFront } from '../../../platform/layers/modalLayer';

interface WrongField {
  readonly frame: View;
  readonly lead: () => void;
  readonly isInFront: () => boolean;
}

const nothing = (): void => {};

/** Brings a field into sight on the page that it stands on. */
export const ShowFieldContext = createContext<(field: View) => void>(nothing);

/** All fields that say what is wrong with them. */
const wrongFields = new Set<WrongField>();

/** Makes a field one of these for as long as it is wrong. */
export const useWrongField = (
  frame: RefObject<View | null>,
  control: RefObject<Focusable | null> | undefined,
  isWrong: boolean,
): void => {
  const show = useContext(ShowFieldContext);
  const isInFront = useIsInFront();
  useEffect(() => {
    const { current } = frame;
    if (!isWrong || !current) return;
    const field = {
      frame: current,
      isInFront,
      lead: () => {
        takeFocus(current, control?.current ?? null);
        show(current);
      },
    };
    wrongFields.add(field);
    return () => {
      wrongFields.delete(field);
    };
  }, [frame, control, isInFront, show, isWrong]);
};

interface Place {
  readonly field: WrongField;
  readonly x: number;
  readonly y: number;
}

const placeOf = (field: WrongField): Promise<Place> =>
  new Promise((resolve) => {
    field.frame.measureInWindow((x, y) => resolve({ field, x, y }));
  });

/** What lies under another screen or sheet belongs to another form. */
const leadToFirst = async (): Promise<void> => {
  const places = await Promise.all([...wrongFields].filter((one) => one.isInFront()).map(placeOf));
  const [first] = places.sort((a, b) => a.y - b.y || a.x - b.x);
  first?.field.lead();
};

/** Counts how often a form was refused, and leads to its first wrong field each time. */
export const useRefusals = () => {
  const [refusals, setRefusals] = useState(0);
  // By then the fields of the form have been drawn with what is wrong with them.
  useEffect(() => {
    if (refusals > 0) void leadToFirst();
  }, [refusals]);
  const refuse = useCallback(() => setRefusals((count) => count + 1), []);
  return { refusals, refuse };
};
