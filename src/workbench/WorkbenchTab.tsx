import { useEffect } from 'react';
import { HostScreen } from '../components/HostScreen';
import { StateView } from '../components/StateView';
import { usePage } from '../navigation';
import { session } from '../net/session';
import { loadStaffInfo } from '../net/staffInfo';
import { AdviserCard } from './AdviserCard';
import { loadAirports, startHeartbeat } from './requests';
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
  return (
    <HostScreen title="工作台" leftText=" ">
      <AdviserCard />
      <StateView state="unbuilt" text="工作台正在建设中，敬请期待" />
    </HostScreen>
  );
}
