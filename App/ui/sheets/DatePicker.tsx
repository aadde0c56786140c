import { useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { formateDate } from '../../core/CommonUtils';
import { DATEPICKER_TYPE } from '../../core/Enums';
import { type DateMode, pickDate } from '../../platform/views/datePicker';
import { Colors } from '../../Themes/Colors';
import { CustomStyles } from '../CustomStyles';
import { Icon } from '../Icon';
import { Text } from '../text/Text';
import { DatePickerSheet } from './DatePickerSheet';

interface Props {
  /** In milliseconds since 1970; the empty text while there is no date. */
  readonly timeStamp: number | typeof DATEPICKER_TYPE.EMPTY_DATE;
  readonly onDateChange: (timeStamp: number) => void;
  readonly mode?: DateMode;
  readonly format?: string;
  /** Stands in the field while there is no date. */
  readonly placeholder?: string;
  readonly minDate?: Date;
  readonly maxDate?: Date;
  /** Names the field for screen readers. */
  readonly label?: string;
  readonly onOpenModal?: () => void;
  readonly styles?: {
    readonly dateTouchBody?: StyleProp<ViewStyle>;
    readonly dateText?: StyleProp<TextStyle>;
  };
}

/** A date field, which opens the system's picker. */
export const DatePicker = ({
  timeStamp,
  onDateChange,
  mode = 'date',
  format,
  placeholder = 'Enter date',
  minDate,
  maxDate,
  label = 'Date',
  onOpenModal,
  styles,
}: Props) => {
  const [isShown, setIsShown] = useState(false);
  const isEmpty = timeStamp === DATEPICKER_TYPE.EMPTY_DATE;
  const text = isEmpty ? placeholder : formateDate(timeStamp, format);
  const question = { value: isEmpty ? new Date() : new Date(timeStamp), mode, minDate, maxDate };

  const open = async () => {
    onOpenModal?.();
    if (!pickDate) return setIsShown(true);
    const date = await pickDate(question);
    if (date) onDateChange(date.getTime());
  };
  const confirm = (date: Date) => {
    setIsShown(false);
    onDateChange(date.getTime());
  };

  return (
    <>
      <Pressable
        aria-label={`${label}: ${text}`}
        onPress={() => void open()}
        role="button"
        style={[CustomStyles.dateView, styles?.dateTouchBody]}
      >
        <Text
          style={[
            CustomStyles.dateText,
            { color: isEmpty ? Colors.subText : Colors.textBlack },
            styles?.dateText,
          ]}
        >
          {text}
        </Text>
        <View style={CustomStyles.dateInputStyle}>
          <Icon name="NewCalendarDateIcon" width={20} />
        </View>
      </Pressable>
      <DatePickerSheet
        {...question}
        onCancel={() => setIsShown(false)}
        onConfirm={confirm}
        visible={isShown}
      />
    </>
  );
};
