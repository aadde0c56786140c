import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { CaptureSheet } from './CaptureSheet';
import { FiltersForm } from './FiltersForm';

/** The onboarding step that asks for places, authorities and keywords at once. */
export const FiltersCapture = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.filtersCaptureModalOpen);
  const kinds = useSelector(({ misc }: AppState) => misc.filtersToShowList);
  const [shown, setShown] = useState(kinds);
  // It keeps its content while it leaves the screen, when there are no kinds any more.
  if (kinds.length > 0 && kinds !== shown) setShown(kinds);
  const close = () => dispatch(MiscActions.setFiltersCaptureModalOpen(false));
  return (
    <CaptureSheet isOpen={isOpen} label="To get the relevant tender" onClose={close}>
      <FiltersForm kinds={shown} onClose={close} />
    </CaptureSheet>
  );
};
