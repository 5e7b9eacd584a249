/**
 * How pages in frames tell whoever shows them how high they are. A new frame may run its scripts before it has a size, and
 * browsers observe nothing in frames that are out of sight: it asks itself again until it knows, ever more rarely, for one
 * that draws nothing would ask for ever.
 */
export const tellHeight =
  "{let pause=25;const tell=()=>{const height=document.documentElement.offsetHeight;if(!innerWidth||!height)return setTimeout(tell,pause*=2);parent.postMessage({sentinel:'amp',type:'embed-size',height},'*')};new ResizeObserver(tell).observe(document.documentElement);tell()}"
