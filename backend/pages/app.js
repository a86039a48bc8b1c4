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

/** Reads or joins the activity in this page's address. Resolves to its `data`, or to a `message`. */
window.askActivity = (action, more) => {
  const body = JSON.stringify({ ...Object.fromEntries(new URLSearchParams(location.search)), ...more });
  return fetch(`/course/api/activ/page/${action}`, { method: 'POST', body })
    .then((response) => response.json())
    .catch(() => ({ message: '网络不太好，请稍后再试' }));
};
