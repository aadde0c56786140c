import {
  Pressable,
  type PressableStateCallbackType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { listingScreen } from '../../analytics/screenNames';
import { getDaysAgo } from '../../core/CommonUtils';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { InfoTip } from '../../ui/InfoTip';
import { Text } from '../../ui/Text';
import { CardFoot } from './CardFoot';
import { ChipLine } from './ChipLine';
import { activityLabel, type CardTexts, type Fact } from './cardTexts';
import { DoubleArrow } from './DoubleArrow';
import { RowStyles } from './RowStyles';
import type { RowProps } from './rowProps';
import { TenderDescriptionHighlighter } from './TenderDescriptionHighlighter';

const Strip = ({ icon, text, age }: NonNullable<CardTexts['strip']>) => (
  <View style={RowStyles.topInfoView}>
    <Icon name={icon} width={16} />
    <Text numberOfLines={1} style={RowStyles.corrigendumSubTitleText}>
      {text}
    </Text>
    {age ? <Text style={RowStyles.stripAge}>{age}</Text> : null}
  </View>
);

const alarmingStyle = [RowStyles.tenderAmount, RowStyles.alarming];

const Value = ({ title, value, aside, isTitleUrgent, isValueAlarming, estimate }: Fact) => {
  const text = (
    <Text style={isValueAlarming ? alarmingStyle : RowStyles.tenderAmount}>
      {value}
      {aside ? <Text style={RowStyles.tenderAmountUsd}>{aside}</Text> : null}
    </Text>
  );
  return (
    <View style={RowStyles.fact}>
      <Text style={isTitleUrgent ? RowStyles.urgentTitle : RowStyles.tenderAmountTitle}>
        {title}
      </Text>
      {estimate ? (
        <View style={RowStyles.estimate}>
          {text}
          <InfoTip text={estimate} />
        </View>
      ) : (
        text
      )}
    </View>
  );
};

const bodyStyle = ({ pressed }: PressableStateCallbackType) =>
  pressed ? [RowStyles.body, RowStyles.pressed] : RowStyles.body;

const cardStyle = [RowStyles.row, RowStyles.rowExtra];

export interface CardProps extends RowProps {
  readonly showActionBar?: boolean;
  readonly rowStyle?: StyleProp<ViewStyle>;
}

/** Draws the card of any record from its texts. */
export const ItemCard = ({
  texts,
  item,
  index,
  tenderMode,
  tenderType,
  today,
  onRowPress,
  showActionBar = true,
  rowStyle,
}: CardProps & { readonly texts: CardTexts }) => {
  const activity = activityLabel(tenderType);
  return (
    <View
      role="listitem"
      style={rowStyle ? [RowStyles.row, rowStyle, RowStyles.rowExtra] : cardStyle}
    >
      {texts.strip && <Strip {...texts.strip} />}
      <Pressable onPress={() => onRowPress?.(item, index)} role="link" style={bodyStyle}>
        <View style={RowStyles.cardHeader}>
          <DoubleArrow item={item} tenderMode={tenderMode} />
          {texts.isUpdated && <View style={RowStyles.redDot} />}
          <Text numberOfLines={2} style={RowStyles.purchaserNameNew}>
            {texts.purchaser}
          </Text>
        </View>
        {texts.chips && <ChipLine {...texts.chips} />}
        {texts.place ? (
          <View style={RowStyles.tenderLocation}>
            <Icon fill={Colors.subText} height={12} name="LocationIcon" width={10} />
            <Text numberOfLines={1} style={RowStyles.tenderLocationText}>
              {texts.place}
            </Text>
          </View>
        ) : null}
        <View style={RowStyles.facts}>
          {texts.facts.map((fact) => (
            <Value key={fact.title} {...fact} />
          ))}
        </View>
        <TenderDescriptionHighlighter
          ellipsizeMode="tail"
          numberOfLines={2}
          style={RowStyles.tenderDescriptionText}
          text={texts.description}
        />
        {activity ? (
          <Text style={RowStyles.activity}>
            {activity}
            <Text style={RowStyles.activityAge}>
              {getDaysAgo(item.userActivityDate, false, today)}
            </Text>
          </Text>
        ) : null}
      </Pressable>
      {showActionBar && (
        <CardFoot
          index={index}
          item={item}
          screenName={listingScreen(tenderMode)}
          tenderMode={tenderMode}
        />
      )}
    </View>
  );
};
