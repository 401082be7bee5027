/*
 * Holds the banned words and uses them to test or mask a text. ParseServerConf stores them in
 * lower case, and ContainsBanString and GetBanStringEx lower their input to match. CachedBanString
 * joins the words into a pattern, which CachedBanRegex compiles; both keep their result for later
 * calls.
 */
#include "config/shop/BanConfManager.h"

#include "ui/windows/QuvUIUtility.h"

namespace Conf {

DESCRIBE(BanConf) { FIELDS(id, ban_string); }

DESCRIBE(BanConfManager, Conf::AConf) {}

void BanConfManager::ParseServerConf(const std::string& bts) {
  // Results made while the list was empty rest on the two fallback words, so they are dropped and
  // built again on the next call.
  if (mBanCfgs.empty()) mCachedBanString.clear(), mCachedReg.reset();  // made too early
  mBanCfgs = ReadList<std::vector<BanConf>>(DecodeRows(bts));
  for (BanConf& word : mBanCfgs) word.ban_string = text::lower(word.ban_string);
  // An empty word is found in every text, so a single one would make ContainsBanString true for
  // any input.
  std::erase_if(mBanCfgs, [](const BanConf& word) { return word.ban_string.empty(); });
}

std::string BanConfManager::GetBanStringEx(const std::string& input, bool isRecursion) {
  const std::string lowered = text::lower(input);
  std::string masked = input;
  for (const BanConf& word : mBanCfgs) {
    masked = QuvUIUtility::Replace(masked, lowered, word.ban_string, isRecursion);
    // Without isRecursion the first word that changes the text ends the search; with it, every
    // word is applied to the result so far.
    if (!isRecursion && masked != input) break;
  }
  return masked;
}

bool BanConfManager::ContainsBanString(const std::string& input) {
  const std::string lowered = text::lower(input);
  return std::ranges::any_of(
      mBanCfgs, [&](const BanConf& word) { return lowered.find(word.ban_string) != lowered.npos; });
}

std::string BanConfManager::GetBanString(const std::string& input) {
  std::string masked = input;
  for (const BanConf& word : mBanCfgs) {
    // Counts characters, not bytes, so a word of three letters gets three asterisks even where a
    // letter takes several bytes.
    const std::string mask(text::characters(word.ban_string).size(), '*');
    masked = text::replace(masked, word.ban_string, mask);
  }
  return masked;
}

std::string BanConfManager::CachedBanString() {
  if (mCachedBanString.empty()) {
    std::vector<std::string> words;
    for (const BanConf& word : mBanCfgs) words.push_back(word.ban_string);
    // The fallback also keeps the joined string from staying empty, which would count as not yet
    // built.
    if (words.empty()) words = {"fuck", "fun"};
    mCachedBanString = text::join(words, "|");
  }
  return mCachedBanString;
}

const std::wregex& BanConfManager::CachedBanRegex() {
  if (!mCachedReg) {
    const std::u32string letters = text::characters(CachedBanString());
    // The locale comes before the pattern, because imbue discards a pattern already set. The regex
    // object exists before the guarded step, so a pattern that fails to compile is not tried again
    // on each call.
    mCachedReg.emplace().imbue(std::locale("C.UTF-8"));
    guarded("the pattern of banned words", [&] {  // it finds nothing when a word spoils it
      mCachedReg->assign(std::wstring(letters.begin(), letters.end()),
                         std::regex::ECMAScript | std::regex::icase);
    });
  }
  return *mCachedReg;
}

}  // namespace Conf
