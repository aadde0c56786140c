import { StyleSheet } from 'react-native';
import { BarGround } from './BarGround';
import { Icon } from './Icon';

/** The head of the sheets that welcome a new user; `top` is the system's own bar above it. */
export const LogoBand = ({ top = 0 }: { readonly top?: number }) => (
  <BarGround style={[styles.band, { minHeight: HEIGHT + top, paddingTop: top }]}>
    <Icon height={24} name="CorvaniteLogo" width={166} />
  </BarGround>
);

const HEIGHT = 64;

const styles = StyleSheet.create({ band: { alignItems: 'center', justifyContent: 'center' } });
