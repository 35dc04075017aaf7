/*
 * Serves the guidelines for a consultation as a PDF. The text is a list of lines put together once
 * at load, and each request has pdfOf turn it into a document. The two time limits in it come from
 * the shared constants, so the text changes with them.
 */
import type { Hono } from 'hono';
import { GRACE, LAST_CALL } from '../core/moveLimits.ts';
import { pdfOf } from '../core/pdf.ts';

/**
 * Each entry is one line, with an empty one between the sections.
 */
const guidelines = [
  '# Consultation guidelines',
  '',
  '# Before the consultation',
  'Open the consult room and upload reports and earlier prescriptions.',
  `You can move or cancel the appointment until ${LAST_CALL} minutes before it begins.`,
  'Find a quiet, well-lit place with a good connection, and charge your phone.',
  '',
  '# During the consultation',
  'The doctor calls you in the application, by sound or with picture.',
  'Allow the application to use your camera and microphone when it asks.',
  `If the doctor has not come after ${GRACE} minutes, you can take another time free of charge.`,
  '',
  '# After the consultation',
  'The prescription comes into the consult room. You can order medicines and tests from there.',
  'Write to the doctor in the same room if you have a question about the treatment.',
  '',
  'In an emergency do not wait for a consultation: go to the nearest hospital.',
];

/**
 * The path is fixed and takes no parameters, so each caller gets the same text.
 */
export const guidelineDocument = (app: Hono) =>
  app.get('/assets/files/Mobile_View_Infographic.pdf', (c) =>
    c.body(pdfOf(guidelines), 200, { 'Content-Type': 'application/pdf' }),
  );
