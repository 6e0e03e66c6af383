// Every page of the websites has this: buttons that ask the app for something, and what the app tells
// about who is looking.
(() => {
  addEventListener('click', ({ target }) => {
    const { message } = target.closest('[data-message]')?.dataset ?? {};
    if (message) window.postMessage(message);
  });

  async function greet(place, user) {
    const answer = await fetch(`/member/card?${new URLSearchParams({ user })}`);
    if (answer.ok) place.innerHTML = await answer.text();
  }

  function meet(agent) {
    if (!agent.startsWith('{')) return;
    document.documentElement.classList.add('in-app');
    const { UserCode } = JSON.parse(agent);
    for (const place of document.querySelectorAll('[data-agent]')) place.textContent = agent;
    for (const place of document.querySelectorAll('[data-member]'))
      if (UserCode) void greet(place, UserCode);
  }

  // A phone sends the record as its user agent, the app in a browser once the page is there.
  addEventListener('DOMContentLoaded', () => meet(navigator.userAgent));
  addEventListener('message', ({ source, data }) => {
    if (source === parent && typeof data?.userAgent === 'string') meet(data.userAgent);
  });
})();
