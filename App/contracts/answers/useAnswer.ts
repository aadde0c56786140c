/*
 * Holds the form in which a user asks for a call about a contract or shows interest in it. What
 * was typed passes through filled, which adds the account's data and the company's name, and the
 * same filled values are checked, shown and sent. The outcome of the GST lookup is read by number
 * at each render, so it follows the field and is not stored here. Submitting awaits the registry
 * for an interest, then the request, and records the answer last.
 */
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useGstLookup } from '../../profile/editProfile/useGstLookup';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ContractForm } from '../../tenders/slice/tendersState';
import { useFields } from '../../ui/form/useFields';
import { recordSent } from './answerEvents';
import {
  type AnswerField,
  type AnswerValues,
  answerBody,
  answerProblems,
  answerValues,
  completed,
  isKnown,
} from './answerFields';

/**
 * One shared object, so that a missing account gives the same reference at each render.
 */
const NO_INFO: AppUserInfo = {};
const NO_SUCH_COMPANY = 'Invalid GST. Please update GST number';

export const thanksFor = (isInterest = false): string =>
  `${isInterest ? 'Interest' : 'Contact'} Form Submitted`;

/** The answer to a contract while it is written. It is kept until it was sent. */
export const useAnswer = (form: ContractForm, onSent: () => void) => {
  const { item, isInterest } = form;
  const info = useSelector(({ login }: AppState) => login.account?.appUserInfoDto) ?? NO_INFO;
  const registry = useGstLookup();
  /** With the company of the number; the registry knows it, or else the account. */
  const filled = (typed: AnswerValues): AnswerValues => {
    const { found } = registry.outcomeOf(typed.gstNumber);
    return {
      ...completed(info, typed),
      companyName: found?.companyName || info.companyName || '',
    };
  };
  const fields = useFields<AnswerValues>(answerValues(info), {
    problemsOf: (typed) => answerProblems(info, isInterest)(filled(typed)),
    name: `${isInterest ? 'interest in' : 'call about'} ${item.contractId}`,
    thanks: thanksFor(isInterest),
  });
  const values = filled(fields.values);
  const { gstNumber } = values;
  // An account that already names the company of this number needs no lookup; the same number
  // without a company name is asked for. As an effect event it reads these values without making
  // them dependencies of the effect.
  const lookUpFirst = useEffectEvent(() => {
    const isNamed = Boolean(info.companyName) && gstNumber === info.gstNumber;
    if (isInterest && !isNamed) void registry.lookUp(gstNumber);
  });
  // Runs on mount only. Numbers typed later are looked up by onChange below.
  useEffect(() => lookUpFirst(), []);

  const { state, found, error: unfound } = registry.outcomeOf(gstNumber);
  // A verified number without a company name counts as a failure: it gets its own error and is
  // shown as unverified.
  const isNameless = state === 'VERIFIED' && !found?.companyName;
  const gstError = isNameless ? NO_SUCH_COMPANY : unfound;

  return {
    isBusy: fields.isBusy,
    isWaiting: fields.isWaiting,
    refusal: fields.refusal,
    countryCode: info.country?.countryCode,
    gstState: isNameless ? 'UNVERIFIED' : state,
    field: (name: AnswerField) => {
      const field = fields.field(name);
      // The field's own error goes before that of the registry, which concerns the GST number
      // alone.
      const error = field.error ?? (name === 'gstNumber' ? gstError : undefined);
      return {
        ...field,
        value: values[name],
        error,
        hasError: error !== undefined,
        editable: field.editable && !isKnown(info, name),
        ...(name === 'gstNumber' && {
          // Must come after the spread of field, whose onChange it replaces and still calls;
          // otherwise typing would start no lookup.
          onChange: (typed: string) => {
            field.onChange(typed);
            void registry.lookUp(typed);
          },
        }),
      };
    },
    submit: (): void => {
      Keyboard.dismiss();
      fields.submit(async () => {
        // If confirm rejects, nothing is sent. An empty confirmed name falls back to the one
        // shown.
        const company = isInterest ? await registry.confirm(gstNumber, info.gstNumber) : undefined;
        const sent = { ...values, companyName: company?.companyName || values.companyName };
        await asyncDispatch(TendersActions.submitContact(answerBody(form, info, sent)));
        // Stands after the awaited request, so an answer that failed is not recorded.
        recordSent(form, sent);
      }, onSent);
    },
  } as const;
};
