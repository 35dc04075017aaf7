import { BillGreen } from '@/components/ui/icons/BillGreen';
import { ConsultGreen } from '@/components/ui/icons/ConsultGreen';
import { HospitalGreen } from '@/components/ui/icons/HospitalGreen';
import { LabTestGreen } from '@/components/ui/icons/LabTestGreen';
import { SelectedBills } from '@/components/ui/icons/SelectedBills';
import { SelectedHospitalization } from '@/components/ui/icons/SelectedHospitalization';
import { SelectedTestReport } from '@/components/ui/icons/SelectedTestReport';
import { UnSelectedPrescription } from '@/components/ui/icons/UnSelectedPrescription';

/** What the user can say that a document is, with the word that is sent for it. */
export const recordTypes = [
  {
    type: 'Prescription',
    label: 'Consult & Prescription',
    Icon: UnSelectedPrescription,
    ChosenIcon: ConsultGreen,
  },
  { type: 'Test Reports', label: 'Test Report', Icon: LabTestGreen, ChosenIcon: SelectedTestReport },
  { type: 'Bill', label: 'Bills', Icon: BillGreen, ChosenIcon: SelectedBills },
  {
    type: 'Hospitalization',
    label: 'Hospitalization',
    Icon: HospitalGreen,
    ChosenIcon: SelectedHospitalization,
  },
];
