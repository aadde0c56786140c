/*
 * Draws the two rows of chips in an onboarding step: what is picked, and popular entries that can
 * still be added. Neither row keeps picks of its own; the caller passes them in and hears of a
 * press through a callback. The popular entries come from the store, where an effect has them
 * fetched under the name of their kind. As they are filtered by the picks at each render, an entry
 * leaves the popular row once the caller has taken it in.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { TenderCountEntry } from '../../core/countEntry';
import { decoded } from '../../core/decoded';
import MiscActions from '../../core/MiscSlice';
import type { CaptureKind } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { ownValue } from '../../core/textMap';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { newBoxShadow } from '../../Themes/shadows';
import { FiltersMap } from '../../tenders/filters/captureFilters';
import { Chip } from '../../ui/buttons/Chip';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import { type Entries, labelOf, pickable, textWithCount } from './captureEntries';

interface PickedProps {
  readonly kind: CaptureKind;
  readonly picked: Entries;
  /**
   * Gets the very object out of the picked list, so a caller can find it there by identity.
   */
  readonly onRemove: (entry: TenderCountEntry) => void;
}

export const PickedChips = ({ kind, picked, onRemove }: PickedProps) => (
  <View style={styles.chips}>
    {picked.map((entry) => (
      <Chip
        containerStyle={styles.picked}
        crossFillColor={BLUE}
        key={labelOf(kind, entry)}
        onCross={() => onRemove(entry)}
        text={textWithCount(kind, entry)}
        textStyle={styles.pickedText}
      />
    ))}
  </View>
);

/**
 * The cut comes after the picked ones are left out, so a pick makes room for the next entry: of 12
 * entries with 1 picked, 11 remain and 10 show.
 */
const MOST_POPULAR = 10;
const NONE: Entries = [];

/** What most tenders are about, from the server, without what is picked already. */
const usePopular = (kind: CaptureKind, picked: Entries) => {
  const dispatch = useDispatch();
  const { name } = kind;
  const entries = useSelector(({ misc }: AppState) => ownValue(misc.popularFilterEntries, name));
  const isFetching = useSelector(({ misc }: AppState) => misc.isFetchingPopularEntries);
  useEffect(() => {
    // Asks on mount and again when the name changes, even if the store has entries for it already.
    // Those stay on screen meanwhile.
    dispatch(MiscActions.fetchPopular(FiltersMap[name].apiKey, name));
  }, [dispatch, name]);
  // The store has one fetching flag for all kinds, so it counts only while this kind has no
  // entries. Otherwise another kind's fetch would put a spinner in place of chips that are there.
  return {
    popular: pickable(kind, entries ?? NONE, picked).slice(0, MOST_POPULAR),
    isFetching: !entries && isFetching,
  };
};

interface PopularProps {
  readonly kind: CaptureKind;
  readonly title: string;
  readonly picked: Entries;
  readonly onPick: (entry: TenderCountEntry) => void;
}

export const PopularChips = ({ kind, title, picked, onPick }: PopularProps) => {
  const { popular, isFetching } = usePopular(kind, picked);
  // The spinner has to be checked first, since the list is empty during the first fetch too. With
  // nothing left to offer, the title goes as well.
  if (isFetching) return <Spinner style={styles.loading} />;
  if (popular.length === 0) return null;
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.chips}>
        {popular.map((entry) => {
          // Names may hold HTML entities. The decoded text is what is shown, what a screen reader
          // says and the key of the chip.
          const text = decoded(textWithCount(kind, entry));
          return (
            <Pressable
              aria-label={`Add ${text}`}
              key={text}
              onPress={() => onPick(entry)}
              role="button"
              style={styles.popular}
            >
              <Text style={styles.popularText}>{`+ ${text}`}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

/** Dark enough for a text on the chip's own blue. */
const BLUE = '#2b5fd9';

/**
 * A popular chip has a least height and no fixed one, and is at most as wide as the row, so a long
 * name wraps inside it.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  picked: {
    marginRight: 0,
    borderWidth: 0,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 110, 250, 0.1)',
  },
  pickedText: { color: BLUE },
  loading: { height: 100 },
  title: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    marginBottom: 10,
    color: Colors.textBlack,
  },
  popular: {
    ...newBoxShadow,
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  popularText: { ...Fonts.make({ size: 14 }), color: Colors.subText },
});
