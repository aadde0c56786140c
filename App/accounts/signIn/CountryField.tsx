import { useId, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { Country } from '../../core/country';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { CountryCode, type CountryCodeHandle } from '../../ui/country/CountryCode';
import { Flag } from '../../ui/country/Flag';
import { FieldFrame } from '../../ui/form/FieldFrame';
import { boxStyle } from '../../ui/form/formStylesheet';
import { Icon } from '../../ui/Icon';
import { Text } from '../../ui/text/Text';

interface Props {
  readonly country: Country;
  readonly onChange: (country: Country) => void;
}

/** The country of somebody who signs in without a number. */
export const CountryField = ({ country, onChange }: Props) => {
  const picker = useRef<CountryCodeHandle>(null);
  return (
    <FieldFrame label="Country" mandatory messageId={useId()}>
      <Pressable
        aria-label={`Country: ${country.displayName ?? ''}`}
        onPress={() => picker.current?.setVisible(true)}
        role="button"
        style={[boxStyle({}), styles.box]}
      >
        <Flag country={country.abbreviation} />
        <Text numberOfLines={1} style={styles.name}>
          {country.displayName}
        </Text>
        <Icon fill={Colors.darkSlateBlue} name="DownArrow" width={10} />
      </Pressable>
      <CountryCode onSelect={onChange} ref={picker} />
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  name: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.darkSlateBlue },
});
