import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { connection } from './connection';

/** After so many attempts, a picture is missing on the server rather than lost on the way. */
const ATTEMPTS = 3;

/** A picture from the server. One that has failed loads again when requests get answers again. */
export function RemoteImage({ url, ...props }: Omit<ImageProps, 'source'> & { url?: string | null }) {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  useEffect(() => {
    if (failedAttempt !== attempt) return;
    return connection.onAnswer((hasReturned) => {
      if (hasReturned || attempt < ATTEMPTS) setAttempt(attempt + 1);
    });
  }, [attempt, failedAttempt]);
  return (
    <Image
      key={attempt}
      {...props}
      source={{ uri: url ?? undefined }}
      onError={() => setFailedAttempt(attempt)}
    />
  );
}
