import type { Handler } from 'htmlparser2';

/** How a run of characters looks. */
export interface MarkupStyle {
  readonly isBold?: boolean;
  readonly isItalic?: boolean;
  readonly isUnderlined?: boolean;
  readonly isStruck?: boolean;
  /** Where a tap on it leads; http or https. */
  readonly link?: string;
}

/** What stands on lines of its own. */
export interface MarkupBlock {
  readonly runs: readonly { readonly text: string; readonly style: MarkupStyle }[];
  /** What stands before the entry of a list: its number or a dot. */
  readonly mark: string;
}

const BOLD = { isBold: true };

const STYLES: { readonly [tag: string]: MarkupStyle | undefined } = {
  ...{ b: BOLD, strong: BOLD, h1: BOLD, h2: BOLD, h3: BOLD, h4: BOLD, h5: BOLD, h6: BOLD },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  s: { isStruck: true },
};

const OWN_LINES = /^(?:h[1-6]|p|div|blockquote|pre|ul|ol|li|table|tr|hr)$/;
/** Their content is no text. */
const SILENT = /^(?:script|style|title|template|iframe|object|noscript|textarea)$/;
const WEB_ADDRESS = /^https?:\/\//i;

/** A tag that is still open, with all that the tags around it say. */
interface OpenTag {
  readonly style: MarkupStyle;
  readonly isSilent: boolean;
  /** The list that its entries belong to. */
  readonly list?: { readonly isNumbered: boolean; entries: number };
}

const OUTSIDE: OpenTag = { style: {}, isSilent: false };

const inside = (around: OpenTag, tag: string, href = ''): OpenTag => {
  const style = WEB_ADDRESS.test(href) && tag === 'a' ? { link: href } : STYLES[tag];
  const isList = tag === 'ol' || tag === 'ul';
  return {
    style: style ? { ...around.style, ...style } : around.style,
    isSilent: around.isSilent || SILENT.test(tag),
    list: isList ? { isNumbered: tag === 'ol', entries: 0 } : around.list,
  };
};

/**
 * Reads the formatting of a text that others have written. Nothing of the markup itself is kept, so
 * nothing in it can load or run.
 */
export const markupBlocks = (html: string): readonly MarkupBlock[] => {
  // Read when the first markup is shown, not when the app starts.
  const { Parser }: typeof import('htmlparser2') = require('htmlparser2');
  const blocks: MarkupBlock[] = [];
  const open: OpenTag[] = [];
  let runs: { text: string; readonly style: MarkupStyle }[] = [];
  let mark = '';
  const current = (): OpenTag => open.at(-1) ?? OUTSIDE;

  const endBlock = (): void => {
    if (runs.some(({ text }) => text.trim() !== '')) {
      blocks.push({ runs, mark });
      mark = '';
    }
    runs = [];
  };
  const write = (text: string): void => {
    const { style, isSilent } = current();
    const last = runs.at(-1);
    if (isSilent) return;
    if (last?.style === style) last.text += text;
    else runs.push({ text, style });
  };

  const reader: Partial<Handler> = {
    onopentag: (tag, { href }) => {
      if (OWN_LINES.test(tag)) endBlock();
      const { list } = current();
      if (tag === 'li' && list) list.entries += 1;
      if (tag === 'li') mark = list?.isNumbered ? `${list.entries}.` : '•';
      if (tag === 'br') write('\n');
      open.push(inside(current(), tag, href));
    },
    ontext: (text) => write(text.replace(/\s+/g, ' ')),
    onclosetag: (tag) => {
      if (OWN_LINES.test(tag)) endBlock();
      open.pop();
    },
    onend: endBlock,
  };
  new Parser(reader).end(html);
  return blocks;
};
