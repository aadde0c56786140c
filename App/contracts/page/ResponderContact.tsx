/*
 * Shows in a full-height sheet what one user has sent, split into experience and contact details.
 * Whether the sheet is visible follows from the responder prop, but its contents come from a copy
 * in local state. When the parent clears the prop the sheet closes and the copy stays, so the text
 * does not vanish before the sheet does.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DetailFact, Facts } from '../../detail/frame/Facts';
import { Colors } from '../../Themes/Colors';
import type { ContractResponder } from '../../tenders/records/recordParts';
import { ScreenView } from '../../ui/ScreenView';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { TitledCard } from '../../ui/TitledCard';

/**
 * The value may be missing, because before the first user is picked there is no copy to read from.
 */
const wide = (title: string, value?: string): DetailFact => ({ title, value, isWide: true });

interface Props {
  /** Closed without one. */
  readonly responder?: ContractResponder;
  /**
   * Called by the back button and by the header. The sheet does not close itself: the parent has
   * to clear the responder.
   */
  readonly onClose: () => void;
}

/** All that a user has sent who wants the work of a contract. */
export const ResponderContact = ({ responder, onClose }: Props) => {
  // The sheet keeps its user while it leaves the screen.
  const [shown, setShown] = useState(responder);
  // Sets state during rendering, so React renders again with the new user before anything is
  // drawn. The comparison is needed, or this would loop. Traced: user A opens the sheet, undefined
  // closes it with A still in the copy, and then user B replaces A.
  if (responder && responder !== shown) setShown(responder);
  return (
    <Modal
      animationType="fade"
      applyAppGradient={false}
      height="100%"
      isSafeArea
      label="Contact"
      onBackButtonPress={onClose}
      visible={responder !== undefined}
    >
      <View style={styles.sheet}>
        <ScreenView
          floatingHeader={<SheetHeader onClose={onClose} title={shown?.companyName || 'Contact'} />}
        >
          <TitledCard title="Experience Details">
            <Facts
              facts={[
                wide('Total Experience (In years)', shown?.experienceInYears),
                wide('No of Contracts (Done)', shown?.numberOfContractsDone),
                wide('Size of Largest Contract (Worked On)', shown?.sizeOfLargestContract),
                wide('Message', shown?.message),
              ]}
            />
          </TitledCard>
          <TitledCard title="Contact Details">
            <Facts
              facts={[
                wide('Contact Number', shown?.contactNumber),
                wide('Contact Person Name', shown?.contactName),
                wide('Contact Email', shown?.contactEmail),
              ]}
            />
          </TitledCard>
        </ScreenView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, alignSelf: 'stretch', backgroundColor: Colors.colorBackground },
});
