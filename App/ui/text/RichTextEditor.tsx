import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import RichTextPage from '../../platform/pages/richTextPage';
import { cleanMarkup } from './cleanMarkup';

export interface RichTextHandle {
  focus(): void;
  /** Writes markup in place of what stands there. */
  replace(html: string): void;
  /** Takes the focus away and answers the text as markup. */
  finish(): Promise<string>;
}

interface Props {
  /** What stands there at first. */
  readonly html: string;
  /** Tells what the user makes of it. */
  readonly onChange: (html: string) => void;
  readonly placeholder: string;
  /** Names the field for screen readers. */
  readonly label: string;
  readonly height: number;
  readonly ref?: Ref<RichTextHandle>;
}

/** A field for formatted text. */
export const RichTextEditor = ({ html, onChange, height, ref, ...texts }: Props) => {
  const [content, setContent] = useState(() => ({ id: 0, html: cleanMarkup(html) }));
  const latest = useRef(content.html);
  const isReady = useRef(false);
  const [question, setQuestion] = useState(0);
  const [calls, setCalls] = useState(0);
  const answers = useRef<((html: string) => void)[]>([]);

  const fill = (filled: string): void => setContent(({ id }) => ({ id: id + 1, html: filled }));
  useImperativeHandle(ref, () => ({
    focus: () => setCalls((last) => last + 1),
    replace: (written) => {
      latest.current = cleanMarkup(written);
      fill(latest.current);
    },
    finish: () =>
      new Promise((resolve) => {
        if (!isReady.current) return resolve(latest.current);
        answers.current.push(resolve);
        setQuestion((last) => last + 1);
      }),
  }));

  return (
    <View style={{ height }}>
      <RichTextPage
        {...texts}
        calls={calls}
        content={content}
        height={height}
        dom={{ useExpoDOMWebView: false, nestedScrollEnabled: true }}
        onAnswer={async (_, answered) => {
          // A page that the system ended answers the last question again.
          if (answers.current.length === 0) return;
          latest.current = answered;
          for (const resolve of answers.current.splice(0)) resolve(answered);
        }}
        onChange={async (changed) => {
          latest.current = changed;
          onChange(changed);
        }}
        onReady={async () => {
          isReady.current = true;
          // A page that the system ended comes back with the text that it had.
          if (latest.current !== content.html) fill(latest.current);
        }}
        question={question}
      />
    </View>
  );
};
