/*
 * Shows markup as native text rather than as a web page. The string is parsed into blocks, each
 * drawn as a row of an optional list mark and a text. Each run of a block becomes a text nested in
 * that one, with its own looks and, for a link, a tap handler.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportError } from '../../platform/services/crashReporting';
import { openLink } from '../../platform/services/linkOpener';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { type MarkupBlock, type MarkupStyle, markupBlocks } from './markupBlocks';
import { Text } from './Text';

const Run = ({ text, style }: MarkupBlock['runs'][number]) => {
  const { link } = style;
  // A tap doesn't wait for the link to open; a failure goes to the crash reports, where it would
  // otherwise be an unhandled rejection.
  return (
    <Text
      onPress={link ? () => void openLink(link).catch(reportError) : undefined}
      role={link ? 'link' : undefined}
      style={looksOf(style)}
    >
      {text}
    </Text>
  );
};

/** A formatted text that another user has written. Its links open outside the app. */
export const MarkupText = ({ html }: { readonly html: string }) => {
  // Parsing is repeated only when the markup changes, not on each render.
  const blocks = useMemo(() => markupBlocks(html), [html]);
  return (
    <View style={styles.blocks}>
      {blocks.map(({ runs, mark }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text never change places
        <View key={place} style={styles.block}>
          {mark ? <Text style={styles.text}>{mark}</Text> : null}
          <Text selectable style={[styles.text, styles.written]}>
            {runs.map((run, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: nor do the runs of a block
              <Run key={at} {...run} />
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
};

/**
 * The written part takes the width that the mark leaves and may shrink below its content, so long
 * lines wrap beside the mark.
 */
const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row', gap: 8 },
  text: { ...Fonts.make({ size: 14 }), lineHeight: 21, color: Colors.textBlack },
  written: { flex: 1, minWidth: 0 },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: Colors.accentBlue },
});

/**
 * Looks that don't apply leave false or undefined in the list, which React Native skips. Standing
 * below its use is fine, as it is first called when a run renders, after the module has loaded.
 */
const looksOf = ({ isBold, isItalic, isUnderlined, isStruck, link }: MarkupStyle) => [
  Fonts.make({
    weight: isBold ? 'SemiBold' : undefined,
    style: isItalic ? 'Italic' : undefined,
  }),
  isUnderlined && styles.underlined,
  isStruck && styles.struck,
  link !== undefined && styles.link,
];
