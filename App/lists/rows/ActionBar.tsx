import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/AppState';
import { ownValue } from '../../core/textMap';
import { shareContract, shareTender } from '../../search/items/sharing';
import type { ListRecord } from '../../search/records/listRecords';
import { isContract } from '../../search/records/recordHelpers';
import { isIndianTendersMode, isResultsMode } from '../../search/tenderModes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Icon, type IconName } from '../../ui/Icon';
import { Spinner } from '../../ui/Spinner';
import { Text } from '../../ui/Text';
import type { EmailModalTitle } from '../emailModalTitles';
import { emailItem, follow, type ItemPlace } from './itemActions';
import { useIsFollowed } from './useIsFollowed';

interface ActionProps {
  readonly title: string;
  readonly icon: IconName;
  readonly color?: string;
  readonly onPress: () => void;
}

const Action = ({ title, icon, color = Colors.titleBlue, onPress }: ActionProps) => (
  <Pressable onPress={onPress} role="button" style={styles.action}>
    <View style={styles.frame}>
      <Icon fill={color} name={icon} width={13} />
    </View>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </Pressable>
);

const share = ({ item, tenderMode, index }: ItemPlace) =>
  isContract(item) ? shareContract(item, tenderMode) : shareTender(item, tenderMode, index);

interface Props extends ItemPlace {
  /** Opens the notes; a page without any leaves it out. */
  readonly notesAction?: (item: ListRecord) => void;
  /** Asks for an e-mail address, or for its verification, in `EmailModal`. */
  readonly onEmailTender: (ask: { readonly title: EmailModalTitle }) => void;
}

/** What can be done with the tender or result on a page of its own. */
export const ActionBar = ({ notesAction, onEmailTender, ...place }: Props) => {
  const { item, tenderMode } = place;
  const isFollowed = useIsFollowed(item, tenderMode);
  const mailId = (isResultsMode(tenderMode) ? item.bidAwardId : item.tenderId) ?? '';
  const isEmailing = useSelector(
    ({ tenders }: AppState) => ownValue(tenders.isEmailingTender, mailId) ?? false,
  );
  return (
    <View style={styles.bar}>
      {notesAction && isIndianTendersMode(tenderMode) && (
        <Action
          color={item.userNotePresent ? Colors.primaryGreen : undefined}
          icon="Edit"
          onPress={() => notesAction(item)}
          title="Notes"
        />
      )}
      {isEmailing ? (
        <View style={styles.action}>
          <Spinner accessibilityLabel="Sending the email" size={20} />
        </View>
      ) : (
        !isContract(item) && (
          <Action icon="Email" onPress={() => emailItem(place, onEmailTender)} title="Email" />
        )
      )}
      <Action icon="Share" onPress={() => void share(place)} title="Share" />
      <Action
        color={isFollowed ? Colors.secondaryBlue : undefined}
        icon={isFollowed ? 'Heart2' : 'Heart3'}
        onPress={() => follow(place, !isFollowed)}
        title={isFollowed ? 'Unfollow' : 'Follow'}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: Metrics.smallMargin,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
  },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: (11 / 75) * Metrics.screenWidth,
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
  },
  frame: {
    padding: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.colorBorder,
  },
  title: { ...Fonts.make({ size: 10 }), color: Colors.darkSlateBlue },
});
