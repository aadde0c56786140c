/*
 * Shows the small pieces of the kit, grouped in titled rows. Those that need state to be tried
 * out, namely dates, chips, tabs and coach marks, each have a component here that holds it, so a
 * change in one doesn't render the rest again. The others are drawn with fixed props. One store
 * with the misc slice lies around them all and is filled before the first render.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import MiscActions, { reducer as misc } from '../core/MiscSlice';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { AppGradient } from '../ui/AppGradient';
import { Button } from '../ui/buttons/Button';
import { Chip } from '../ui/buttons/Chip';
import { DataChips } from '../ui/buttons/DataChips';
import { IconButton } from '../ui/buttons/IconButton';
import { ElevatedView } from '../ui/ElevatedView';
import { ScreenView } from '../ui/ScreenView';
import { DatePicker } from '../ui/sheets/DatePicker';
import { TenderListCues } from '../ui/sheets/TenderListCues';
import { CircularProgress } from '../ui/states/CircularProgress';
import { Loader } from '../ui/states/Loader';
import { ProgressBar } from '../ui/states/ProgressBar';
import { Spinner } from '../ui/states/Spinner';
import { DetailsTabs } from '../ui/tabs/DetailsTabs';
import { Text } from '../ui/text/Text';

const store = createStore(combineReducers({ misc }));
// Sent as the module loads, so the config is there when the tabs are first drawn. It has an entry
// for boq alone.
store.dispatch(MiscActions.setMeta({ detailTabsConfig: { boq: { prominentTitle: 'New' } } }));

/**
 * A tab is known by its place in this list, so the selected state is an index and not a name.
 */
const TABS = ['Overview', 'Documents', 'BOQ', 'Notes', 'Result', 'Interested (12)'];
/**
 * Each number is also the key of its ring, so none may occur twice.
 */
const PERCENTAGES = [0, 25, 50, 75, 100];
const LONG = 'Construction of rural roads and bridges under the state scheme';

const Row = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const Dates = () => {
  // An empty string stands for no date yet, which shows the picker unfilled. The other picker
  // starts with a time.
  const [date, setDate] = useState<number | ''>('');
  // Months count from 0, so this is 15 January 2025, 9:30 in the device's own time zone, as
  // milliseconds. The format "hh:mm A" shows it as 09:30 AM.
  const [time, setTime] = useState<number | ''>(new Date(2025, 0, 15, 9, 30).getTime());
  return (
    <Row title="Dates">
      <DatePicker label="Closing date" onDateChange={setDate} timeStamp={date} />
      <DatePicker format="hh:mm A" mode="time" onDateChange={setTime} timeStamp={time} />
    </Row>
  );
};

const Chips = () => {
  // One text stands here twice on purpose of the cross: chips are removed by place, not by text.
  // Crossing the first leaves '-bridge', the long one and the second 'road works'; a comparison of
  // texts would take both.
  const [list, setList] = useState(['road works', '-bridge', LONG, 'road works']);
  // Only the chips in DataChips can be removed. Those below it are fixed samples: with an
  // annotation, without a cross, disabled, and from a filter with a text of double length.
  return (
    <Row title="Chips">
      <DataChips
        crossFillColor={Colors.accentBlue}
        list={list}
        onCross={(_, index) => setList(list.filter((_text, place) => place !== index))}
      />
      <View style={styles.chips}>
        <Chip annotation="Authority" text="Public Works Department" />
        <Chip noCross text="Reset All" />
        <Chip disabled text="-disabled" />
        <Chip fromFilter text={LONG.repeat(2)} />
      </View>
    </Row>
  );
};

const Tabs = () => {
  const [selected, setSelected] = useState(0);
  // A press on a tab and the button change the same index, so the tabs must also follow a choice
  // made outside them. The remainder leads from the last, 5, back to 0.
  return (
    <Row title="Tabs">
      <DetailsTabs items={TABS} onSelect={setSelected} selected={selected} />
      <Button
        isOutlined
        onPress={() => setSelected((selected + 1) % TABS.length)}
        text="Next section"
      />
    </Row>
  );
};

const Cues = () => {
  // The setter itself goes to the marks as setCues, so they can take themselves off the screen by
  // passing false.
  const [isShown, setIsShown] = useState(false);
  // Mounted only while shown, so a second press starts the marks anew. The offsets and widths are
  // fixed numbers, not measured from anything on this page.
  return (
    <>
      <Button isOutlined onPress={() => setIsShown(true)} text="Coach marks" />
      {isShown && (
        <TenderListCues
          firstStepMessage="Use filters like Keyword, Category, Authority, State, City, Tender Amount, EMD to find tenders relevant for your business."
          firstStepTopOffest={128}
          firstStepWidth={70}
          secondStepMessage="You can go back to Listing page by Clicking Here."
          secondStepOffest={600}
          secondStepWidth={60}
          setCues={setIsShown}
        />
      )}
    </>
  );
};

/**
 * Most handlers are empty, since only the look matters here. The last ring leaves out the widths
 * and text colours to show the defaults, and runs the other way. A ProgressBar without a fraction
 * is the one for a wait of unknown length.
 */
export const PiecesPage = () => (
  <Provider store={store}>
    <Cues />
    <Row title="Buttons">
      <Button onPress={() => {}} text="View Tenders" />
      <Button isOutlined onPress={() => {}} text="Cancel" />
      <Button isDisabled onPress={() => {}} text="Disabled" />
      <Button isBusy onPress={() => {}} text="Saving" />
      <IconButton label="Close" name="Cross" onPress={() => {}} size={16} />
    </Row>
    <Dates />
    <Chips />
    <Tabs />
    <Row title="Progress">
      <View style={styles.chips}>
        {PERCENTAGES.map((percent) => (
          <CircularProgress
            bgRingWidth={5}
            key={percent}
            percent={percent}
            progressRingWidth={5}
            radius={22}
            ringBgColor="#f3f4f6"
            ringColor="#48ba88"
            textFontColor="#48ba88"
            textFontSize={10}
          />
        ))}
        <CircularProgress clockwise={false} percent={30} radius={50} ringColor="#48ba88" />
      </View>
      <ProgressBar fraction={0.4} label="Downloading" />
      <ProgressBar label="Waiting" />
    </Row>
    <Row title="Surfaces">
      <View style={styles.chips}>
        {[0, 1, 2, 4, 8].map((elevation) => (
          <ElevatedView elevation={elevation} key={elevation} style={styles.surface}>
            <Text>{elevation}</Text>
          </ElevatedView>
        ))}
        <AppGradient style={styles.surface} />
        <Spinner />
        <View style={styles.surface}>
          <Loader />
        </View>
      </View>
    </Row>
    <View style={styles.frame}>
      <ScreenView
        floatingFoooter={<Button onPress={() => {}} text="Footer" />}
        floatingHeader={<Text style={styles.title}>Header</Text>}
      >
        <Text>{LONG.repeat(8)}</Text>
      </ScreenView>
    </View>
  </Provider>
);

/**
 * The frame gives ScreenView a bounded height, which the gallery's ScrollView would not. The long
 * text then has to share 200 with the header and the footer.
 */
const styles = StyleSheet.create({
  row: { gap: 8 },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlue },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  surface: { width: 60, height: 60, borderRadius: 8 },
  frame: { height: 200, borderWidth: 1, borderColor: Colors.colorBorder },
});
