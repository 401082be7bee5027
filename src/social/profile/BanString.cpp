/*
 * Loads two lists of banned texts on first use and applies them to a string, either putting stars
 * over a match or cutting it out.
 */
#include "social/profile/BanString.h"

#include "boot/start/GameDataLoader.h"
#include "core/logs/ZVGdb.h"

DESCRIBE(BanString, DataAsset) {
  FIELDS(banString, banChars);
  FUNCTIONS(Instance, HasCharacter, removeCharacter, getBanString);
}

DESCRIBE(BanStringOrder, DataAsset) {
  FIELDS(banString);
  FUNCTIONS(Instance, getBanString);
}

namespace {

// Without the asset nothing is banned.
template <class T>
Ref<T> loaded(const std::string& name) {
  // There is one static per T, so name matters only on a load. The empty asset put in after a
  // failed load is kept as well, and no new load is tried while it stands.
  static Static<Ref<T>> asset;
  if (!*asset) *asset = GameDataLoader::Load<T>(name);
  if (!*asset) *asset = Asset::own(std::make_unique<T>());
  return *asset;
}

std::string masked(std::string text, const std::vector<std::string>& words) {
  for (const std::string& word : words) {
    // A word of three characters becomes three stars, counted by text::characters and not by the
    // bytes of the string. An empty word has nothing to match and is passed over.
    if (!word.empty())
      text = text::replace(text, word, std::string(text::characters(word).size(), '*'));
  }
  return text;
}

}  // namespace

Ref<BanString> BanString::Instance() { return loaded<BanString>("BanString"); }

bool BanString::HasCharacter(const std::string& inC) const {
  return std::ranges::none_of(
      banChars, [&](const std::string& banned) { return banned.find(inC) != std::string::npos; });
}

std::string BanString::removeCharacter(const std::string& input) const {
  ZVTools::ZVGdb::L(fmt::format("++++++++++{}", banChars.size()));
  std::string left = input;
  for (const std::string& banned : banChars) {
    if (!banned.empty()) left = text::replace(left, banned, "");
  }
  return left;
}

std::string BanString::getBanString(const std::string& input) const {
  return masked(input, banString);
}

Ref<BanStringOrder> BanStringOrder::Instance() { return loaded<BanStringOrder>("BanStringOrder"); }

std::string BanStringOrder::getBanString(const std::string& input) const {
  return masked(input, banString);
}
