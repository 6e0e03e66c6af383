import { gzipSync, strToU8 } from 'fflate';
import { useEffect } from 'react';
import { bytesToBase64 } from '../../../src/net/crypto';

export const ANSWERS = 10;

/** The answers to a search, as they travel; each gets its part of what is found. */
export const packed = (answerAt: (place: number) => object) =>
  Array.from({ length: ANSWERS }, (_, place) => {
    const reply = { policy: null, isFinish: place === ANSWERS - 1, ...answerAt(place) };
    return bytesToBase64(gzipSync(strToU8(JSON.stringify(reply))));
  });

/** What is measured: the list of one leg. */
interface Growing {
  run: { found?: unknown };
  start: () => () => void;
}

/** The measuring program waits for each answer, or sees them come by themselves once it has let them. */
export function useAnswers(store: Growing, answers: readonly string[]) {
  useEffect(() => {
    const { fetch } = globalThis;
    let told = 0;
    let isFree = false;
    let reply = () => {};
    let asked = () => {};
    let question = new Promise<void>((resolve) => (asked = resolve));
    const answer = async () => {
      await question;
      question = new Promise<void>((resolve) => (asked = resolve));
      const start = performance.now();
      const before = store.run.found;
      reply();
      while (store.run.found === before) await new Promise((resolve) => setTimeout(resolve));
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      return performance.now() - start;
    };
    globalThis.fetch = (_, options) =>
      new Promise((resolve) => {
        const isQuestion =
          typeof options?.body === 'string' && /get(Domestic|Inter)Air/.test(options.body);
        if (!isQuestion) return resolve(new Response('job'));
        reply = () => resolve(new Response(answers[told++]));
        asked();
        if (isFree) void answer();
      });
    Object.assign(globalThis, {
      answer,
      letAnswer: () => {
        isFree = true;
        void answer();
      },
    });
    const stop = store.start();
    return () => {
      stop();
      globalThis.fetch = fetch;
    };
  }, [answers, store]);
}
