import { type ComponentProps, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../buttons/CheckBox';
import { Text } from '../text/Text';
import { formStylesheet } from './formStylesheet';
import { useWrongField } from './scroll/wrongFields';

interface Props extends ComponentProps<typeof CheckBox> {
  /** Said once the form was refused for want of the tick. */
  readonly error?: string;
  /** Goes on with the label, and doesn't tick the box. */
  readonly aside?: ReactNode;
}

/** A box that has to be ticked before its form goes on. */
export const AgreementBox = ({ error, aside, ...box }: Props) => {
  const frame = useRef<View>(null);
  const control = useRef<View>(null);
  useWrongField(frame, control, error !== undefined);
  return (
    <View ref={frame}>
      <View style={styles.row}>
        <CheckBox {...box} ref={control} />
        {aside}
      </View>
      <View aria-live="polite">
        {error ? <Text style={[formStylesheet.errorBlock, styles.error]}>{error}</Text> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  error: { marginTop: 0, marginBottom: 4 },
});
