import { html } from "../html.ts";

/** Code and package: two circles that open only where they meet. */
export const pairDrawing = html`<svg class="pair engraving" viewBox="0 -2 376 228" role="img" aria-label="口令和恢复包合在一起，才能打开档案">
<g class="hair"><path d="M0 100H376M188 6V194"/><circle cx="133" cy="100" r="100"/><circle cx="243" cy="100" r="100"/><circle cx="188" cy="100" r="28"/></g>
<path class="pair__both" d="M188 16.5A100 100 0 0 1 188 183.5A100 100 0 0 1 188 16.5Z"/>
<circle cx="133" cy="100" r="94"/><circle cx="243" cy="100" r="94"/>
<path d="M72 82H106V118H72ZM78 91H100M78 97H100M78 103H100M78 109H92"/>
<path d="M270 84H306V116H270ZM270 84L288 102L306 84"/>
<path class="solid" d="M188 88L200 100L188 112L176 100Z"/>
<text class="pair__name" x="89" y="146">口令</text><text class="pair__name" x="288" y="146">恢复包</text>
<text x="60" y="219">抄在纸上</text><text x="188" y="219">合在一起才打开</text><text x="316" y="219">存在手机里</text>
</svg>`;
