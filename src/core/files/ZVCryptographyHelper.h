// Enciphers and deciphers the order data of the store with AES. The login brings the key, each
// order its own vector. Cipher texts and vectors are Base64.
#pragma once

#include "core/patterns/Singleton.h"
#include "engine/store/Codecs.h"

namespace ZVTools {

struct ZVCryptographyHelper_AesDataCnf {
  std::string key, token;
  DESCRIBED(ZVCryptographyHelper_AesDataCnf)
};

class ZVCryptographyHelper : public Gof::Singleton<ZVCryptographyHelper> {
 public:
  using AesDataCnf = ZVCryptographyHelper_AesDataCnf;

  void SetAesKey(const std::string& key) { mKey = key; }  // of 16, 24 or 32 bytes
  void SetAesToken(const std::string& token) { mToken = token; }
  void SetAesMode(CipherMode mode) { mMode = mode; }
  void SetAesPadding(CipherPadding padding) { mPadding = padding; }

  // Empty when that fails. A key or vector of a wrong length throws.
  std::string EncCryptography(const std::string& str) const;
  std::string EncCryptography(const std::string& key, const std::string& token,
                              const std::string& str) const;
  // The reason when that fails, and `failed` says so.
  std::string DecCryptography(const std::string& str, bool* failed = nullptr) const;
  std::string DecCryptography(const std::string& key, const std::string& token,
                              const std::string& str, bool* failed = nullptr) const;

 private:
  std::string mKey, mToken;
  CipherMode mMode = CipherMode::CBC;
  CipherPadding mPadding = CipherPadding::PKCS7;
  DESCRIBED(ZVCryptographyHelper)
};

}  // namespace ZVTools
