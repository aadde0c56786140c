/*
 * Shows a full-height modal once a contract is published, with its card and two buttons, one to
 * edit it and one to go to the listings. Leaving takes a detour: the next step is put in a ref,
 * `onClose` asks the parent to hide the modal, and only when it is hidden are the screens of the
 * wizard closed and the step run. The edit hook is handed the same `onLeave` as the listings
 * button uses.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFeUrl } from '../../core/getFeUrl';
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { FootBar } from '../../ui/FootBar';
import { Icon } from '../../ui/Icon';
import { Modal } from '../../ui/sheets/Modal';
import { Spinner } from '../../ui/states/Spinner';
import { Text } from '../../ui/text/Text';
import { OwnContractCard } from '../cards/RowManageContract';
import { useEditContract } from '../cards/useEditContract';
import { whenSignedIn } from './whenSignedIn';

interface ContentProps {
  /**
   * While it is missing, the place of the card stays empty, unless the spinner stands there.
   */
  readonly contract?: ContractDetail;
  /**
   * Takes the step to run after the modal is hidden; it doesn't run it at once.
   */
  readonly onLeave: (next: () => void) => void;
}

const manageListings = (): void => navigateToUrlIfExist({ url: `${getFeUrl()}/account/contracts` });

const Content = ({ contract, onLeave }: ContentProps) => {
  // One flag rules the whole view during the fetch: the spinner replaces the card, the edit button
  // is busy, and the listings button is disabled, so nobody leaves halfway through an edit.
  const { isFetching: isBusy, edit } = useEditContract(contract?.contractId, onLeave);
  return (
    <View style={styles.view}>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name="ContractCongratulations" width={90} />
        <Text role="heading" style={styles.title}>
          Congratulations
        </Text>
        <Text style={styles.id}>Your Contract ID: {contract?.contractId}</Text>
        <Text style={styles.text}>
          Your contract is now under review. We'll verify and make it live within 24 hours.
        </Text>
        <View style={styles.card}>
          {isBusy ? <Spinner /> : contract && <OwnContractCard isAddContractPage item={contract} />}
        </View>
      </ScrollView>
      <FootBar
        buttons={[
          {
            text: 'Edit Contract',
            isOutlined: true,
            isBusy,
            // The promise isn't awaited; progress comes back through `isBusy`.
            onPress: () => whenSignedIn(() => void edit()),
          },
          { text: 'Manage Listings', isDisabled: isBusy, onPress: () => onLeave(manageListings) },
        ]}
      />
    </View>
  );
};

interface Props extends Pick<ContentProps, 'contract'> {
  readonly isVisible: boolean;
  /** How many screens led here. */
  readonly steps: number;
  /**
   * Has to make the parent set `isVisible` to false: the kept step waits for `onModalHide`, which
   * follows from that.
   */
  readonly onClose: () => void;
}

/** Says that the contract is published; only its buttons lead on. */
export const PublishedView = ({ contract, isVisible, steps, onClose }: Props) => {
  // Starts as a function that does nothing, so hiding the modal without a chosen step closes the
  // screens and leads nowhere else. Being a ref, it can be set without another draw, and
  // `onModalHide` reads what was stored last.
  const next = useRef(() => {});
  const closeSteps = useCloseScreen(steps);
  return (
    <Modal
      applyAppGradient={false}
      height="100%"
      isSafeArea
      label="Congratulations"
      onModalHide={() => {
        // The way back isn't into the steps that are done.
        closeSteps();
        // Runs after `closeSteps`, so that a screen opened by the step isn't among those being
        // closed.
        next.current();
      }}
      visible={isVisible}
    >
      <Content
        contract={contract}
        onLeave={(step) => {
          // Stored before `onClose`, so the step is in place however soon the modal reports that
          // it is hidden.
          next.current = step;
          onClose();
        }}
      />
    </Modal>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    // The card has margins of its own, and is as wide here as in a list.
    paddingVertical: 24,
  },
  title: { ...Fonts.make({ weight: 'SemiBold', size: 26 }), color: Colors.greenDarkColor },
  id: { ...Fonts.make({ weight: 'SemiBold', size: 16 }), color: Colors.darkSlateBlue },
  card: {
    alignSelf: 'stretch',
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: Colors.colorBorder,
  },
  text: {
    ...Fonts.make({ size: 15 }),
    paddingHorizontal: 24,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.textBlack,
  },
});
