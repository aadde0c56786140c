/*
 * Checks, with a mock in place of the page, that scripts are gone from both the first text and one
 * written through the handle.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { RichTextEditor, type RichTextHandle } from './RichTextEditor';

/**
 * The name has to begin with "mock": Jest lifts jest.mock above the imports and lets its factory
 * use only such outer variables.
 */
const mockPage = jest.fn();
jest.mock('../../platform/pages/richTextPage', () => ({
  __esModule: true,
  // The arrow function looks mockPage up at render time; handing it over directly would read it
  // before it is assigned.
  default: (props: object) => mockPage(props) ?? null,
}));

test('the editor gets markup clean, also what takes the place of its first text', () => {
  const shown = () => mockPage.mock.lastCall?.[0].content.html;
  const editor = createRef<RichTextHandle>();
  const texts = { label: 'Work', placeholder: '', height: 100, onChange: () => {} };
  render(<RichTextEditor {...texts} html="<p>A<script>run()</script></p>" ref={editor} />);
  expect(shown()).toBe('<p>A</p>');
  act(() => editor.current?.replace('<p>B<script>run()</script></p>'));
  expect(shown()).toBe('<p>B</p>');
});
