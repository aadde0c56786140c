/** A phone that is played, in points. */
export interface Phone {
  readonly system: 'android' | 'ios';
  readonly width: number;
  readonly height: number;
  /** What the status bar and the bar at the foot cover. */
  readonly insets: {
    readonly top: number;
    readonly bottom: number;
    readonly left: 0;
    readonly right: 0;
  };
}

export const phones = {
  android: {
    system: 'android',
    width: 400,
    height: 800,
    insets: { top: 28, bottom: 24, left: 0, right: 0 },
  },
  ios: {
    system: 'ios',
    width: 390,
    height: 844,
    insets: { top: 59, bottom: 34, left: 0, right: 0 },
  },
} satisfies Record<string, Phone>;
