/*
 * Builds and reads the bytes of commands. The setters of Frame append and return the frame, so
 * calls chain in wire order; FrameReader takes fields off the front in that same order and throws
 * when too few bytes are left.
 */
#include "backend/Frames.h"

// Highest byte first: 258 in two bytes becomes 01 02.
static void append(std::string& bytes, int value, int count) {
  while (count-- > 0) bytes += static_cast<char>(value >> 8 * count);
}

Frame& Frame::small(int value) {
  append(bytes_, value, 2);
  return *this;
}

Frame& Frame::number(int value) {
  append(bytes_, value, 4);
  return *this;
}

Frame& Frame::text(std::string_view value) {
  // The length must fit a signed 16-bit field, as FrameReader reads it back.
  if (value.size() > INT16_MAX) throw std::length_error("the text is too long for a command");
  small(static_cast<int>(value.size()));
  bytes_ += value;
  return *this;
}

Frame& Frame::list(const std::vector<Frame>& records, bool sizes) {
  small(static_cast<int>(records.size()));
  for (const Frame& record : records) {
    if (sizes) number(static_cast<int>(record.fields().size()));
    bytes_ += record.fields();
  }
  return *this;
}

Frame& Frame::raw(std::string_view fields) {
  bytes_ += fields;
  return *this;
}

int Frame::id() const { return FrameReader(bytes_).small(); }

std::string Frame::whole() const {
  std::string all;
  // The length counts its own four bytes: a command with only an id says 6.
  append(all, static_cast<int>(bytes_.size()) + 4, 4);
  return all + bytes_;
}

bool isUtf8(std::string_view bytes) {
  return text::fromCharacters(text::characters(bytes)) == bytes;  // others have become U+FFFD
}

std::string_view FrameReader::bytes(int count) {
  // A negative length from the wire ends here, too.
  if (count < 0 || static_cast<std::size_t>(count) > left_.size()) {
    throw std::out_of_range("a command ends too early");
  }
  const std::string_view taken = left_.substr(0, count);
  left_.remove_prefix(count);
  return taken;
}

int FrameReader::small() {
  const std::string_view taken = bytes(2);
  return static_cast<std::int16_t>(static_cast<unsigned char>(taken[0]) << 8 |
                                   static_cast<unsigned char>(taken[1]));
}

int FrameReader::number() {
  const auto high = static_cast<std::uint32_t>(small());
  // The low half must lose its sign before the OR: 00 00 FF FF would otherwise give -1 instead of
  // 65535.
  return static_cast<int>(high << 16 | static_cast<std::uint16_t>(small()));
}

std::string FrameReader::text() {
  constexpr int longest = 4000;  // nobody types as much
  const int length = small();
  if (length > longest) throw std::out_of_range("a text is too long");
  const std::string_view taken = bytes(length);
  if (!isUtf8(taken)) throw std::invalid_argument("a text is no UTF-8");
  return std::string(taken);
}
