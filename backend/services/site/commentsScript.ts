/** Stands in for the debate service: fills the container that the page offers, as the true one does. */
export const commentsScript = `(function(){
var box=document.getElementById('logora_comments');if(!box)return;
var config=window.logora_config||{};
var voices=[['Amparo L.','Yo vivo a dos cuadras y lo confirmo: el ruido bajó.'],['Germán T.','Falta contar cuánto costó. Por lo demás, buena nota.'],['Lucía P.','Gracias por hablar con los vecinos y no solo con la oficina de prensa.']];
box.innerHTML='<div class="logora-comments" style="font:16px/1.5 system-ui,sans-serif"><h3>'+voices.length+' comentarios</h3>'
+voices.map(function(v){return '<article style="border-top:1px solid #8884;padding:12px 0"><b>'+v[0]+'</b><p style="margin:4px 0 0">'+v[1]+'</p></article>'}).join('')
+(config.remote_auth?'<form><textarea aria-label="Tu comentario" style="width:100%;min-height:88px;font:inherit"></textarea><button type="button">Comentar</button></form>':'<p>Ingresa a tu cuenta para comentar.</p>')+'</div>';
})();`
