/*
 * Writes the values that the tender list is filtered by into a saved filter, new or existing. They
 * are copied from the store into `applied` when the sheet opens; taking a chip away changes that
 * copy, and the list itself follows when the sheet is closed from its header. The foot button
 * leads to `saveInto`, `create` or a refusal, depending on what is selected. Both ways of saving
 * meet in `save`, which hands the draft the request together with a delayed close.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import TendersActions from '../../tenders/slice/tendersSlice';
import { TENDER_ENTITY, type TenderMode } from '../../tenders/tenderModes';
import { Button } from '../../ui/buttons/Button';
import { CheckBox } from '../../ui/buttons/CheckBox';
import { FoldArrow } from '../../ui/buttons/FoldArrow';
import { easeLayout } from '../../ui/easeLayout';
import { FootBar } from '../../ui/FootBar';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Loading } from '../../ui/states/Loading';
import { Text } from '../../ui/text/Text';
import { useLater } from '../../ui/useLater';
import { AddedChips, ExistingChips } from './ChipHolder';
import { CreateFilterBox } from './CreateFilterBox';
import { changeSavedFilter } from './changeSavedFilter';
import { narrowedList } from './narrowedList';
import { SavedFilterList } from './SavedFilterList';
import { savedChips } from './savedChips';
import {
  extended,
  filterCount,
  listValues,
  nameProblem,
  newValues,
  type Values,
  withoutValue,
} from './savedValues';
import type { SavedViewProps } from './savedViewProps';
import SaveFilterActions, { isSavingFilter } from './saveFilterSlice';
import { savedCount, useEditedFilters, useSelectedName } from './useSavedFilters';

/** The filter that has no name yet. */
const NEW = '';

/** Time to read that it was saved. */
const CLOSED_AFTER_MS = 1300;

/**
 * Pairs tenders with their results, in both directions: 'ALL_TENDERS' gives 'TENDERS_RESULTS', and
 * that gives 'ALL_TENDERS'. The default branch takes whatever is left, so a mode added to the type
 * would end up at 'GLOBAL_TENDERS' without a compile error.
 */
const companionOf = (tenderMode: TenderMode): TenderMode => {
  switch (tenderMode) {
    case 'ALL_TENDERS':
      return 'TENDERS_RESULTS';
    case 'TENDERS_RESULTS':
      return 'ALL_TENDERS';
    case 'GLOBAL_TENDERS':
      return 'GLOBAL_TENDERS_RESULTS';
    default:
      return 'GLOBAL_TENDERS';
  }
};

/** Saves what the list is filtered by: under a new name, or into a filter that there is already. */
export const SaveFilters = ({ saved, tenderMode, onClose }: SavedViewProps) => {
  // `useStore` does not subscribe, so a change of the tenders alone doesn't render the sheet again
  // through this line.
  const { dispatch, getState } = useStore<AppState>();
  const isIndianUser = useSelector(({ login }: AppState) => login.isIndianUser);
  const isBusyElsewhere = useSelector(isSavingFilter);
  const { offered, names, valuesOf, seenIn, remove, newNameOf, rename, draft } = useEditedFilters({
    saved,
    tenderMode,
    name: 'extended filters',
  });
  // The initializer runs on the first render only; later changes of the list's filters don't reach
  // this copy.
  const [applied, setApplied] = useState(() => listValues(getState().tenders));
  // Stays true from the first removed chip on, so that `leave` touches the list only if something
  // was taken away.
  const [wasNarrowed, setWasNarrowed] = useState(false);
  const [selected, setSelected] = useSelectedName(names);
  const [isCreating, setIsCreating] = useState(false);
  const { isBusy, isWaiting, error, setError } = draft;
  const newName = newNameOf(NEW);
  // Starts checked and goes with each save, also when `panelOf` doesn't show the check box.
  const [isResultChecked, setIsResultChecked] = useState(true);
  const { later } = useLater(CLOSED_AFTER_MS);
  const { savedFilters = {}, defaultFilter, savedTenderResultPreference } = saved;

  /** One place to save into at a time. */
  const choose = (name: string | undefined, isNew = false) => {
    easeLayout();
    // Both states change together: a selected name comes with `isNew` false, and the create box
    // with an undefined name. The error goes as well, since it belonged to the choice before.
    setSelected(name);
    setIsCreating(isNew);
    setError(undefined);
  };
  const removeAdded = (key: string, value: string) => {
    setApplied(withoutValue(applied, key, value));
    setWasNarrowed(true);
  };
  // `seen` tells the two cases apart. With it the filter exists already, and the draft is
  // submitted under `name`; without it the filter is new, and the draft is the one under `NEW`,
  // where the typed name is kept.
  const save = (name: string, values: Values, message: string, seen?: Values) => {
    Keyboard.dismiss();
    return draft.submit(
      () =>
        changeSavedFilter({
          request: SaveFilterActions.saveFilter(
            tenderMode,
            name,
            values,
            isResultChecked,
            undefined,
            seen,
          ),
          flow: 'Initiated',
          name,
          values,
          message,
        }),
      () => later(onClose),
      [seen ? name : NEW],
    );
  };
  const refuseNothing = () => setError('Please add new filter or choose from existing filters');
  const create = () => {
    // A name of nothing but spaces is refused like an empty one, before `nameProblem` compares it
    // with the saved filters.
    if (!newName.trim()) {
      refuseNothing();
      return;
    }
    const problem = nameProblem(newName, savedFilters);
    if (problem) setError(problem);
    else save(newName, applied, `${newName} created successfully`);
  };
  // Adds to what the filter holds instead of replacing it: `newValues` sets the applied values
  // against its own, and `extended` joins the outcome to them. `seenIn` goes along so that the
  // save can tell what others have changed in the meantime.
  const saveInto = (name: string) =>
    save(
      name,
      extended(valuesOf(name), newValues(applied, valuesOf(name))),
      `${name} details updated successfully`,
      seenIn(name),
    );
  // With neither a selection nor an open create box nothing is sent. This is also where a press
  // ends up when the selected filter has disappeared.
  const press = () => {
    if (selected !== undefined) saveInto(selected);
    else if (isCreating) create();
    else refuseNothing();
  };
  /** What was taken from the list's values here goes from the list, too. */
  const leave = () => {
    if (wasNarrowed) {
      // The tenders are read at this moment, not at opening, so the list is narrowed from its
      // present state.
      const narrowed = narrowedList(getState().tenders, applied);
      dispatch(TendersActions.setStateExplicitlyWithAllTendersCall(narrowed, true));
    }
    onClose();
  };

  // The flag in the store stands for a change of saved filters started anywhere, so this sheet
  // waits for those, too.
  const busy = isBusy || isBusyElsewhere;
  const panelOf = (name: string) => {
    // The same split as in `saveInto`, so the chips and the count show what a press would add.
    const own = valuesOf(name);
    const added = newValues(applied, own);
    const companion = TENDER_ENTITY(isIndianUser)[companionOf(tenderMode)].displayName;
    const label = `Add selected filters in preferences for ${companion}`;
    return (
      <>
        <AddedChips
          groups={savedChips(added, offered)}
          onRemove={removeAdded}
          title={`Adding New Filters  (${filterCount(added)})`}
        />
        <ExistingChips groups={savedChips(own, offered)} onRemove={remove(name)} />
        {name === defaultFilter && !savedTenderResultPreference && (
          <CheckBox isChecked={isResultChecked} label={label} onChange={setIsResultChecked}>
            <Text style={styles.share}>{label}</Text>
          </CheckBox>
        )}
      </>
    );
  };
  // Built ahead of both returns, so the sheet can be closed while it is still waiting.
  const header = <SheetHeader onClose={leave} title={`Save Filters (${savedCount(saved)})`} />;
  if (isWaiting)
    return (
      <>
        {header}
        <Loading />
      </>
    );
  // The error has one place at a time: the create box while that is open, else the foot bar. The
  // foot button is disabled in both cases while busy, but shows it only when the create box is
  // closed.
  return (
    <>
      {header}
      <SavedFilterList
        defaultName={defaultFilter}
        header={
          <View style={styles.create}>
            {isCreating ? (
              <CreateFilterBox
                error={error}
                groups={savedChips(applied, offered)}
                isBusy={busy}
                name={newName}
                onChangeName={(name) => {
                  rename(NEW, name);
                  // The complaint was about the name as it stood before this change.
                  setError(undefined);
                }}
                onClose={() => choose(undefined)}
                onCreate={create}
                onRemove={removeAdded}
              />
            ) : (
              <Button isOutlined onPress={() => choose(undefined, true)} text="Create New Filter" />
            )}
          </View>
        }
        names={names}
        onSelect={(name) => choose(name === selected ? undefined : name)}
        openName={selected}
        panel={selected !== undefined && panelOf(selected)}
        renderSide={(name) => <FoldArrow isOpen={name === selected} />}
        selected={selected}
      />
      <FootBar
        buttons={[
          {
            text: 'Save Filter',
            isBusy: busy && !isCreating,
            isDisabled: busy,
            onPress: press,
          },
        ]}
        refusal={isCreating ? undefined : error}
      />
    </>
  );
};

const styles = StyleSheet.create({
  create: { marginBottom: 10 },
  share: { ...Fonts.make({ size: 14 }), lineHeight: 20, color: Colors.textBlack },
});
