import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { EmptyState } from '@/components/ui/EmptyState';
import { DoctorIcon } from '@/components/ui/icons/DoctorIcon';
import { home } from '@/config/strings/home';

type BookFirstProps = {
  /** What there is none of, once that is known. */
  missing?: string;
  whose?: ReactNode;
};

/** Stands where there is no appointment to show. */
export function BookFirst({ missing, whose }: BookFirstProps) {
  const navigation = useNavigation<Navigation>();
  const question = home.book_appointment_question;
  return (
    <EmptyState
      picture={<DoctorIcon resizeMode="contain" style={{ width: 90, height: 110 }} />}
      title={missing ?? question}
      text={missing && question}
      note={whose}
      button={home.book_appointment}
      onPress={() => navigation.navigate(AppRoutes.ConsultHomeScreen)}
    />
  );
}
