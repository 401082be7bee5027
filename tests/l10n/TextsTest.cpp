/*
 * Checks how texts are looked up by key and language, both in the tables of LangConfManager and in
 * QUVLocalization::L. The lists of keys are expanded into one array, so a key added to them is
 * tested without further work. Tables and the chosen language belong to the whole process, so a
 * test loads or parses its table and sets its language before it reads. Small tables written in
 * the tests cover odd lines, and the last tests cover which language really takes effect.
 */
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "strings/L.h"
#include "tests/engine/store/Logged.h"

namespace {

using Conf::LangConfManager;
using Conf::LangMappingKeys;

// Holds the function and not its result, so the text is looked up in the language set at the time
// of the call.
struct Key {
  const char* name;
  std::string (*text)();
};
const Key allKeys[] = {
#define TEXT_KEY(key) {#key, &LangMappingKeys::key},
#include "l10n/TextKeys.inc"
#undef TEXT_KEY
#define BUILT_IN_KEY(key) {#key, &QUVLocalization::L::key},
#include "strings/BuiltInKeys.inc"
#undef BUILT_IN_KEY
};

TEST(Texts, EveryKeyHasAnEnglishText) {
  LangConfManager::Instance()->LoadBuiltInAssets();
  LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  for (const Key& key : allKeys) {
    EXPECT_NE(key.text(), "") << key.name;
    EXPECT_NE(key.text(), key.name);
  }
}

TEST(Texts, AreEnglishWhereALanguageHasNone) {
  LangConfManager* texts = LangConfManager::Instance();
  texts->LoadBuiltInAssets();
  // French falls back to English here, while Korean has a text of its own and must not.
  EXPECT_EQ(texts->GetString("DC_YES", LANGUAGE_FRANCE), "Yes");
  EXPECT_NE(texts->GetString("DC_YES", LANGUAGE_KOREA), "Yes");
}

TEST(Texts, ReadLinesOfAnyLength) {
  LangConfManager* texts = LangConfManager::Instance();
  // The first line names the columns, and XX is no language. Line ends of both kinds, an empty
  // line, rows that stop early and a row without a key are all accepted. Of the two rows for DC_OK
  // the first counts.
  texts->ParseBuiltInStrings(
      "id\tEN\tXX\tCN\r\n\r\nDC_OK\tOK\t?\t好\nDC_NO\tNo\nDC_YES\t\t?\t是\nDC_OK\tlater\n"
      "LINES\tone\\ntwo\n\ta remark\n");
  EXPECT_EQ(texts->GetString("DC_OK", LANGUAGE_ENGLISH), "OK");
  EXPECT_EQ(texts->GetString("DC_OK", LANGUAGE_CHINA), "好");
  EXPECT_EQ(texts->GetString("DC_NO", LANGUAGE_CHINA), "");
  EXPECT_EQ(texts->GetString("DC_YES", LANGUAGE_ENGLISH), "");
  // The table holds a backslash and an "n", which become a real line break.
  EXPECT_EQ(texts->GetString("LINES", LANGUAGE_ENGLISH), "one\ntwo");
  EXPECT_EQ(texts->GetString("XX", LANGUAGE_ENGLISH), "");
  EXPECT_EQ(texts->GetString("", LANGUAGE_ENGLISH), "");
}

TEST(Texts, NamesMadeUpWhileTheProgramRuns) {
  LangConfManager::Instance()->ParseBuiltInStrings("id\tEN\nBN_HUT\tHut\n");
  LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
  EXPECT_EQ(LangMappingKeys::GetString("BN_HUT"), "Hut");
  // The prefix is cut off and the rest comes back as it is, although BN_HUT has a text.
  EXPECT_EQ(LangMappingKeys::GetString("NotTranslate_BN_HUT"), "BN_HUT");
  EXPECT_EQ(LangMappingKeys::GetString("BN_NONE"), "");
  // The Ex variant gives the key back where the plain one gives an empty text.
  EXPECT_EQ(LangMappingKeys::GetStringEx("BN_NONE"), "BN_NONE");
}

TEST(Texts, ALanguageWithoutTableLeavesTheBuiltInTexts) {
  const Provoked errors({"Cannot get field"});
  ZVTools::ZVGdb::IsDebug(true);
  using QUVLocalization::L;
  // Chinese comes first, so that texts left over from it can be told from the English ones.
  // Choosing French then changes the language but not the texts.
  L::SetLanguage("CN", false);
  const std::string chinese = L::ITEM_InvalidEmail();
  EXPECT_NE(chinese, "Invalid Email!");
  L::SetLanguage("FR", false);
  EXPECT_EQ(L::Language(), "FR");
  EXPECT_EQ(L::ITEM_InvalidEmail(), chinese);
  ZVTools::ZVGdb::IsDebug(false);
  L::SetLanguage("EN", false);
  EXPECT_EQ(L::VIP_SpecialItems(), " ");
  EXPECT_EQ(L::ITEM_InvalidEmail(), "Invalid Email!");
  EXPECT_FALSE(L::GetString("sSelectedLanguage"));
}

TEST(Texts, SomeSitesAllowOnlyChinese) {
  using QUVLocalization::L;
  AssetsHelper::Instance()->SvConfig()->platformCf.site_id = PlatformConfig::SITE_ID::IOS_Pay;
  // Wanted language, whether it is forced, and the language that results: on this site Korean
  // turns into Chinese unless it is forced, and Turkish stays.
  const std::tuple<const char*, bool, const char*> cases[] = {
      {"KR", false, "CN"}, {"TR", false, "TR"}, {"KR", true, "KR"}};
  for (const auto& [wanted, forced, language] : cases) {
    L::SetLanguage(wanted, forced);
    EXPECT_EQ(L::Language(), language);
  }
}

}  // namespace
