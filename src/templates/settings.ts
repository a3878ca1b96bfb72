// Where the texts that players have to agree to are kept. They are set when the game is built; a sample of each lies here.

const sample = (name: string) => new URL(`./texts/${name}.json`, import.meta.url).href;

export const texts = [
  import.meta.env?.VITE_PRIVACY_TEXT ?? sample('privacy'),
  import.meta.env?.VITE_SERVICE_TEXT ?? sample('service'),
];
