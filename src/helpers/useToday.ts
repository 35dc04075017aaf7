import { useEffect, useState } from 'react';
import { onNews } from '@/common/news';
import { today } from './days';

/** The day that it is. As the key of a page it draws the page anew for who comes back to it on another day. */
export function useToday() {
  const [day, setDay] = useState(today);
  useEffect(() => onNews(() => setDay(today())), []);
  return day;
}
