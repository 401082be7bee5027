/*
 * Pairs a serialize method with a deserialize method for each of five types: bool, 16-bit and
 * 32-bit integers, float and string. One side takes a value and returns a std::string; the other
 * takes such a string with an offset and returns the value. Each body is NOT_BUILT() alone.
 */
#include "net/ZVBitConverter.h"

namespace ZVChat {

DESCRIBE(ZVBitConverter) {}

// There is no return statement here, so this relies on NOT_BUILT() not coming back to the end of
// the function.
std::string ZVBitConverter::serializeBool(bool /*value*/) const { NOT_BUILT(); }

std::string ZVBitConverter::serializeInt16(std::int16_t /*value*/) const { NOT_BUILT(); }

std::string ZVBitConverter::serializeInt32(int /*value*/) const { NOT_BUILT(); }

std::string ZVBitConverter::serializeFloat(float /*value*/) const { NOT_BUILT(); }

std::string ZVBitConverter::serializeString(const std::string& /*value*/) const { NOT_BUILT(); }

// size is a non-const reference, so callers must pass an int variable of their own.
bool ZVBitConverter::deserializeBool(const std::string& /*bytes*/, int /*offset*/,
                                     int& /*size*/) const {
  NOT_BUILT();
}

std::int16_t ZVBitConverter::deserializeInt16(const std::string& /*bytes*/, int /*offset*/,
                                              int& /*size*/) const {
  NOT_BUILT();
}

int ZVBitConverter::deserializeInt32(const std::string& /*bytes*/, int /*offset*/,
                                     int& /*size*/) const {
  NOT_BUILT();
}

float ZVBitConverter::deserializeFloat(const std::string& /*bytes*/, int /*offset*/,
                                       int& /*size*/) const {
  NOT_BUILT();
}

std::string ZVBitConverter::deserializeString(const std::string& /*bytes*/, int /*offset*/,
                                              int& /*size*/) const {
  NOT_BUILT();
}

}  // namespace ZVChat
