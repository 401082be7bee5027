/*
 * Keeps the built-in texts in one table per language and points to the table in use. SetLanguage
 * changes that pointer and then updates the labels, while GetString reads through it. The list of
 * keys comes from the same include file as the accessors of L, so the two cannot drift apart.
 */
#include "strings/L.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"
#include "engine/widgets/Translation.h"
#include "l10n/LangConf.h"
#include "ui/texts_and_pictures/UILabelEx.h"

namespace QUVLocalization {

DESCRIBE(TextTable) { FIELDS(texts); }

DESCRIBE(CN) {}
DESCRIBE(KR) {}
DESCRIBE(RU) {}
DESCRIBE(TR) {}

namespace {

// The texts of one language, read when they are first asked for.
const TextTable& tableOf(ConfigData_Language language) {
  // The live state keeps a pointer to one of these tables, so an entry must not move or be removed
  // once it is handed out.
  static Static<Dictionary<int, TextTable>> tables;
  TextTable& table = (*tables)[language];
  // An empty table counts as not yet read.
  if (!table.texts.empty()) return table;
  for (const std::shared_ptr<Conf::LangConf>& row : Conf::BuiltInTexts())
    table.texts.add(row->id, row->Current(language));
  return table;
}

// None for a language that nobody has translated the texts into.
const TextTable* tableOf(const std::string& code) {
  const auto& codes = ConfigData::LanguageName;
  const auto language = std::ranges::find(codes, code);
  if (language == codes.end()) return nullptr;
  // A language other than English needs its asset: "KR" is accepted only if "BuiltInStrings_KR"
  // loads.
  if (code != "EN" && !Resources::load<TextAsset>("BuiltInStrings_" + code)) return nullptr;
  // The position in LanguageName is used as the enum value, so both must keep the same order.
  return &tableOf(ConfigData_Language(language - codes.begin()));
}

struct Live {
  std::string language = "EN";
  const TextTable* texts = &tableOf(LANGUAGE_ENGLISH);
};
Static<Live> live;

// Labels show English until somebody has chosen a language.
const bool offered = [] {
  Translation::standard([](const std::string& key) {
    const std::string* const text = tableOf(LANGUAGE_ENGLISH).texts.find(key);
    return text ? *text : "";
  });
  return true;
}();

constexpr const char* keys[] = {
#define BUILT_IN_KEY(key) #key,
#include "strings/BuiltInKeys.inc"
#undef BUILT_IN_KEY
};

// The file of texts has more rows, which only labels and the newer table read.
bool isKey(const std::string& name) {
  // The views point at string literals, which last as long as the program.
  static const std::set<std::string_view> all(std::begin(keys), std::end(keys));
  return all.contains(name);
}

void logMissing(const std::string& language) {
  for (const char* const key : keys) {
    ZVTools::ZVGdb::E(fmt::format("Cannot get field '{}' for language {}", key, language));
  }
}

}  // namespace

const TextTable& CN::Table() { return tableOf(LANGUAGE_CHINA); }
const TextTable& KR::Table() { return tableOf(LANGUAGE_KOREA); }
const TextTable& RU::Table() { return tableOf(LANGUAGE_RUSSIA); }
const TextTable& TR::Table() { return tableOf(LANGUAGE_TR); }

DESCRIBE(L) {}

void L::SetLanguage(const std::string& name, bool bForce) {
  // Forcing also passes by the rule of the site, so the name is then taken as given.
  const std::string code = bForce ? name : FixedSelectedLanguage(name);
  if (!bForce && code == live->language) return;
  if (const TextTable* texts = tableOf(code)) {
    live->texts = texts;
  } else {
    logMissing(code);  // the former texts stay
  }
  // Changes even if no table was found, so Language() can name a language whose texts are not in
  // use.
  live->language = code;
  for (UILabelEx* label : Scene::all<UILabelEx>()) label->UpdateLanguage();
}

std::string L::Language() { return live->language; }

std::optional<std::string> L::GetString(const std::string& agent) {
  return GetString(agent, *live->texts);
}

std::optional<std::string> L::GetString(const std::string& agent, const TextTable& langTp) {
  // A row that is in the table but not among the keys counts as missing here.
  if (const std::string* text = isKey(agent) ? langTp.texts.find(agent) : nullptr) return *text;
  ZVTools::ZVGdb::W("GetString(" + agent + ") failed");
  return std::nullopt;
}

std::optional<std::string> L::GetStringCN(const std::string& agent) {
  return GetString(agent, CN::Table());
}

std::string L::FixedSelectedLanguage(const std::string& lang) {
  using SITE_ID = PlatformConfig::SITE_ID;
  const SITE_ID site = ServerConfig::SiteID();
  if (site != SITE_ID::IOS_Pay && site != SITE_ID::IOS_Ostaro) return lang;
  // On these two sites "CN" and "TR" pass, and any other code, such as "EN", becomes "CN".
  return lang == "CN" || lang == "TR" ? lang : "CN";
}

}  // namespace QUVLocalization
