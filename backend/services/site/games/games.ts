/** The games' scripts. Each draws itself into #game, has a new round every day and keeps it for whoever comes back. */

const common = `
const game=document.getElementById('game');const day=Math.floor((Date.now()-new Date().getTimezoneOffset()*6e4)/864e5);
const sheet=document.createElement('style');document.head.append(sheet);
const message=document.createElement('p');message.setAttribute('role','status');message.style.minHeight='1.6em';message.style.fontWeight='600';
const place='juego '+location.pathname;
const kept=()=>{try{const found=JSON.parse(localStorage.getItem(place));return found.day===day?found.round:undefined}catch{}};
const keep=round=>{try{localStorage.setItem(place,JSON.stringify({day,round}))}catch{}};
const fields=cells=>{const open=cells.filter(cell=>!cell.readOnly);const write=values=>open.forEach((cell,i)=>{cell.value=values?.[i]??''});write(kept());
const again=Object.assign(document.createElement('button'),{className:'quiet',textContent:'Empezar de nuevo'});again.style.cssText='display:block;margin:24px auto 0';
again.onclick=()=>{write();keep();check();open[0].focus()};game.append(again);game.addEventListener('input',()=>keep(open.map(cell=>cell.value)))};
`

export const hiddenWordGame = `${common}
sheet.textContent='.tries{display:grid;grid-template-columns:repeat(5,minmax(0,56px));gap:6px;justify-content:center;margin:8px 0 16px}.tries span{aspect-ratio:1;display:grid;place-items:center;border:2px solid var(--line);border-radius:8px;font:700 24px PublicoHeadline,Georgia,serif}.keys{display:grid;grid-template-columns:repeat(20,1fr);gap:6px 4px;max-width:460px;margin:auto}.keys button{grid-column:span 2;padding:0;height:50px;background:var(--tint);color:var(--ink)}.keys button.wide{grid-column:span 3;font-size:13px}.yes{background:#3c7a4b!important;color:#fff!important;border-color:#3c7a4b!important}.near{background:#c98a12!important;color:#fff!important;border-color:#c98a12!important}.no{background:#6d777e!important;color:#fff!important;border-color:#6d777e!important}';
const words=['PLAYA','CIELO','BRISA','COSTA','FAROL','TINTO','AREPA','MONTE','PLUMA','RUANA','CAMPO','SELVA','TRIGO','PERLA','BARCO','FUEGO','LLANO','NUBES','CERRO','MANGO','LIBRO','RADIO','TARDE','VERDE','PUNTO','LETRA','TECHO'];
const secret=words[day%words.length];const tries=[];let typed='';const known={};
const grid=document.createElement('div');grid.className='tries';const keys=document.createElement('div');keys.className='keys';game.append(grid,message,keys);
function judge(word){const left=[...secret];const marks=[...word].map((letter,i)=>letter===secret[i]?(left[i]='',"yes"):'');return marks.map((mark,i)=>{if(mark)return mark;const at=left.indexOf(word[i]);if(at<0)return 'no';left[at]='';return 'near'})}
function draw(){grid.innerHTML='';for(let row=0;row<6;row++){const word=tries[row]??(row===tries.length?typed:'');const marks=tries[row]?judge(word):[];for(let i=0;i<5;i++){const cell=document.createElement('span');cell.textContent=word[i]??'';if(marks[i])cell.className=marks[i];grid.append(cell)}}
keys.innerHTML='';for(const key of [...'QWERTYUIOPASDFGHJKLÑ','Probar',...'ZXCVBNM','Borrar']){const button=document.createElement('button');button.textContent=key;button.className=(key.length>1?'wide ':'')+(known[key]??'');button.onclick=()=>press(key);keys.append(button)}}
function over(){return tries.length===6||tries.at(-1)===secret}
function press(key){if(over())return;message.textContent='';if(key==='Borrar')typed=typed.slice(0,-1);else if(key==='Probar'){if(typed.length<5){message.textContent='Faltan letras.';return}
attempt(typed);typed='';keep(tries);tell()}
else if(typed.length<5)typed+=key;draw()}
function attempt(word){judge(word).forEach((mark,i)=>{const best=['no','near','yes'];if(best.indexOf(mark)>best.indexOf(known[word[i]]))known[word[i]]=mark});tries.push(word)}
function tell(){if(tries.at(-1)===secret)message.textContent='¡Esa era! En '+tries.length+(tries.length===1?' intento.':' intentos.');else if(tries.length===6)message.textContent='Era '+secret+'. Mañana hay otra.'}
kept()?.forEach(attempt);tell();
addEventListener('keydown',event=>{if(event.ctrlKey||event.metaKey||event.target.tagName==='BUTTON'&&event.key==='Enter')return;if(event.key==='Enter')press('Probar');else if(event.key==='Backspace')press('Borrar');else if(/^[a-zñ]$/i.test(event.key))press(event.key.toUpperCase())});draw();`

export const sudokuGame = `${common}
sheet.textContent='.sudoku{display:grid;grid-template-columns:repeat(9,1fr);max-width:460px;margin:8px auto 16px;border:2px solid var(--ink)}.sudoku input{width:100%;min-height:0;aspect-ratio:1;padding:0;border:0;border-radius:0;box-shadow:inset 0 0 0 .5px var(--line);text-align:center;font:20px PublicoHeadline,Georgia,serif}.sudoku input:read-only{background:var(--tint);font-weight:700}.sudoku .wall{border-right:2px solid var(--ink)}.sudoku .floor{border-bottom:2px solid var(--ink)}.sudoku .clash{color:#d0402f}';
let seed=day*7919+13;const random=count=>{seed=(seed*48271)%2147483647;return seed%count};
const mixed=list=>{const left=[...list],out=[];while(left.length)out.push(...left.splice(random(left.length),1));return out};
const lines=()=>mixed([0,1,2]).flatMap(band=>mixed([0,1,2]).map(line=>band*3+line));
const digits=mixed([1,2,3,4,5,6,7,8,9]),rows=lines(),columns=lines();
const solution=rows.map(r=>columns.map(c=>digits[(3*(r%3)+Math.floor(r/3)+c)%9]));
const open=new Set(mixed(Array.from({length:81},(_,i)=>i)).slice(0,42));
const grid=document.createElement('div');grid.className='sudoku';game.append(grid,message);
const cells=Array.from({length:81},(_,i)=>{const cell=document.createElement('input');const r=Math.floor(i/9),c=i%9;cell.inputMode='numeric';cell.maxLength=1;cell.setAttribute('aria-label','Fila '+(r+1)+', columna '+(c+1));
if(c===2||c===5)cell.classList.add('wall');if(r===2||r===5)cell.classList.add('floor');if(!open.has(i)){cell.value=solution[r][c];cell.readOnly=true}
cell.oninput=()=>{cell.value=cell.value.replace(/[^1-9]/g,'');check()};grid.append(cell);return cell});
function check(){let clashes=0;cells.forEach((cell,i)=>{const r=Math.floor(i/9),c=i%9;const clash=cell.value!==''&&cells.some((other,j)=>{const y=Math.floor(j/9),x=j%9;return i!==j&&other.value===cell.value&&(y===r||x===c||(Math.floor(y/3)===Math.floor(r/3)&&Math.floor(x/3)===Math.floor(c/3)))});cell.classList.toggle('clash',clash);if(clash)clashes++});
const left=cells.filter(cell=>cell.value==='').length;message.textContent=left===0&&clashes===0?'¡Completo! Nos vemos mañana.':clashes?'Hay números repetidos.':''}
fields(cells);check();`

export const crosswordGame = `${common}
sheet.textContent='.cross{display:grid;grid-template-columns:repeat(4,minmax(0,72px));justify-content:center;gap:4px;margin:8px 0 16px}.cross input{width:100%;aspect-ratio:1;padding:0;text-align:center;text-transform:uppercase;font:700 28px PublicoHeadline,Georgia,serif}.cross .good{background:#3c7a4b;color:#fff}';
const rounds=[[['CASA','Donde se quitan los zapatos'],['AMOR','Ciego, según el refrán'],['SOLO','Café sin leche, o nadie al lado'],['AROS','Los tiene la bandera olímpica']],
[['PASO','Uno detrás de otro hacen camino'],['ALAS','Dos, en el colibrí'],['SALA','Donde está el sofá'],['OSAR','Atreverse']],
[['GATO','Siete vidas y ninguna prisa'],['AMOR','Ciego, según el refrán'],['TOMA','Bebe'],['ORAL','Examen sin papel']]];
const round=rounds[day%rounds.length];const grid=document.createElement('div');grid.className='cross';
const clues=document.createElement('ol');clues.style.cssText='max-width:300px;margin:0 auto;padding-left:24px';clues.innerHTML=round.map(([,clue])=>'<li>'+clue+'</li>').join('');game.append(grid,message,clues);
const cells=Array.from({length:16},(_,i)=>{const cell=document.createElement('input');cell.maxLength=1;cell.autocapitalize='characters';cell.setAttribute('aria-label','Fila '+(Math.floor(i/4)+1)+', letra '+(i%4+1));
cell.oninput=()=>{cell.value=cell.value.toUpperCase().replace(/[^A-ZÑ]/g,'');if(cell.value)cells[i+1]?.focus();check()};cell.onkeydown=event=>{if(event.key==='Backspace'&&!cell.value)cells[i-1]?.focus()};grid.append(cell);return cell});
function check(){let whole=0;round.forEach(([word],row)=>{const line=cells.slice(row*4,row*4+4);const good=line.map(cell=>cell.value).join('')===word;if(good)whole++;line.forEach(cell=>cell.classList.toggle('good',good))});message.textContent=whole===4?'¡Perfecto! Ahora léelo de arriba abajo.':''}
fields(cells);check();`
