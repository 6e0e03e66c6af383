/**
 * Runs in every page of the phone's web view. Pages talk to the app by `window.postMessage`, which
 * by itself reaches only the page, and some check first that it is a function of the browser. When
 * the keyboard opens, the field that is typed into stays in sight.
 */
export const pageScript = `(() => {
  if (window.hasAppScript) return;
  window.hasAppScript = true;

  const replaced = window.postMessage;
  window.postMessage = function (message, targetOrigin, transfer) {
    if (typeof message === 'string') window.ReactNativeWebView?.postMessage(message);
    return replaced.apply(window, arguments);
  };
  const native = String(Object.prototype.hasOwnProperty).replace('hasOwnProperty', 'postMessage');
  window.postMessage.toString = () => native;

  window.addEventListener('resize', () => {
    const field = document.activeElement;
    if (!['INPUT', 'TEXTAREA'].includes(field?.tagName)) return;
    setTimeout(() => field.scrollIntoViewIfNeeded(), 0);
  });
})(); true`;
