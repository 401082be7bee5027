/*
 * Packs text for the backend and unpacks what comes back. Packing compresses, mixes the stream
 * with its digest, hides the digest inside and mixes it all with one random byte; unpacking undoes
 * these steps in reverse order. Both sides must agree on the settings for digest and insert rate,
 * or the places do not match.
 */
#include "net/requests/SnsZlib.h"

#include "engine/store/Codecs.h"
#include "net/requests/ZVSnsConfig.h"

DESCRIBE(SnsZlib) {}

namespace {

// Far above the largest table; a small stream can hold gigabytes.
constexpr std::size_t longestText = std::size_t{64} << 20;

std::string digestOf(const std::string& bytes) {
  return ZVSnsConfig::Instance()->useHash ? codec::md5(bytes) : codec::md5Text(bytes);
}

std::size_t digestLength() { return ZVSnsConfig::Instance()->useHash ? 16 : 32; }

// Where the random byte stands in a scrambled body of that length.
std::size_t randomPlace(std::size_t length) {
  // The lower bound of 2 rules out a division by zero and keeps the place within the first half.
  return length / static_cast<std::size_t>(std::max(2, ZVSnsConfig::Instance()->insertRate));
}

}  // namespace

std::string SnsZlib::compressString(const std::string& text) const {
  std::string bytes = codec::compress(text);
  if (!ZVSnsConfig::Instance()->useMD5) return bytes;
  const std::string digest = digestOf(bytes);
  // One byte tells where the digest lies, and is the last key of all others.
  const auto random = static_cast<unsigned char>(Random::below(0, static_cast<int>(bytes.size())));
  xorBytes(bytes, digest);
  bytes.insert(random, digest);
  xorBytes(bytes, std::string(1, static_cast<char>(random)));
  // The length counts the byte about to be inserted, because the reader only knows the final
  // length. With rate 2, a stream of 100 bytes and a digest of 16 make 116, so the byte goes to
  // 117 / 2 = 58, where decompressBytes finds it.
  bytes.insert(randomPlace(bytes.size() + 1), 1, static_cast<char>(random));
  return bytes;
}

std::string SnsZlib::decompressBytes(const std::string& bytes) const {
  if (!ZVSnsConfig::Instance()->useMD5) return DecompressZlibBts(bytes);
  if (bytes.size() <= digestLength()) throw CodecError("the body is too short");
  std::string stream = bytes;
  const std::size_t place = randomPlace(bytes.size());
  const auto random = static_cast<unsigned char>(stream[place]);
  stream.erase(place, 1);
  // The offset comes from the body itself, so it is checked before a whole digest is cut out
  // there.
  if (random + digestLength() > stream.size()) throw CodecError("the body has no digest");
  xorBytes(stream, std::string(1, static_cast<char>(random)));
  const std::string digest = stream.substr(random, digestLength());
  stream.erase(random, digestLength());
  xorBytes(stream, digest);
  return DecompressZlibBts(stream);
}

std::string SnsZlib::CompressZlibBts(const std::string& text) const {
  return codec::compress(text);
}

std::string SnsZlib::DecompressZlibBts(const std::string& bytes) const {
  return codec::utf8(DecompressMemoryBytes(bytes));
}

std::string SnsZlib::DecompressMemoryBytes(const std::string& bytes) const {
  return codec::decompress(bytes, longestText);
}

// Applying the same key twice restores the bytes. The key is repeated to a multiple of 8, so that
// whole words can be mixed: one byte becomes 8, while 16 or 32 stay as they are.
void SnsZlib::xorBytes(std::string& bytes, const std::string& key) {
  std::string keys = key;
  while (keys.size() % 8 != 0) keys += key;
  std::size_t at = 0, place = 0;
  for (; at + 8 <= bytes.size(); at += 8) {
    std::uint64_t eight = 0, mask = 0;
    std::memcpy(&eight, &bytes[at], 8);
    std::memcpy(&mask, &keys[place], 8);
    eight ^= mask;
    std::memcpy(&bytes[at], &eight, 8);
    if ((place += 8) == keys.size()) place = 0;
  }
  // At most 7 bytes are left, and at least 8 key bytes follow place, so the key needs no wrap
  // here.
  for (; at < bytes.size(); ++at) bytes[at] ^= keys[place++];
}
