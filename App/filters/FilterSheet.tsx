/*
 * Wraps the content of a filter screen in a modal over the whole screen and hands the caller's
 * typed fields down through context, so that the caller and the editors inside share one value. It
 * keeps no state, so opening and closing are up to the caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Colors } from '../Themes/Colors';
import { TypedFieldsContext } from '../ui/form/typedFields';
import { Modal } from '../ui/sheets/Modal';

const FADE_MS = 250;

interface Props {
  readonly label: string;
  readonly isOpen: boolean;
  readonly onBack: () => void;
  readonly typed: ComponentProps<typeof TypedFieldsContext>['value'];
  readonly children: ReactNode;
}

/** Covers the whole screen while a list is filtered, and fades in and out. */
export const FilterSheet = ({ label, isOpen, onBack, typed, children }: Props) => (
  <Modal
    animationInTiming={FADE_MS}
    animationOutTiming={FADE_MS}
    animationType="fade"
    applyAppGradient={false}
    backdropColor={Colors.white}
    height="100%"
    isSafeArea
    label={label}
    onBackButtonPress={onBack}
    visible={isOpen}
    width="100%"
  >
    <TypedFieldsContext value={typed}>{children}</TypedFieldsContext>
  </Modal>
);
