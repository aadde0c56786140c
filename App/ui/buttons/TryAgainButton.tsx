/*
 * Draws the shared button with a fixed text; the caller's handler decides what is repeated.
 */
import { Button } from './Button';

export const TryAgainButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Button onPress={onPress} text="Try again" />
);
