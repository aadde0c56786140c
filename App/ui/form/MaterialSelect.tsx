import { ChoiceFace, type ChoiceFieldProps } from './ChoiceFace';
import { MaterialFrame } from './MaterialFrame';

/** A choice over a line. */
export const MaterialSelect = (field: ChoiceFieldProps) => (
  <MaterialFrame field={field}>{(input) => <ChoiceFace {...field} {...input} />}</MaterialFrame>
);
