import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { Colors } from '../../Themes/Colors';
import { Metrics } from '../../Themes/Metrics';
import { getFollowId } from '../../tenders/records/recordHelpers';
import { apiKeyOf } from '../../tenders/tenderModes';
import { FootBar } from '../../ui/FootBar';
import { CustomTextBox } from '../../ui/form/CustomTextBox';
import { isFilled } from '../../ui/form/fieldRules';
import { useFields } from '../../ui/form/useFields';
import { Modal } from '../../ui/sheets/Modal';
import { SheetHeader } from '../../ui/sheets/SheetHeader';
import { Loading } from '../../ui/states/Loading';
import ReportMissingActions, { type IncompleteRecord } from './reportMissingSlice';

const TITLE = 'Report Missing Documents';
const THANKS = 'Your message submitted successfully';

interface Comment {
  readonly comments: string;
}

const problemsOf = ({ comments }: Comment) => ({
  comments: isFilled(comments) ? undefined : 'Comments cannot be empty',
});

interface Props extends IncompleteRecord {
  readonly onClose: () => void;
  readonly onSent: () => void;
}

const CommentForm = ({ record, tenderMode, onClose, onSent }: Props) => {
  const entityId = getFollowId(record, tenderMode) ?? '';
  const form = useFields<Comment>(
    { comments: '' },
    {
      problemsOf,
      name: `documents missing from ${entityId}`,
      thanks: THANKS,
    },
  );
  const report = () =>
    form.submit(async ({ comments: comment }) => {
      const body = { entityId, comment, tenderEntity: apiKeyOf(tenderMode) };
      await asyncDispatch(ReportMissingActions.reportMissingDocument(body));
    }, onSent);
  const cancel = () => {
    form.forget();
    onClose();
  };
  return (
    <View style={styles.sheet}>
      <SheetHeader onClose={onClose} title={TITLE} />
      {form.isWaiting ? (
        <Loading />
      ) : (
        <>
          <View style={styles.body}>
            <CustomTextBox
              {...form.field('comments')}
              autoFocus
              label="Comments"
              mandatory
              multiline
              placeholder="Enter your comments"
            />
          </View>
          <FootBar
            buttons={[
              { text: 'Cancel', isOutlined: true, onPress: cancel },
              { text: 'Report', isBusy: form.isBusy, onPress: report },
            ]}
            refusal={form.refusal}
          />
        </>
      )}
    </View>
  );
};

/** Asks which documents a record lacks. */
export const ReportMissingModal = () => {
  const dispatch = useDispatch();
  const incomplete = useSelector(({ reportMissing }: AppState) => reportMissing.incomplete);
  const [shown, setShown] = useState(incomplete);
  // The sheet keeps its record while it leaves the screen.
  if (incomplete && incomplete !== shown) setShown(incomplete);
  const close = () => dispatch(ReportMissingActions.describeMissingDocument());
  const thank = () => {
    close();
    dispatch(
      MiscActions.openStatusModal({
        title: 'Thank you!',
        notes: THANKS,
        actionButtonText: 'Okay',
      }),
    );
  };
  return (
    <Modal
      animationType="fade"
      applyAppGradient={false}
      height="auto"
      label={TITLE}
      onBackButtonPress={close}
      onBackdropPress={close}
      visible={incomplete !== undefined}
    >
      {shown && <CommentForm {...shown} onClose={close} onSent={thank} />}
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.white },
  body: { padding: Metrics.doubleBasePadding },
});
