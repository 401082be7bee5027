/*
 * Builds a table from file name to SHA-256 out of a signed list, and lets a file through only when
 * its bytes match the entry. The constructors check the signature before they read an entry, so a
 * rejected list leaves the table empty and holds then refuses whatever it is asked.
 */
#include "scripting/SignedScripts.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"

namespace SkrelFramework {

DESCRIBE(ScriptKeys, DataAsset) { FIELDS(publicKey, scrambleKey); }

const ScriptKeys& ScriptKeys::get() {
  // Stands in when the keys cannot be loaded; its empty public key makes isSigned refuse.
  static const ScriptKeys none;
  const auto* const keys = Resources::load<ScriptKeys>("ScriptKeys");
  return keys ? *keys : none;
}

bool ScriptKeys::isSigned(std::string_view text, const std::string& signature,
                          const std::string& name) {
  const std::string& key = get().publicKey;
  if (key.empty()) {
    Log::error("{} is not used: data/ScriptKeys.json holds no public key to check it with", name);
    return false;
  }
  bool sound = false;
  try {
    sound = codec::isSigned(text, codec::fromBase64(signature), key);
  } catch (const CodecError&) {  // no signature at all
  }
  if (!sound) Log::error("{} is not used: it is not signed by the makers of the game", name);
  return sound;
}

// The folder is passed on as a copy, since the second argument reads it too.
SignedScripts::SignedScripts(std::string folder)
    : SignedScripts(folder, Files::read(folder + "/" + listName).value_or("")) {}

SignedScripts::SignedScripts(std::string folder, const std::string& list)
    : folder_(std::move(folder)) {
  if (folder_.ends_with('/')) folder_.pop_back();
  const std::size_t signatureEnd = list.find('\n');
  if (list.empty()) return;
  // Without a line break the whole text counts as signature, and no lines are left to list.
  const std::string_view files =
      signatureEnd == std::string::npos ? "" : std::string_view(list).substr(signatureEnd + 1);
  if (!ScriptKeys::isSigned(files, list.substr(0, signatureEnd), folder_ + "/" + listName)) return;
  for (const std::string& line : text::split(files, '\n')) {
    const std::size_t gap = line.find("  ");
    // For "ab12  ui/Main.lua" the gap is at 4, so the digest is "ab12" and the name starts at 6. A
    // repeated name keeps its last digest.
    if (gap != std::string::npos) digests_[line.substr(gap + 2)] = line.substr(0, gap);
  }
}

bool SignedScripts::holds(const std::string& name, std::string_view bytes) const {
  const std::string* const digest = digests_.find(name);
  if (digest && *digest == codec::hex(codec::sha256(bytes))) return true;
  Log::error("{}/{} is not used: {} {}", folder_, name, listName,
             digest ? "lists it with another content" : "does not list it");
  return false;
}

std::optional<std::string> SignedScripts::read(const std::string& name) const {
  std::optional<std::string> bytes = Files::read(Files::inside(folder_, name));
  if (bytes && !holds(name, *bytes)) bytes.reset();
  return bytes;
}

}  // namespace SkrelFramework
