/** How pages in frames tell whoever shows them how high they are. */
export const tellHeight =
  "{const tell=()=>parent.postMessage({sentinel:'amp',type:'embed-size',height:document.documentElement.offsetHeight},'*');new ResizeObserver(tell).observe(document.documentElement);tell()}"
