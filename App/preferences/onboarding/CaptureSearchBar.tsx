import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TenderCountEntry } from '../../core/countEntry';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import { useSearchBarState } from '../../lists/searchBar/useSearchBarState';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { SearchField, type SearchFieldHandle } from '../../ui/SearchField';
import { DropDown } from '../../ui/sheets/DropDown';
import { FailureLine } from '../../ui/states/FailureLine';
import { Spinner } from '../../ui/states/Spinner';
import { useGrowingList } from '../../ui/tabs/useGrowingList';
import { Text } from '../../ui/text/Text';
import { type Entries, labelOf } from './captureEntries';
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
  readonly onPick: (entry: TenderCountEntry) => void;
  readonly onOpenChange?: (isOpen: boolean) => void;
}

const LONG = { first: 20, more: 20, most: 100 };

interface NothingProps {
  readonly state: EmptyState;
  readonly onRetry: () => void;
}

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
  const { setSearchItem } = useSearchBarState();
  const search = useCaptureSearch(kind, picked, start);
  const { text, items, title, whenEmpty } = search;
  const { shown, showMore } = useGrowingList(items, LONG);
  const isOpen = text.length >= opensAt;
  const textOf = (entry: TenderCountEntry) => labelOf(kind, entry);

  const pick = (entry: TenderCountEntry) => {
    onPick(entry);
    search.clear();
  };
  /** The keyboard's own key takes what was typed in full, and ends the search of the list behind. */
  const submit = () => {
    const typed = text.trim().toLowerCase();
    const match = items.find((entry) => textOf(entry).toLowerCase() === typed);
    if (match) onPick(match);
    search.clear();
    setSearchItem({ searchString: '' });
  };
  return (
    <DropDown
      items={isOpen ? shown : []}
      maxHeight={300}
      onEndReached={showMore}
      onOpenChange={(isFocused) => {
        if (isFocused) search.ask();
        onOpenChange?.(isFocused);
      }}
      onPick={pick}
      textOf={textOf}
      title={title}
      whenEmpty={isOpen && <Nothing onRetry={search.ask} state={whenEmpty} />}
    >
      <SearchField
        enterKeyHint="search"
        onChangeText={search.type}
        onSubmitEditing={submit}
        placeholder={placeholder}
        ref={field}
        value={text}
      />
    </DropDown>
  );
};

const styles = StyleSheet.create({
  failure: { paddingBottom: 12 },
  empty: { minHeight: 72, alignItems: 'center', justifyContent: 'center' },
  hint: { ...Fonts.make({ size: 14 }), color: Colors.subText },
});
