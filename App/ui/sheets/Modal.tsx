import type { ReactNode } from 'react';
import {
  Animated,
  type ColorValue,
  type DimensionValue,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LayerSteps, ModalLayer } from '../../platform/layers/modalLayer';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { ModalStyles } from '../../Themes/sharedStyles/ModalStyles';
import { AppGradient } from '../AppGradient';
import { IsFootClear } from '../footInset';
import { FormScroll } from '../form/scroll/FormScroll';
import { useAppearance } from '../useAppearance';

export interface ModalProps {
  readonly visible?: boolean;
  /** What a screen reader calls the sheet. */
  readonly label?: string;
  /** With "auto" the sheet is as high as its content, which scrolls where it has no room. */
  readonly height?: DimensionValue;
  readonly width?: DimensionValue;
  readonly align?: 'flex-start' | 'center' | 'flex-end';
  /** Moves the sheet, which stands at the bottom of the screen. */
  readonly style?: StyleProp<ViewStyle>;
  readonly applyAppGradient?: boolean;
  /** Keeps the content clear of the status bar too; the navigation bar is never covered. */
  readonly isSafeArea?: boolean;
  readonly animationType?: 'slide' | 'fade' | 'none';
  readonly animationInTiming?: number;
  readonly animationOutTiming?: number;
  readonly hideModalContentWhileAnimating?: boolean;
  readonly backdropColor?: ColorValue;
  readonly backdropOpacity?: number;
  readonly onBackdropPress?: () => void;
  /** The back key, or Escape. Without it the sheet stays. */
  readonly onBackButtonPress?: () => void;
  readonly onModalShow?: () => void;
  /** Runs when the sheet has gone, so that the next one may open. */
  readonly onModalHide?: () => void;
  readonly children?: ReactNode;
}

const nothing = (): void => {};

interface SheetProps extends ModalProps {
  readonly progress: Animated.Value;
  readonly steps: LayerSteps;
}

const Sheet = ({
  progress,
  steps,
  label,
  height = 250,
  width = Metrics.screenWidth,
  align = 'center',
  style,
  applyAppGradient = true,
  isSafeArea = false,
  animationType = 'slide',
  backdropColor = Colors.darkSlateBlueAlpha70,
  backdropOpacity = 1,
  onBackdropPress,
  onBackButtonPress = nothing,
  children,
}: SheetProps) => {
  const screen = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const entrance =
    animationType === 'slide'
      ? { transform: [{ translateY: between(screen.height, 0) }] }
      : { opacity: progress };
  const isAtBottom = !StyleSheet.flatten(style)?.justifyContent;
  const reachesTop =
    height === '100%' || (typeof height === 'number' && height > screen.height - top);
  const ground = applyAppGradient ? <AppGradient>{children}</AppGradient> : children;
  const content =
    height === 'auto' ? (
      <FormScroll bounces={false} style={styles.page}>
        {ground}
      </FormScroll>
    ) : (
      ground
    );

  return (
    <ModalLayer label={label} onBackKey={onBackButtonPress} steps={steps}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: backdropColor, opacity: between(0, backdropOpacity) },
        ]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onBackdropPress}
          style={styles.backdrop}
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        // Not as padding, which the keyboard takes the place of.
        style={[ModalStyles.bottomModal, { alignItems: align, marginBottom: bottom }, style]}
      >
        <Animated.View
          onAccessibilityEscape={onBackButtonPress}
          style={[
            ModalStyles.modalBox,
            { width, height },
            isSafeArea && reachesTop && { paddingTop: top },
            entrance,
          ]}
        >
          <IsFootClear value>
            {isAtBottom && !reachesTop ? <View style={styles.rounded}>{content}</View> : content}
          </IsFootClear>
          {isAtBottom && <View style={[styles.foot, { height: bottom, bottom: -bottom }]} />}
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
};

/** The app's modal sheet. Only `visible` shows and hides it. */
export const Modal = ({
  visible = false,
  animationInTiming = 350,
  animationOutTiming = 350,
  hideModalContentWhileAnimating = false,
  onModalShow = nothing,
  onModalHide = nothing,
  children,
  ...sheet
}: ModalProps) => {
  const isAnimated = sheet.animationType !== 'none';
  const { isMounted, isMoving, ...appearance } = useAppearance(visible, {
    inMs: isAnimated ? animationInTiming : 0,
    outMs: isAnimated ? animationOutTiming : 0,
    onShown: onModalShow,
    onHidden: onModalHide,
  });
  return isMounted ? (
    <Sheet {...sheet} {...appearance}>
      {hideModalContentWhileAnimating && isMoving ? null : children}
    </Sheet>
  ) : null;
};

const styles = StyleSheet.create({
  // What rises from the foot of the screen shows an edge of what lies below it.
  rounded: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  page: { flexGrow: 0 },
  backdrop: { flex: 1 },
  // Stands on the navigation bar's ground, as the app does.
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    backgroundColor: Colors.white,
  },
});
