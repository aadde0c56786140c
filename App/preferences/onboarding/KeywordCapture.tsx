import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { CaptureMode } from '../../core/misc/onboardingCapture';
import type { AppState } from '../../core/store/AppState';
import { FilterDetailMap } from '../../tenders/filters/captureFilters';
import type { SearchFieldHandle } from '../../ui/SearchField';
import { CaptureSearch } from './CaptureSearch';
import { CaptureSheet } from './CaptureSheet';

const Step = ({ name }: CaptureMode) => {
  const dispatch = useDispatch();
  const isOpen = useSelector(
    ({ misc }: AppState) => misc.keywordCaptureModalOpen && misc.keywordCaptureMode?.name === name,
  );
  const searched = useRef<SearchFieldHandle>(null);
  const close = () => dispatch(MiscActions.setKeywordCaptureModalOpen(false));
  return (
    <CaptureSheet
      isOpen={isOpen}
      label={`Set Your ${FilterDetailMap[name].plural}`}
      onClose={close}
      onShow={() => searched.current?.focus()}
    >
      <CaptureSearch name={name} onClose={close} searchedField={searched} />
    </CaptureSheet>
  );
};

/**
 * The onboarding steps that ask a user abroad for places, and then everybody for keywords. Each is a
 * sheet of its own, which takes the focus.
 */
export const KeywordCapture = () => (
  <>
    <Step name="GEOGRAPHY" />
    <Step name="KEYWORD" />
  </>
);
