import { newBoxShadow } from '../../Themes/shadows';

/** Of everything that stands between the rows of a list. */
export const cardFrame = {
  ...newBoxShadow,
  marginHorizontal: 12,
  marginTop: 12,
  borderRadius: 10,
} as const;
