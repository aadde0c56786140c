/*
 * Shows overlays whose code is loaded when the store first asks for them. Each entry of `overlays`
 * gets a component from `later` once, on load, and an `OnFirstNeed` that mounts it. If it fails,
 * `Failure` offers to try again or to close.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showAlert } from '../platform/views/alert';
import { ErrorBoundary } from '../ui/states/ErrorBoundary';
import { later } from './later';
import { type Overlay, overlays } from './overlays';

const Failure = (props: { readonly onRetry: () => void; readonly onClose: () => void }) => {
  // An effect event sees the latest props, so the alert can be shown from an effect that runs only
  // on mounting.
  const tell = useEffectEvent(() =>
    showAlert('Something went wrong', "This couldn't be opened.", [
      { text: 'Close', style: 'cancel', onPress: props.onClose },
      { text: 'Try again', onPress: props.onRetry },
    ]),
  );
  useEffect(() => tell(), []);
  return null;
};

interface Props extends Pick<Overlay, 'when' | 'close'> {
  readonly component: ComponentType;
}

const OnFirstNeed = ({ when, close, component: Needed }: Props) => {
  const dispatch = useDispatch();
  const isNeeded = useSelector(when);
  const [isMounted, setIsMounted] = useState(isNeeded);
  // Set while drawing, so React draws again at once with the overlay mounted. It isn't taken back
  // when the need ends, which keeps the overlay's state.
  if (isNeeded && !isMounted) setIsMounted(true);
  if (!isMounted) return null;
  // Without a `close` there is no alert, as nothing could end the need.
  const whenFailed = (retry: () => void) =>
    close && (
      <Failure
        onClose={() => {
          // Both steps are needed: were the need still there, the overlay would mount again at
          // once. Unmounting also drops the caught error.
          dispatch(close());
          setIsMounted(false);
        }}
        onRetry={retry}
      />
    );
  return (
    <ErrorBoundary whenFailed={whenFailed}>
      <Needed />
    </ErrorBoundary>
  );
};

const entries = Object.entries<Overlay>(overlays).map(([name, { load, ...overlay }]) => ({
  ...overlay,
  name,
  component: later(load),
}));

/** Mounts each overlay on its first need. */
export const OverlayHost = () =>
  entries.map(({ name, ...overlay }) => <OnFirstNeed {...overlay} key={name} />);
