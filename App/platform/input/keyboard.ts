import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEventName } from 'react-native';

/** iOS tells before it moves, too; a view that comes up in between hears only the second. */
const COMES: readonly KeyboardEventName[] = ['keyboardWillShow', 'keyboardDidShow'];
const GOES: readonly KeyboardEventName[] = ['keyboardWillHide', 'keyboardDidHide'];

/** Whether the keyboard stands on the screen. */
export const useIsTyping = (): boolean => {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      ...COMES.map((event) => Keyboard.addListener(event, () => setIsTyping(true))),
      ...GOES.map((event) => Keyboard.addListener(event, () => setIsTyping(false))),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isTyping;
};
