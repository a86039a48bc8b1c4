/** Sends the link's code and the typed phone number to the form's action, and shows the answer. */
document.forms[0].onsubmit = async (event) => {
  event.preventDefault();
  const code = new URLSearchParams(location.search).get('code');
  const body = JSON.stringify({ code, phone: event.target.phone.value });
  const response = await fetch(event.target.action, { method: 'POST', body });
  const { returnCode, message } = await response.json();
  document.querySelector('[role=status]').textContent = returnCode === '0000' ? '领取成功' : message;
};
