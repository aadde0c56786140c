/*
 * Draws a record's card from ready-made texts, leaving out the parts that have no text. An
 * optional strip comes first, then a pressable body with title, chips, place, counts, facts and
 * activity, and last the foot. The foot and the marks are components handed in by the caller, and
 * both get the same place object. They stand beside the body's Pressable and not inside it, so
 * pressing them does not open the record.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import {
  Pressable,
  type PressableStateCallbackType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { cardScreen } from '../../analytics/screenNames';
import { getDaysAgo } from '../../core/CommonUtils';
import { SCREEN_NAMES } from '../../core/Constants';
import { Colors } from '../../Themes/Colors';
import { Icon } from '../../ui/Icon';
import { InfoTip } from '../../ui/sheets/InfoTip';
import { BarText } from '../../ui/text/BarText';
import { Text } from '../../ui/text/Text';
import { CardFoot } from './CardFoot';
import { ChipLine } from './ChipLine';
import { CountsLine } from './CountsLine';
import { activityLabel, type CardTexts, type Fact } from './cardTexts';
import { DoubleArrow } from './DoubleArrow';
import type { ItemPlace } from './itemActions';
import { RowStyles, TONE_STYLES } from './RowStyles';
import type { RowProps } from './rowProps';
import { TenderDescriptionHighlighter } from './TenderDescriptionHighlighter';

const Strip = ({ icon, text, age }: NonNullable<CardTexts['strip']>) => (
  <View style={RowStyles.topInfoView}>
    <Icon name={icon} width={16} />
    <BarText numberOfLines={2} style={RowStyles.corrigendumSubTitleText}>
      {text}
    </BarText>
    {age ? <BarText style={RowStyles.stripAge}>{age}</BarText> : null}
  </View>
);

/**
 * A tone replaces the usual style as a whole; the styles in TONE_STYLES already include that of
 * the amount. The aside is nested in the same Text, so the two wrap as one run.
 */
const ValueText = ({ value, aside, tone }: Fact) => (
  <Text style={tone ? TONE_STYLES[tone] : RowStyles.tenderAmount}>
    {value}
    {aside ? <Text style={RowStyles.tenderAmountUsd}>{aside}</Text> : null}
  </Text>
);

/**
 * With an estimate, the aside leaves the value's text and joins the tip, so that aside and tip
 * move to the next line together. The space that parts the aside from the value within one text is
 * then trimmed, as the row has a gap of its own.
 */
const Value = ({ aside, estimate, ...fact }: Fact) => (
  <View style={RowStyles.fact}>
    <Text style={fact.isTitleUrgent ? RowStyles.urgentTitle : RowStyles.tenderAmountTitle}>
      {fact.title}
    </Text>
    {estimate ? (
      // A text that wraps takes the whole width, and would push the tip away from what it is about.
      <View style={RowStyles.estimate}>
        <ValueText {...fact} />
        <View style={RowStyles.estimateEnd}>
          {aside ? <Text style={RowStyles.tenderAmountUsd}>{aside.trim()}</Text> : null}
          <InfoTip text={estimate} />
        </View>
      </View>
    ) : (
      <ValueText {...fact} aside={aside} />
    )}
  </View>
);

/**
 * Titles are the keys, so the facts of one row need different titles. Children take their share of
 * the width after the facts: the empty fact added to the state row leaves a single state half the
 * width, lined up with the first of two facts below.
 */
const Facts = ({ facts, children }: { readonly facts: readonly Fact[]; children?: ReactNode }) => (
  <View style={RowStyles.facts}>
    {facts.map((fact) => (
      <Value key={fact.title} {...fact} />
    ))}
    {children}
  </View>
);

/**
 * The line limit and the ellipsis come after the spread, the same for both uses: as the title when
 * there is no purchaser, and as the description under the facts when there is one.
 */
const Subject = (
  props: Pick<ComponentProps<typeof TenderDescriptionHighlighter>, 'text' | 'style'>,
) => <TenderDescriptionHighlighter {...props} ellipsizeMode="tail" numberOfLines={2} />;

/**
 * Only the body dims under a press; the strip has no pressed style though it opens the same
 * record.
 */
const bodyStyle = ({ pressed }: PressableStateCallbackType) =>
  pressed ? [RowStyles.body, RowStyles.pressed] : RowStyles.body;

const cardStyle = [RowStyles.row, RowStyles.rowExtra, RowStyles.filling];
/**
 * The marks are laid over the body's top right corner and take no room themselves, so the header
 * keeps 76 free for them. Marks wider than that would cover the title.
 */
const markedHeaderStyle = [RowStyles.cardHeader, RowStyles.markedHeader];

export interface CardProps extends RowProps {
  readonly showActionBar?: boolean;
  /**
   * Goes between row and rowExtra, so it can change the background but not the top margin or the
   * radius. Giving it also drops the growth that makes cards side by side equally high.
   */
  readonly rowStyle?: StyleProp<ViewStyle>;
}

interface ItemCardProps extends CardProps {
  readonly texts: CardTexts;
  /** What can be done with the record. */
  readonly foot?: ComponentType<ItemPlace>;
  /** Small buttons at the right end of the title. */
  readonly marks?: ComponentType<ItemPlace>;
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
  foot: Foot = CardFoot,
  marks: Marks,
}: ItemCardProps) => {
  // Without a label for this type of list, the whole activity line is left out, its age included.
  const activity = activityLabel(tenderType);
  const place = {
    item,
    index,
    tenderMode,
    screenName: cardScreen(tenderMode, SCREEN_NAMES.TENDER_LIST),
  };
  // Without onRowPress the card loses its list item and link roles, and its strip and body are
  // disabled; the foot and the marks still work.
  return (
    <View
      role={onRowPress && 'listitem'}
      style={rowStyle ? [RowStyles.row, rowStyle, RowStyles.rowExtra] : cardStyle}
    >
      {texts.strip && (
        // It opens the record as the body does, which alone is the link for keyboards.
        <Pressable disabled={!onRowPress} tabIndex={-1} onPress={() => onRowPress?.(item, index)}>
          <Strip {...texts.strip} />
        </Pressable>
      )}
      <View style={RowStyles.filling}>
        <Pressable
          disabled={!onRowPress}
          onPress={() => onRowPress?.(item, index)}
          role={onRowPress && 'link'}
          style={bodyStyle}
        >
          <View style={Marks ? markedHeaderStyle : RowStyles.cardHeader}>
            <DoubleArrow item={item} tenderMode={tenderMode} />
            {texts.isUpdated && <View style={RowStyles.redDot} />}
            {texts.purchaser ? (
              <Text numberOfLines={2} style={RowStyles.purchaserNameNew}>
                {texts.purchaser}
              </Text>
            ) : (
              <Subject style={RowStyles.purchaserNameNew} text={texts.description} />
            )}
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
          {texts.counts && <CountsLine counts={texts.counts} />}
          {texts.state && (
            <Facts facts={texts.state}>
              <View style={RowStyles.fact} />
            </Facts>
          )}
          <Facts facts={texts.facts} />
          {/* A record without an authority is known by what it says. */}
          {texts.purchaser ? (
            <Subject style={RowStyles.tenderDescriptionText} text={texts.description} />
          ) : null}
          {activity ? (
            <Text style={RowStyles.activity}>
              {activity}
              <Text style={RowStyles.activityAge}>
                {getDaysAgo(item.userActivityDate, false, today)}
              </Text>
            </Text>
          ) : null}
        </Pressable>
        {Marks && (
          <View style={RowStyles.marks}>
            <Marks {...place} />
          </View>
        )}
      </View>
      {showActionBar && <Foot {...place} />}
    </View>
  );
};
