/*
 * Wraps zlib, libdeflate and OpenSSL in calls that take and return whole byte strings. Between
 * calls only a decompressor for each thread is kept. The AES and DES calls check sizes, choose a
 * cipher's name and share runCipher(), while seal() and unseal() drive GCM themselves because of
 * its tag. A wrong size throws std::invalid_argument, bad input CodecError, and a library that
 * fails std::runtime_error. CodecError is itself a runtime_error, so it must be caught first.
 */
#include "engine/store/Codecs.h"

#include <libdeflate.h>
#include <openssl/evp.h>
#include <openssl/pem.h>
#include <openssl/rand.h>
#include <zlib.h>

// runAes() builds the cipher's name from these member names, so they must stay as OpenSSL spells
// them.
DESCRIBE_ENUM(CipherMode) { MEMBERS(CBC, ECB); }
DESCRIBE_ENUM(CipherPadding) { MEMBERS(None, PKCS7); }

namespace {

const unsigned char* raw(std::string_view bytes) {
  return reinterpret_cast<const unsigned char*>(bytes.data());
}
unsigned char* raw(std::string& bytes) { return reinterpret_cast<unsigned char*>(bytes.data()); }

// Makes a deleter type of a C library's free function. The handle is then freed on every way out,
// exceptions included, and the pointer needs no room for a function.
template <auto End>
struct Ender {
  template <class T>
  void operator()(T* one) const {
    End(one);
  }
};
template <class T, auto End>
using Owned = std::unique_ptr<T, Ender<End>>;
using CipherRun = Owned<EVP_CIPHER_CTX, &EVP_CIPHER_CTX_free>;

void checkSize(std::string_view what, std::string_view bytes, std::size_t size) {
  if (bytes.size() == size) return;
  throw std::invalid_argument(
      fmt::format("the cipher's {} must have {} bytes, not {}", what, size, bytes.size()));
}

enum class Direction { Decrypt, Encrypt };

std::string runCipher(Direction direction, const std::string& cipher, std::string_view bytes,
                      std::string_view key, std::string_view vector, CipherPadding padding) {
  const CipherRun run(EVP_CIPHER_CTX_new());
  const int encrypt = direction == Direction::Encrypt;
  if (!EVP_CipherInit_ex(run.get(), EVP_get_cipherbyname(cipher.c_str()), nullptr, raw(key),
                         raw(vector), encrypt)) {
    throw std::runtime_error("the cipher " + cipher + " cannot be used");
  }
  // With PKCS7 encrypting always adds something: 16 bytes of AES text become 32. Without padding
  // the text must fill its blocks exactly.
  EVP_CIPHER_CTX_set_padding(run.get(), padding == CipherPadding::PKCS7);
  // One block more than the input is room enough for both steps below; the surplus is cut off at
  // the end.
  std::string out(bytes.size() + EVP_MAX_BLOCK_LENGTH, '\0');
  int count = 0, rest = 0;
  // The final step writes behind what the update wrote, so the true length is the sum of both
  // counts.
  if (!EVP_CipherUpdate(run.get(), raw(out), &count, raw(bytes), static_cast<int>(bytes.size())) ||
      !EVP_CipherFinal_ex(run.get(), raw(out) + count, &rest)) {
    throw CodecError(encrypt ? "the text to encrypt is no whole number of blocks"
                             : "the text cannot be decrypted: it is damaged or the key is wrong");
  }
  out.resize(static_cast<std::size_t>(count + rest));
  return out;
}

std::string runAes(Direction direction, std::string_view bytes, std::string_view key,
                   std::string_view vector, CipherMode mode, CipherPadding padding) {
  // 16 and 24 pass here; checkSize() lets 32 through and throws for the rest.
  if (key.size() != 16 && key.size() != 24) checkSize("key", key, 32);
  // ECB uses no vector, so whatever is given for it is not checked.
  if (mode != CipherMode::ECB) checkSize("vector", vector, 16);
  // A key of 24 bytes in CBC mode gives "AES-192-CBC".
  return runCipher(direction, fmt::format("AES-{}-{}", 8 * key.size(), enumText(mode)), bytes, key,
                   vector, padding);
}

// DES alone is missing from today's ciphers; triple DES with one key three times is the same.
std::string runDes(Direction direction, std::string_view bytes, std::string_view key,
                   std::string_view vector) {
  checkSize("key", key, 8);
  checkSize("vector", vector, 8);
  // Triple DES encrypts, decrypts and encrypts again. With equal keys the first two steps cancel
  // out and one plain DES remains.
  const std::string thrice = std::string(key) + std::string(key) + std::string(key);
  return runCipher(direction, "DES-EDE3-CBC", bytes, thrice, vector, CipherPadding::PKCS7);
}

// Sealing adds these 28 bytes: a text of 100 bytes becomes 128.
constexpr int nonceSize = 12, tagSize = 16;

// Looks at eight bytes at once.
bool isAscii(std::string_view bytes) {
  std::uint64_t all = 0, eight = 0;
  for (; bytes.size() >= 8; bytes.remove_prefix(8)) {
    // memcpy, because the text need not be aligned for a 64-bit read.
    std::memcpy(&eight, bytes.data(), 8);
    // A top bit set in any byte survives the OR, so one test at the end is enough.
    all |= eight;
  }
  for (const char byte : bytes) all |= byte & 0x80;
  return (all & 0x8080808080808080) == 0;
}

}  // namespace

namespace codec {

std::string compress(std::string_view bytes) {
  // The bound covers the worst case, so the buffer cannot prove too small. Afterwards size holds
  // the real length.
  uLongf size = compressBound(bytes.size());
  std::string out(size, '\0');
  if (compress2(raw(out), &size, raw(bytes), bytes.size(), Z_BEST_COMPRESSION) != Z_OK) {
    throw std::runtime_error("there is not enough memory to compress");
  }
  out.resize(size);
  return out;
}

std::string decompress(std::string_view stream, std::size_t limit) {
  // One decompressor must not serve two threads at once. Each thread makes its own on first use,
  // keeps it for later calls and frees it when it ends.
  thread_local const Owned<libdeflate_decompressor, &libdeflate_free_decompressor> run(
      libdeflate_alloc_decompressor());
  if (!run) throw std::runtime_error("there is not enough memory to inflate");
  // The stream does not tell how long its text is: what doesn't fit is read again with more room.
  for (std::size_t room = std::min(16 * stream.size(), limit);; room = std::min(4 * room, limit)) {
    // Leaves the memory unset, as zeroing up to the whole limit on each try would be wasted work.
    const auto out = std::make_unique_for_overwrite<char[]>(room);
    std::size_t taken = 0, size = 0;
    const libdeflate_result result = libdeflate_zlib_decompress_ex(
        run.get(), stream.data(), stream.size(), out.get(), room, &taken, &size);
    if (result == LIBDEFLATE_SUCCESS) return std::string(out.get(), size);
    if (result != LIBDEFLATE_INSUFFICIENT_SPACE) throw CodecError("the compressed text is broken");
    // The limit itself has been tried by now, so a text of exactly that length still succeeds.
    if (room == limit) throw CodecError(fmt::format("it grows beyond {} bytes", limit));
  }
}

static std::string digest(std::string_view bytes, const EVP_MD* kind) {
  std::string made(static_cast<std::size_t>(EVP_MD_get_size(kind)), '\0');
  if (!EVP_Digest(bytes.data(), bytes.size(), raw(made), nullptr, kind, nullptr)) {
    throw std::runtime_error(fmt::format("{} cannot be used", EVP_MD_get0_name(kind)));
  }
  return made;
}
std::string md5(std::string_view bytes) { return digest(bytes, EVP_md5()); }
std::string md5Text(std::string_view bytes) { return hex(md5(bytes)); }
std::string sha256(std::string_view bytes) { return digest(bytes, EVP_sha256()); }

std::uint32_t crc32(std::string_view bytes) {
  // crc32_z takes a size_t, where zlib's plain crc32 would cut a length of 4 GiB or more.
  return static_cast<std::uint32_t>(crc32_z(0, raw(bytes), bytes.size()));
}

std::string hex(std::string_view bytes) {
  static constexpr std::string_view digits = "0123456789abcdef";
  std::string text;
  // The byte must be unsigned: a negative char would shift to a negative index. 0xA7 gives "a7".
  for (const unsigned char byte : bytes) text += {digits[byte >> 4], digits[byte & 15]};
  return text;
}

std::string base64(std::string_view bytes) {
  // EVP_EncodeBlock also writes a closing zero, hence the 1. Four bytes need 8 letters and 9
  // places; the resize drops the zero.
  std::string out((bytes.size() + 2) / 3 * 4 + 1, '\0');
  out.resize(static_cast<std::size_t>(
      EVP_EncodeBlock(raw(out), raw(bytes), static_cast<int>(bytes.size()))));
  return out;
}

std::string fromBase64(std::string_view text) {
  std::string letters(text);
  std::erase_if(letters, [](char c) { return c == ' ' || (c >= '\t' && c <= '\r'); });
  // For a text without any letter, npos + 1 makes this 0.
  const std::size_t last = letters.find_last_not_of('=') + 1;
  const std::size_t padding = letters.size() - last;
  std::string out(letters.size() / 4 * 3, '\0');
  // A '=' is allowed only at the end, and at most twice. OpenSSL decodes it as zero bits and
  // counts them as data, so the padding is taken off below: "TWE=" gives three bytes, of which
  // "Ma" stays.
  if (letters.size() % 4 != 0 || padding > 2 || letters.find('=') < last ||
      EVP_DecodeBlock(raw(out), raw(letters), static_cast<int>(letters.size())) < 0) {
    throw CodecError("the text is no Base64");
  }
  out.resize(out.size() - padding);
  return out;
}

std::string utf8(std::string bytes) {
  if (isAscii(bytes)) return bytes;
  const auto isPlain = [](char byte) { return (byte & 0x80) == 0; };
  std::string text;
  text.reserve(bytes.size());
  // Plain runs are copied and only the runs between them are decoded. Each byte of a longer UTF-8
  // character has its top bit set, so these cuts never split a valid one.
  for (auto at = bytes.cbegin(); at != bytes.cend();) {
    const auto start = std::find_if_not(at, bytes.cend(), isPlain);
    const auto end = std::find_if(start, bytes.cend(), isPlain);
    text.append(at, start);
    text += text::fromCharacters(text::characters({start, end}));
    at = end;
  }
  return text;
}

std::string encryptAes(std::string_view bytes, std::string_view key, std::string_view vector,
                       CipherMode mode, CipherPadding padding) {
  return runAes(Direction::Encrypt, bytes, key, vector, mode, padding);
}
std::string decryptAes(std::string_view bytes, std::string_view key, std::string_view vector,
                       CipherMode mode, CipherPadding padding) {
  return runAes(Direction::Decrypt, bytes, key, vector, mode, padding);
}

std::string encryptDes(std::string_view bytes, std::string_view key, std::string_view vector) {
  return runDes(Direction::Encrypt, bytes, key, vector);
}
std::string decryptDes(std::string_view bytes, std::string_view key, std::string_view vector) {
  return runDes(Direction::Decrypt, bytes, key, vector);
}

// AES-256-GCM: a fresh nonce, the tag, then the encrypted text.
std::string seal(std::string_view bytes, std::string_view key, std::string_view name) {
  checkSize("key", key, 32);
  // GCM loses its protection when a nonce repeats under one key, so each call draws a new one. The
  // same text thus seals differently each time.
  const std::string nonce = randomBytes(nonceSize);
  std::string tag(tagSize, '\0'), out(bytes.size(), '\0');
  const CipherRun run(EVP_CIPHER_CTX_new());
  int count = 0;
  // GCM fixes this order. The name goes in without an output buffer, which makes it part of the
  // tag but not of the result. The tag can be fetched only after the final step.
  if (!EVP_EncryptInit_ex(run.get(), EVP_aes_256_gcm(), nullptr, raw(key), raw(nonce)) ||
      !EVP_EncryptUpdate(run.get(), nullptr, &count, raw(name), static_cast<int>(name.size())) ||
      !EVP_EncryptUpdate(run.get(), raw(out), &count, raw(bytes), static_cast<int>(bytes.size())) ||
      !EVP_EncryptFinal_ex(run.get(), nullptr, &count) ||
      !EVP_CIPHER_CTX_ctrl(run.get(), EVP_CTRL_AEAD_GET_TAG, tagSize, tag.data())) {
    throw std::runtime_error("AES-256-GCM cannot be used");
  }
  return nonce + tag + out;
}

std::string unseal(std::string_view sealed, std::string_view key, std::string_view name) {
  checkSize("key", key, 32);
  // The shortest valid input has 28 bytes: an empty text, sealed.
  if (sealed.size() < nonceSize + tagSize) throw CodecError("the sealed text is cut off");
  // A copy, because the OpenSSL call that sets the tag takes a pointer to bytes that are not
  // const.
  std::string tag(sealed.substr(nonceSize, tagSize));
  const std::string_view text = sealed.substr(nonceSize + tagSize);
  std::string out(text.size(), '\0');
  const CipherRun run(EVP_CIPHER_CTX_new());
  int count = 0;
  // GCM reads just the first 12 bytes of the sealed text as its nonce. The tag must be set before
  // the final step, which compares it. Until then out holds unproven text, so it is returned only
  // after that step succeeds.
  if (!EVP_DecryptInit_ex(run.get(), EVP_aes_256_gcm(), nullptr, raw(key), raw(sealed)) ||
      !EVP_DecryptUpdate(run.get(), nullptr, &count, raw(name), static_cast<int>(name.size())) ||
      !EVP_DecryptUpdate(run.get(), raw(out), &count, raw(text), static_cast<int>(text.size())) ||
      !EVP_CIPHER_CTX_ctrl(run.get(), EVP_CTRL_AEAD_SET_TAG, tagSize, tag.data()) ||
      !EVP_DecryptFinal_ex(run.get(), nullptr, &count)) {
    throw CodecError("the sealed text was changed, or sealed with another key");
  }
  return out;
}

bool isSigned(std::string_view bytes, std::string_view signature, std::string_view publicKey) {
  const Owned<BIO, &BIO_free> in(
      BIO_new_mem_buf(publicKey.data(), static_cast<int>(publicKey.size())));
  const Owned<EVP_PKEY, &EVP_PKEY_free> key(
      PEM_read_bio_PUBKEY(in.get(), nullptr, nullptr, const_cast<char*>("")));
  if (!key) throw std::invalid_argument("the public key cannot be read: it must be a PEM text");
  // These two kinds of key bring their own digest, and OpenSSL refuses to be given another. They
  // also need the one-shot EVP_DigestVerify used below.
  const bool ownDigest = EVP_PKEY_is_a(key.get(), "ED25519") || EVP_PKEY_is_a(key.get(), "ED448");
  const Owned<EVP_MD_CTX, &EVP_MD_CTX_free> run(EVP_MD_CTX_new());
  // Compared with 1, since OpenSSL also reports errors as negative numbers, which would count as
  // true.
  return EVP_DigestVerifyInit(run.get(), nullptr, ownDigest ? nullptr : EVP_sha256(), nullptr,
                              key.get()) == 1 &&
         EVP_DigestVerify(run.get(), raw(signature), signature.size(), raw(bytes), bytes.size()) ==
             1;
}

std::string randomBytes(int count) {
  // The count must not be negative: as a size_t it would become enormous.
  std::string bytes(static_cast<std::size_t>(count), '\0');
  if (RAND_bytes(raw(bytes), count) != 1) throw std::runtime_error("there is no secure chance");
  return bytes;
}

std::string guid() {
  std::string bytes = randomBytes(16);
  bytes[6] = static_cast<char>(0x40 | (bytes[6] & 0x0F));  // version 4
  // The top two bits become 10, the standard variant, so the fourth group starts with 8, 9, a or
  // b.
  bytes[8] = static_cast<char>(0x80 | (bytes[8] & 0x3F));
  std::string text = hex(bytes);
  // From the back to the front, so that no dash moves a place still to come. The groups have 8, 4,
  // 4, 4 and 12 digits.
  for (const int place : {20, 16, 12, 8}) text.insert(static_cast<std::size_t>(place), "-");
  return text;
}

}  // namespace codec
