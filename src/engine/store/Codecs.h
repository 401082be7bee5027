// Byte forms that servers and files use: compression, digests, ciphers, Base64. Bytes travel in
// std::string. What cannot be decoded throws CodecError, whose text says why.
#pragma once

class CodecError : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

enum class CipherMode : int { CBC = 1, ECB = 2 };
enum class CipherPadding : int { None = 1, PKCS7 = 2 };

namespace codec {

std::string compress(std::string_view bytes);  // zlib, as small as it gets
// What would grow beyond the limit throws: a small stream can hold gigabytes.
std::string decompress(std::string_view stream, std::size_t limit = std::size_t{256} << 20);

std::string md5(std::string_view bytes);      // 16 bytes
std::string md5Text(std::string_view bytes);  // 32 lower-case hexadecimal digits
std::string sha256(std::string_view bytes);   // 32 bytes
std::uint32_t crc32(std::string_view bytes);
std::string hex(std::string_view bytes);  // lower case

std::string base64(std::string_view bytes);
std::string fromBase64(std::string_view text);  // blanks and line ends in it are skipped
std::string utf8(std::string bytes);            // as valid text: a broken byte becomes U+FFFD

// The key's length chooses AES-128, 192 or 256; the vector has 16 bytes. Other lengths throw
// std::invalid_argument.
std::string encryptAes(std::string_view bytes, std::string_view key, std::string_view vector,
                       CipherMode mode = CipherMode::CBC,
                       CipherPadding padding = CipherPadding::PKCS7);
std::string decryptAes(std::string_view bytes, std::string_view key, std::string_view vector,
                       CipherMode mode = CipherMode::CBC,
                       CipherPadding padding = CipherPadding::PKCS7);
// CBC with PKCS7 padding; key and vector have 8 bytes each.
std::string encryptDes(std::string_view bytes, std::string_view key, std::string_view vector);
std::string decryptDes(std::string_view bytes, std::string_view key, std::string_view vector);

// For what this device keeps: a key of 32 bytes, and proof that nobody changed the text or put it
// under another name.
std::string seal(std::string_view bytes, std::string_view key, std::string_view name);
std::string unseal(std::string_view sealed, std::string_view key, std::string_view name);

// Did the holder of this public key (PEM text) sign these bytes? With SHA-256 where the kind of key
// leaves the digest open.
bool isSigned(std::string_view bytes, std::string_view signature, std::string_view publicKey);

std::string randomBytes(int count);  // fit for keys
std::string guid();                  // random, 36 characters, lower case

}  // namespace codec
