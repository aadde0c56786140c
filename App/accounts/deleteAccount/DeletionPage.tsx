/*
 * Frames the pages of the deletion with a header, a scrolling middle and a button bar. The bar
 * stands outside the scrolled part, so it stays in reach however long the content is. The frame
 * holds no state; what differs from page to page comes in as props.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { BarGround } from '../../ui/BarGround';
import { FootBar } from '../../ui/FootBar';
import { FormScroll } from '../../ui/form/scroll/FormScroll';
import { HeaderBar } from '../../ui/HeaderBar';

interface Props {
  /**
   * DeletedPage leaves it out, since no earlier step is left to return to.
   */
  readonly onBack?: () => void;
  /** Stands at the right of the header. */
  readonly action?: ReactNode;
  readonly buttons: ComponentProps<typeof FootBar>['buttons'];
  readonly isRounded?: boolean;
  readonly children: ReactNode;
}

/** What the pages of the deletion share: a bar on the app's colours, and the buttons below. */
export const DeletionPage = ({ onBack, action, buttons, isRounded = false, children }: Props) => (
  <BarGround>
    <HeaderBar onBack={onBack} right={action} title="Delete Account" />
    <View role="main" style={[styles.body, isRounded && styles.rounded]}>
      <FormScroll
        contentContainerStyle={[columns.form, styles.content]}
        isWholePage
        style={styles.screen}
      >
        {children}
      </FormScroll>
      <View style={columns.form}>
        <FootBar buttons={buttons} />
      </View>
    </View>
  </BarGround>
);

/**
 * Hiding the overflow clips the content to the rounded corners. Short content grows to the full
 * height, while long content scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  rounded: { borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  content: { flexGrow: 1, padding: 20 },
});
