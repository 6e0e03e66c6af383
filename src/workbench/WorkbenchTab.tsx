import { useEffect } from 'react';
import { usePage } from '../navigation';
import { session } from '../net/session';
import { BeingBuilt } from './BeingBuilt';
import { loadAirports, loadStaffInfo, startHeartbeat } from './office';
import { checkForUpdate } from './updateNotice';

/** How the version server wants to be asked from here. */
const QUESTION = {
  method: 'POST',
  headers: { 'Content-Type': 'application/x-www-form-urlencode' },
  body: '{}',
};

/** The tab that an adviser sees first. */
export function WorkbenchTab() {
  const page = usePage();
  useEffect(() => {
    if (page) void checkForUpdate(page, QUESTION);
    void loadStaffInfo().then(loadAirports);
    return session.userCode ? startHeartbeat(session.userCode) : undefined;
  }, [page]);
  return <BeingBuilt title="工作台" text="工作台正在建设中，敬请期待" />;
}
