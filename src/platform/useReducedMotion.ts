import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the user asked the system to keep things still. */
export function useReducedMotion() {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
}
