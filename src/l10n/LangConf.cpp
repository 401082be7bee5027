#include "l10n/LangConf.h"

namespace Conf {

DESCRIBE(LangConf) { FIELDS(id, BR, CN, EN, FR, GE, IT, KR, SP, RU, TR); }

std::string LangConf::Current(ConfigData::Language lang) const {
  const std::string* const columns[] = {&BR, &CN, &EN, &FR, &GE, &IT, &KR, &SP, &RU, &TR};
  return lang >= 0 && lang < static_cast<int>(std::size(columns)) ? *columns[lang] : "";
}

namespace {

void readLine(const std::vector<std::string>& titles, const std::string& line, LangConf& row) {
  const std::vector<std::string> cells = text::split(line, '\t');
  for (std::size_t i = 0; i < std::min(titles.size(), cells.size()); ++i) {
    const Field* column = typeOf<LangConf>().field(titles[i]);
    if (column) column->set(&row, text::replace(cells[i], "\\n", "\n"));
  }
  for (std::string* column :
       {&row.BR, &row.CN, &row.FR, &row.GE, &row.IT, &row.KR, &row.SP, &row.RU, &row.TR}) {
    if (column->empty()) *column = row.EN;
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
      std::erase(titles, "");
    } else {
      readLine(titles, line, *rows.emplace_back(std::make_shared<LangConf>()));
    }
  }
  return rows;
}

}  // namespace Conf
