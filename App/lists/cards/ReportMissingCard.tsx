/*
 * Shows an ActionCard that leads to the ReportMissing screen, with a login check in between. The
 * tender mode gives both the word used in the texts and the screen name, which goes to the login
 * gate as well as to the opened screen.
 */
import { checkAndInitiateLogin } from '../../accounts/loginGate';
import { listingScreen } from '../../analytics/screenNames';
import MiscActions from '../../core/MiscSlice';
import { rootNavigation } from '../../navigation/rootNavigation';
import { Colors } from '../../Themes/Colors';
import { TENDER_ENTITY } from '../../tenders/tenderModes';
import { ActionCard } from './ActionCard';
import type { ListCardProps } from './listCardProps';

/**
 * Built once when the module loads and not dispatched here: it travels as the onSuccessCb
 * parameter of the ReportMissing screen.
 */
const THANKS = MiscActions.openStatusModal({
  title: 'Thank you for Update',
  notes: 'It will be publicly visible as soon it’s approved.',
  actionButtonText: 'Close',
});

/** Asks for what the user looked for in vain. */
export const ReportMissingCard = ({ tenderMode, index }: ListCardProps) => {
  const singular = TENDER_ENTITY()[tenderMode].singular.toLowerCase();
  const screenName = listingScreen(tenderMode);
  const report = () =>
    checkAndInitiateLogin(
      () => {
        // The index counts from 0 and the reported position from 1, so a card in cell 4 reports 5.
        rootNavigation.navigate('ReportMissing', {
          clickedPosition: index + 1,
          onSuccessCb: THANKS,
          screenName,
          tenderMode,
        });
      },
      { screen: screenName, subScreen: 'ReportMissing' },
    );
  return (
    <ActionCard
      backgroundColor={Colors.alertRedLight}
      borderColor={Colors.lightRed}
      buttonTitle={`Report a missing ${singular}`}
      icon="ReportMissing"
      onButtonPress={report}
      textColor={Colors.lightRed}
      title={`Didn’t find ${singular} you are looking for?`}
    />
  );
};
