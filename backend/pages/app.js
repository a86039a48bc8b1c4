/** Whether the app shows this page. Shared, it is opened in a browser of its own. */
window.isInApp = Boolean(window.ReactNativeWebView) || parent !== window;

/** Opens one of the app's own pages from a shared one. */
window.openApp = (route, params) => location.assign(`/${route}?${new URLSearchParams(params)}`);

/** Posts a message to the app that shows this page, on a phone or in a browser. */
window.tellApp = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

// In a browser the app can't call `receiveMessage` in a sandboxed frame, so it posts the argument instead.
addEventListener('message', ({ data }) => {
  if (window.receiveMessage) window.receiveMessage(typeof data === 'string' ? data : JSON.stringify(data));
});

/** Posts this page's query and `more` to the backend. Resolves to the answer's `data`, or to a `message`. */
window.askBackend = (path, more) => {
  const body = JSON.stringify({ ...Object.fromEntries(new URLSearchParams(location.search)), ...more });
  return fetch(`/course/api${path}`, { method: 'POST', body })
    .then((response) => response.json())
    .then(({ returnCode, message, data }) => (returnCode === '0000' ? { data } : { message }))
    .catch(() => ({ message: '网络不太好，请稍后再试' }));
};
