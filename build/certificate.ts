/*
 * Writes a self-signed certificate for localhost in DER, where each value is a tag, a length and a
 * content that can hold further values. Each call makes a new key pair. The signature covers
 * exactly the bytes of the inner content, so these are built once and used for both.
 */
import { generateKeyPairSync, sign } from 'node:crypto';

const der = (tag: number, ...parts: (Uint8Array | string)[]) => {
  const body = Buffer.concat(parts.map((part) => Buffer.from(part as string)));
  const { length } = body;
  // Lengths from 128 need a first byte that tells how many bytes of length follow: 300 becomes
  // 0x82, 1, 44. Two bytes reach up to 65535.
  const size = length < 128 ? [length] : length < 256 ? [0x81, length] : [0x82, length >> 8, length & 255];
  return Buffer.from([tag, ...size, ...body]);
};
const hex = (text: string) => Buffer.from(text, 'hex');
const sequence = 0x30;

/** A certificate that a server on this machine signs for itself: browsers speak HTTP/2 only over an encrypted line. */
export function ownCertificate() {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const ecdsaWithSha256 = der(sequence, der(0x06, hex('2a8648ce3d040302')));
  const name = der(sequence, der(0x31, der(sequence, der(0x06, hex('550403')), der(0x0c, 'localhost'))));
  const validity = der(sequence, der(0x17, '200101000000Z'), der(0x17, '491231235959Z'));
  const key = publicKey.export({ type: 'spki', format: 'der' });
  // `name` stands twice, as issuer and as subject, because the certificate vouches for itself.
  const content = der(sequence, der(0x02, hex('01')), ecdsaWithSha256, name, validity, name, key);
  const signature = der(0x03, hex('00'), sign('sha256', content, privateKey));
  const whole = der(sequence, content, ecdsaWithSha256, signature).toString('base64');
  return {
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
    cert: `-----BEGIN CERTIFICATE-----\n${whole}\n-----END CERTIFICATE-----\n`,
  };
}
