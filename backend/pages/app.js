/** Sends a record to the app that shows this page, on a phone or in a browser. */
window.tellApp = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, '*');
};

// An app in a browser can't call a function of this page, so it sends what it would hand over.
addEventListener('message', ({ data }) => {
  if (window.receiveMessage) window.receiveMessage(typeof data === 'string' ? data : JSON.stringify(data));
});
