/*
 * Collects the personal data, documents and cards of a new colleague as the first step of the
 * wizard. It makes the one ClientManInfo that the next step gets too, so what is typed here is
 * still there when the employee is saved. Going on checks the rows and opens EmployeePolicyStep;
 * this step itself creates nothing. It also hands on leave, by which a later step can close the
 * whole wizard.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CertificateText } from '@/booking/common/travellers/certificateRows';
import { useForm } from '@/components/form';
import { AddButton } from '@/components/form/AddButton';
import { FormCard } from '@/components/form/FormCard';
import { Removable, TextRow } from '@/components/form/formRows';
import { useLoading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { keyOf } from '@/platform/keyOf';
import { forEmployees } from '../forEmployees';
import { fetchProofTypes } from '../options';
import { ClientManInfo } from './ClientManInfo';
import { EssentialRows } from './EssentialRows';
import { needsLatinName } from './newEmployee';
import { ProofRows } from './ProofRows';
import { WizardStep } from './WizardStep';

interface Props {
  /** After an employee was added. */
  refresh: () => void;
}

/** Enters a new colleague: first himself and his documents. */
export const EmployeeAddWizard = forEmployees<Props>(({ navigator, employee, refresh }) => {
  // Needed by leave to find this step among the routes, so the wizard has to be shown as a page.
  const page = usePage()!;
  const open = useOpen(navigator);
  // Made once. A new store on a later render would lose what was typed.
  const [store] = useState(() => new ClientManInfo(employee, refresh));
  const { rows, isComplete } = useForm();

  /** Over all steps, to whoever opened this one. */
  const leave = () => {
    // Read when leave is called, since the steps opened after this one have joined the stack by
    // then.
    const { routes } = navigator;
    // The route just below this step. With list, wizard, policy and account on the stack, the
    // wizard has place 1 and the opener 0, so the three steps go at once. If the wizard is the
    // first route, there is no opener and nothing happens.
    const opener = routes[routes.indexOf(page.route) - 1];
    if (opener) navigator.popToRoute(opener);
  };
  const goOn = () => {
    // The store goes along as the same object, not as a copy, so later steps edit the same
    // employee.
    if (isComplete()) open('EmployeePolicyStep', { store, leave });
  };
  return (
    <WizardStep
      step={1}
      rows={rows}
      buttons={[{ title: locale.passengers_next, isMain: true, onPress: goOn }]}
    >
      <EssentialRows store={store} />
      <Proofs store={store} />
      <LatinName store={store} />
      <OtherRows store={store} />
    </WizardStep>
  );
});

/**
 * The wizard just passes the store on and reads nothing from it while rendering. The three parts
 * below are observers, so an edit redraws the parts that read the changed value.
 */
interface PartProps {
  store: ClientManInfo;
}

/**
 * One card for each document, with the heading on the first. The key comes from the document
 * object and not from its place, because places shift when one in the middle is removed.
 */
const Proofs = observer(({ store }: PartProps) => {
  // Loaded here and passed down, so that the cards share one list instead of asking for it one by
  // one.
  const proofTypes = useLoading(fetchProofTypes);
  return (
    <>
      {store.info.ClientMan.Proofs.map((proof, place) => (
        <FormCard
          key={keyOf(proof)}
          required
          title={place === 0 ? locale.passengers_IDInformation : undefined}
        >
          <ProofRows store={store} place={place} proofTypes={proofTypes} />
        </FormCard>
      ))}
      <AddButton title={locale.passengers_btnNewID} onPress={store.addProof} />
    </>
  );
});

const LatinName = observer(({ store }: PartProps) => {
  const { Proofs: proofs, LastNameEn, FirstNameEn } = store.info.ClientMan;
  // Depends on the documents chosen above, so the card comes and goes as their types change.
  // Hiding it doesn't clear the names in the store. The text fields call the names FamilyName and
  // FirstName, hence the renaming to LastNameEn and FirstNameEn on the way in and out.
  if (!needsLatinName(proofs)) return null;
  return (
    <FormCard required title={locale.passengers_passportInformation}>
      <CertificateText
        optional
        field="FamilyName"
        form={{ FamilyName: LastNameEn }}
        placeholder={locale.passengers_lastNamePh}
        onEdit={({ FamilyName }) => store.edit({ LastNameEn: FamilyName })}
      >
        {locale.passengers_lastName}
      </CertificateText>
      <CertificateText
        last
        optional
        field="FirstName"
        form={{ FirstName: FirstNameEn }}
        placeholder={locale.passengers_firstNamePh}
        onEdit={({ FirstName }) => store.edit({ FirstNameEn: FirstName })}
      >
        {locale.passengers_firstName}
      </CertificateText>
    </FormCard>
  );
});

const OtherRows = observer(({ store }: PartProps) => {
  // Everything here is optional. Removing the last remaining card puts an empty one in its place,
  // so a row to fill in stays.
  const { ThirdPartyID, Milescards } = store.info.ClientMan;
  return (
    <>
      <FormCard title={locale.passengers_otherInformation}>
        <TextRow
          last
          optional
          value={ThirdPartyID}
          placeholder={locale.passengers_inputHint}
          onChange={(text) => store.edit({ ThirdPartyID: text })}
        >
          {locale.passengers_employeeNumber}
        </TextRow>
      </FormCard>
      {Milescards.map((card, place) => (
        <FormCard key={keyOf(card)}>
          <Removable label={locale.passengers_sailingCard} onRemove={() => store.removeCard(place)}>
            <TextRow
              optional
              value={card.Name}
              placeholder={locale.passengers_inputHint}
              onChange={(text) => store.editCard(place, { Name: text })}
            >
              {locale.passengers_sailingCard}
            </TextRow>
          </Removable>
          <TextRow
            last
            optional
            value={card.Value}
            placeholder={locale.passengers_inputHint}
            onChange={(text) => store.editCard(place, { Value: text })}
          >
            {locale.passengers_travelCardNumber}
          </TextRow>
        </FormCard>
      ))}
      <AddButton title={locale.passengers_addOne} onPress={store.addCard} />
    </>
  );
});
