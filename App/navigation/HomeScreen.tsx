import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import MiscActions from '../core/MiscSlice';
import { TabHolder } from './TabHolder';

/** One may lie above another, if a list was opened from a screen over it. */
export const HomeScreen = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    // The user is on the list then, not on the record below it.
    dispatch(MiscActions.enterPage(''));
    return () => void dispatch(MiscActions.leavePage(''));
  }, [dispatch]);
  return <TabHolder />;
};
