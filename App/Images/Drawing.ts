import type { LucideIcon } from 'lucide-react-native';
import type { ComponentType } from 'react';
import type { ColorValue } from 'react-native';

/** A function, so that a drawing is loaded when it is first shown and not with its table. */
type Load<T> = () => T;

export interface Line {
  readonly line: Load<LucideIcon>;
  /** The part of the 24 by 24 drawing that fills the icon's box. */
  readonly viewBox?: string;
  /** The drawing's own colour, whatever the caller's fill is. */
  readonly color?: string;
  /** Fills the shape instead of only drawing its outline. */
  readonly isSolid?: boolean;
}

/** A line drawing on a coloured disc. */
export interface Disc {
  readonly symbol: Load<LucideIcon>;
  readonly color: string;
  readonly disc: string;
}

/** A larger picture for empty and finished states, with what happened to its subject as a badge. */
export interface Scene {
  readonly scene: Load<LucideIcon>;
  readonly badge: Load<LucideIcon>;
  readonly color: string;
}

export interface PictureProps {
  readonly width: number;
  readonly height: number;
  readonly fill?: ColorValue;
}

interface Picture {
  readonly picture: Load<ComponentType<PictureProps>>;
}

export type Drawing = Line | Disc | Scene | Picture;
