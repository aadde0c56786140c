/*
 * Plays a signed-in user through the rating prompt, with a fake server and fake time. It opens the
 * prompt, leaves it in the middle of an answer and opens it again, to see what was kept and what
 * was sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import LoginActions from '../../accounts/loginSlice';
import { processSlots } from '../../core/store/processSlots';
import { closeOverlays } from '../../platform/layers/layers';
import { launch, success } from '../../root/launchForTest';
import { RatingPrompt } from './RatingPrompt';
import RatingActions from './ratingSlice';

jest.useFakeTimers();

const RATING = '/api/v1/admin/user-misc/submitRating';

test('whoever is called away finds their comment again, and no happy answer that sends itself', async () => {
  const phone = await launch({ [RATING]: success({}) });
  phone.api.setToken('s1');
  await phone.dispatch(LoginActions.loginSuccess({ token: 's1' }));
  await phone.dispatch(LoginActions.setAccount({ accountId: 'a1' }));
  render(
    <Provider store={processSlots.store as Store}>
      <RatingPrompt />
    </Provider>,
  );
  const pass = (ms: number) => act(() => phone.pass(ms));
  const ask = async () => {
    // Goes straight to the slice, past the conditions that `showRateDialog` checks.
    await act(() => phone.dispatch(RatingActions.setRatePopupVisibility(true, 'TENDER_VIEWED')));
    await pass(1000);
  };
  const leave = async () => {
    // Closing all overlays isn't a refusal, unlike a press on the backdrop.
    act(closeOverlays);
    await pass(1000);
  };
  const countDown = async () => {
    // Each second is drawn before the next begins.
    for (let second = 0; second < 6; second += 1) await pass(1001);
  };
  const sent = () => phone.asked.filter(({ path }) => path === RATING);

  await ask();
  fireEvent.press(screen.getByRole('radio', { name: 'Bad' }));
  fireEvent.changeText(screen.getByLabelText('Comment'), 'The list jumps.');
  await leave();
  await ask();
  screen.getByDisplayValue('The list jumps.');

  // A happy rating isn't put in the draft. After leaving, the prompt is back at "Bad" with its
  // comment, and no countdown runs.
  fireEvent.press(screen.getByRole('radio', { name: 'Very good' }));
  await leave();
  await ask();
  await countDown();
  screen.getByDisplayValue('The list jumps.');
  expect(sent()).toEqual([]);
  // Pressed again and left open, the same face does send its rating, once.
  fireEvent.press(screen.getByRole('radio', { name: 'Very good' }));
  await countDown();
  expect(sent()).toEqual([{ path: RATING, body: expect.objectContaining({ rating: 5 }) }]);
});
