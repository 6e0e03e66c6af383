/** Whether animations can run beside the scripts, with `useNativeDriver`. */
export const nativeDriver: boolean = true;
