import type { VideoReport } from './videoFrame.types';

const HOST = 'https://www.youtube-nocookie.com';

/** The player's own numbers for what it is doing. */
const states: Record<string, VideoReport> = { 0: 'ended', 1: 'playing', 2: 'paused', 3: 'buffering' };

/** Nothing but an id may reach the page. */
export const isVideoId = (id: string): boolean => /^[\w-]{6,20}$/.test(id);

/**
 * A page with nothing but the video site's player, which starts at once. The player talks in messages; the
 * page passes on what the app asks about, to the browser's window or to the phone's web view.
 */
export const videoPage = (id: string): string | undefined => {
  if (!isVideoId(id)) return undefined;
  return `<!doctype html><meta name="viewport" content="width=device-width,initial-scale=1">
<style>html,body,iframe{margin:0;border:0;width:100%;height:100%;background:#000}</style>
<iframe id="player" allow="autoplay; encrypted-media; fullscreen" allowfullscreen
  referrerpolicy="strict-origin-when-cross-origin" src="${HOST}/embed/${id}?autoplay=1&enablejsapi=1&rel=0&playsinline=1"></iframe>
<script>
  var player = document.getElementById('player');
  var states = ${JSON.stringify(states)};
  function tell(report) {
    var message = JSON.stringify({ video: '${id}', report: report });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else window.parent.postMessage(message, '*');
  }
  function ask(message) {
    message.id = 'player';
    player.contentWindow.postMessage(JSON.stringify(message), '${HOST}');
  }
  player.onload = function () {
    ask({ event: 'listening' });
  };
  window.addEventListener('message', function (event) {
    if (event.origin !== '${HOST}') return;
    var data = JSON.parse(event.data);
    if (data.event === 'onReady' || data.event === 'initialDelivery') tell('ready');
    if (data.event === 'onReady') ask({ event: 'command', func: 'addEventListener', args: ['onError'] });
    var video = data.info && data.info.videoData;
    if (data.event === 'onError' || (video && video.errorCode)) return tell('removed');
    var state = data.info && states[data.info.playerState];
    if (state) tell(state);
  });
  document.addEventListener('fullscreenchange', function () {
    tell(document.fullscreenElement ? 'fullScreen' : 'smallScreen');
  });
</script>`;
};

/** A report out of a message, or nothing when the message is somebody else's. */
export const readReport = (message: unknown, id: string): VideoReport | undefined => {
  if (typeof message !== 'string' || !message.startsWith('{"video"')) return undefined;
  const { video, report } = JSON.parse(message) as { video: string; report: VideoReport };
  return video === id ? report : undefined;
};
