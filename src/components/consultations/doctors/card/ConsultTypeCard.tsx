/*
 * Explains one way to consult, online or in person, on a card with its next free time, its price
 * for members and the steps it takes. The isOnlineSelected flag drives it all: it picks the time,
 * the texts, the price, the header picture and the list of steps. The time is kept current by a
 * minute clock, while the steps are built afresh on each render from the string config.
 */
import { StyleSheet, View } from 'react-native';
import { CTCalender } from '@/components/ui/icons/CTCalender';
import { CTDoctor } from '@/components/ui/icons/CTDoctor';
import { CTLightGrayChat } from '@/components/ui/icons/CTLightGrayChat';
import { CTLightGrayVideo } from '@/components/ui/icons/CTLightGrayVideo';
import { CTPayment } from '@/components/ui/icons/CTPayment';
import { CTPhone } from '@/components/ui/icons/CTPhone';
import { CTPrescription } from '@/components/ui/icons/CTPrescription';
import { InPersonBlue } from '@/components/ui/icons/InPersonBlue';
import { InPersonHeader } from '@/components/ui/icons/InPersonHeader';
import { OnlineHeader } from '@/components/ui/icons/OnlineHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultType } from '@/config/strings/consultations';
import { timeDiffFromNow } from '@/helpers/dates';
import { countOf } from '@/helpers/text';
import { useEachMinute } from '@/helpers/useEachMinute';
import { ownMemberPrice, type OrvanaPricing } from '../price';
import { MemberPrices } from './MemberPrices';
import { Steps, type Step } from './Steps';
import { isTime, SOON, useAvailability } from './useAvailability';

/**
 * Both times are passed at once, and the card picks one by isOnlineSelected, so a screen can
 * switch between the two ways by changing that flag alone.
 */
type ConsultTypeCardProps = {
  isOnlineSelected: boolean;
  /** Days of free chat after the consultation. */
  chatDays?: number | null;
  nextAppointemntOnlineTime?: string | null;
  nextAppointemntInPresonTime?: string | null;
  orvanaDoctorDetails: OrvanaPricing;
  /** The text to show in place of the one that is made of the time. */
  availNowText?: string | null;
  orvanaEventSource?: string;
};

/** How a video consult or a hospital visit goes, when the next one can be had, and for how much. */
export function ConsultTypeCard(props: ConsultTypeCardProps) {
  const { isOnlineSelected: isOnline } = props;
  // The time line is left out when the chosen time is missing or can't be read; the time of the
  // other way isn't used instead.
  const time = isOnline ? props.nextAppointemntOnlineTime : props.nextAppointemntInPresonTime;
  const texts = isOnline ? consultType.online : consultType.inperson;
  // The second argument asks for the price of a hospital visit, hence the negation. Without a
  // price for members the corner of the header stays empty.
  const price = ownMemberPrice(props.orvanaDoctorDetails, !isOnline);
  const computed = useAvailability(time);
  // Changes the colour of the time line and nothing else, so it has no effect where isTime turns
  // the time down.
  const isSoon = useEachMinute(() => timeDiffFromNow(time) <= SOON);

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {isOnline ? (
          <OnlineHeader resizeMode="contain" style={styles.icon} />
        ) : (
          <InPersonHeader resizeMode="contain" style={styles.icon} />
        )}
        <View style={styles.titles}>
          <Text style={styles.heading}>{texts.heading}</Text>
          {isTime(time) && (
            <Text style={[styles.time, isSoon && styles.soon]}>
              {(props.availNowText || computed).toUpperCase()}
            </Text>
          )}
        </View>
        {price && <MemberPrices price={price} eventSource={props.orvanaEventSource} isInHeading />}
      </View>
      <Steps title={texts.question} steps={isOnline ? onlineSteps(props.chatDays) : visitSteps()} />
      {!isOnline && <Text style={styles.note}>Note: Pay at Reception is available.</Text>}
    </View>
  );
}

/**
 * Six steps for any video consult, and a seventh about the chat where the doctor offers one. Steps
 * shows them in the order of the array.
 */
function onlineSteps(chatDays?: number | null): Step[] {
  const { online, follow_up_chat_days_text: followUp } = consultType;
  const steps: Step[] = [
    { icon: <CTDoctor />, text: online.point1 },
    { icon: <CTCalender />, text: online.point2 },
    { icon: <CTPayment />, text: online.point3 },
    { icon: <CTPhone />, text: online.point4 },
    { icon: <CTLightGrayVideo />, text: online.point5 },
    { icon: <CTPrescription />, text: online.point6 },
  ];
  // Zero days count like null or undefined: no chat is promised.
  if (!chatDays) return steps;
  const days = countOf(chatDays, 'day');
  // The marker is replaced together with the word "days", since countOf brings its own noun: one
  // day must not read as "1 day days". A text without that exact marker would be shown unchanged.
  return [...steps, { icon: <CTLightGrayChat />, text: followUp.replace('{0} days', days) }];
}

/**
 * Five steps, of which the fourth, the visit itself, is highlighted. No chat follows here,
 * whatever chatDays says.
 */
function visitSteps(): Step[] {
  const { inperson } = consultType;
  return [
    { icon: <CTDoctor />, text: inperson.point1 },
    { icon: <CTCalender />, text: inperson.point2 },
    { icon: <CTPayment />, text: inperson.point3 },
    { icon: <InPersonBlue />, text: inperson.point4, isHighlighted: true },
    { icon: <CTPrescription />, text: inperson.point5 },
  ];
}

/**
 * The header wraps, and the titles keep at least 90 points, so on a narrow or enlarged page the
 * prices move to a line below instead of squeezing the heading.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 12 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 36, height: 36 },
  titles: { flex: 1, minWidth: 90, gap: 3 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  time: { ...fonts.IBMPlexSansSemiBold(11), lineHeight: 15, color: colors.SHERPA_BLUE },
  soon: { color: colors.CAPSULE_ACTIVE_BG },
  note: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
});
