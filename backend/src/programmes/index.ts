/*
 * Joins the resolvers and the plain web routes of the glucose, health check, partner and symptom
 * modules into one Domain. Query and Mutation hand out resolvers by name, while routes puts pages
 * and JSON addresses on the Hono app it is given.
 */
import type { Domain } from '../core/domain.ts';
import {
  getBloodGlucoseReadingsCount,
  getPatientBloodGlucoseHistory,
  saveBloodGlucose,
  updateBloodGlucoseReading,
} from './glucose.ts';
import { getAllWelvioAppointments, getWelvioHospitalBySlug, healthCheckPages } from './healthChecks.ts';
import { partnerRoutes } from './partner.ts';
import { addDiabeticQuestionnaire, getPatientProgramRecommendations } from './recommendations.ts';
import { symptomRoutes } from './symptomChat.ts';
import { symptomFiles } from './symptomFiles.ts';

/**
 * Two glucose history queries share one resolver, so a change to it changes both.
 */
export const programmes: Domain = {
  name: 'programmes',
  Query: {
    getPatientBloodGlucoseHistory,
    getAllPatientBloodGlucoseHistory: getPatientBloodGlucoseHistory,
    getBloodGlucoseReadingsCount,
    getPatientProgramRecommendations,
    getAllWelvioAppointments,
    getWelvioHospitalBySlug,
  },
  Mutation: { saveBloodGlucose, updateBloodGlucoseReading, addDiabeticQuestionnaire },
  routes: (app) => {
    healthCheckPages(app);
    partnerRoutes(app);
    symptomRoutes(app);
    symptomFiles(app);
  },
};
