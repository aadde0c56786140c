import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeptView } from './keptView';

/** As long as a phone slides from one screen to the next. */
const SLIDE_MS = 250;

/**
 * Takes the second press of a double one, as a phone does while it slides. It would else press
 * whatever the next screen has at that place.
 */
const PressGuard = ({ top }: { readonly top: string | undefined }) => {
  const [settled, setSettled] = useState(top);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(top), SLIDE_MS);
    return () => clearTimeout(timer);
  }, [top]);
  return settled === top ? null : <View style={styles.guard} />;
};

const bringsKeyboard = (element: Element): boolean => element.matches('input, textarea');

/** Nothing has the focus, or something on a screen that another one covers now. */
const isLost = (): boolean => {
  const { activeElement, body } = document;
  if (!activeElement || activeElement === body) return true;
  return getComputedStyle(activeElement).visibility === 'hidden';
};

/**
 * A user who comes back to a screen with the keyboard goes on where they left it, not at its top. A
 * new screen takes the focus itself, which would else stay behind on what it covers.
 */
const useKeptFocus = (top: string | undefined, routes: readonly { readonly key: string }[]) => {
  const left = useRef(new Map<string, HTMLElement>());
  const screen = useRef<View>(null);
  const isStart = useRef(true);
  useLayoutEffect(() => {
    if (!top) return;
    const screens = left.current;
    const before = screens.get(top);
    if (isLost()) before?.focus({ preventScroll: true });
    if (isLost() && !isStart.current) {
      screen.current?.focus();
      // What slides in with its screen can take it only then.
      setTimeout(() => before?.focus({ preventScroll: true }), SLIDE_MS);
    }
    isStart.current = false;
    screens.delete(top);
    return () => {
      // That of a closed screen has gone with it.
      const { activeElement: focused, body } = document;
      if (!(focused instanceof HTMLElement) || focused === body || bringsKeyboard(focused)) return;
      screens.set(top, focused);
    };
  }, [top]);
  useEffect(() => {
    // One element holds on to all of its screen.
    for (const key of left.current.keys())
      if (!routes.some((route) => route.key === key)) left.current.delete(key);
  }, [routes]);
  return screen;
};

/**
 * The screens of a stack, one over the other. The phone's stack has a browser form too, but it
 * draws headers and measures frames of its own, which costs every start more than this does.
 */
const Stack = ({
  initialRouteName,
  children,
  screenOptions,
  screenLayout,
}: NativeStackNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, { initialRouteName, children, screenOptions, screenLayout });
  const top = state.routes[state.index]?.key;
  const screen = useKeptFocus(top, state.routes);
  return render(
    <View style={styles.stack}>
      {state.routes.map((route, index) => {
        const scene = descriptors[route.key];
        if (!scene) return null;
        const { options, navigation, render: draw } = scene;
        return (
          <KeptView isShown={index === state.index} key={route.key}>
            <View
              ref={index === state.index ? screen : undefined}
              style={styles.screen}
              tabIndex={-1}
              testID={route.name}
            >
              <NavigationProvider navigation={navigation} route={route}>
                {options.headerShown && options.header?.({ options, route, navigation })}
              </NavigationProvider>
              <View style={[styles.content, options.contentStyle]}>{draw()}</View>
            </View>
          </KeptView>
        );
      })}
      <PressGuard top={top} />
    </View>,
  );
};

export const createStack: typeof createNativeStackNavigator = createNavigatorFactory(Stack);

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { flex: 1 },
  content: { flex: 1 },
  // The second click of a double one would mark all text under it.
  guard: { position: 'absolute', inset: 0, zIndex: 1, userSelect: 'none' },
});
