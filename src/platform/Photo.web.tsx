import type { PhotoProps } from './Photo';

/** A plain div: react-native-web's Image costs three elements and a second render. */
export function Photo({ url, placeholder }: PhotoProps) {
  const { uri } = placeholder as { uri: string };
  return (
    <div
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        background: `url(${JSON.stringify(url)}) center / cover, url(${uri}) center / cover`,
      }}
    />
  );
}
