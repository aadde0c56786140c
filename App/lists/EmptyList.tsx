import { useDispatch, useSelector } from 'react-redux';
import { EVENT_TYPES } from '../analytics/analyticsEvents';
import { recordEvent } from '../analytics/recordEvent';
import { CUSTOMER_CARE_WHATSAPP } from '../core/Constants';
import { openLink } from '../platform/linkOpener';
import { isFiltersApplied } from '../search/slice/tendersSelectors';
import TendersActions from '../search/slice/tendersSlice';
import { isManageContractMode, type TenderMode } from '../search/tenderModes';
import { Button } from '../ui/Button';
import { Picture } from '../ui/Picture';
import { TextLink } from '../ui/TextLink';
import { ListMessage } from './ListMessage';

/** The event is on its way by then. */
const CHAT_AFTER_MS = 1000;

const chat = (): void => {
  void recordEvent(EVENT_TYPES.CHAT_CLICKED, {
    Screen: 'zero search results_listing',
    'Flow action': 'Clicked',
  });
  const phone = CUSTOMER_CARE_WHATSAPP.replace(/\D/g, '');
  setTimeout(() => {
    openLink(`https://api.whatsapp.com/send?phone=${phone}`).catch(() => {
      // Without anything that opens the address there is nothing to show.
    });
  }, CHAT_AFTER_MS);
};

const picture = <Picture name="noSearchResults" width={96} />;

/** Nothing was found. The way on is a wider search, or somebody who helps. */
export const EmptyList = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const dispatch = useDispatch();
  const hasFilters = useSelector(isFiltersApplied);
  if (isManageContractMode(tenderMode)) {
    return <ListMessage picture={picture} title="Sorry, no results found !" />;
  }
  return (
    <ListMessage
      picture={picture}
      subtitle="No results found"
      text="Connect with experts to find tenders relevant to you"
      title="Sorry!"
    >
      <Button onPress={chat} text="Chat with Us" />
      {hasFilters && (
        <TextLink
          onPress={() => dispatch(TendersActions.clearFiltersAndApply(false, null))}
          text="Clear All Filters"
        />
      )}
    </ListMessage>
  );
};
