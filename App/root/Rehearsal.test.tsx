/*
 * Registers two screens through `later`, lets `Rehearsal` idle on fake timers, and notes in `ran`
 * what was executed.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { later } from './later';
import { Rehearsal } from './Rehearsal';

test('screens run once before they open, unseen and without effects, and one that fails stops no other', async () => {
  const ran: string[] = [];
  const screenOf =
    (name: string, isBroken = false) =>
    async () =>
    () => {
      ran.push(name);
      useEffect(() => {
        ran.push(`effect of ${name}`);
      }, []);
      // Thrown after the effect is declared, so the broken screen too gets as far as its hooks.
      if (isBroken) throw new Error(name);
      return <Text>{name}</Text>;
    };
  const load = async () => () => null;
  for (const told of ['warn', 'error'] as const) {
    jest.spyOn(console, told).mockImplementation(() => {});
  }
  jest.useFakeTimers();
  later(load, null, screenOf('first', true));
  later(load, null, screenOf('second'));

  await render(<Rehearsal />);
  // Twenty steps of 500 ms; each `act` lets React finish before the clock goes on.
  for (let step = 0; step < 20; step++) await act(() => jest.advanceTimersByTimeAsync(500));
  // A set, because React may call a component more than once. An effect that ran would add an
  // entry of its own.
  expect([...new Set(ran)]).toEqual(['first', 'second']);
  expect(screen.toJSON()).toBeNull();
});
