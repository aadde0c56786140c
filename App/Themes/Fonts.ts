const WEIGHTS = ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold'] as const;

interface Face {
  readonly weight?: (typeof WEIGHTS)[number];
  readonly size?: number;
}

const fontFamily = 'Inter';

/** The text style of one face. Each face is a font family of its own on every platform. */
const make = ({ weight, size }: Face): { fontFamily: string; fontSize?: number } => ({
  fontFamily: weight ? `${fontFamily}-${weight}` : fontFamily,
  ...(size === undefined ? {} : { fontSize: size }),
});

export const Fonts = { fontFamily, make };
