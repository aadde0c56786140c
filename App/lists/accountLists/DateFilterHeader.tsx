/*
 * Shows the chosen days as a button above the lists, and opens a card in which they can be
 * changed. The card works on a draft of its own, so that the lists aren't fetched anew at each
 * step of the choice. The draft goes to the owner of the range when the card closes.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DateRangeEditor } from '../../filters/editors/DateRangeEditor';
import { Colors } from '../../Themes/Colors';
import { columns } from '../../Themes/columns';
import { Fonts } from '../../Themes/Fonts';
import { datePresetRange } from '../../tenders/filters/amounts/rangePresets';
import type { RangeValue } from '../../tenders/filters/filterTypes';
import { Button } from '../../ui/buttons/Button';
import { Icon } from '../../ui/Icon';
import { type CardHandle, CardModal } from '../../ui/sheets/CardModal';
import { Text } from '../../ui/text/Text';
import { ACTIVITY_PRESETS, presetOf } from './activityRange';

interface Props {
  readonly range: RangeValue;
  readonly onChange: (range: RangeValue) => void;
}

/** Names the days from which the list comes, and lets the user choose others. */
export const DateFilterHeader = ({ range, onChange }: Props) => {
  const card = useRef<CardHandle>(null);
  const [draft, setDraft] = useState(range);
  // Days picked by hand match no preset, nor does an open range; both get the general title.
  const title = presetOf(range) ?? 'Date Filter';
  const selected = presetOf(draft);
  // The draft starts from the range in force each time, which may have changed since this
  // component was mounted. It also makes the two identical, and onClose relies on that: an
  // untouched draft is the same object and reports nothing.
  const open = () => {
    setDraft(range);
    card.current?.open();
  };
  return (
    <>
      <View style={styles.ground}>
        <Pressable
          aria-haspopup="dialog"
          onPress={open}
          role="button"
          style={[columns.cards, styles.header]}
        >
          <Icon name="NewCalendarIcon" width={20} />
          <Text style={styles.title}>{title}</Text>
          <Icon name="BlueArrowDown" width={12} />
        </Pressable>
      </View>
      <CardModal label="Date Filter" onClose={() => draft !== range && onChange(draft)} ref={card}>
        {(close) => (
          <View style={styles.panel}>
            <DateRangeEditor
              labels={{ first: 'Start Date', second: 'End Date' }}
              onChange={setDraft}
              presets={ACTIVITY_PRESETS.map(([text, mode]) => ({
                text,
                isSelected: text === selected,
                // A preset that yields no range leaves the draft as it is. The Apply button merely
                // closes the card; the handing over is left to onClose.
                onPress: () => setDraft(datePresetRange(mode) ?? draft),
              }))}
              placeholder="Select Date"
              range={draft}
            />
            <Button onPress={close} text="Apply" />
          </View>
        )}
      </CardModal>
    </>
  );
};

/**
 * The screen counts with this height for the space above the rows and for the distance that the
 * bars slide, so the header must really be this high.
 */
export const DATE_HEADER_HEIGHT = 52;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: '100%',
    paddingHorizontal: 16,
  },
  ground: {
    height: DATE_HEADER_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.colorBorderShadowGrey,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.make({ weight: 'Medium', size: 15 }), flex: 1, color: Colors.textBlack },
  panel: {
    gap: 20,
    width: 336,
    padding: 20,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
});
