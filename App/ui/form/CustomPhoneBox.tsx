import { useId, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import type { Country } from '../../accounts/accountTypes';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { CountryCode, type CountryCodeHandle } from '../country/CountryCode';
import { Flag } from '../country/Flag';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { BoxedInput } from './BoxedInput';
import { FieldFrame } from './FieldFrame';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { formStylesheet } from './formStylesheet';

interface CountryButtonProps {
  readonly country: Country;
  readonly onSelect: (country: Country) => void;
}

const CountryButton = ({ country, onSelect }: CountryButtonProps) => {
  const picker = useRef<CountryCodeHandle>(null);
  const open = () => {
    Keyboard.dismiss();
    picker.current?.setVisible(true);
  };
  return (
    <>
      <Pressable
        aria-label={`Country: ${country.displayName ?? ''} ${country.countryCode ?? ''}`}
        onPress={open}
        role="button"
        style={styles.button}
      >
        <Flag country={country.abbreviation} />
        <Text style={styles.code}>{country.countryCode}</Text>
        <Icon fill={Colors.darkSlateBlue} name="RightArrow" style={styles.down} width={7} />
      </Pressable>
      <CountryCode onSelect={onSelect} ref={picker} />
    </>
  );
};

type CountrySettings =
  /** The dialling code of a country that stays. */
  | {
      readonly countryCode?: string;
      readonly countryInfo?: undefined;
      readonly onCountry?: undefined;
    }
  /** The country, and what takes the one that the user picks instead. */
  | {
      readonly countryCode?: undefined;
      readonly countryInfo: Country;
      readonly onCountry: (country: Country) => void;
    };

type Props = TextFieldProps & LabelSettings & CountrySettings;

/** A phone number behind its dialling code. */
export const CustomPhoneBox = ({
  help,
  countryCode = '',
  countryInfo,
  onCountry,
  ...field
}: Props) => {
  const messageId = useId();
  const { label, mandatory, hasError, error } = field;
  return (
    <FieldFrame {...{ label, help, mandatory, hasError, error, messageId }}>
      <View style={styles.row}>
        <View style={styles.country}>
          {countryInfo ? (
            <CountryButton country={countryInfo} onSelect={onCountry} />
          ) : (
            <Text style={styles.fixedCode}>{countryCode}</Text>
          )}
        </View>
        <BoxedInput
          autoComplete="tel-national"
          inputMode="tel"
          {...field}
          messageId={messageId}
          style={[styles.input, formStylesheet.joinedLeft]}
        />
      </View>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  country: {
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
    justifyContent: 'center',
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: Colors.formBorderColorGrey,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    backgroundColor: '#f0f6fc',
  },
  button: {
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
  },
  code: { ...Fonts.make({ size: 13 }), color: Colors.darkSlateBlue },
  fixedCode: {
    ...Fonts.make({ size: 14 }),
    paddingHorizontal: 8,
    textAlign: 'center',
    color: Colors.darkSlateBlue,
  },
  down: { transform: [{ rotate: '90deg' }] },
  input: { flex: 1, minWidth: 0 },
});
