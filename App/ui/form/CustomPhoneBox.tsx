/*
 * Puts a dialling code, or a country with its flag, before a text box and passes what is typed
 * through typedMobile before the caller gets it. The country settings decide what stands in front:
 * a fixed code, a country, or a button that opens the country picker. The number and the country
 * both belong to the caller.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Country, diallingCode } from '../../core/contact/country';
import { loadPhoneNumbers } from '../../platform/services/phoneNumbers';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { CountryCode, type CountryCodeHandle } from '../country/CountryCode';
import { Flag } from '../country/Flag';
import { Icon } from '../Icon';
import { Text } from '../text/Text';
import { CustomTextBox } from './CustomTextBox';
import type { LabelSettings, TextFieldProps } from './fieldProps';
import { formStylesheet } from './formStylesheet';
import { typedMobile } from './typedMobile';

interface CountryFaceProps {
  readonly country: Country;
  readonly hasError?: boolean;
}

/**
 * Shared by the button and the fixed country, so that both look alike and turn to the error style
 * together.
 */
const CountryFace = ({ country, hasError = false }: CountryFaceProps) => (
  <>
    <Flag country={country.abbreviation} />
    <Text style={[styles.code, hasError && formStylesheet.errorText]}>
      {diallingCode(country.countryCode)}
    </Text>
  </>
);

interface CountryButtonProps extends CountryFaceProps {
  readonly onSelect: (country: Country) => void;
}

const CountryButton = ({ country, hasError, onSelect }: CountryButtonProps) => {
  // The picker is opened through its handle, so whether it is visible isn't kept here.
  const picker = useRef<CountryCodeHandle>(null);
  return (
    <>
      <Pressable
        aria-label={`Country: ${country.displayName ?? ''} ${diallingCode(country.countryCode)}`}
        onPress={() => picker.current?.setVisible(true)}
        role="button"
        style={styles.country}
      >
        <CountryFace country={country} hasError={hasError} />
        <Icon fill={Colors.darkSlateBlue} name="RightArrow" style={styles.down} width={7} />
      </Pressable>
      <CountryCode onSelect={onSelect} ref={picker} />
    </>
  );
};

/**
 * The undefined members make the two forms exclude each other: countryCode together with
 * countryInfo doesn't compile, nor does onCountry without countryInfo.
 */
type CountrySettings =
  | {
      readonly countryCode?: string;
      readonly countryInfo?: undefined;
      readonly onCountry?: undefined;
    }
  | {
      readonly countryCode?: undefined;
      readonly countryInfo: Country;
      /** Takes the country that the user picks instead; without it the country stays. */
      readonly onCountry?: (country: Country) => void;
    };

type Props = TextFieldProps & LabelSettings & CountrySettings;

/** A phone number behind its dialling code, however it is typed or filled in. */
export const CustomPhoneBox = ({
  countryCode = '',
  countryInfo,
  onCountry,
  onChange,
  ...field
}: Props) => {
  // The empty list makes this run once after mounting rather than at every keystroke.
  useEffect(loadPhoneNumbers, []);
  const lead = () => {
    // Without countryInfo only the code is known, so there is no flag to show and nothing to pick.
    if (!countryInfo) return <Text style={styles.fixedCode}>{diallingCode(countryCode)}</Text>;
    const face = { country: countryInfo, hasError: field.hasError };
    if (onCountry) return <CountryButton {...face} onSelect={onCountry} />;
    return (
      <View style={styles.country}>
        <CountryFace {...face} />
      </View>
    );
  };
  // The keyboard settings come before the spread, so a caller may override them; lead and onChange
  // come after it and can't be replaced. An onChangeText in field still gets the raw text.
  return (
    <CustomTextBox
      autoComplete="tel-national"
      inputMode="tel"
      {...field}
      lead={lead()}
      onChange={(text) => onChange(typedMobile(text, countryInfo?.countryCode ?? countryCode))}
    />
  );
};

/**
 * A quarter turn clockwise makes the right arrow of the country button point down.
 */
const styles = StyleSheet.create({
  country: {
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
});
