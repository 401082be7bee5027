/*
 * Defines SnsZlib's string-to-string compression and decompression methods, plus one in-place byte
 * operation.
 */
#include "net/SnsZlib.h"

DESCRIBE(SnsZlib) {}

std::string SnsZlib::compressString(const std::string& /*text*/) const { NOT_BUILT(); }

// A std::string can hold zero bytes, so binary input must be built with an explicit length and not
// from a C string.
std::string SnsZlib::decompressBytes(const std::string& /*bytes*/) const { NOT_BUILT(); }

std::string SnsZlib::CompressZlibBts(const std::string& /*text*/) const { NOT_BUILT(); }

std::string SnsZlib::DecompressZlibBts(const std::string& /*bytes*/) const { NOT_BUILT(); }

std::string SnsZlib::DecompressMemoryBytes(const std::string& /*bytes*/) const { NOT_BUILT(); }

// Takes a non-const reference and returns nothing, so the caller's string is the output and a
// temporary can't be passed.
void SnsZlib::xorBytes(std::string& /*bytes*/, const std::string& /*key*/) { NOT_BUILT(); }
