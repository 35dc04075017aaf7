import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

type FoundRecord = { id?: string; healthrecordType?: string; [field: string]: unknown };

/** Searches the records that a token of the record platform opens. */
export const searchPHRApiWithAuthToken = (searchTerm: string, authToken: string, healthrecordType = '') =>
  callRest<{ response?: FoundRecord[] }>('GET', AppConfig.Configuration.PHR_BASE_URL, {
    path: '/searchhealthrecord',
    query: { authToken, healthrecordType, searchTerm },
  });
