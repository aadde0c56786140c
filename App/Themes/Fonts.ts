interface Face {
  readonly weight?: 'Light' | 'Regular' | 'Medium' | 'SemiBold' | 'Bold' | 'ExtraBold';
  readonly style?: 'Italic';
  readonly size?: number;
}

const fontFamily = 'Inter';

/** The text style of one face. Each face is a font family of its own on every platform. */
const make = ({ weight, style, size }: Face): { fontFamily: string; fontSize?: number } => {
  const face = `${weight ?? ''}${style ?? ''}`;
  return {
    fontFamily: face ? `${fontFamily}-${face}` : fontFamily,
    ...(size === undefined ? {} : { fontSize: size }),
  };
};

export const Fonts = { fontFamily, make };
