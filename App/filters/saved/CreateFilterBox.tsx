/*
 * Shows the form for a new saved filter: a name field with a button beside it, and below them the
 * values that the filter is going to hold. It keeps no state, so the name, the error and the
 * values come from the parent, and each change goes back through a callback.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Button } from '../../ui/buttons/Button';
import { IconButton } from '../../ui/buttons/IconButton';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { Text } from '../../ui/text/Text';
import type { AppliedChips } from '../appliedChips';
import { AddedChips, type RemoveValue } from './ChipHolder';
import { FilterNameField } from './FilterNameField';

interface Props {
  readonly name: string;
  /**
   * Shown at the name field, as this box has no other place for a refusal.
   */
  readonly error?: string;
  /**
   * May be empty: the list and its heading are then left out, and only the name is asked for.
   */
  readonly groups: readonly AppliedChips[];
  readonly isBusy: boolean;
  readonly onChangeName: (name: string) => void;
  readonly onRemove: RemoveValue;
  /**
   * Called both by the button and by the keyboard's submit key, so checks on the name belong in
   * this callback, not in the button.
   */
  readonly onCreate: () => void;
  readonly onClose: () => void;
}

/** Names a new saved filter, and shows what it will hold. */
export const CreateFilterBox = ({ name, error, groups, isBusy, ...steps }: Props) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        Create New Filters
      </Text>
      <IconButton
        fill={Colors.subText}
        label="Close the new filter"
        name="Cross"
        onPress={steps.onClose}
        size={14}
      />
    </View>
    <View style={styles.line}>
      <View style={styles.field}>
        <FilterNameField
          autoFocus
          error={error}
          label="New Filter Name"
          name={name}
          onChange={steps.onChangeName}
          onSubmit={steps.onCreate}
        />
      </View>
      <Button
        isBusy={isBusy}
        onPress={steps.onCreate}
        style={[formStylesheet.besideBox, styles.create]}
        text="Create"
      />
    </View>
    <AddedChips groups={groups} onRemove={steps.onRemove} title="Adding New Filters" />
  </View>
);

/**
 * The field takes the width that the button leaves, and the button never gets narrower than 88.
 */
const styles = StyleSheet.create({
  box: {
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderColor: Colors.accentBlue,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.darkSlateBlue },
  line: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  create: { minWidth: 88 },
});
