import {
  createContext,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import type { View } from 'react-native';
import { afterInteractions } from '../../../platform/input/afterInteractions';
import type { Span } from './fieldInSight';

/** The fields of a page that say what is wrong with them. */
export const WrongFieldsContext = createContext<Set<View>>(new Set());

/** Makes a field one of these for as long as it is wrong. */
export const useWrongField = (field: RefObject<View | null>, isWrong: boolean): void => {
  const fields = useContext(WrongFieldsContext);
  useEffect(() => {
    const { current } = field;
    if (!isWrong || !current) return;
    fields.add(current);
    return () => {
      fields.delete(current);
    };
  }, [field, fields, isWrong]);
};

const pages = new Set<() => void>();

/**
 * For a form that was refused: what is wrong stands at its fields alone, so the first of them has to
 * be seen.
 */
export const showWrongField = (): void => {
  const show = () => {
    for (const showFirst of pages) showFirst();
  };
  // What a press finds wrong is drawn by the next frame, what a late answer says only after it.
  requestAnimationFrame(show);
  afterInteractions(show);
};

/** Where a field stands in a page; nowhere when it has just left it. */
const spanOf = (field: View, content: View): Promise<Span[]> =>
  new Promise((resolve) => {
    field.measureLayout(
      content,
      (_x, top, _width, height) => resolve([{ top, height }]),
      () => resolve([]),
    );
  });

/** The wrong fields of a page. It is told the place of the first when its form was refused. */
export const useWrongFields = (contentOf: () => View | null, onRefused: (first: Span) => void) => {
  const [fields] = useState(() => new Set<View>());
  const show = useEffectEvent(async () => {
    const content = contentOf();
    if (!content) return;
    const spans = await Promise.all([...fields].map((field) => spanOf(field, content)));
    const [first] = spans.flat().sort((a, b) => a.top - b.top);
    if (first) onRefused(first);
  });
  useEffect(() => {
    const own = () => void show();
    pages.add(own);
    return () => {
      pages.delete(own);
    };
  }, []);
  return fields;
};
