import { Colors } from '../../Themes/Colors';

/** What the text editor's elements look like. They stand in a page, not among the app's views. */
export const richTextStyles = `
body { margin: 0; }
.rich-text {
  display: flex; flex-direction: column; box-sizing: border-box; width: 100%;
  color: ${Colors.textBlack}; font: 15px/1.5 Inter, sans-serif;
}
.rich-text [role=toolbar] {
  display: flex; flex: none; padding: 2px 4px;
  border-bottom: 1px solid ${Colors.colorBorder};
}
.rich-text button {
  display: flex; align-items: center; justify-content: center; flex: 0 1 40px; min-width: 0; height: 40px;
  padding: 0; border: 0; border-radius: 6px; background: none; color: ${Colors.subText};
  cursor: pointer;
}
.rich-text button.ql-active { background: ${Colors.colorBackground}; color: ${Colors.accentBlue}; }
.rich-text .ql-container { position: relative; flex: 1; min-height: 0; }
.rich-text .ql-clipboard { position: absolute; left: -100000px; height: 1px; overflow: hidden; }
.rich-text .ql-editor {
  box-sizing: border-box; height: 100%; padding: 10px 12px; overflow-y: auto; outline: none;
  white-space: pre-wrap; overflow-wrap: anywhere; user-select: text; counter-reset: item;
}
.rich-text .ql-editor > * { margin: 0; padding: 0; }
.rich-text .ql-editor.ql-blank::before {
  content: attr(data-placeholder); position: absolute; left: 12px; right: 12px;
  color: ${Colors.subText}; pointer-events: none;
}
.rich-text h1 { font-size: 24px; } .rich-text h2 { font-size: 20px; } .rich-text h3 { font-size: 17px; }
.rich-text .ql-editor > blockquote { padding-left: 12px; border-left: 3px solid ${Colors.colorBorder}; }
.rich-text .ql-editor > ol { counter-reset: item; }
.rich-text li { position: relative; padding-left: 24px; list-style: none; }
.rich-text li > .ql-ui { position: absolute; left: 4px; }
.rich-text li[data-list=bullet] > .ql-ui::before { content: '\\2022'; }
.rich-text li[data-list=ordered] { counter-increment: item; }
.rich-text li[data-list=ordered] > .ql-ui::before { content: counter(item) '.'; }
`;
