import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppUserInfo } from '../../accounts/accountTypes';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { useGstLookup } from '../../profile/editProfile/useGstLookup';
import TendersActions from '../../tenders/slice/tendersSlice';
import type { ContractForm } from '../../tenders/slice/tendersState';
import { draftName } from '../../ui/form/drafts';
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

const NO_INFO: AppUserInfo = {};
const NO_SUCH_COMPANY = 'Invalid GST. Please update GST number';

export const thanksFor = (isInterest = false): string =>
  `${isInterest ? 'Interest' : 'Contact'} Form Submitted`;

/** The answer to a contract while it is written. It is kept until it was sent. */
export const useAnswer = (form: ContractForm, onSent: () => void) => {
  const { item, isInterest } = form;
  const account = useSelector(({ login }: AppState) => login.account);
  const info = account?.appUserInfoDto ?? NO_INFO;
  const fields = useFields<AnswerValues>(answerValues(info), {
    problemsOf: answerProblems(info, isInterest),
    draft: draftName(
      `${isInterest ? 'interest in' : 'call about'} ${item.contractId}`,
      account?.accountId,
    ),
    thanks: thanksFor(isInterest),
  });
  const values = completed(info, fields.values);
  const { gstNumber } = values;

  const registry = useGstLookup();
  const isNameless = registry.stateOf(gstNumber) === 'VERIFIED' && !registry.found?.companyName;
  const gstError = isNameless ? NO_SUCH_COMPANY : registry.errorOf(gstNumber);

  const typeGst = async (typed: string): Promise<void> => {
    // The name that was found for another number goes with that.
    fields.change({ gstNumber: typed, companyName: info.companyName ?? '' });
    const companyName = (await registry.lookUp(typed)).found?.companyName;
    if (!companyName) return;
    fields.change((now) => (now.gstNumber === typed ? { companyName } : {}));
  };

  return {
    isBusy: fields.isBusy,
    refusal: fields.refusal,
    countryCode: info.country?.countryCode,
    gstState: isNameless ? 'UNVERIFIED' : registry.stateOf(gstNumber),
    field: (name: AnswerField) => {
      const field = fields.field(name);
      const error = field.error ?? (name === 'gstNumber' ? gstError : undefined);
      return {
        ...field,
        value: values[name],
        error,
        hasError: error !== undefined,
        editable: field.editable && !isKnown(info, name),
        ...(name === 'gstNumber' && { onChange: typeGst }),
      };
    },
    submit: (): void => {
      Keyboard.dismiss();
      fields.submit(async () => {
        const found = isInterest
          ? await registry.confirm(gstNumber, answerValues(info).gstNumber)
          : undefined;
        const sent = { ...values, companyName: found?.companyName ?? values.companyName };
        await asyncDispatch(TendersActions.submitContact(answerBody(form, info, sent)));
        recordSent(form, sent);
      }, onSent);
    },
  } as const;
};
