import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIos } from '../device/deviceInfo';

/** Whether the keyboard stands on the screen. iOS tells before it moves, Android only afterwards. */
export const useIsTyping = (): boolean => {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(isIos() ? 'keyboardWillShow' : 'keyboardDidShow', () =>
        setIsTyping(true),
      ),
      Keyboard.addListener(isIos() ? 'keyboardWillHide' : 'keyboardDidHide', () =>
        setIsTyping(false),
      ),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isTyping;
};
