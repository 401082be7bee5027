/*
 * Turns truth values, whole numbers, floats and texts into the bytes of a command and back, most
 * significant byte first. Each reader sets size to the number of bytes it used, so the caller can
 * move its offset on. Every read is checked against the end of the command and throws if it would
 * pass it.
 */
#include "net/link/ZVBitConverter.h"

#include <bit>

namespace ZVChat {

DESCRIBE(ZVBitConverter) {}

namespace {

std::string written(std::uint32_t value, int count) {
  std::string bytes(count, '\0');
  // Bytes above count are cut off: -2 as an Int16 arrives as FFFFFFFE and leaves as FF FE. A count
  // over 4 would shift too far.
  for (int i = 0; i < count; ++i) bytes[i] = static_cast<char>(value >> 8 * (count - 1 - i));
  return bytes;
}

// All reading goes through here: offsets and counts come from outside.
std::string_view part(const std::string& bytes, int offset, int count) {
  // In 64 bits, so no offset can overflow it. With 10 bytes, offset 8 and count 4, 2 are left and
  // it throws.
  const auto left = static_cast<std::int64_t>(bytes.size()) - offset;
  if (offset < 0 || count < 0 || count > left) {
    throw std::out_of_range(
        fmt::format("a command ends at byte {}, but {} more bytes are expected from byte {} on",
                    bytes.size(), count, offset));
  }
  return std::string_view(bytes).substr(offset, count);
}

std::uint32_t read(const std::string& bytes, int offset, int count) {
  std::uint32_t value = 0;
  for (const char byte : part(bytes, offset, count)) {
    // Without the cast a signed char such as FF would fill the higher bits with ones.
    value = value << 8 | static_cast<unsigned char>(byte);
  }
  return value;
}

}  // namespace

std::string ZVBitConverter::serializeBool(bool value) const { return written(value, 1); }

std::string ZVBitConverter::serializeInt16(std::int16_t value) const { return written(value, 2); }

std::string ZVBitConverter::serializeInt32(int value) const { return written(value, 4); }

std::string ZVBitConverter::serializeFloat(float value) const {
  return written(std::bit_cast<std::uint32_t>(value), 4);
}

std::string ZVBitConverter::serializeString(const std::string& value) const {
  // The length is read back as a signed Int16, so 32768 would turn negative.
  if (value.size() > INT16_MAX) {
    throw std::length_error(fmt::format("a text of {} bytes fits no command: {} are the most",
                                        value.size(), INT16_MAX));
  }
  return serializeInt16(static_cast<std::int16_t>(value.size())) + value;
}

bool ZVBitConverter::deserializeBool(const std::string& bytes, int offset, int& size) const {
  size = 1;
  return read(bytes, offset, size) != 0;
}

std::int16_t ZVBitConverter::deserializeInt16(const std::string& bytes, int offset,
                                              int& size) const {
  size = 2;
  return static_cast<std::int16_t>(read(bytes, offset, size));
}

int ZVBitConverter::deserializeInt32(const std::string& bytes, int offset, int& size) const {
  size = 4;
  return static_cast<int>(read(bytes, offset, size));
}

float ZVBitConverter::deserializeFloat(const std::string& bytes, int offset, int& size) const {
  size = 4;
  return std::bit_cast<float>(read(bytes, offset, size));
}

std::string ZVBitConverter::deserializeString(const std::string& bytes, int offset,
                                              int& size) const {
  const int length = deserializeInt16(bytes, offset, size);
  const std::string_view utf8 = part(bytes, offset + size, length);
  // Counts the bytes received, not those returned, which may differ after the repair: 00 02 48 69
  // gives "Hi" and a size of 4.
  size += length;
  return text::fromCharacters(text::characters(utf8));  // broken bytes do not come in
}

}  // namespace ZVChat
