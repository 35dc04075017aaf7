/** Only iPhones have a service of its own for calls: other phones take them as ordinary push messages. */
export const registerForCalls = async (): Promise<string | undefined> => undefined;
export const refuseCalls = () => {};
