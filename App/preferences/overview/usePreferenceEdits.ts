import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { UserPreference } from '../../accounts/accountTypes';
import { preference } from '../../accounts/loginSlice';
import type { AppState } from '../../core/store/AppState';
import { asyncDispatch } from '../../core/store/StoreUtil';
import { ofPerson, whileSaved } from '../../ui/form/drafts';
import { PREFERENCES, type PreferenceKind } from '../preferenceKinds';
import PreferencesActions from '../preferencesSlice';
import { recordPreferenceStep } from '../recordPreferenceStep';
import { type Removals, rangeName, withoutRemoved, withRemoval } from './preferenceCards';

const isApplyingAll = ({ preferences }: AppState): boolean => preferences.isApplyingAllPrefrences;

const valuesOf = ({ locations, authorities, value, emd, keywords }: UserPreference) => ({
  Location: locations?.join(',') ?? '',
  Authority: authorities?.join(',') ?? '',
  'Tender amount': value ? rangeName(value) : '',
  'Tender emd': emd ? rangeName(emd) : '',
  Keywords: keywords?.join(',') ?? '',
});

const NOTHING: Removals = {};

/** The stored record without the chips that the user has crossed out, until they are applied. */
export const usePreferenceEdits = () => {
  const { getState } = useStore<AppState>();
  const stored = useSelector(preference);
  const isApplying = useSelector(isApplyingAll);
  const [edits, setEdits] = useState({ stored, removals: NOTHING });
  if (edits.stored !== stored && !isApplying) {
    // Any change that was saved ends the edit. A record that was merely fetched doesn't.
    const removals = stored.isPreferenceFromLoginFetched ? edits.removals : NOTHING;
    setEdits({ stored, removals });
  }
  const edited = withoutRemoved(stored, edits.removals);
  const forget = () => setEdits((before) => ({ ...before, removals: NOTHING }));

  return {
    edited,
    isChanged: edited !== stored,
    isApplying,
    forget,
    remove: (field: PreferenceKind['field'], name: string) => {
      if (isApplying) return;
      setEdits((before) => ({ ...before, removals: withRemoval(before.removals, field, name) }));
    },
    apply: async () => {
      // The next press may come before the spinner is drawn.
      if (isApplyingAll(getState())) return;
      try {
        const request = PreferencesActions.applyAllPreferences(edits.removals);
        await whileSaved(ofPerson(PREFERENCES), () => asyncDispatch(request));
        recordPreferenceStep('Apply All', 'all', valuesOf(edited));
      } catch {
        // The user has been told; what the server holds shows again.
        forget();
      }
    },
  };
};
