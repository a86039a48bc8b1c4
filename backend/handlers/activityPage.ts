import { type Call, Refusal, type UncheckedHandlers } from '../core/call';
import { ownerOf } from '../core/session';
import { activityPage as pageOf, requireActivity, takePart, ticketHolder } from '../domain/activities';

function answer(call: Call, joins: boolean) {
  const { records, text } = call;
  const activity = requireActivity(records, text('activId'));
  const user = ticketHolder(records, activity, text('ticket')) ?? ownerOf(records, text('token'))?.user;
  if (joins) takePart(call, user, activity, text('choice'));
  return pageOf(call, activity, user);
}

/** A sandboxed page has no origin, so it can only read answers, and refusals, that allow every origin. */
function respond(call: Call, joins: boolean) {
  const init = { headers: { 'access-control-allow-origin': '*' } };
  try {
    return Response.json({ data: answer(call, joins) }, init);
  } catch (error) {
    if (error instanceof Refusal) return Response.json({ message: error.message }, init);
    throw error;
  }
}

/** Called by the activities' web pages, not by the app. */
export const activityPage: UncheckedHandlers = {
  'POST /activ/page/read': (call) => respond(call, false),
  'POST /activ/page/join': (call) => respond(call, true),
};
