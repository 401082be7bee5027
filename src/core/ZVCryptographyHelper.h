/*
 * Declares the helper and its pair of key and token.
 */
#pragma once

namespace ZVTools {

// Declared early so that the alias AesDataCnf can name it before its definition.
struct ZVCryptographyHelper_AesDataCnf;

struct ZVCryptographyHelper {
  using AesDataCnf = ZVCryptographyHelper_AesDataCnf;
  DESCRIBED(ZVCryptographyHelper)
};

struct ZVCryptographyHelper_AesDataCnf {
  DESCRIBED(ZVCryptographyHelper_AesDataCnf)
};

}  // namespace ZVTools
