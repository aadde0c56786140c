import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { Country } from '../../core/contact/country';
import type { AppState } from '../../core/store/AppState';
import { Colors } from '../../Themes/Colors';
import { Modal } from '../sheets/Modal';
import { CountrySearch } from './CountrySearch';
import { withOwn } from './countryList';

export interface CountryCodeHandle {
  setVisible(visible: boolean): void;
}

interface Props {
  /** Given the whole record of the country that was picked. */
  readonly onSelect: (country: Country) => void;
  readonly ref?: Ref<CountryCodeHandle>;
}

/** A sheet over the whole screen on which one country is picked. Its owner opens it. */
export const CountryCode = ({ onSelect, ref }: Props) => {
  const store = useStore<AppState>();
  // The list stays as it was, so that no country comes or goes under the finger.
  const [countries] = useState(() => store.getState().tenders.allCountries);
  const own = useSelector(({ login }: AppState) => login.currentCountry);
  const [visible, setVisible] = useState(false);
  const change = (isVisible: boolean) => {
    Keyboard.dismiss();
    setVisible(isVisible);
  };
  const close = () => change(false);
  useImperativeHandle(ref, () => ({ setVisible: change }));

  return (
    <Modal
      applyAppGradient={false}
      backdropColor={Colors.white}
      height="100%"
      hideModalContentWhileAnimating
      isSafeArea
      label="Select Country"
      onBackButtonPress={close}
      onBackdropPress={close}
      visible={visible}
    >
      <CountrySearch
        countries={withOwn(countries, own)}
        onClose={close}
        onSelect={(country) => {
          onSelect(country);
          close();
        }}
      />
    </Modal>
  );
};
