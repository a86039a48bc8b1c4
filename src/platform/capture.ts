import type { View } from 'react-native';

/** Captures a view as a JPEG and returns its URI. */
export async function capture(view: View) {
  const { captureRef } = await import('react-native-view-shot');
  const path = await captureRef(view, { format: 'jpg', quality: 0.9 });
  return path.startsWith('/') ? `file://${path}` : path;
}
