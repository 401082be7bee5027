// A row of a text table: one key and its text in each language.
#pragma once

#include "l10n/ConfigData.h"

namespace Conf {

struct LangConf {
  std::string id;
  std::string BR, CN, EN, FR, GE, IT, KR, SP, RU, TR;  // in the order of ConfigData::Language

  std::string Current(ConfigData::Language lang) const;  // empty without a column for it
  DESCRIBED(LangConf)
};

// Reads a table of texts: cells between tabs below a line of titles ("id" and the languages'
// codes). "\n" is a line break.
std::vector<std::shared_ptr<LangConf>> ReadTextTable(const std::string& srcTxt);

// The texts that come with the program: BuiltInStrings.txt has the keys and English, and each other
// language a file of its own beside it, such as BuiltInStrings_KR.txt. A language without a
// translation shows English.
const std::vector<std::shared_ptr<LangConf>>& BuiltInTexts();

}  // namespace Conf
