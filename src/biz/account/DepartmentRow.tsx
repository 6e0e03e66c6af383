/*
 * Shows the employee's department and lets a tap choose another of the same company. The tap
 * fetches the list, a filled answer opens the sheet, and a pressed row goes to the update hook
 * with its code and name.
 */
import { useState } from 'react';
import { InfoBar } from '@/components/InfoBar';
import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import type { BizPerson } from '@/net/records';
import { DepartmentInfo } from '@/net/services/DepartmentInfo';
import { withDepartment } from './changes';
import { ListSheet, type SheetRow } from './ListSheet';
import { useUpdate } from './useUpdate';

/** Where the employee works; a tap asks for another department. */
export function DepartmentRow({ company }: { company: BizPerson['Company'] }) {
  const [departments, setDepartments] = useState<SheetRow[]>([]);
  const [isAsking, setAsking] = useState(false);
  const ask = useAsk({ loading: locale.loading, failure: locale.loadingFail });
  const update = useUpdate();

  const { CompanyCode, DepartmentName, DepartmentRootName } = company;
  // The list is asked for at every tap, not when the row appears, so nothing loads for someone who
  // only looks.
  const choose = () =>
    void ask(
      (signal) => DepartmentInfo.getList({ CompanyCode, DepartmentInvalid: false }, signal),
      ({ Result }) => {
        const rows = (Result.Deparments ?? []).map(({ DepartmentCode, NameCn }) => ({
          key: DepartmentCode,
          text: NameCn,
        }));
        // An absent list counts as an empty one; both end here with a toast, so the sheet doesn't
        // open without rows.
        if (!rows.length) return void Toast.info(locale.noData);
        setDepartments(rows);
        setAsking(true);
      },
    );
  return (
    <>
      <InfoBar
        isVisible
        leftText={locale.theDeparment}
        rightText={DepartmentRootName || DepartmentName}
        clickEvent={choose}
      />
      <ListSheet
        visible={isAsking}
        title={locale.theDeparment}
        rows={departments}
        onClose={() => setAsking(false)}
        onPress={({ key, text }) => {
          // The sheet gets no onTake, so a single press decides: it closes first, then the update
          // starts.
          setAsking(false);
          update(withDepartment(key, text));
        }}
      />
    </>
  );
}
