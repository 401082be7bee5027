/*
 * Turns tab-separated text into rows of texts by key, and builds the program's own table from such
 * files. The title line decides which field a cell goes to, by the names given to DESCRIBE.
 * BuiltInTexts reads the English file, copies English into the other languages and then lays each
 * language's file over the copies; this order is what makes a gap show English. The finished table
 * stays in builtIn for later calls.
 */
#include "l10n/LangConf.h"

#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"

namespace Conf {

DESCRIBE(LangConf) { FIELDS(id, BR, CN, EN, FR, GE, IT, KR, SP, RU, TR); }

std::string LangConf::Current(ConfigData::Language lang) const {
  // The order must match the values of ConfigData::Language, which index this array:
  // LANGUAGE_KOREA is 6 and picks KR.
  const std::string* const columns[] = {&BR, &CN, &EN, &FR, &GE, &IT, &KR, &SP, &RU, &TR};
  return lang >= 0 && lang < static_cast<int>(std::size(columns)) ? *columns[lang] : "";
}

namespace {

void readLine(const std::vector<std::string>& titles, const std::string& line, LangConf& row) {
  const std::vector<std::string> cells = text::split(line, '\t');
  // A short line leaves its last columns empty, and cells beyond the titles are dropped. A title
  // that names no field is passed over.
  for (std::size_t i = 0; i < std::min(titles.size(), cells.size()); ++i) {
    const Field* column = typeOf<LangConf>().field(titles[i]);
    if (column) column->set(&row, text::replace(cells[i], "\\n", "\n"));
  }
}

}  // namespace

std::vector<std::shared_ptr<LangConf>> ReadTextTable(const std::string& srcTxt) {
  std::vector<std::shared_ptr<LangConf>> rows;
  std::vector<std::string> titles;
  for (const std::string& line : text::split(text::replace(srcTxt, "\r", ""), '\n')) {
    if (line.empty()) continue;
    if (titles.empty()) {
      titles = text::split(line, '\t');
      // Empty titles belong only at the end of the line, where dropping them keeps each title
      // above its own cells.
      std::erase(titles, "");
    } else {
      readLine(titles, line, *rows.emplace_back(std::make_shared<LangConf>()));
    }
  }
  return rows;
}

namespace {

using Texts = std::vector<std::shared_ptr<LangConf>>;
Static<Texts> builtIn;

void addTranslations(const Texts& rows, const char* code, const std::string& srcTxt) {
  std::unordered_map<std::string_view, LangConf*> byKey;
  // The map's keys are views into the rows' ids, so the ids must stay unchanged while it is in
  // use. Of two rows with the same id, the first gets the translation.
  for (const std::shared_ptr<LangConf>& row : rows) byKey.try_emplace(row->id, row.get());
  const Field& column = *typeOf<LangConf>().field(code);
  for (const std::shared_ptr<LangConf>& translated : ReadTextTable(srcTxt)) {
    const auto row = byKey.find(translated->id);
    const auto& text = *static_cast<const std::string*>(column.in(translated.get()));
    // An empty translation keeps the English copy, and a key that the English file lacks is
    // ignored.
    if (row != byKey.end() && !text.empty())
      *static_cast<std::string*>(column.in(row->second)) = text;
  }
}

}  // namespace

const Texts& BuiltInTexts() {
  // A failed load leaves the table empty, so the next call tries again.
  if (!builtIn->empty()) return *builtIn;
  const std::string name = "BuiltInStrings";
  const TextAsset* const english = Resources::load<TextAsset>(name);
  if (!english) {
    Log::error("The texts of the program are missing ({})", name);
    return *builtIn;
  }
  *builtIn = ReadTextTable(english->text());
  for (const std::shared_ptr<LangConf>& row : *builtIn) {
    for (std::string* column : {&row->BR, &row->CN, &row->FR, &row->GE, &row->IT, &row->KR,
                                &row->SP, &row->RU, &row->TR}) {
      *column = row->EN;
    }
  }
  for (const char* code : ConfigData::LanguageName) {
    const TextAsset* const file = Resources::load<TextAsset>(name + "_" + code);
    if (file) addTranslations(*builtIn, code, file->text());
  }
  return *builtIn;
}

}  // namespace Conf
