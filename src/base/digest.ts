import { md5 } from 'js-md5';

/** The only form in which a password leaves the phone. */
export const digest = (password: string) => md5(password);
