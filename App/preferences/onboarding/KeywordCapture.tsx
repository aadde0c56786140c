import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { FilterDetailMap } from '../../tenders/filters/captureFilters';
import type { SearchFieldHandle } from '../../ui/SearchField';
import { CaptureSearch } from './CaptureSearch';
import { CaptureSheet } from './CaptureSheet';

/** The onboarding step that asks for keywords or, before them, a user abroad for places. */
export const KeywordCapture = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.keywordCaptureModalOpen);
  const mode = useSelector(({ misc }: AppState) => misc.keywordCaptureMode);
  const [shown, setShown] = useState(mode);
  // It keeps its content while it leaves the screen. Another step is a sheet of its own, which takes
  // the focus.
  if (mode && !shown) setShown(mode);
  const searched = useRef<SearchFieldHandle>(null);
  if (!shown) return null;
  const close = () => dispatch(MiscActions.setKeywordCaptureModalOpen(false));
  const { name } = shown;
  return (
    <CaptureSheet
      isOpen={isOpen && mode?.name === name}
      label={`Set Your ${FilterDetailMap[name].plural}`}
      onClose={close}
      onGone={() => setShown(null)}
      onShow={() => searched.current?.focus()}
    >
      <CaptureSearch name={name} onClose={close} searchedField={searched} />
    </CaptureSheet>
  );
};
