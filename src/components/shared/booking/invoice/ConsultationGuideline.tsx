import { RenderPdfOverlay } from '@/components/ui/RenderPdfOverlay';
import { CONSULT_GUIDELINES_URL } from '@/config/AppConfig';

/** The leaflet about consultations, over the screen that offers it. */
export const ConsultationGuideline = ({ onClose }: { onClose: () => void }) => (
  <RenderPdfOverlay uri={CONSULT_GUIDELINES_URL} title="Consultation guideline.pdf" onClose={onClose} />
);
