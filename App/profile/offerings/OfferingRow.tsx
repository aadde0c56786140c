/*
 * Draws one offering as a row with its title, a code line where there is one, and whatever
 * controls the parent passes in. Both texts are built in offeringPicks, so wording is changed
 * there and only the layout here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Text } from '../../ui/text/Text';
import type { UserOffering } from '../profileTypes';
import { codeOf, titleOf } from './offeringPicks';

interface Props {
  readonly offering: UserOffering;
  /**
   * A framed row is a box with a gap below it, as for the picks; otherwise a thin line at its foot
   * divides it from the next.
   */
  readonly isFramed?: boolean;
  /** What can be done with it. */
  readonly children: ReactNode;
}

/** A product or service by its name and code. */
export const OfferingRow = ({ offering, isFramed = false, children }: Props) => {
  // Undefined unless the codeType is "HSN", which leaves out the second line. An HSN offering
  // without a value still gets one, "HSN: -".
  const code = codeOf(offering);
  // Without a name the whole row is left out, the controls in `children` included.
  if (!offering.offeringName) return null;
  return (
    <View style={[styles.row, isFramed ? styles.framed : styles.lined]}>
      <View style={styles.texts}>
        <Text style={styles.title}>{titleOf(offering)}</Text>
        {code && <Text style={styles.code}>{code}</Text>}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  lined: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.colorBorder },
  framed: { marginBottom: 8, borderWidth: 1, borderColor: Colors.colorBorder, borderRadius: 8 },
  texts: { flex: 1 },
  title: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.textBlack },
  code: { ...Fonts.make({ size: 12 }), lineHeight: 18, color: Colors.subText },
});
