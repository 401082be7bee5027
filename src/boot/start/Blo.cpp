#include "boot/start/Blo.h"

#include "boot/start/GameDataLoader.h"
#include "config/assets/BloBundle.h"
#include "engine/store/Bundle.h"
#include "engine/store/Codecs.h"

namespace Blo {

DESCRIBE(Blo) {}

static std::string Bytes(const Array<unsigned char>& values) {
  return {values.begin(), values.end()};
}

// Each byte was combined with a number that runs on with the plain bytes before it.
static std::string Unscramble(std::string key) {
  const Ref<GameDataLoader> loader = GameDataLoader::Instance();
  unsigned char chain = static_cast<unsigned char>(loader->cipherStart);
  for (char& byte : key) {
    byte = static_cast<char>(chain ^ static_cast<unsigned char>(byte));
    chain = static_cast<unsigned char>(chain * loader->cipherFactor + byte);
  }
  return key;
}

std::string Blo::Get(Bundle* bundle) {
  const BloBundle* const data = bundle->load<BloBundle>("e");
  const BloPacker* const secrets = bundle->load<BloPacker>("f");
  if (!data || !secrets) throw std::runtime_error("the bundle holds no enciphered game data");
  const std::string plain =
      codec::decryptDes(Bytes(data->a), Unscramble(Bytes(secrets->b)), Bytes(secrets->a));
  bundle->unloadWithAssets();
  return plain;
}

}  // namespace Blo
