/** What HTML 4 has beside `entities`, each sign before its name. */
const signs = `
  ¤curren ¥yen ¦brvbar §sect ¨uml ¬not ¯macr ´acute µmicro ¶para ¸cedil ¹sup1
  ÅAring ÆAElig ÐETH ØOslash ÞTHORN ßszlig åaring æaelig ðeth ÷divide øoslash þthorn ŒOElig œoelig ŠScaron šscaron ƒfnof ˆcirc ˜tilde
  ΑAlpha ΒBeta ΓGamma ΔDelta ΕEpsilon ΖZeta ΗEta ΘTheta ΙIota ΚKappa ΛLambda ΜMu ΝNu ΞXi ΟOmicron ΠPi ΡRho ΣSigma ΤTau ΥUpsilon ΦPhi ΧChi ΨPsi ΩOmega
  αalpha βbeta γgamma δdelta εepsilon ζzeta ηeta θtheta ιiota κkappa λlambda μmu νnu ξxi οomicron πpi ρrho ςsigmaf σsigma τtau υupsilon φphi χchi ψpsi ωomega ϑthetasym ϒupsih ϖpiv
  \u200czwnj \u200dzwj \u200elrm \u200frlm ‚sbquo „bdquo †dagger ‡Dagger ‰permil ′prime ″Prime ‹lsaquo ›rsaquo ‾oline ⁄frasl ℑimage ℘weierp ℜreal ℵalefsym
  ←larr ↑uarr →rarr ↓darr ↔harr ↵crarr ⇐lArr ⇑uArr ⇒rArr ⇓dArr ⇔hArr
  ∀forall ∂part ∃exist ∅empty ∇nabla ∈isin ∉notin ∋ni ∏prod ∑sum −minus ∗lowast √radic ∝prop ∞infin ∠ang ∧and ∨or ∩cap ∪cup ∫int ∴there4 ∼sim ≅cong ≈asymp ≠ne ≡equiv ≤le ≥ge
  ⊂sub ⊃sup ⊄nsub ⊆sube ⊇supe ⊕oplus ⊗otimes ⊥perp ⋅sdot ⌈lceil ⌉rceil ⌊lfloor ⌋rfloor ⟨lang ⟩rang ◊loz ♠spades ♣clubs ♥hearts ♦diams`
const named = new Map(
  signs
    .trim()
    .split(/[ \n]+/)
    .map((sign) => [sign.slice(1), sign[0]]),
)

export const rareSign = (name: string): string | undefined => named.get(name)
