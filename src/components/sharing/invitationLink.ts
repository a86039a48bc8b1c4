import { INVITATION_URL } from '@/base/config';
import { user } from '@/shell/user';

/** The page that shows the user's invitation code to people without the app. */
export const invitationLink = () => `${INVITATION_URL}?shareUserId=${encodeURIComponent(user('userId'))}`;
