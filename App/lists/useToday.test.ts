/*
 * Checks `useToday` with a set clock and a captured listener.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useToday } from './useToday';

jest.useFakeTimers();

test('the day changes when the app comes back, and nothing is drawn anew within one', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // Built in local time, as midnight unless an hour is given.
  const day = (date: number, hour = 0) => new Date(2040, 0, date, hour).getTime();
  jest.setSystemTime(day(5, 9));
  const draw = jest.fn(useToday);
  const { result } = renderHook(draw);
  // The clock moves first, because the listener reads the day at once.
  const comeBack = (time: number) => {
    jest.setSystemTime(time);
    act(() => listen.mock.calls[0]?.[1]('active'));
  };
  // From 9 to 23 o'clock the start of the day is the same number, so React skips the draw.
  comeBack(day(5, 23));
  expect(draw).toHaveBeenCalledTimes(1);
  comeBack(day(6, 8));
  expect(result.current).toBe(day(6));
});
