import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { reportError } from '../platform/crashReporting';
import { openLink } from '../platform/linkOpener';
import { Markup } from '../platform/webView';
import { Colors } from '../Themes/Colors';
import { cleanMarkup } from './cleanMarkup';

/** Even markup that got past the cleaning can neither run nor load anything. */
const documentOf = (html: string): string => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>
  body { margin: 0; font: 14px/1.5 Inter, sans-serif; color: ${Colors.textBlack}; overflow-wrap: anywhere }
  table { border-collapse: collapse }
  td, th { border: 1px solid ${Colors.colorBorder}; padding: 4px }
</style>
${cleanMarkup(html)}`;

interface Props {
  /** Markup that others have written. */
  readonly html: string;
  /** What it is, for screen readers. */
  readonly title: string;
  readonly style?: StyleProp<ViewStyle>;
}

const follow = (address: string): void => void openLink(address).catch(reportError);

/** Formatted text from another user. Its links open outside the app. */
export const MarkupView = ({ html, title, style }: Props) => {
  const document = useMemo(() => documentOf(html), [html]);
  return <Markup document={document} onLink={follow} style={style} title={title} />;
};
