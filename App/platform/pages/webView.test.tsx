/*
 * Renders `Page` with a mock web view that keeps its props, then calls the load handler found
 * there with a request shaped as a platform sends it. This shows which requests reach `onRequest`
 * and what the web view is told.
 */
import { readFileSync } from 'node:fs';
import { render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { Page } from './webView';

/**
 * Jest lifts the mock above this line, and lets its factory use an outer variable only if the name
 * begins with `mock`.
 */
let mockView: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props;
    return null;
  },
}));

/** The fields that Android really sends, which are fewer than the library's types promise. */
const androidFields = (): readonly string[] => {
  const client = require.resolve(
    'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebViewClient.java',
  );
  const [, body = ''] =
    /createWebViewEvent\(WebView \w+, String url\) \{(.*?)return/s.exec(
      readFileSync(client, 'utf8'),
    ) ?? [];
  // A call such as `event.putString("url", url)` yields `url`.
  return [...body.matchAll(/event\.put\w+\("(\w+)"/g)].map(([, name = '']) => name);
};

const EVENT = {
  url: 'https://a.example/',
  isTopFrame: true,
  navigationType: 'click',
  loading: false,
  title: '',
  canGoBack: false,
  canGoForward: false,
  lockIdentifier: 1,
} as const;

test.each([
  { why: 'Android', fields: androidFields(), isAsked: true },
  { why: 'an iPhone', isAsked: true },
  { why: 'a frame on an iPhone', event: { isTopFrame: false }, isAsked: false },
  { why: 'a form on an iPhone', event: { navigationType: 'formsubmit' as const }, isAsked: false },
])('the app is asked about a link from $why: $isAsked', ({ event, fields, isAsked }) => {
  const onRequest = jest.fn(() => false);
  render(
    <Page
      address="https://a.example/"
      headers={{}}
      onNavigate={() => {}}
      onRequest={onRequest}
      renderError={() => <></>}
    />,
  );
  const request = { ...EVENT, ...event };
  // Only the Android row lists fields; the others keep the whole event.
  for (const name of Object.keys(request))
    if (fields && !fields.includes(name)) Reflect.deleteProperty(request, name);
  // `onRequest` answers false, so a request that it is asked about gives false, and one that
  // passes it by gives true.
  expect(mockView.onShouldStartLoadWithRequest?.(request)).toBe(!isAsked);
  expect(onRequest).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});
