'use dom';

import type { DOMProps } from 'expo/dom';
import Bold from 'lucide-react/icons/bold';
import Heading1 from 'lucide-react/icons/heading-1';
import Heading2 from 'lucide-react/icons/heading-2';
import Heading3 from 'lucide-react/icons/heading-3';
import Italic from 'lucide-react/icons/italic';
import List from 'lucide-react/icons/list';
import ListOrdered from 'lucide-react/icons/list-ordered';
import RemoveFormatting from 'lucide-react/icons/remove-formatting';
import Strikethrough from 'lucide-react/icons/strikethrough';
import Underline from 'lucide-react/icons/underline';
import Quill from 'quill/core';
import BlockquoteFormat from 'quill/formats/blockquote';
import BoldFormat from 'quill/formats/bold';
import HeaderFormat from 'quill/formats/header';
import ItalicFormat from 'quill/formats/italic';
import LinkFormat from 'quill/formats/link';
import ListFormat from 'quill/formats/list';
import StrikeFormat from 'quill/formats/strike';
import UnderlineFormat from 'quill/formats/underline';
import Toolbar from 'quill/modules/toolbar';
import { useEffect, useEffectEvent, useRef } from 'react';
import { richTextStyles } from './richTextStyles';

/** What a description may hold; what is pasted loses all else. */
Quill.register({
  'formats/blockquote': BlockquoteFormat,
  'formats/bold': BoldFormat,
  'formats/header': HeaderFormat,
  'formats/italic': ItalicFormat,
  'formats/link': LinkFormat,
  'formats/list': ListFormat,
  'formats/strike': StrikeFormat,
  'formats/underline': UnderlineFormat,
  'modules/toolbar': Toolbar,
});

/** The editor finds the work of a button in its class and value. */
const TOOLS = [
  { name: 'Bold', format: 'bold', Icon: Bold },
  { name: 'Italic', format: 'italic', Icon: Italic },
  { name: 'Underline', format: 'underline', Icon: Underline },
  { name: 'Strike through', format: 'strike', Icon: Strikethrough },
  { name: 'Heading 1', format: 'header', value: '1', Icon: Heading1 },
  { name: 'Heading 2', format: 'header', value: '2', Icon: Heading2 },
  { name: 'Heading 3', format: 'header', value: '3', Icon: Heading3 },
  { name: 'Numbered list', format: 'list', value: 'ordered', Icon: ListOrdered },
  { name: 'Bulleted list', format: 'list', value: 'bullet', Icon: List },
  { name: 'Remove formatting', format: 'clean', Icon: RemoveFormatting },
];

export interface RichTextPageProps {
  /** Takes the place of what stands in the editor whenever it has another id. */
  readonly content: { readonly id: number; readonly html: string };
  readonly placeholder: string;
  readonly label: string;
  /** Grows with each question for the text; the editor then loses the focus and answers. */
  readonly question: number;
  /** Grows with each wish that the editor takes the focus. */
  readonly calls: number;
  readonly onAnswer: (question: number, html: string) => Promise<void>;
  readonly onChange: (html: string) => Promise<void>;
  /** The page stands, for the first time or again after the system had ended it. */
  readonly onReady: () => Promise<void>;
  readonly height: number;
  readonly dom?: DOMProps;
}

/** The editor writes every blank as one at which no line may end. */
const withBreakingSpaces = (html: string): string =>
  html.replace(/(?:&nbsp;)+/g, (blanks) => ` ${blanks.slice('&nbsp;'.length)}`);

const htmlOf = (quill: Quill): string =>
  quill.getLength() > 1 ? withBreakingSpaces(quill.getSemanticHTML()) : '';

/**
 * A text editor as a page of its own: on a phone it stands in a web view, with its scripts in the
 * app, and in a browser among the other elements.
 */
export default function RichTextPage(props: RichTextPageProps) {
  const { content, question, calls, height } = props;
  const toolbar = useRef<HTMLDivElement>(null);
  const area = useRef<HTMLDivElement>(null);
  const editor = useRef<Quill>(null);
  const open = useEffectEvent((place: HTMLElement) => {
    const quill = new Quill(place, {
      placeholder: props.placeholder,
      modules: {
        toolbar: { container: toolbar.current },
        keyboard: {
          bindings: {
            // The key goes on to the next field, as everywhere.
            tab: null,
            indent: null,
            outdent: null,
            'remove tab': null,
            // A list would begin at 1, whatever number was typed.
            'list autofill': null,
          },
        },
      },
    });
    quill.root.setAttribute('role', 'textbox');
    quill.root.setAttribute('aria-multiline', 'true');
    quill.root.setAttribute('aria-label', props.label);
    return quill;
  });
  const tell = useEffectEvent((quill: Quill) => void props.onChange(htmlOf(quill)));
  const tellReady = useEffectEvent(() => void props.onReady());
  const answer = useEffectEvent((quill: Quill) => {
    quill.blur();
    void props.onAnswer(question, htmlOf(quill));
  });

  useEffect(() => {
    if (!area.current) return;
    const quill = open(area.current);
    quill.on('text-change', (_change, _before, source) => {
      if (source === 'user') tell(quill);
    });
    editor.current = quill;
    tellReady();
  }, []);
  const fill = useEffectEvent(() => {
    const quill = editor.current;
    quill?.setContents(quill.clipboard.convert({ html: content.html }), 'api');
    // Its user can take back what they typed, not this.
    quill?.history.clear();
  });
  // On a phone every change of the app's side brings a copy of the same content.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the id stands for the text
  useEffect(() => fill(), [content.id]);
  useEffect(() => {
    if (editor.current && question > 0) answer(editor.current);
  }, [question]);

  useEffect(() => {
    if (calls > 0) editor.current?.focus();
  }, [calls]);

  return (
    <div className="rich-text" style={{ height }}>
      <style>{richTextStyles}</style>
      <div aria-label="Formatting" ref={toolbar} role="toolbar">
        {TOOLS.map(({ name, format, value, Icon }) => (
          <button
            aria-label={name}
            className={`ql-${format}`}
            key={name}
            title={name}
            type="button"
            value={value}
          >
            <Icon size={18} />
          </button>
        ))}
      </div>
      <div ref={area} />
    </div>
  );
}
