/*
 * Lets a user find entries by typing and hands them to the caller, which keeps the picks. The
 * search hook holds the text and the suggestions; a drop-down shows them, or a spinner, a hint or
 * a failure in their place. An entry is taken by a press in the list, by the keyboard's key, or by
 * the form around it when that is submitted. The last two share one function, which reads the text
 * and says what is wrong with it.
 */
import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TenderCountEntry } from '../../core/countEntry';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { useTypedField } from '../../ui/form/typedFields';
import { SearchField, type SearchFieldHandle } from '../../ui/SearchField';
import { DropDown, type DropDownHandle } from '../../ui/sheets/DropDown';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { useGrowingList } from '../../ui/tabs/useGrowingList';
import { Text } from '../../ui/text/Text';
import { type Entries, readableLabel, readTyped } from './captureEntries';
import { type EmptyState, useCaptureSearch } from './useCaptureSearch';

interface Props {
  readonly kind: CaptureKind;
  readonly placeholder: string;
  readonly picked: Entries;
  /** What the user has searched for already. */
  readonly start?: string;
  readonly field?: Ref<SearchFieldHandle>;
  /** The list stays closed until so much is typed. */
  readonly opensAt?: number;
  /**
   * A press in the list gives one entry, typed text may give several.
   */
  readonly onPick: (...entries: Entries) => void;
  readonly onOpenChange?: (isOpen: boolean) => void;
}

const LONG = { first: 20, more: 20, most: 100 };

interface NothingProps {
  readonly state: EmptyState;
  readonly onRetry: () => void;
}

/**
 * A state other than 'failed' and 'loading' is itself the text to show.
 */
const Nothing = ({ state, onRetry }: NothingProps) => {
  if (state === 'failed')
    return (
      <View style={styles.failure}>
        <FailureLine message="The suggestions could not be loaded." onRetry={onRetry} />
      </View>
    );
  return (
    <View aria-live="polite" style={styles.empty}>
      {state === 'loading' ? <Spinner /> : <Text style={styles.hint}>{state}</Text>}
    </View>
  );
};

/** Finds what a new user is interested in. */
export const CaptureSearchBar = ({
  kind,
  placeholder,
  picked,
  start = '',
  field,
  opensAt = 0,
  onPick,
  onOpenChange,
}: Props) => {
  const search = useCaptureSearch(kind, picked, start);
  const { text, items, title, whenEmpty } = search;
  const { shown, showMore } = useGrowingList(items, LONG);
  const [error, setError] = useState('');
  /** What the field starts with was typed elsewhere, to find something else. */
  const [isTyped, setIsTyped] = useState(false);
  // With 2 here, "r" keeps the list closed and "ra" opens it; with the default of 0 it opens on an
  // empty field too.
  const isOpen = text.length >= opensAt;
  const textOf = (entry: TenderCountEntry) => readableLabel(kind, entry);

  const list = useRef<DropDownHandle>(null);
  const pick = (entry: TenderCountEntry) => {
    onPick(entry);
    search.clear();
  };
  // Returns the problem, or an empty string if there is none. Entries and problem are handled
  // apart: what could be read is added even if something else is refused, and then the text stays
  // to be mended.
  const take = (): string => {
    const { entries = [], problem = '' } = readTyped(kind, text, { ...search, picked });
    setError(problem);
    if (entries.length > 0) onPick(...entries);
    if (!problem) search.clear();
    return problem;
  };
  // Called when the form is submitted. Text that the field merely started with is dropped without
  // objection, so it can neither be saved as a pick nor block the form.
  useTypedField(() => {
    if (isTyped) return take();
    search.clear();
    return '';
  });
  /** The keyboard's own key takes what was typed. */
  const submit = () => {
    // The list would lie over what was just added.
    if (!take()) list.current?.close();
  };
  return (
    <DropDown
      items={isOpen ? shown : []}
      maxHeight={300}
      onEndReached={showMore}
      onOpenChange={(isFocused) => {
        // Suggestions are asked for on focus, before anything is typed.
        if (isFocused) search.ask();
        onOpenChange?.(isFocused);
      }}
      onPick={pick}
      ref={list}
      textOf={textOf}
      title={title}
      whenEmpty={isOpen && <Nothing onRetry={search.ask} state={whenEmpty} />}
    >
      <SearchField
        enterKeyHint="search"
        error={error}
        onChangeText={(typed) => {
          // The message was about the text before this change. The list is opened again because
          // the keyboard's key may have closed it while the field kept its focus.
          setError('');
          setIsTyped(true);
          search.type(typed);
          list.current?.open();
        }}
        onSubmitEditing={submit}
        placeholder={placeholder}
        ref={field}
        value={text}
      />
    </DropDown>
  );
};

/**
 * The least height keeps the list from jumping when a hint takes the spinner's place.
 */
const styles = StyleSheet.create({
  failure: { paddingBottom: 12 },
  empty: { minHeight: 72, alignItems: 'center', justifyContent: 'center' },
  hint: { ...Fonts.make({ size: 14 }), color: Colors.subText },
});
