#include "backend/Texts.h"

#include "backend/TableRows.h"
#include "engine/store/Files.h"
#include "l10n/LangConf.h"

json textTable(const Server& server) {
  const std::string name = "tables/cnf_client_localization";
  json rows = tableRows(server.sample(name + ".json"));
  for (int language = 0; language < std::ssize(ConfigData::LanguageName); ++language) {
    const std::string code = ConfigData::LanguageName[language];
    const auto file = Files::read(server.game + "/" + name + "_" + code + ".txt");
    std::map<std::string, std::string> texts;
    for (const auto& row : Conf::ReadTextTable(file.value_or("")))
      texts[row->id] = row->Current(ConfigData::Language(language));
    for (json& row : rows) {
      const auto text = texts.find(row["id"]);
      if (text != texts.end() && !text->second.empty()) row[code] = text->second;
    }
  }
  return rows;
}

std::string textIn(const Server& server, const std::string& language, const std::string& key,
                   const json& words) {
  const json rows = textTable(server);
  const auto shown = [&](const std::string& said) {
    const auto row = std::ranges::find_if(rows, [&](const json& one) { return one["id"] == said; });
    return row == rows.end() ? said : row->value(language, row->value("EN", said));
  };
  std::vector<text::Argument> arguments;
  for (const json& word : words)
    arguments.emplace_back(shown(word.is_string() ? word.get<std::string>() : word.dump()));
  return arguments.empty() ? shown(key) : text::format(shown(key), arguments);
}
