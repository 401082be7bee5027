// Players read words: no key that has no text, no placeholder that nobody fills.
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "engine/widgets/Label.h"
#include "tests/assets/AllTemplates.h"
#include "tests/assets/Findings.h"
#include "tests/assets/Sources.h"

namespace texts_test {

// By key: those that come with the game, and those of the server's table.
std::map<std::string, std::string> englishTexts() {
  std::map<std::string, std::string> texts;
  for (const std::string& line :
       text::split(Files::read("assets/data/BuiltInStrings.txt").value(), '\n')) {
    const std::vector<std::string> cells = text::split(line, '\t');
    if (cells.size() > 1) texts[cells[0]] = cells[1];
  }
  const std::string table = "backend/data/tables/cnf_client_localization.json";
  const Value content = json::read(Files::read(table).value(), table);
  for (const Value& row : *content.map()->find("rows")->list())
    texts[row.map()->find("id")->text()] = row.map()->find("EN")->text();
  return texts;
}

TEST(Texts, EveryKeyThatCodeNamesHasOne) {
  const auto texts = englishTexts();
  Findings found;
  Sources::each(std::regex("(?:Keys|L)::GetString(?:Ex)?\\(\\s*\"([^\"]+)\"\\s*[,)]"),
                [&](const SourceFile& file, const std::string& key) {
                  const auto text = texts.find(key);
                  if (text == texts.end() || text->second.empty()) found.add(key, file.path);
                });
  // The rest of the key is known only while the game runs.
  Sources::each(std::regex("(?:Keys|L)::GetString(?:Ex)?\\(\\s*\"([^\"]+)\"\\s*\\+"),
                [&](const SourceFile& file, const std::string& start) {
                  const auto text = texts.lower_bound(start);
                  if (text == texts.end() || !text->first.starts_with(start))
                    found.add(start + "...", file.path);
                });
  const char* const optional = "told only where the server's table has a text";
  found.expectOnly({{"ITEM_Info_...", optional},
                    {"ITEM_PropHero", optional},
                    {"notication_mail_content_...", optional},
                    {"notication_mail_title_...", optional}});
}

// What code puts together from the ids of the tables.
TEST(Texts, WhatTheTablesOfferHasNameAndDescription) {
  const auto texts = englishTexts();
  Findings found;
  const auto look = [&](const std::string& table, const char* ids, const auto& keysOf) {
    const std::string file = "backend/data/tables/cnf_client_" + table + ".json";
    const std::string content = Files::read(file).value();
    const std::regex id(ids);
    for (std::sregex_iterator at(content.begin(), content.end(), id), end; at != end; ++at) {
      for (const std::string& key : keysOf((*at)[1]))
        if (!texts.contains(key)) found.add(key, file);
    }
  };
  using Keys = std::vector<std::string>;
  const auto introduced = [](const std::string& id) { return Keys{"INTRO_" + id}; };
  for (const char* table : {"attacks", "avatars", "decorations", "magics", "naturals", "noattacks"})
    look(table, "\"([ABDNT]M?ID_\\w+)\"", introduced);
  look("heros", "\"HID_(\\w+)\"", [](const std::string& id) { return Keys{"HM_" + id}; });
  look("heros", "\"skillID\": \"(\\w+)\"", [](const std::string& id) {
    return Keys{"HM_" + id, "HM_" + id + "Desc"};
  });
  const char* const hidden = "nobody can ask what it is";
  found.expectOnly(
      {{"INTRO_AID_Farmer", hidden}, {"INTRO_AID_Worker", hidden}, {"INTRO_BID_Dungeon*", hidden}});
}

// The server on this machine writes English sentences, which the game looks up.
TEST(Texts, WhatTheServerSaysIsInTheTable) {
  const auto texts = englishTexts();
  Findings found;
  const auto look = [&](const std::string& file, const std::regex& sentence) {
    const std::string content = Files::read(file).value();
    for (std::sregex_iterator at(content.begin(), content.end(), sentence), end; at != end; ++at)
      if (!texts.contains((*at)[1])) found.add((*at)[1], file);
  };
  const std::regex told("(?:\"(?:msg|error_desc)\", |refused(?:With)?\\()\"([^\"]+)\"");
  for (const std::string& file : Files::list("backend/operations"))
    look("backend/operations/" + file, told);
  look("backend/data/shop.json", std::regex("\"(?:title|desc|description)\": \"([^\"]+)\""));
  look("backend/data/tables/cnf_iap.json", std::regex("\"alias\": \"([^\"]+)\""));
  found.expectOnly({});
}

TEST(Texts, LabelsOfTemplatesShowNoKeyAndNoPlaceholder) {
  const auto texts = englishTexts();
  const std::regex keyLike("[A-Z][A-Za-z0-9]*(_[A-Za-z0-9]+)+"), placeholder("\\{\\d");
  const AllTemplates templates;
  Findings found;
  for (const auto& [place, top, isScene] : templates.all()) {
    for (const Label* label : top->allBelow<Label>(true)) {
      const auto text = texts.find(label->text());
      const std::string shown = text == texts.end() ? label->text() : text->second;
      if (std::regex_match(shown, keyLike) || std::regex_search(shown, placeholder))
        found.add(shown, place + " " + label->node().path());
    }
  }
  found.expectOnly({});
}

// A text with "{0}" goes through a function that fills it, soon before or after it is asked for.
TEST(Texts, PlaceholdersAreFilled) {
  const auto texts = englishTexts();
  Findings found;
  const std::regex use(
      "\\b(?:LangMappingKeys|L)::(?:GetString(?:Ex)?\\(\")?(\\w+)(?:\"\\)|\\(\\))");
  for (const SourceFile& file : Sources::all()) {
    for (std::sregex_iterator at(file.text.begin(), file.text.end(), use), end; at != end; ++at) {
      const auto text = texts.find((*at)[1]);
      if (text == texts.end() || text->second.find("{0") == std::string::npos) continue;
      const auto place = static_cast<std::size_t>(at->position());
      const std::size_t begin = file.text.find_last_of(";{}", place) + 1;
      const std::string around = file.text.substr(begin, place - begin + 500);
      if (around.find("format(") == std::string::npos) found.add(text->first, file.path);
    }
  }
  found.expectOnly({{"BS_VIP_TIME", "kept, and filled whenever it is shown"}});
}

}  // namespace texts_test
