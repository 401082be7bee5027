/*
 * Packs and unpacks bodies; unpack undoes the steps of pack in reverse order, which works because
 * mixing by XOR twice with the same key restores the bytes.
 */
#include "backend/BodyCodec.h"

#include "engine/store/Codecs.h"

namespace bodies {

namespace {

constexpr std::size_t digestLength = 32;  // as hexadecimal text

void mix(std::string& bytes, std::string_view key) {
  for (std::size_t i = 0; i < bytes.size(); ++i) bytes[i] ^= key[i % key.size()];
}

}  // namespace

std::string pack(std::string_view text) {
  std::string body = codec::compress(text);
  const std::string digest = codec::md5Text(body);
  // Where the digest goes, which must lie inside the stream.
  const auto place = static_cast<unsigned char>(codec::crc32(body) % std::min(body.size(), 256ul));
  // Mixed before the digest goes in, so that unpack can lift the digest out and use it as the key.
  mix(body, digest);
  body.insert(place, digest);
  const char last = static_cast<char>(place);
  mix(body, {&last, 1});
  // Both sides must agree on the middle: 51 bytes get theirs at index 26, and unpack halves the
  // resulting 52 to find it.
  body.insert((body.size() + 1) / 2, 1, last);
  return body;
}

std::string unpack(std::string_view body, std::size_t longest) {
  if (body.size() <= digestLength) throw CodecError("the body is too short");
  std::string stream(body);
  const char last = stream[stream.size() / 2];
  stream.erase(stream.size() / 2, 1);
  mix(stream, {&last, 1});
  const auto place = static_cast<unsigned char>(last);
  if (place + digestLength > stream.size()) throw CodecError("the body has no digest");
  const std::string digest = stream.substr(place, digestLength);
  stream.erase(place, digestLength);
  mix(stream, digest);
  return codec::decompress(stream, longest);
}

}  // namespace bodies
