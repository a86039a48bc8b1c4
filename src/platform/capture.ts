import type { View } from 'react-native';

/** Takes a picture of what a view shows, as a JPEG, and returns where it lies. */
export async function capture(view: View) {
  const { captureRef } = await import('react-native-view-shot');
  const path = await captureRef(view, { format: 'jpg', quality: 0.9 });
  return path.startsWith('/') ? `file://${path}` : path;
}
