// Commands of the game server as they stand on the wire: their length in all (32 bits), their id
// (16 bits), and the fields one after the other. Numbers have the highest byte first; a text stands
// behind its length in bytes (16 bits).
#pragma once

class Frame {
 public:
  explicit Frame(int id) { small(id); }

  Frame& small(int value);   // 16 bits
  Frame& number(int value);  // 32 bits
  Frame& text(std::string_view value);
  // A list of records, each of which is the fields of a Frame. Their sizes stand before them where
  // the game expects that.
  Frame& list(const std::vector<Frame>& records, bool sizes);

  Frame& raw(std::string_view fields);

  int id() const;
  std::string_view fields() const { return std::string_view(bytes_).substr(2); }
  std::string whole() const;

 private:
  std::string bytes_;
};

bool isUtf8(std::string_view bytes);

// Of what games send. Throws where a field is missing, and where a text is too long or no UTF-8.
class FrameReader {
 public:
  explicit FrameReader(std::string_view bytes) : left_(bytes) {}

  int small();
  int number();
  std::string text();
  std::string_view bytes(int count);
  bool atEnd() const { return left_.empty(); }

 private:
  std::string_view left_;
};
