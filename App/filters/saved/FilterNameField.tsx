/*
 * Wraps the shared text box for filter names, with capitals and corrections turned off so that a
 * name stays as it was typed. The parent holds the text.
 */
import { CustomTextBox } from '../../ui/form/CustomTextBox';

interface Props {
  readonly label: string;
  readonly name: string;
  /**
   * An empty text counts as no error, just like undefined.
   */
  readonly error?: string;
  readonly onChange: (name: string) => void;
  readonly onSubmit?: () => void;
  readonly autoFocus?: boolean;
}

/** Takes the name of a saved filter. */
export const FilterNameField = ({ label, name, error, onChange, onSubmit, autoFocus }: Props) => (
  <CustomTextBox
    autoCapitalize="none"
    autoCorrect={false}
    autoFocus={autoFocus}
    error={error}
    hasError={Boolean(error)}
    hasTextFieldBottomPadding={false}
    label={label}
    onChange={onChange}
    onSubmitEditing={onSubmit}
    placeholder="Enter new filter name"
    value={name}
  />
);
