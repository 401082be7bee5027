// A row of a text table: one key and its text in each language.
#pragma once

#include "l10n/ConfigData.h"

namespace Conf {

// Marks the column of a language.
struct LOrderAttribute {
  ConfigData::Language Order = LANGUAGE_BRAZIL;
};

struct LangConf {
  std::string id;
  std::string BR, CN, EN, FR, GE, IT, KR, SP, RU, TR;

  std::string Current(ConfigData::Language lang) const;  // empty without a column for it
  DESCRIBED(LangConf)
};

// A language's column.
struct LangHelp {
  const Field* field = nullptr;
  LOrderAttribute attr;
};

// The downloaded table is a bare list; with these around it, it reads as a record.
struct UJsonLang {
  static constexpr const char* cLangPre = "{\"cnfs\":";
  static constexpr const char* cLangSuf = "}";

  std::vector<std::shared_ptr<LangConf>> cnfs;
  DESCRIBED(UJsonLang)
};

}  // namespace Conf
