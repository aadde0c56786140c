interface Press {
  readonly isBusy?: boolean;
  readonly isDisabled?: boolean;
  readonly onPress: () => void;
}

/**
 * How a button takes its presses. While it is busy it takes none, but isn't disabled: in the browser
 * it would lose the focus, and who uses the keyboard would go on from the top of the page.
 */
export const busyPress = ({ isBusy = false, isDisabled = false, onPress }: Press) => ({
  'aria-busy': isBusy,
  disabled: isDisabled,
  onPress: isBusy ? undefined : onPress,
});
