import {
  type Ref,
  type RefObject,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  TextInput,
  View,
} from 'react-native';
import { useIsInFront } from '../../../platform/layers/modalLayer';
import { useCoveredHeight } from '../../../platform/views/snackbar';
import { scrollToField, scrollToWrong } from './fieldInSight';
import { ShowFieldContext } from './wrongFields';

interface Props extends ScrollViewProps {
  readonly ref?: Ref<ScrollView | null>;
  /** Of what stays at the top while the page scrolls under it. */
  readonly stripHeight?: number;
  /** It reaches down to the foot of the screen, where messages lie over its end. */
  readonly isWholePage?: boolean;
}

/**
 * Scrolls on to the field in use when the keyboard has made the page shorter or a message covers its
 * end, and to the first wrong one of a form that was refused.
 */
export const FormScroll = ({
  ref,
  onLayout,
  onScroll,
  stripHeight,
  isWholePage,
  children,
  ...props
}: Props) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const view = useRef({ top: 0, height: 0 });
  const messageHeight = useCoveredHeight();
  const covered = isWholePage ? messageHeight : 0;
  useImperativeHandle(ref, () => page.current as ScrollView, []);

  const isInFront = useIsInFront();
  const showField = useEffectEvent(() => {
    // A sheet that a row has opened belongs to the page, but lies over it.
    if (!Keyboard.isVisible() || !content.current || !isInFront()) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content.current,
      (_x, top, _width, height) => {
        const seen = { ...view.current, height: view.current.height - covered };
        const y = scrollToField({ top, height }, seen);
        if (y !== undefined) page.current?.scrollTo({ y });
      },
      // A field elsewhere has no place in this page.
      () => {},
    );
  });
  const showWrong = useCallback(
    (field: View) => {
      // Browsers give the content only to who asks for it.
      const inner = content.current ?? page.current?.getInnerViewNode();
      if (!inner) return;
      field.measureLayout(inner, (_x, top, _width, height) => {
        const y = scrollToWrong({ top, height }, view.current, stripHeight);
        if (y !== undefined) page.current?.scrollTo({ y });
      });
    },
    [stripHeight],
  );
  const [height, setHeight] = useState(0);
  // iOS makes the page shorter before it tells that the keyboard stands, Android afterwards.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => showField(), [height, covered]);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => showField());
    return () => subscription.remove();
  }, []);

  return (
    <ShowFieldContext value={showWrong}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        // Its type is from the time when every ref could be empty without saying so.
        innerViewRef={content as RefObject<View>}
        onLayout={(event: LayoutChangeEvent) => {
          view.current.height = event.nativeEvent.layout.height;
          setHeight(view.current.height);
          onLayout?.(event);
        }}
        onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
          view.current.top = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        ref={page}
      >
        {children}
        {covered > 0 && <View style={{ height: covered }} />}
      </ScrollView>
    </ShowFieldContext>
  );
};

/** For a list that holds fields: the same in place of its own scrolling. */
export const formScroll = (props: ScrollViewProps) => <FormScroll {...props} />;
