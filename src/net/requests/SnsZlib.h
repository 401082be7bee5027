// The body codec of the backend: JSON text, compressed, then scrambled with its own digest and a
// random byte. Tables, replays and some local files have the same form. What cannot be read throws
// CodecError.
#pragma once

#include "core/patterns/Singleton.h"

class SnsZlib : public Gof::Singleton<SnsZlib> {
 public:
  std::string compressString(const std::string& text) const;
  std::string decompressBytes(const std::string& bytes) const;

  // Without the scramble.
  std::string CompressZlibBts(const std::string& text) const;
  std::string DecompressZlibBts(const std::string& bytes) const;      // as text
  std::string DecompressMemoryBytes(const std::string& bytes) const;  // as bytes

 private:
  static void xorBytes(std::string& bytes, const std::string& key);
  DESCRIBED(SnsZlib)
};
