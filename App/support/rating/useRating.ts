import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { buildNumber, systemName } from '../../platform/device/deviceInfo';
import { createDrafts } from '../../ui/form/drafts';
import { useDraftIn } from '../../ui/form/useDraft';
import RatingActions from './ratingSlice';
import { rateNowAction } from './ratings';
import { isHappy, type Rating } from './ratingTexts';

interface Answer {
  readonly rating?: Rating;
  readonly comment?: string;
}

const drafts = createDrafts<Answer>({});

/** What the user answers, and the way of the answer to the server. */
export const useRating = () => {
  const dispatch = useDispatch();
  const ratingEvent = useSelector(({ rating }: AppState) => rating.ratingEvent);
  const draft = useDraftIn(drafts, { name: 'rating', endsWithForm: true });
  const { isBusy, isWaiting, error, submit } = draft;
  // It sends itself. Kept as a draft, it would do so the next time that the prompt opens.
  const [happy, setHappy] = useState<Rating>();
  const { comment = '' } = draft.changes;
  const rating = happy ?? draft.changes.rating;
  const answer = (changed: Answer) =>
    isHappy(changed.rating) && !isBusy
      ? setHappy(changed.rating)
      : draft.type((before) => ({ ...before, ...changed }));

  const close = () => dispatch(RatingActions.setRatePopupVisibility(false));
  const send = () =>
    submit(
      () =>
        asyncDispatch(
          LoginActions.submitRatingResponse({
            appPlatform: systemName().toUpperCase(),
            feedback: comment.trim() || undefined,
            rating,
            ratingEvent,
            releaseVersion: buildNumber(),
          }),
        ),
      () => {
        close();
        // The server keeps the time of the rating, after which the app doesn't ask for a while.
        dispatch(LoginActions.getRoleDetail());
        if (isHappy(rating)) void rateNowAction();
      },
    );
  return { rating, comment, answer, isBusy, isWaiting, error, send };
};
