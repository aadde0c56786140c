/*
 * Lays out a form page: a heading, some lines of text, the fields and an optional foot, in a
 * scrolling area that animates as the keyboard comes and goes. The shape of the window decides
 * where the foot goes. In a narrow and tall window it stands below the scrolling area, and in a
 * wide or low one it scrolls along as the last part of the form.
 */
import { type ReactNode, useEffect } from 'react';
import { Keyboard, LayoutAnimation, StyleSheet, View } from 'react-native';
import { useIsWindowLow, useIsWindowWide } from '../../platform/device/windowShape';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { ClearFoot } from '../../ui/ClearFoot';
import { useFootInset } from '../../ui/footInset';
import { FormScroll } from '../../ui/form/scroll/FormScroll';
import { Text } from '../../ui/text/Text';
import { useScreenTitle } from '../../ui/useScreenTitle';

const EVENTS = ['keyboardDidShow', 'keyboardDidHide'] as const;

/** The form gives way to the keyboard gently. */
const useSoftKeyboard = (): void =>
  useEffect(() => {
    // The animation has to be set up afresh at each event, since LayoutAnimation applies only to
    // the next layout.
    const subscriptions = EVENTS.map((event) =>
      Keyboard.addListener(event, () => LayoutAnimation.easeInEaseOut()),
    );
    // Without this, every visit to a form would leave two more listeners behind.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

interface Props {
  readonly title: string;
  readonly titleSize?: number;
  /**
   * Each line is also its own React key, so no two may be the same.
   */
  readonly lines: readonly string[];
  /** Stays at the bottom while the form scrolls, where a thumb reaches it there. */
  readonly foot?: ReactNode;
  readonly children: ReactNode;
}

export const FormSheet = ({ title, titleSize = 20, lines, foot, children }: Props) => {
  useSoftKeyboard();
  const heading = useScreenTitle();
  // Read on a line of its own because isLow stands to the right of || below: a hook called there
  // would be skipped in a wide window, and hooks must run in every render.
  const isLow = useIsWindowLow();
  // No thumb waits for it at the bottom of a wide one.
  const endsForm = useIsWindowWide() || isLow;
  const inset = useFootInset();
  // Boolean also covers a foot of false, which LoginScreen passes when it puts its foot among the
  // children.
  const hasFixedFoot = Boolean(foot) && !endsForm;
  return (
    <>
      <FormScroll
        contentContainerStyle={[
          columns.form,
          styles.form,
          isLow && styles.lowForm,
          { paddingBottom: EDGE + (hasFixedFoot ? 0 : inset) },
        ]}
        isWholePage
        style={styles.scroll}
      >
        <Text
          aria-level={1}
          ref={heading}
          role="heading"
          style={[styles.title, Fonts.make({ weight: 'SemiBold', size: titleSize })]}
        >
          {title}
        </Text>
        {lines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
        <View style={isLow ? styles.lowFields : styles.fields}>{children}</View>
        {endsForm && foot}
      </FormScroll>
      {hasFixedFoot && (
        <ClearFoot style={[columns.form, styles.foot, { paddingBottom: EDGE + inset }]}>
          {foot}
        </ClearFoot>
      )}
    </>
  );
};

/**
 * Space below whichever part comes last, on top of the inset. With an inset of 34, a fixed foot
 * gets 50 and the form 16; without a fixed foot the form gets 50.
 */
const EDGE = 16;

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  form: { paddingHorizontal: 20, paddingTop: 28 },
  title: { color: Colors.darkSlateBlue },
  line: { ...Fonts.make({ size: 14 }), marginTop: 6, lineHeight: 20, color: Colors.subText },
  fields: { marginTop: 24 },
  // The button that leads on stays in sight.
  lowForm: { paddingTop: 14 },
  lowFields: { marginTop: 12 },
  foot: { paddingHorizontal: 20, paddingTop: 4 },
});
