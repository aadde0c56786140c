import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../Themes/Colors';
import { type ColumnName, columns } from '../Themes/columns';
import { Fonts } from '../Themes/Fonts';
import { Metrics } from '../Themes/Metrics';
import { BarGround } from './BarGround';
import { IconButton } from './buttons/IconButton';
import { BarText } from './text/BarText';
import { useScreenTitle } from './useScreenTitle';

/** Below the system's own bar. */
const HEADER_BAR_HEIGHT = 50;

interface Props {
  /** A text, or a picture that stands for it. */
  readonly title: ReactNode;
  /** Without it there is no way back. */
  readonly onBack?: () => void;
  readonly right?: ReactNode;
  /** Of what the screen shows below. */
  readonly width?: ColumnName;
  /** What belongs to the header below the title, such as a search field. */
  readonly children?: ReactNode;
}

/** The top of every screen above the home screen: a way back, the title, the screen's own action. */
export const HeaderBar = ({ title, onBack, right, width = 'list', children }: Props) => {
  const { top } = useSafeAreaInsets();
  const heading = useScreenTitle();
  return (
    <BarGround style={{ paddingTop: top }}>
      <View style={[columns[width], styles.line]}>
        <View style={styles.side}>
          {onBack && (
            <IconButton
              fill={Colors.white}
              label="Go back"
              name="BackArrow"
              onPress={onBack}
              size={20}
            />
          )}
        </View>
        {typeof title === 'string' ? (
          <BarText
            aria-level={1}
            numberOfLines={2}
            ref={heading}
            role="heading"
            style={styles.title}
          >
            {title}
          </BarText>
        ) : (
          title
        )}
        <View style={[styles.side, styles.right]}>{right}</View>
      </View>
      {children && <View style={columns[width]}>{children}</View>}
    </BarGround>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  side: { minWidth: Metrics.touchTarget, minHeight: HEADER_BAR_HEIGHT, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 18 }),
    flex: 1,
    // The bar grows with a second line.
    paddingVertical: 7,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.white,
  },
});
