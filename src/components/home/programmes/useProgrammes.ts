/*
 * Gets a token for one of two care programmes and turns it into the `programme` object that the
 * caller shows. Both ways in share `show`, which joins the token with the patient, the device
 * token and the settings from `programmeAccess`. They differ on failure: the diabetes one only
 * logs the error, while the Welvio one also calls `endWelvio` from the home context.
 */
import { useState } from 'react';
import { GenerateTokenforCM, GenrateVitalsToken_CM } from '@/api/programmes';
import { useCurrentPatient } from '@/providers/patients';
import { StorageKeys } from '@/common/storageKeys';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { CommonBugFender } from '@/platform/logging';
import { dataSavedUserID } from '@/helpers/profiles';
import type { CareProgramme } from '@/platform/careProgramme';
import { useHome } from '../HomeContext';
import { programmeAccess } from './model';

const APP_ID = 'ask_velora';

/**
 * A failed read and a missing value both give an empty string, so a programme still opens without
 * a device token.
 */
const deviceToken = async () => (await dataSavedUserID(StorageKeys.deviceToken).catch(() => null)) ?? '';

/** Opens the partner's care programmes; `programme` is the one to show. */
export function useProgrammes() {
  const patient = useCurrentPatient();
  const { setLoading } = useUIElements();
  const { endWelvio } = useHome();
  const [programme, setProgramme] = useState<CareProgramme>();

  async function show(kind: 'diabetes' | 'welvio', token: string | undefined) {
    const { firstName, lastName, uhid } = patient ?? {};
    // Without a token or a hospital ID nothing is set: `programme` keeps its former value, and no
    // error is raised.
    if (!token || !uhid) return;
    const name = [firstName, lastName].filter(Boolean).join(' ');
    const device = await deviceToken();
    setProgramme({ token, uhid, name, deviceToken: device, ...programmeAccess(kind) });
  }

  return {
    programme,
    closeProgramme: () => setProgramme(undefined),

    /** Does nothing for a patient without a hospital ID, which only complete profiles have. */
    async openDiabetesProgramme() {
      if (!patient?.uhid) return;
      setLoading(true);
      try {
        const { data } = await GenerateTokenforCM(
          patient.uhid,
          `${patient.firstName ?? ''}%20${patient.lastName ?? ''}`,
          patient.gender,
          patient.emailAddress,
          patient.mobileNumber,
        );
        // Awaited so that the loading indicator stays until the programme is set, and so that an
        // error in `show` reaches the catch.
        await show('diabetes', data.vitaToken);
      } catch (error) {
        void CommonBugFender('ConsultRoom_getTokenforCM', error);
      } finally {
        setLoading(false);
      }
    },

    async openWelvioProgramme() {
      setLoading(true);
      try {
        const { data } = await GenrateVitalsToken_CM(APP_ID, patient?.uhid);
        // The match is case-sensitive, and a missing message counts as a refusal, just like one
        // without this word.
        if (data.message?.includes('Successfully')) await show('welvio', data.vitaToken);
        else endWelvio();
      } catch (error) {
        void CommonBugFender('getTokenForWelvioCM_error_ConsultRoom', error);
        endWelvio();
      } finally {
        setLoading(false);
      }
    },
  };
}
