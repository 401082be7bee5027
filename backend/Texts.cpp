/*
 * Joins the keys of the localization table with the texts of each language, and looks them up for
 * messages to players. textTable builds the rows, knownTexts keeps them by key between calls, and
 * textFor and titleFor both end in textIn.
 */
#include "backend/Texts.h"

#include <filesystem>

#include "backend/TableRows.h"
#include "l10n/LangConf.h"

json textTable(const Server& server) {
  const std::string name = "tables/cnf_client_localization";
  json rows = tableRows(server.sample(name + ".json"));
  for (int language = 0; language < std::ssize(ConfigData::LanguageName); ++language) {
    const std::string code = ConfigData::LanguageName[language];
    const auto file = server.sampleText(name + "_" + code + ".txt");
    std::map<std::string, std::string> texts;
    for (const auto& row : Conf::ReadTextTable(file.value_or("")))
      texts[row->id] = row->Current(ConfigData::Language(language));
    for (json& row : rows) {
      // A missing or empty translation leaves the row without that language, so that textIn can
      // fall back to English.
      const auto text = texts.find(row["id"]);
      if (text != texts.end() && !text->second.empty()) row[code] = text->second;
    }
  }
  return rows;
}

// By their keys. Read anew when a file has changed: there are thousands.
static const std::map<std::string, json>& knownTexts(const Server& server) {
  using Time = std::filesystem::file_time_type;
  static std::map<std::string, json> known;
  static std::vector<Time> read;
  std::vector<Time> written;
  const std::string name = server.game + "/tables/cnf_client_localization";
  const auto note = [&](const std::string& file) {
    std::error_code missing;
    // A missing file gives a fixed time instead of throwing, so one that appears later counts as a
    // change.
    written.push_back(std::filesystem::last_write_time(file, missing));
  };
  note(name + ".json");
  for (const std::string code : ConfigData::LanguageName) note(name + "_" + code + ".txt");
  if (written == read) return known;
  known.clear();
  for (const json& row : textTable(server)) known[row["id"]] = row;
  read = written;
  return known;
}

std::string textIn(const Server& server, const std::string& language, const std::string& key,
                   const json& words) {
  const auto& texts = knownTexts(server);
  const auto shown = [&](const std::string& said) {
    const auto row = texts.find(said);
    // First the language, then English, then the key itself.
    return row == texts.end() ? said : row->second.value(language, row->second.value("EN", said));
  };
  std::vector<text::Argument> arguments;
  for (const json& word : words)
    arguments.emplace_back(shown(word.is_string() ? word.get<std::string>() : word.dump()));
  // Without words the text is not formatted, and braces in it stay as they are.
  return arguments.empty() ? shown(key) : text::format(shown(key), arguments);
}

std::string textFor(const Server& server, const json& player, const std::string& key,
                    const json& words) {
  return textIn(server, player.value("lang", "EN"), key, words);
}

// Title 3 has the key Title_Name_3.
std::string titleFor(const Server& server, const json& player, int title) {
  return title == 0 ? "" : textFor(server, player, fmt::format("Title_Name_{}", title));
}
