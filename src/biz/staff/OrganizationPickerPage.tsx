/*
 * Lists a company's departments by their full path, such as Sales_North, and hands the ticked one
 * to whoever opened the page. OrganizationStore loads them, SingleChoicePage shows them and has
 * one confirmed.
 */
import { useState } from 'react';
import { locale } from '@/i18n/locale';
import type { Department } from '@/net/services/DepartmentInfo';
import { forEmployees } from '../forEmployees';
import { OrganizationStore } from './OrganizationStore';
import { SingleChoicePage } from './SingleChoicePage';

interface Props {
  departmentCode?: string | null;
  /** Takes the chosen one, or null when none is ticked. */
  confirm?: (department: Department | null) => void;
}

/** Asks to which department somebody belongs. */
export const OrganizationPickerPage = forEmployees<Props>((props) => {
  const { employee, departmentCode, confirm } = props;
  // Made once, by the initializer: a new store at each render would lose the tick and the loaded
  // rows.
  const [{ choice }] = useState(() => new OrganizationStore(employee.CorpCode, departmentCode));
  return (
    <SingleChoicePage
      title={locale.passengers_organization}
      placeholder={locale.passengers_findOrganization}
      choice={choice}
      labelOf={({ path }) => path}
      onConfirm={(node) => confirm?.(node?.department ?? null)}
    />
  );
});
