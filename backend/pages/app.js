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
