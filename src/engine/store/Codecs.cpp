#include "engine/store/Codecs.h"

DESCRIBE_ENUM(CipherMode) { MEMBERS(CBC, ECB); }

DESCRIBE_ENUM(CipherPadding) { MEMBERS(None, PKCS7); }

namespace codec {

std::string compress(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string decompress(std::string_view /*stream*/, std::size_t /*limit*/) { NOT_BUILT(); }

std::string md5(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string md5Text(std::string_view /*bytes*/) { NOT_BUILT(); }

std::uint32_t crc32(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string hex(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string base64(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string fromBase64(std::string_view /*text*/) { NOT_BUILT(); }

std::string utf8(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string encryptAes(std::string_view /*bytes*/, std::string_view /*key*/,
                       std::string_view /*vector*/, CipherMode /*mode*/,
                       CipherPadding /*padding*/) {
  NOT_BUILT();
}

std::string decryptAes(std::string_view /*bytes*/, std::string_view /*key*/,
                       std::string_view /*vector*/, CipherMode /*mode*/,
                       CipherPadding /*padding*/) {
  NOT_BUILT();
}

std::string encryptDes(std::string_view /*bytes*/, std::string_view /*key*/,
                       std::string_view /*vector*/) {
  NOT_BUILT();
}

std::string decryptDes(std::string_view /*bytes*/, std::string_view /*key*/,
                       std::string_view /*vector*/) {
  NOT_BUILT();
}

bool isSigned(std::string_view /*bytes*/, std::string_view /*signature*/,
              std::string_view /*publicKey*/) {
  NOT_BUILT();
}

std::string randomBytes(int /*count*/) { NOT_BUILT(); }

std::string guid() { NOT_BUILT(); }

}  // namespace codec
