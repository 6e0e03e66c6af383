/*
 * Navigates to the address and leaves the rest to the browser.
 */
import type { openMail as OpenMail } from './mail';

export const openMail: typeof OpenMail = async (address) => location.assign(address);
