#include "engine/store/SecretStore.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Json.h"

namespace {

std::string keyFile() { return Files::data() + "/secrets.key"; }
std::string textsFile() { return Files::data() + "/secrets.json"; }

// None, and a log line, when no key can be stored.
std::optional<std::string> ownKey() {
  const std::optional<std::string> stored = Files::readTwice(keyFile());
  if (stored && stored->size() == 32) return *stored;
  if (stored) Files::setAside(keyFile(), "it holds no key");
  const std::string made = codec::randomBytes(32);
  return Files::writeTwice(keyFile(), made) ? std::optional(made) : std::nullopt;
}

ValueMap texts() {
  const std::optional<std::string> stored = Files::readTwice(textsFile());
  if (!stored) return {};
  try {
    const Value read = json::read(*stored, textsFile());
    if (read.map()) return *read.map();
    throw JsonError("it holds no list of texts");
  } catch (const JsonError& error) {
    Files::setAside(textsFile(), error.what());
    Files::writeTwice(textsFile(), "{}\n");  // its copy says the same
    return {};
  }
}

}  // namespace

std::string SecretStore::read(const std::string& key) {
  const ValueMap all = texts();
  const Value* sealed = all.find(key);
  const std::optional<std::string> own = sealed ? ownKey() : std::nullopt;
  if (!own) return {};
  try {
    return codec::unseal(codec::fromBase64(sealed->text()), *own, key);
  } catch (const CodecError& error) {
    Log::error("the secret \"{}\" cannot be read: {}", key, error.what());
    return {};
  }
}

bool SecretStore::write(const std::string& key, const std::string& text) {
  const std::optional<std::string> own = ownKey();
  if (!own) return false;
  ValueMap all = texts();
  all[key] = codec::base64(codec::seal(text, *own, key));
  return Files::writeTwice(textsFile(), json::writeFile(all));
}

void SecretStore::remove(const std::string& key) {
  ValueMap all = texts();
  if (all.remove(key)) Files::writeTwice(textsFile(), json::writeFile(all));
}
