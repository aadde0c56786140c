/*
 * Builds the root stack from the `screens` table. Each entry is turned into a scene once, while
 * the module loads: a ready component is used as it is, a loadable one goes through `later` and
 * then through the wrappers that its settings call for. `AppNavigation` registers the scenes and
 * gives each screen its own `ScreenStore` and `ScreenBoundary`.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ForOnePerson } from '../accounts/session/ForOnePerson';
import type { RootParams, RouteName } from '../navigation/routes';
import { StackHeader } from '../navigation/StackHeader';
import { createStack } from '../platform/views/stack';
import { Colors } from '../Themes/Colors';
import type { ColumnName } from '../Themes/columns';
import { Column } from '../ui/Column';
import { KeyboardRoom } from '../ui/KeyboardRoom';
import { Spinner } from '../ui/states/Spinner';
import { later } from './later';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenStore } from './ScreenStore';
import { screens } from './screens';

const Opening = () => (
  <View style={styles.opening}>
    <Spinner accessibilityLabel="Opening" />
  </View>
);

const HEADER: NativeStackNavigationOptions = {
  headerShown: true,
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: Colors.colorBackground },
};

/**
 * Like the two wrappers below, to be called on load and not while drawing: each call makes a new
 * component type, and React would mount the screen anew and lose its state.
 */
const inColumn = (Body: ComponentType, width: ColumnName) => () => (
  <Column width={width}>
    <Body />
  </Column>
);

const forOnePerson = (Body: ComponentType) => () => (
  <ForOnePerson>
    <Body />
  </ForOnePerson>
);

/** The home screen goes without: its lists would be laid out anew for every search. */
const withKeyboard = (Body: ComponentType) => () => (
  <KeyboardRoom>
    <Body />
  </KeyboardRoom>
);

/**
 * `Object.keys` yields plain strings. Only the table's own keys pass, so an inherited name such as
 * `toString` is no route.
 */
const isRoute = (name: string): name is RouteName => Object.hasOwn(screens, name);

const scenes = Object.keys(screens)
  .filter(isRoute)
  .map((name) => {
    const screen = screens[name];
    // Returns before the wrappers, so such a screen has to bring its own header and layout.
    if ('component' in screen) return { name, component: screen.component };
    const { load, isNext, isKept, title, right, width = 'list' } = screen;
    const loaded = later(load, <Opening />, isNext);
    const component = isKept ? loaded : forOnePerson(loaded);
    // No title means neither header nor column.
    if (title === undefined) return { name, component: withKeyboard(component) };
    // `right()` is called when the header is drawn, so the component it returns isn't asked for on
    // load.
    const headerRight = right && (() => createElement(right()));
    const options = { ...HEADER, title, headerRight };
    return { name, component: withKeyboard(inColumn(component, width)), options };
  });

const Stack = createStack<RootParams>();

/**
 * The store lies outside the boundary, so that what is shown for a failed screen reads from it
 * too.
 */
export const AppNavigation = () => (
  <Stack.Navigator
    initialRouteName="Home"
    screenLayout={({ children, navigation, route }) => (
      <ScreenStore screen={route}>
        <ScreenBoundary canGoBack={navigation.canGoBack()}>{children}</ScreenBoundary>
      </ScreenStore>
    )}
    screenOptions={{ headerShown: false }}
  >
    {scenes.map((scene) => (
      <Stack.Screen key={scene.name} {...scene} />
    ))}
  </Stack.Navigator>
);

const styles = StyleSheet.create({
  opening: { flex: 1, justifyContent: 'center', backgroundColor: Colors.colorBackground },
});
