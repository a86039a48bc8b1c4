/*
 * Logs in through the real login service and holds back the wrapped sample until the user record
 * is stored.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { digest } from '@/base/digest';
import { postPhoneAndPwd } from '@/services/login';
import { updateUserInfo } from '@/shell/user';

/** Signs the sample learner in before rendering a sample. */
export const signedIn = (Sample: ComponentType) =>
  function SignedIn() {
    const [ready, setReady] = useState(false);
    useEffect(() => {
      void postPhoneAndPwd({ loginNo: 'linxiaoan', password: digest('quorilex1') }).then(({ data }) => {
        // Must come before setReady, so that the sample finds the user on its first render.
        updateUserInfo(data);
        setReady(true);
      });
    }, []);
    // Renders nothing while ready is false, so requests made by the sample cannot start too early.
    return ready && <Sample />;
  };
