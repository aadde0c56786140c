/*
 * Stands in for a list that came back empty. The user's own contracts get a bare message, while
 * other modes offer a chat and, if filters are applied, a link that clears them.
 */
import { useDispatch, useSelector } from 'react-redux';
import { openSupportChat } from '../support/openSupportChat';
import { isFiltersApplied } from '../tenders/slice/tendersSelectors';
import TendersActions from '../tenders/slice/tendersSlice';
import { isManageContractMode, type TenderMode } from '../tenders/tenderModes';
import { Button } from '../ui/buttons/Button';
import { TextLink } from '../ui/buttons/TextLink';
import { Picture } from '../ui/Picture';
import { ListMessage } from './ListMessage';

const chat = (): void =>
  openSupportChat({ Screen: 'zero search results_listing', 'Flow action': 'Clicked' });

/**
 * One element, built when the module loads, serves both messages below.
 */
const picture = <Picture name="noSearchResults" width={96} />;

/** Nothing was found. The way on is a wider search, or somebody who helps. */
export const EmptyList = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  const dispatch = useDispatch();
  // Read before the early return, because hooks must run in the same order on each render, even
  // when the mode changes.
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
