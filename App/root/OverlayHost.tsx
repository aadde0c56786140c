import { type ComponentType, Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import { later } from './later';
import { type Overlay, overlays } from './overlays';

interface Props extends Pick<Overlay, 'when'> {
  readonly component: ComponentType;
}

const OnFirstNeed = ({ when, component: Needed }: Props) => {
  const isNeeded = useSelector(when);
  const [isMounted, setIsMounted] = useState(isNeeded);
  if (isNeeded && !isMounted) setIsMounted(true);
  return isMounted ? (
    <Suspense>
      <Needed />
    </Suspense>
  ) : null;
};

const entries = Object.entries(overlays).map(([name, { when, load }]) => ({
  name,
  when,
  component: later(load),
}));

/** Mounts each overlay on its first need. */
export const OverlayHost = () =>
  entries.map(({ name, ...overlay }) => <OnFirstNeed {...overlay} key={name} />);
