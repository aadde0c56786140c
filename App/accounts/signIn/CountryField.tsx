/*
 * Shows the chosen country as a box to press and opens the country picker from it. The choice
 * belongs to the parent: a pick goes out through onChange and comes back as the country prop.
 */
import { useRef } from 'react';
import type { Country } from '../../core/contact/country';
import { Colors } from '../../Themes/Colors';
import { CountryCode, type CountryCodeHandle } from '../../ui/country/CountryCode';
import { Flag } from '../../ui/country/Flag';
import { PickBox } from '../../ui/form/PickBox';
import { Icon } from '../../ui/Icon';

interface Props {
  readonly country: Country;
  readonly onChange: (country: Country) => void;
}

/** The country of somebody who signs in without a number. */
export const CountryField = ({ country, onChange }: Props) => {
  // The picker is opened through this handle, not through state, and the handle is null until
  // CountryCode is mounted.
  const picker = useRef<CountryCodeHandle>(null);
  return (
    <>
      <PickBox
        label="Country"
        lead={<Flag country={country.abbreviation} />}
        mandatory
        onPress={() => picker.current?.setVisible(true)}
        tail={<Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />}
        value={country.displayName ?? ''}
      />
      <CountryCode onSelect={onChange} ref={picker} />
    </>
  );
};
