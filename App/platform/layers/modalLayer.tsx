import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { SnackbarHost } from '../views/snackbar';
import { GuestOf } from './above';
import {
  askForTurn,
  isCovered,
  isUp,
  type Layer,
  leave,
  onCloseOverlays,
  setLeaving,
  subscribeToLayers,
} from './layers';
import { ModalWindow } from './modalWindow';

/** What passes between a layer and an owner that moves it in and out. */
export interface LayerSteps {
  readonly isLeaving: boolean;
  /** It has moved out of sight, and only has to be taken down. */
  readonly isAway: boolean;
  /** Its turn has come. */
  readonly onUp: () => void;
  /** The phone has taken it down. */
  readonly onGone: () => void;
  /** It went with its screen, and waits for its turn once more. */
  readonly onCovered: () => void;
}

interface Props {
  /** What a screen reader says when the layer opens. */
  readonly label?: string;
  readonly onBackKey: () => void;
  /** Without them the layer comes and goes at once. */
  readonly steps?: LayerSteps;
  readonly children: ReactNode;
}

const nothing = (): void => {};
const STILL: LayerSteps = {
  isLeaving: false,
  isAway: false,
  onUp: nothing,
  onGone: nothing,
  onCovered: nothing,
};

const LayerBelow = createContext<Layer | undefined>(undefined);

/** A screen under another one is out of the phone's window, and nothing from it would come up. */
export const useIsScreenInView = (): boolean => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, listener),
      );
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/** Tells whether nothing lies over the place that asks, neither another screen nor a layer. */
export const useIsInFront = (): (() => boolean) => {
  const layer = useContext(LayerBelow);
  const navigation = useContext(NavigationContext);
  return useCallback(
    () => !isCovered(layer) && (layer !== undefined || (navigation?.isFocused() ?? true)),
    [layer, navigation],
  );
};

/**
 * Tells how the place stands that asks: it is open while its screen has the focus and its layer isn't
 * leaving, and once it has been left it doesn't come back.
 */
export const useStanding = (): (() => 'open' | 'covered' | 'left') => {
  const layer = useContext(LayerBelow);
  const navigation = useContext(NavigationContext);
  const isMounted = useRef(true);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => {
    if (!isMounted.current || layer?.isLeaving) return 'left';
    return (navigation?.isFocused() ?? true) ? 'open' : 'covered';
  }, [layer, navigation]);
};

/** Tells whether the layer in which the place stands that asks had other content before. */
export const useIsLayerFilled = (): (() => boolean) => {
  const layer = useContext(LayerBelow);
  return useCallback(() => layer?.isFilled ?? false, [layer]);
};

interface TurnProps extends Required<Omit<Props, 'label'>> {
  readonly label?: string;
  readonly below?: Layer;
}

/** One time that a layer lies over everything else, or waits for it. */
const Turn = ({ label, onBackKey, steps, below, children }: TurnProps) => {
  const { isLeaving, isAway, onUp, onGone } = steps;
  const [layer] = useState<Layer>(() => ({ below, isLeaving: false }));
  const isShown = useSyncExternalStore(subscribeToLayers, () => isUp(layer));
  const isUnderOther = useSyncExternalStore(subscribeToLayers, () => isCovered(layer));
  const isTakenDown = useRef(false);

  useLayoutEffect(() => (isShown ? undefined : askForTurn(layer)), [isShown, layer]);
  useLayoutEffect(
    () => () => {
      if (isUp(layer)) leave(layer, isTakenDown.current);
    },
    [layer],
  );
  useLayoutEffect(() => setLeaving(layer, isLeaving), [isLeaving, layer]);
  useEffect(() => {
    // The effects of the content have run by now.
    layer.isFilled = isShown && !isAway;
  }, [layer, isShown, isAway]);

  const rise = useEffectEvent(onUp);
  useEffect(() => {
    isTakenDown.current = false;
    if (isShown && !isAway) rise();
  }, [isShown, isAway]);
  const close = useEffectEvent(onBackKey);
  useEffect(() => (isShown ? onCloseOverlays(() => close()) : undefined), [isShown]);

  if (!isShown) return null;
  return (
    <ModalWindow
      // iOS would take down what lies on it in its place.
      isOpen={!isAway || isUnderOther}
      label={label}
      onBackKey={onBackKey}
      onGone={() => {
        isTakenDown.current = true;
        onGone();
      }}
    >
      <LayerBelow value={layer}>
        {isAway ? null : children}
        <GuestOf host={layer} />
      </LayerBelow>
      <SnackbarHost />
    </ModalWindow>
  );
};

/**
 * Lies over everything else for as long as it is mounted, and takes the focus and the back key. It
 * waits until what lay there before has gone, and for its screen to be the one in view. Android closes
 * it with a screen that another one covers, and never shows it again: it comes anew with its screen.
 */
export const ModalLayer = ({ steps = STILL, ...layer }: Props) => {
  const below = useContext(LayerBelow);
  const isPlaceInView = useIsScreenInView() || below !== undefined;
  // What leaves anyway may finish that.
  const isThere = isPlaceInView || steps.isLeaving;
  const cover = useEffectEvent(steps.onCovered);
  useEffect(() => {
    if (!isThere) cover();
  }, [isThere]);
  return isThere ? <Turn {...layer} below={below} steps={steps} /> : null;
};
