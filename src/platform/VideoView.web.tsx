/*
 * Plays a video in the browser with the same props and events as the native view. An effect turns
 * `isPaused` into calls on the element, and the element's own events are passed on as
 * `VideoEvent`s.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { VideoViewProps } from './VideoView';

export type { VideoControl, VideoEvent } from './VideoView';

/** `duration` is NaN until the metadata has loaded. */
const durationOf = ({ duration }: HTMLVideoElement) => duration || 0;

export function VideoView({ ref, url, isPaused, onEvent }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
  }));

  // Calls the latest `onEvent` without being a dependency, so a new handler doesn't start playback
  // again.
  const emit = useEffectEvent(onEvent);
  // Depends on `url` too, because a new source has to be started again.
  useEffect(() => {
    if (isPaused) return video.current?.pause();
    // Browsers may block autoplay until the user has interacted with the page.
    video.current?.play().catch(({ name }: Error) => {
      // A pause or a new source during the start also rejects the promise, but under another name.
      if (name === 'NotAllowedError') emit({ type: 'stopped' });
    });
  }, [url, isPaused]);

  return (
    <video
      ref={video}
      src={url}
      playsInline
      preload="auto"
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
      onLoadStart={() => onEvent({ type: 'loading' })}
      onLoadedData={({ currentTarget }) => onEvent({ type: 'loaded', duration: durationOf(currentTarget) })}
      onTimeUpdate={({ currentTarget }) =>
        onEvent({
          type: 'progress',
          position: currentTarget.currentTime,
          duration: durationOf(currentTarget),
        })
      }
      onWaiting={() => onEvent({ type: 'buffering' })}
      onEnded={() => onEvent({ type: 'end' })}
      onError={() => onEvent({ type: 'error' })}
      onPause={({ currentTarget }) => {
        // The element also fires this at its end and when the effect pauses it; neither is a stop
        // from outside.
        if (!isPaused && !currentTarget.ended) onEvent({ type: 'stopped' });
      }}
    />
  );
}
