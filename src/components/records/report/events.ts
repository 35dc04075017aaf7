/*
 * Sends the analytics events around explanations and value histories, mapping the page's field
 * names to the labels of each event.
 */
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

type Text = string | null | undefined;
type Value = { parameterName: Text; testName: Text; loincCode: Text; all: boolean };

export const explanationOpened = (title: Text, testName: Text, all: boolean) =>
  postCleverTapEvent(CleverTapEventName.PHR_INFO_CONTENT, {
    'Nav src': 'Bar Chart Visualisation',
    'Parameter Name': title,
    'Service Name': testName,
    all,
  });

/**
 * What is not renamed, namely uhid, loincCode and all, goes out under its own name through the
 * rest. A field added to Value would be sent along too.
 */
export const historyAsked = ({ parameterName, testName, ...rest }: Value & { uhid: Text }) =>
  postCleverTapEvent(CleverTapEventName.PHR_BAR_CHART_VISUALISATION, {
    'Nav src': 'Bar Chart Visualisation',
    'Parameter Name': parameterName,
    'Service Name': testName,
    ...rest,
  });

/** The reports of this event know the two names the other way round. */
export const historyShown = ({ parameterName, testName, loincCode, all }: Value) =>
  postCleverTapEvent(CleverTapEventName.PHR_DOWNLOAD_RECORD, {
    'Nav src': 'Bar Chart',
    'Parameter name': testName,
    'Service Name': parameterName,
    'LONIC CODE': loincCode,
    all,
  });
