// Stands in for a phone's web view where the app runs in a browser and shows this page in a frame: it
// hands the page's texts to the app, says which page is there, and asks the app before it leaves.
// The app then loads the next page, so that its back key leads back through all of them.
(() => {
  if (parent === window || window.ReactNativeWebView) return;
  const tell = (news) => parent.postMessage(news, '*');

  window.ReactNativeWebView = { postMessage: (text) => tell(String(text)) };
  const replaced = window.postMessage;
  window.postMessage = function (message) {
    if (typeof message === 'string') tell(message);
    return replaced.apply(window, arguments);
  };

  const place = `scroll:${location.href}`;
  window.navigation?.addEventListener('navigate', (event) => {
    const isLink = ['push', 'replace'].includes(event.navigationType) && !event.hashChange;
    // Forms with a body and downloads go their own way.
    if (!isLink || !event.cancelable || event.formData || event.downloadRequest !== null) return;
    event.preventDefault();
    sessionStorage.setItem(place, String(scrollY));
    tell({ load: event.destination.url, inPlace: event.navigationType === 'replace' });
  });

  addEventListener('message', ({ source, data }) => {
    if (source === parent && data?.isReturn) scrollTo(0, Number(sessionStorage.getItem(place)));
  });
  addEventListener('DOMContentLoaded', () => tell({ arrived: location.href }));
})();
