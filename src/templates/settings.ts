// The URLs of the texts that players have to accept. They are set at build time; this folder contains samples.

const sample = (name: string) => new URL(`./texts/${name}.json`, import.meta.url).href;

export const texts = [
  import.meta.env?.VITE_PRIVACY_TEXT ?? sample('privacy'),
  import.meta.env?.VITE_SERVICE_TEXT ?? sample('service'),
];
