/*
 * Lets the user search for offerings, collect picks in a draft and send them together. The text
 * and the results come from useOfferingSearch, the picks from the draft, and what the profile
 * already has from the store. FoundOfferings adds a pick and PickedOfferings takes one away, both
 * by way of `change`. Saving checks the text left in the search first and the number of offerings
 * next, and only then sends the picks.
 */
import { useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { IconButton } from '../../ui/buttons/IconButton';
import { FootBar } from '../../ui/FootBar';
import { createDrafts } from '../../ui/form/drafts';
import { formStylesheet } from '../../ui/form/formStylesheet';
import { useDraftIn } from '../../ui/form/useDraft';
import { Icon } from '../../ui/Icon';
import { ScreenView } from '../../ui/ScreenView';
import { SearchField } from '../../ui/SearchField';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Text } from '../../ui/text/Text';
import ProfileActions from '../profileSlice';
import type { UserOffering } from '../profileTypes';
import { FoundOfferings } from './FoundOfferings';
import { OfferingRow } from './OfferingRow';
import { MOST_OFFERINGS, pick, searchProblem, unpick } from './offeringPicks';
import { useOfferingSearch } from './useOfferingSearch';

type Offerings = readonly UserOffering[];

/**
 * Takes the place of both the results and the picks once the profile alone holds the limit, so
 * there is nothing left to add or to take away.
 */
const Full = () => (
  <View style={styles.full}>
    <Icon name="UnderReviewOffering" width={18} />
    <Text style={styles.fullText}>
      {`You have reached your Offerings limit by adding ${MOST_OFFERINGS}`}
    </Text>
  </View>
);

/** What goes wrong with the list afterwards shows where it stands. */
const addAll = async (picked: Offerings): Promise<void> => {
  // A failure here leaves `addAll` as a rejection, so `submit` learns that nothing was confirmed,
  // and the list below is not asked for.
  await asyncDispatch(ProfileActions.addUserOfferings(picked));
  // The picks are saved by now, so a failed reload must not reject: a finished save would look
  // like a failed one, and a second try would send the same picks again.
  await asyncDispatch(ProfileActions.getUserOfferings()).catch(() => undefined);
};

interface PickedProps {
  readonly picked: Offerings;
  /**
   * Gets the whole offering, though `unpick` compares nothing but its offeringId.
   */
  readonly onRemove: (offering: UserOffering) => void;
}

/**
 * Rows stand in the order of the picks, the latest on top. The offeringId can be the key because
 * `pick` takes out an earlier entry with the same id before it adds the new one.
 */
const PickedOfferings = ({ picked, onRemove }: PickedProps) => (
  <View>
    <Text role="heading" style={styles.heading}>
      Selected Offerings
    </Text>
    {picked.map((offering) => (
      <OfferingRow isFramed key={offering.offeringId} offering={offering}>
        <IconButton
          fill={Colors.secondaryRed}
          label={`Remove ${offering.offeringName}`}
          name="DeleteContact"
          onPress={() => onRemove(offering)}
          size={18}
        />
      </OfferingRow>
    ))}
  </View>
);

const drafts = createDrafts<{ readonly picked?: Offerings }>({});
/**
 * One shared array, so that `picked` is the same value from render to render while the draft has
 * none.
 */
const NONE: Offerings = [];

/** Finds what a company offers by name or code, and adds what was picked to its profile. */
export const OfferingPicker = ({ onClose }: { readonly onClose: () => void }) => {
  const held = useSelector(({ profile }: AppState) => profile.userOfferings);
  const search = useOfferingSearch();
  const draft = useDraftIn(drafts, { name: 'offerings', endsWithForm: true });
  const { isBusy, isWaiting, error, setError, type, submit } = draft;
  const { picked = NONE } = draft.changes;
  /** The message is about what stands in the search field. */
  const [isSearchWrong, setSearchWrong] = useState(false);
  // Counts what the profile holds and leaves the picks out. With 20 held and 5 picked the search
  // stays usable, and it is `save` that looks at the sum.
  const isFull = held.length >= MOST_OFFERINGS;

  // Each change of the picks goes through here, which also clears a message about the picks as
  // they were. `step` works on the picks that `type` hands in and not on those of this render, so
  // `picked` need not be a dependency and the callback can stay the same while picks come and go.
  const change = useCallback(
    (step: (picked: Offerings) => Offerings) => {
      setError(undefined);
      type((now) => ({ picked: step(now.picked ?? NONE) }));
    },
    [setError, type],
  );
  const add = useCallback(
    (offering: UserOffering) => change((before) => pick(before, offering)),
    [change],
  );
  const save = () => {
    Keyboard.dismiss();
    // Offerings already held count as well as the picks: a search that found one of them is
    // settled, and its text may stay in the field.
    const problem = searchProblem(search, [...held, ...picked]);
    // Decides where the message stands: at the search field for a leftover text or for no picks,
    // and in the foot bar for anything else. It is set on each try, so an earlier answer can't
    // misplace a later message.
    setSearchWrong(problem !== undefined || picked.length === 0);
    // The limit is checked on the merged list, not on the sum of both lengths. With 24 held, two
    // new picks make 26 and are refused; if one of the two is held already, `pick` replaces it,
    // and the 25 that result are accepted.
    if (problem || picked.length === 0) setError(problem ?? 'Please add an offering.');
    else if (picked.reduce(pick, held).length > MOST_OFFERINGS)
      setError(`You can't enter more than ${MOST_OFFERINGS} offerings`);
    else void submit(() => addAll(picked), onClose);
  };
  return (
    <ScreenView
      floatingFoooter={
        <FootBar
          buttons={[
            {
              text: 'Submit',
              isBusy,
              isDisabled: picked.length === 0 && !search.text,
              onPress: save,
            },
          ]}
          refusal={isSearchWrong ? undefined : error}
        />
      }
      floatingHeader={<SheetHeader onClose={onClose} title="Add Company Offerings" />}
      isWaiting={isWaiting}
    >
      <View style={styles.page}>
        <Text style={styles.intro}>Search by Product/Service Name Or HSN Code</Text>
        <View>
          <Text aria-hidden style={[formStylesheet.controlLabel, styles.label]}>
            Search Offerings
          </Text>
          <SearchField
            error={isSearchWrong ? error : undefined}
            onChangeText={(text) => {
              // The message spoke of the text as it was before. On a full profile the typed text
              // goes no further, so no search is started whose results would have no place.
              setError(undefined);
              if (!isFull) search.type(text);
            }}
            placeholder="Enter Name Or Code"
            selectTextOnFocus
            value={search.text}
          />
        </View>
        {isFull ? (
          <Full />
        ) : (
          <>
            <FoundOfferings held={held} onAdd={add} picked={picked} search={search} />
            {picked.length > 0 && (
              <PickedOfferings
                onRemove={(offering) => change((before) => unpick(before, offering))}
                picked={picked}
              />
            )}
          </>
        )}
      </View>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  intro: { ...Fonts.make({ size: 13 }), lineHeight: 18, color: Colors.subText },
  label: { marginBottom: 8 },
  heading: {
    ...Fonts.make({ weight: 'SemiBold', size: 14 }),
    marginBottom: 8,
    color: Colors.darkSlateBlue,
  },
  full: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  // Amber as dark as a text on white has to be.
  fullText: { ...Fonts.make({ weight: 'Medium', size: 14 }), flex: 1, color: '#92600a' },
});
