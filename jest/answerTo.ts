type Answer = () => Response | Promise<Response>;

/** Answers requests whose address holds a word in place of the service, until the returned function is called. */
export function answerTo(word: string, answer: Answer) {
  const send = globalThis.fetch;
  globalThis.fetch = async (request, init) => {
    const address = request instanceof Request ? request.url : String(request);
    return decodeURIComponent(address).includes(word) ? answer() : send(request, init);
  };
  return () => {
    globalThis.fetch = send;
  };
}

export const noConnection: Answer = () => {
  throw new TypeError('Network request failed');
};
