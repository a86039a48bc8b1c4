import type { PhotoProps } from './Photo';

/** The toolkit's own picture costs a browser three elements and a second drawing. */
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
