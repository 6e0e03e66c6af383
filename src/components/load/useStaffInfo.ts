import { loadStaffInfo } from '@/net/staffInfo';
import { UtilFunc } from '@/net/UtilFunc';
import { useLoading } from './Loading';

const load = async () => {
  const staff = await loadStaffInfo();
  return staff.UserCode ? staff : null;
};

/**
 * The signed-in adviser's record, for observers: there at once when it is known, and followed when it
 * changes. Until then `failure` tells why it is missing.
 */
export function useStaffInfo() {
  const { failure, reload } = useLoading(load);
  const staff = UtilFunc.getStaffInfo();
  return { staff: staff.UserCode ? staff : undefined, failure, reload };
}
