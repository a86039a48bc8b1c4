import type { PhotoProps } from './Photo';

/** The toolkit's own picture costs a browser three elements and a second drawing. */
export function Photo({ url, placeholder }: PhotoProps) {
  const { uri } = placeholder as { uri: string };
  return (
    <img
      key={url}
      src={url}
      alt=""
      draggable={false}
      decoding="async"
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        background: `url(${uri}) center / cover`,
      }}
      onError={({ currentTarget }) => {
        currentTarget.src = uri;
      }}
    />
  );
}
