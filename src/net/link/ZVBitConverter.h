// Values as they travel in commands: numbers with the highest byte first, texts behind their
// length.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVChat {

class ZVBitConverter : public Gof::Singleton<ZVBitConverter> {
 public:
  std::string serializeBool(bool value) const;
  std::string serializeInt16(std::int16_t value) const;
  std::string serializeInt32(int value) const;
  std::string serializeFloat(float value) const;
  std::string serializeString(const std::string& value) const;

  // `size` is the number of bytes that were read. What would reach beyond the end throws.
  bool deserializeBool(const std::string& bytes, int offset, int& size) const;
  std::int16_t deserializeInt16(const std::string& bytes, int offset, int& size) const;
  int deserializeInt32(const std::string& bytes, int offset, int& size) const;
  float deserializeFloat(const std::string& bytes, int offset, int& size) const;
  std::string deserializeString(const std::string& bytes, int offset, int& size) const;
  DESCRIBED(ZVBitConverter)
};

}  // namespace ZVChat
