import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import LoginActions from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { buildNumber, systemName } from '../../platform/device/deviceInfo';
import { useSubmit } from '../../ui/form/useSubmit';
import RatingActions from './ratingSlice';
import { rateNowAction } from './ratings';
import { isHappy, type Rating } from './ratingTexts';

/** What the user answers, and the way of the answer to the server. */
export const useRating = () => {
  const dispatch = useDispatch();
  const ratingEvent = useSelector(({ rating }: AppState) => rating.ratingEvent);
  const [rating, setRating] = useState<Rating>();
  const [comment, setComment] = useState('');
  const { isBusy, error, submit } = useSubmit();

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
  return { rating, setRating, comment, setComment, isBusy, error, send, close };
};
