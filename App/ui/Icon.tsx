import { IconSet } from '../Images/IconSet';
import { Drawn, type DrawnProps } from './Drawn';

export type IconName = keyof typeof IconSet;

/** For names that come from records: one that the set lacks draws nothing. */
export const isIconName = (name: string): name is IconName => Object.hasOwn(IconSet, name);

export const Icon = ({ name, ...props }: DrawnProps & { readonly name: IconName }) => (
  <Drawn drawing={IconSet[name]} {...props} />
);
