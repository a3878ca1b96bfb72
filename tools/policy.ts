// Adds a security policy to the built page: it may load only its own files, and data from the content server.

import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

export function policy(): Plugin {
  let contentServer = '';
  return {
    name: 'policy',
    apply: 'build',
    configResolved({ env }) {
      contentServer = env.VITE_CONTENT_SERVER ? new URL(env.VITE_CONTENT_SERVER).origin : '';
    },
    transformIndexHtml: {
      order: 'post',
      handler(html) {
        /** Allows the inline scripts or styles of the page by their hashes. */
        const own = (tag: string) =>
          [...html.matchAll(new RegExp(`<${tag}>([^]*?)</${tag}>`, 'g'))]
            .map(([, text]) => ` 'sha256-${createHash('sha256').update(text!).digest('base64')}'`)
            .join('');
        const rules = [
          "default-src 'self'",
          `script-src 'self'${own('script')}`,
          `style-src 'self'${own('style')}`,
          `connect-src 'self' ${contentServer}`.trim(),
        ];
        const tag = `<meta http-equiv="Content-Security-Policy" content="${rules.join('; ')}">`;
        return html.replace(/(<meta charset="[^"]*">)/, `$1\n    ${tag}`);
      },
    },
  };
}
