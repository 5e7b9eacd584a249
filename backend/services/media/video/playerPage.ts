import { escapeHtml } from '../../../server/layout'

export interface Film {
  id: string
  title: string
  /** Addresses of the pictures that it pans over. */
  pictures: string[]
  /** Address of the voice. */
  sound: string
  seconds: number
  /** Width by height. */
  proportions: number
}

interface MissingFilm {
  id: string
  problem: number
}

/** The platform's own numbers for what keeps it from showing a film. */
export const filmProblems = { removed: 100, notToBeEmbedded: 150 }

/**
 * A player that behaves like the video platform's embedded one, down to the messages that it exchanges with the
 * page around it, so that the app's video screens work without the platform. Its films are drawn pictures with a voice;
 * other ones can be loaded into it, also after one that it could not show.
 */
export function playerPage(first: Film | MissingFilm, { controls }: { controls: boolean }): string {
  const title = 'title' in first ? first.title : 'Video no disponible'
  const bar = controls
    ? '<div id="bar"><button id="toggle" aria-label="Reproducir"></button><input id="seek" type="range" min="0" max="1000" value="0" aria-label="Posición"><button id="sound" aria-label="Silenciar"></button><button id="full" aria-label="Pantalla completa"></button></div>'
    : ''
  return `<!doctype html><html lang="es-CO"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><link rel="icon" href="data:,"><title>${escapeHtml(title)}</title><style>${style}</style></head><body><div id="movie_player" class="html5-video-player"><div id="stage"></div><div id="name"></div>${bar}</div><script>const first=${JSON.stringify(first).replace(/</g, '\\u003c')};${script}</script></body></html>`
}

/** As if the platform were blocked on the way: a page that never says a word. */
export const silentPage =
  '<!doctype html><html lang="es-CO"><head><meta charset="utf-8"><link rel="icon" href="data:,"><title>…</title></head><body style="margin:0;background:#000"></body></html>'

const style =
  'html,body{margin:0;height:100%;background:#000;overflow:hidden}#movie_player{position:absolute;inset:0;overflow:hidden}#stage{position:absolute;inset:0;margin:auto;overflow:hidden;width:min(100vw,100vh*var(--r));height:min(100vh,100vw/var(--r))}#name{position:absolute;inset:0 0 auto;box-sizing:border-box;height:60px;padding:18px 16px;font:16px sans-serif;color:#fff;white-space:nowrap;overflow:hidden;text-overflow:ellipsis;background:linear-gradient(#000a,transparent);transition:opacity .3s}.playing #name{opacity:0}#movie_player img{position:absolute;inset:0;width:100%;height:100%;object-fit:cover;opacity:0;transition:opacity .8s;will-change:transform}#movie_player img.on{opacity:1}#bar{position:absolute;inset:auto 0 0;display:flex;gap:8px;align-items:center;padding:24px 12px 10px;background:linear-gradient(transparent,#000b)}#bar input{flex:1;min-width:0;accent-color:#fff}#bar button{width:40px;height:40px;border:0;background:none;color:#fff;padding:10px}#bar svg{display:block;width:20px;height:20px;fill:currentColor}'

const icon = (path: string) => `<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`
const icons = {
  play: icon('M7 4v16l13-8z'),
  pause: icon('M6 4h4v16H6zM14 4h4v16h-4z'),
  loud: icon('M3 9v6h4l5 5V4L7 9zM15 8.5v7a4 4 0 0 0 0-7zM15 4v2.3a6 6 0 0 1 0 11.4V20a8.2 8.2 0 0 0 0-16z'),
  full: icon('M4 4h6v2H6v4H4zM14 4h6v6h-2V6h-4zM18 14h2v6h-6v-2h4zM4 14h2v4h4v2H4z'),
  mute: icon(
    'M3 9v6h4l5 5V4L7 9zM22 9.4 20.6 8 18 10.6 15.4 8 14 9.4l2.6 2.6L14 14.600l1.400 1.400 2.600-2.600 2.600 2.600 1.400-1.400-2.600-2.600z',
  ),
}

const script = `
const icons=${JSON.stringify(icons)};
const stage=document.getElementById('stage'),name=document.getElementById('name');
const toggle=document.getElementById('toggle'),seek=document.getElementById('seek'),sound=document.getElementById('sound');
const voice=new Audio();voice.preload='none';
let film={id:'',title:'',seconds:0},slides=[],state=-1,time=0,last=0,told=0,rate=1,listening=false,coming;
const info=()=>({currentTime:time,duration:film.seconds,playerState:state,muted:voice.muted,volume:Math.round(voice.volume*100),playbackRate:rate,videoData:{video_id:film.id,title:film.title}});
const tell=(event,info)=>{if(listening&&parent!==window)parent.postMessage(JSON.stringify({event,info,channel:'widget'}),'*')};
const tellProblem=()=>film.problem&&tell('onError',film.problem);
function become(next){if(state===next)return;state=next;document.body.className=next===1?'playing':'';if(toggle){toggle.innerHTML=next===1?icons.pause:icons.play;toggle.setAttribute('aria-label',next===1?'Pausar':'Reproducir')}tell('onStateChange',next);tell('infoDelivery',info())}
function show(next){film={title:'',seconds:0,pictures:[],proportions:16/9,...next};time=0;document.title=name.textContent=film.title;stage.style.setProperty('--r',film.proportions);
slides=film.pictures.map(address=>Object.assign(new Image(),{src:address,alt:'',onclick:toggle&&flip}));stage.replaceChildren(...slides);
if(film.sound)voice.src=film.sound;draw()}
async function load(wanted,from,plays){const id=wanted?.videoId??wanted,mine=coming={plays};voice.pause();film={id,title:'',seconds:0};time=0;become(-1);
const next=await fetch('/embed/'+encodeURIComponent(id)+'/film').then(answer=>answer.ok&&answer.json()).catch(()=>{});if(coming!==mine||!next)return;
coming=undefined;show(next);become(5);tellProblem();const start=wanted?.startSeconds??from;if(start)commands.seekTo(start);if(mine.plays)commands.playVideo()}
function speak(){voice.playbackRate=rate;if(voice.duration&&time<voice.duration&&Math.abs(voice.currentTime-time)>.4)voice.currentTime=time;voice.play().catch(()=>{})}
const commands={cueVideoById(film,from){load(film,from,false)},loadVideoById(film,from){load(film,from,true)},
playVideo(){if(coming)coming.plays=true;if(coming||film.problem||state===1)return;if(state===0)time=0;last=performance.now();become(1);speak();requestAnimationFrame(frame)},pauseVideo(){if(coming)coming.plays=false;else{voice.pause();become(2)}},stopVideo(){voice.pause();time=0;become(5)},
seekTo(to){time=Math.min(Math.max(0,Number(to)||0),film.seconds);if(state===1)speak();draw();tell('infoDelivery',info())},mute(){voice.muted=true;showSound()},unMute(){voice.muted=false;showSound()},setVolume(v){voice.volume=Math.min(1,Math.max(0,v/100));showSound()},setPlaybackRate(r){rate=r;voice.playbackRate=r}};
function showSound(){if(sound){sound.innerHTML=voice.muted?icons.mute:icons.loud;sound.setAttribute('aria-label',voice.muted?'Activar el sonido':'Silenciar')};tell('infoDelivery',info())}
function draw(){const part=film.seconds?time/film.seconds*slides.length:0;const at=Math.min(slides.length-1,Math.floor(part));slides.forEach((slide,i)=>slide.classList.toggle('on',i===at));
const move=part-at;if(slides[at])slides[at].style.transform='scale('+(1.06+move*.16)+') translate('+(at%2?1:-1)*move*3+'%,'+(-move*1.5)+'%)';if(seek)seek.value=film.seconds?time/film.seconds*1000:0}
function frame(now){if(state!==1)return;time+=Math.max(0,now-last)/1000*rate;last=now;if(time>=film.seconds){time=film.seconds;voice.pause();become(0)}draw();if(now-told>250){told=now;tell('infoDelivery',info())}requestAnimationFrame(frame)}
addEventListener('message',({data})=>{let order;try{order=typeof data==='string'?JSON.parse(data):data}catch{return}
if(order?.event==='listening'&&!listening){listening=true;tell('initialDelivery',info());tell('onReady',null);tellProblem()}
if(order?.event==='command'&&Object.hasOwn(commands,order.func))commands[order.func](...[].concat(order.args??[]))});
const flip=()=>state===1?commands.pauseVideo():commands.playVideo();
if(toggle){const full=document.getElementById('full');full.innerHTML=icons.full;full.onclick=()=>document.fullscreenElement?document.exitFullscreen():document.documentElement.requestFullscreen();toggle.innerHTML=icons.play;toggle.onclick=flip;sound.onclick=()=>voice.muted?commands.unMute():commands.mute();seek.oninput=()=>commands.seekTo(seek.value/1000*film.seconds);showSound()}
window.movie_player=Object.assign(document.getElementById('movie_player'),commands,{getCurrentTime:()=>time,getDuration:()=>film.seconds,getPlayerState:()=>state,isMuted:()=>voice.muted,getVideoData:()=>({video_id:film.id,title:film.title})});
show(first);if(new URLSearchParams(location.search).get('autoplay')==='1')commands.playVideo();`
