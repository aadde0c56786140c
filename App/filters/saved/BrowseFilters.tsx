/*
 * Lists the saved filters and either applies the selected one to the tender list or edits it in
 * place. Edits to names and values are held by useEditedFilters until the update button sends them
 * through changeSavedFilter. One selected name and one editing flag decide which panel is open,
 * which link stands beside each row and what the foot button does. Deleting and resetting go
 * through a separate modal, which reports back when it is done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ownValue } from '../../core/textMap';
import { convertFilterObject } from '../../tenders/filters/chips/filterText';
import { MY_PREFERNCE_FILTER } from '../../tenders/filters/filterTables';
import TendersActions from '../../tenders/slice/tendersSlice';
import { TextLink } from '../../ui/buttons/TextLink';
import { easeLayout } from '../../ui/easeLayout';
import { FootBar } from '../../ui/FootBar';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Loading } from '../../ui/states/Loading';
import { ExistingChips } from './ChipHolder';
import { changeSavedFilter } from './changeSavedFilter';
import { FilterNameField } from './FilterNameField';
import { SavedFilterList } from './SavedFilterList';
import { type FilterAction, SaveFilterActionsModal } from './SaveFilterActionsModal';
import { savedChips } from './savedChips';
import { nameProblem } from './savedValues';
import type { SavedViewProps } from './savedViewProps';
import SaveFilterActions, { isSavingFilter } from './saveFilterSlice';
import { savedCount, useEditedFilters, useSelectedName } from './useSavedFilters';

/** Chooses a saved filter for the list, or changes one. */
export const BrowseFilters = ({ saved, tenderMode, onClose }: SavedViewProps) => {
  // All hooks run before the early return for the loading state further down. React needs the same
  // hooks in the same order on each render, so a new one belongs above that return.
  const dispatch = useDispatch();
  const isBusyElsewhere = useSelector(isSavingFilter);
  const { offered, names, valuesOf, seenIn, remove, newNameOf, rename, forget, draft } =
    useEditedFilters({ saved, tenderMode, name: 'browsed filters', stays: true });
  const [selected, setSelected] = useSelectedName(names);
  const [isEditing, setIsEditing] = useState(false);
  // While this is set, the modal asks its question; clearing it takes the modal off the screen.
  const [action, setAction] = useState<FilterAction>();
  const { isBusy, error, setError } = draft;
  const { savedFilters = {}, defaultFilter } = saved;
  // This is also true when nothing is selected and there is no default filter, so apply and update
  // check for a selection themselves.
  const isDefault = selected === defaultFilter;

  // Without a second argument the editor stays as it was: picking another row while editing opens
  // that row's panel, and otherwise the row is merely selected. No name always closes the editor.
  // An error belongs to the row that was left, so it is cleared.
  const select = (name: string | undefined, isOpen = isEditing) => {
    easeLayout();
    setSelected(name);
    setIsEditing(isOpen && name !== undefined);
    setError(undefined);
  };
  const apply = () => {
    // With no selection, or a filter that has no id, nothing is dispatched and the sheet just
    // closes.
    const filter = selected === undefined ? undefined : ownValue(savedFilters, selected);
    if (filter?.id) {
      const held = convertFilterObject(filter.filter);
      // That of the account's preferences follows them wherever they are changed.
      const id = isDefault ? null : filter.id;
      dispatch(TendersActions.clearFiltersAndApply(isDefault, id, filter.sort, held));
    }
    onClose();
  };
  const update = () => {
    if (selected === undefined) return;
    const newName = newNameOf(selected);
    // The default filter keeps its name, and a blank field means no renaming. For "Roads", a field
    // of spaces gives "Roads", while "Highways" gives "Highways".
    const name = isDefault || !newName.trim() ? selected : newName;
    const problem = nameProblem(name, savedFilters, selected);
    if (problem) {
      setError(problem);
      return;
    }
    const values = valuesOf(selected);
    // Another name is sent only if it differs: "Roads" left as it is sends undefined, "Roads"
    // changed to "Highways" sends "Highways".
    const other = name === selected ? undefined : name;
    const seen = seenIn(selected);
    const send = async () => {
      await changeSavedFilter({
        request: SaveFilterActions.saveFilter(tenderMode, selected, values, true, other, seen),
        flow: 'Initiated',
        name,
        values,
        message: `${selected} details updated successfully`,
      });
      // Runs only after the change has succeeded. The selection follows the filter to its new
      // name, but a different row that was picked in the meantime stays selected.
      setSelected((now) => (now === selected ? name : now));
    };
    void draft.submit(send, undefined, [selected]);
  };
  // Runs once the modal's change went through, and the filter's local edits are let go. A deleted
  // filter has no panel left to show, whereas after a reset the panel stays open.
  const afterAction = ({ mode, editedFilter }: FilterAction) => {
    forget(editedFilter);
    if (mode === 'Delete') setIsEditing(false);
  };

  // Undefined means that no panel is open. The foot then offers to apply the filter, and otherwise
  // to update it.
  const openName = isEditing ? selected : undefined;
  const header = <SheetHeader onClose={onClose} title={`Saved Filters (${savedCount(saved)})`} />;
  // The question that is asked over the list waits for its own answer.
  if (draft.isWaiting && !action)
    return (
      <>
        {header}
        <Loading />
      </>
    );
  return (
    <>
      {header}
      <SavedFilterList
        defaultName={defaultFilter}
        names={names}
        onSelect={select}
        openName={openName}
        panel={
          openName !== undefined && (
            <>
              {!isDefault && (
                <FilterNameField
                  label="Filter Name"
                  name={newNameOf(openName)}
                  onChange={(text) => {
                    // Typing changes only the held edit, and removes a refusal that was about the
                    // former text.
                    rename(openName, text);
                    setError(undefined);
                  }}
                />
              )}
              <ExistingChips
                groups={savedChips(valuesOf(openName), offered)}
                onRemove={remove(openName)}
              />
              <View style={styles.end}>
                <TextLink
                  onPress={() =>
                    setAction({
                      mode: openName === MY_PREFERNCE_FILTER ? 'Reset' : 'Delete',
                      editedFilter: openName,
                    })
                  }
                  text={isDefault ? 'Reset Filter' : 'Delete Filter'}
                />
              </View>
            </>
          )
        }
        renderSide={(name) =>
          name === openName ? (
            <TextLink label={`Close ${name}`} onPress={() => select(undefined)} text="Close" />
          ) : (
            <TextLink label={`Edit ${name}`} onPress={() => select(name, true)} text="Edit" />
          )
        }
        selected={selected}
      />
      <FootBar
        buttons={[
          openName === undefined
            ? { text: 'Apply Filter', onPress: apply }
            : { text: 'Update Filter', isBusy: isBusy || isBusyElsewhere, onPress: update },
        ]}
        refusal={error}
      />
      <SaveFilterActionsModal
        action={action}
        onClose={() => setAction(undefined)}
        onDone={afterAction}
      />
    </>
  );
};

const styles = StyleSheet.create({ end: { alignItems: 'flex-end' } });
