import type { SitePage, SiteRequest } from '../SitePage'

const statements = [
  'El transporte público debería ser gratuito para los estudiantes.',
  'Las ciudades deben construir más vivienda en altura.',
  'El voto debería ser obligatorio.',
  'Los domingos, más calles deberían cerrarse a los carros.',
  'La jornada escolar debe terminar después de las tres de la tarde.',
  'El país debe dar prioridad al tren antes que a las autopistas.',
  'Los impuestos a las bebidas azucaradas deben subir.',
  'Cada municipio debería tener una biblioteca abierta de noche.',
  'Las licencias de paternidad y maternidad deben durar lo mismo.',
  'El agua de los páramos vale más que el oro que hay debajo.',
]

const style =
  '<style>progress{width:100%;height:6px;accent-color:var(--blue)}.answer{display:flex;align-items:center;gap:12px;min-height:52px;padding:0 16px;margin:0 0 10px;border:1px solid var(--line);border-radius:10px;cursor:pointer}.answer:has(:checked){border-color:var(--blue);background:var(--tint)}.answer input{min-height:0;width:20px;height:20px;accent-color:var(--blue)}.steps{display:flex;gap:12px;margin-top:20px}</style>'

/** Ten steps and a picture to keep; nobody's programme is behind it. */
export function affinityPage({ path }: SiteRequest): SitePage | undefined {
  if (!/^\/elecciones-colombia-2026\/afinidad-electoral\/?$/.test(path)) return undefined
  return {
    title: 'Afinidad electoral',
    body: `${style}<h1>¿Qué tan ciudadano de a pie eres?</h1><p class="lead">Diez afirmaciones. Al final, una tarjeta para guardar.</p><div id="test"><button id="start">Comenzar</button></div>`,
    script: `const statements=${JSON.stringify(statements)};${script}`,
  }
}

const script = `
const box=document.getElementById('test');const answers=[];let step=0;
function show(){
  if(step===statements.length)return finish();
  box.innerHTML='<progress max="'+statements.length+'" value="'+(step+1)+'" aria-hidden="true"></progress><p class="soft">'+(step+1)+' de '+statements.length+'</p><h2>'+statements[step]+'</h2>'
    +['De acuerdo','Depende','En desacuerdo'].map((text,value)=>'<label class="answer"><input type="radio" name="answer" value="'+value+'"'+(answers[step]===value?' checked':'')+'>'+text+'</label>').join('')
    +'<p class="steps"><button class="quiet" id="back"'+(step?'':' disabled')+'>Anterior</button> <button id="next">Siguiente</button></p>';
  box.querySelectorAll('input').forEach(input=>input.onchange=()=>{answers[step]=Number(input.value)});
  document.getElementById('back').onclick=()=>{step--;show()};
  document.getElementById('next').onclick=()=>{if(answers[step]===undefined)answers[step]=1;step++;show()};
}
function finish(){
  const share=Math.round(answers.reduce((sum,value)=>sum+(2-value),0)/statements.length*50);
  const canvas=document.createElement('canvas');canvas.width=canvas.height=800;
  const c=canvas.getContext('2d');c.fillStyle='#0b5891';c.fillRect(0,0,800,800);c.fillStyle='#fff';c.textAlign='center';
  c.font='700 200px PublicoHeadline,Georgia,serif';c.fillText(share+' %',400,420);c.font='36px IBMPlexSans,system-ui,sans-serif';c.fillText('ciudadano de a pie',400,500);c.font='700 48px PublicoHeadline,Georgia,serif';c.fillText('Kovarelo',400,720);
  const picture=canvas.toDataURL('image/png');
  box.innerHTML='<img alt="Tu resultado: '+share+' por ciento" src="'+picture+'"><p style="margin-top:16px"><a class="button" download="afinidad.png" href="'+picture+'">Descargar</a> <button class="quiet" id="again">Volver a empezar</button></p>';
  document.getElementById('again').onclick=()=>{answers.length=0;step=0;show()};
}
document.getElementById('start').onclick=show;
`
