import { AppConfig } from '@/config/AppConfig';

/** A text or list that the operator publishes for the reminders, in one of several forms. */
export type ReminderBlock = { 'content-type'?: string; text?: string; template?: string; json?: unknown };

export const whatsAppReminderConfigContentVisible = (contentType?: string | null) =>
  Boolean(contentType && contentType !== 'none');

/** The text of a block, nothing where it has none. A bell takes the place of the mark in a template. */
export function renderWhatsAppReminderConfigContent(block?: ReminderBlock | null) {
  if (block?.['content-type'] === 'text') return block.text;
  if (block?.['content-type'] !== 'template') return undefined;
  return (block.template ?? '').replace(AppConfig.Configuration.WHATSAPP_REMINDER_ICON_TEMPLATE, '');
}
