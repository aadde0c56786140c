/*
 * Draws a picture from the Images set by its name.
 */
import { Images } from '../Images/Images';
import { Drawn, type DrawnProps } from './Drawn';

export type PictureName = keyof typeof Images;

/**
 * Looks at own keys, so inherited names such as "toString" don't count.
 */
export const isPictureName = (name: string): name is PictureName => Object.hasOwn(Images, name);

export const Picture = ({ name, ...props }: DrawnProps & { readonly name: PictureName }) => (
  <Drawn drawing={Images[name]} {...props} />
);
