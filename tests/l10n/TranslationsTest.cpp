// The tables of texts, as translators keep them: each key has each language, and says the same
// things in it.
#include <gtest/gtest.h>

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/AssetStore.h"
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangConf.h"
#include "l10n/LangConfManager.h"
#include "tests/assets/Languages.h"

namespace {

using Texts = std::map<std::string, std::string>;  // by key

// All but English.
std::vector<ConfigData_Language> translated() {
  // A copy, so taking English out leaves the list of offered languages as it is.
  std::vector<ConfigData_Language> all = offeredLanguages();
  std::erase(all, LANGUAGE_ENGLISH);
  return all;
}

// One column of a table, by key. A file that cannot be read counts as empty text, so its keys show
// up as lacking in compare and the run goes on.
Texts read(const std::string& file, ConfigData_Language language) {
  Texts texts;
  for (const auto& row : Conf::ReadTextTable(Files::read(file).value_or("")))
    texts[row->id] = row->Current(language);
  return texts;
}

// The English side of the published texts comes from the JSON table itself; compare reads their
// translations from text files beside it.
Texts publishedTexts() {
  Texts texts;
  const std::string file = "backend/data/tables/cnf_client_localization.json";
  const Value table = json::read(Files::read(file).value_or(""), file);
  for (const Value& row : *table.map()->find("rows")->list())
    texts[row.map()->find("id")->text()] = row.map()->find("EN")->text();
  return texts;
}

// Places for values, "{0}" and "[x]", in any order, and the number of colours.
std::string placesOf(const std::string& text) {
  // A set sorts the places and drops repeats, so a translation may change their order or use one
  // twice. "{1} of {0}" equals "{0}: {1}".
  std::set<std::string> places;
  int colours = 0;
  for (std::size_t i = 0; i < text.size(); ++i) {
    // For a character that opens nothing this search has no meaning, and the next line skips it
    // together with brackets that are never closed.
    const std::size_t end = text.find(text[i] == '{' ? '}' : ']', i);
    if ((text[i] != '{' && text[i] != '[') || end == std::string::npos) continue;
    // Square brackets count as a place only around a single character. The closing bracket is left
    // out of the stored place: "{0}" is kept as "{0".
    if (text[i] == '{' || end == i + 2) {
      const std::string place = text.substr(i, end - i);
      // One with a ":" is a word that goes with the number; not every language needs it.
      if (place.find(':') == std::string::npos) places.insert(place);
    }
    const auto digit = [](unsigned char c) { return std::isxdigit(c) != 0; };
    // Six hex digits between brackets are a colour. The distance is tested first, so the digits
    // are only looked at when there are exactly six. "[ff0000]{0}[-]" gives "[- {0 and 1 colours".
    colours += end == i + 7 && std::all_of(&text[i + 1], &text[end], digit);
  }
  return fmt::format("{} and {} colours", fmt::join(places, " "), colours);
}

// Some translations tell a number that the English text leaves out.
const std::set<std::string> saysMore{"IET_Leave_Prompt",   "INTRO_BID_VipShip",
                                     "ITEM_INTRO_2020001", "WM_AccBarracks",
                                     "WM_AccCollector",    "WM_TopCaesarRewardInfo"};

// Compares in both directions: each English key needs a text that is not empty and has the same
// places, and a translation may not keep keys that English has lost.
void compare(const Texts& english, const std::string& name) {
  for (const ConfigData_Language language : translated()) {
    const std::string file = fmt::format("{}_{}.txt", name, ConfigData::LanguageName[language]);
    const Texts texts = read(file, language);
    for (const auto& [key, text] : english) {
      const auto found = texts.find(key);
      if (found == texts.end() || found->second.empty()) {
        // Records the failure and goes on, so one run lists all the gaps of all languages.
        ADD_FAILURE() << file << " lacks " << key << ": " << text;
      } else if (!key.starts_with("[") && !saysMore.contains(key)) {  // whose colours differ
        EXPECT_EQ(placesOf(found->second), placesOf(text)) << file << ": " << key;
      }
    }
    for (const auto& [key, text] : texts)
      EXPECT_TRUE(english.contains(key)) << file << " has " << key << ", which is no key any more";
  }
}

TEST(Translations, EachKeyHasEachLanguageWithTheSamePlaces) {
  compare(read("assets/data/BuiltInStrings.txt", LANGUAGE_ENGLISH), "assets/data/BuiltInStrings");
  compare(publishedTexts(), "backend/data/tables/cnf_client_localization");
}

TEST(Translations, AreAllOffered) {
  // The index is also the number of the language. A file has to exist exactly for the translated
  // languages, so an English file with a suffix would fail as well.
  for (int i = 0; i < std::ssize(ConfigData::LanguageName); ++i) {
    const std::string file =
        fmt::format("assets/data/BuiltInStrings_{}.txt", ConfigData::LanguageName[i]);
    EXPECT_EQ(Files::exists(file), std::ranges::count(translated(), i) > 0)
        << file << " and the languages in backend/data/gateway.json go together";
  }
}

// Templates

const std::vector<std::string> places = {"assets",
                                         "assets/packaged/championship.corvu3d",
                                         "assets/packaged/legacyuis.corvu3d",
                                         "assets/packaged/mimicwar/mimicwar.corvu3d",
                                         "assets/packaged/pets/atlasuis.corvu3d",
                                         "assets/packaged/uiheroskins.corvu3d",
                                         "assets/packaged/uismithing.corvu3d"};

// Words that are the same everywhere, or only examples; developers' tools stay English.
bool staysAsItIs(const std::string& file, const std::string& text) {
  static const std::set<std::string> files = {"LevelEditor.json",   "DebugLogin.json",
                                              "AnimationTest.json", "ItemFactory.json",
                                              "ForgeEditor.json",   "ScriptDemo.json"};
  static const std::set<std::string> texts = {"English", "Lv1", "Tab", "Switch", "Gift of VIP [x]"};
  // isalpha is undefined for negative values, which a plain char can have in UTF-8 text, hence the
  // cast.
  const auto letter = [](char c) { return std::isalpha(static_cast<unsigned char>(c)) != 0; };
  // Compares the name without its folders; without a slash, npos + 1 is 0 and the whole name is
  // used. Texts with fewer than two letters, such as "12/20" or "x 5", have nothing to translate.
  return files.contains(file.substr(file.rfind('/') + 1)) || texts.contains(text) ||
         std::ranges::count_if(text, letter) < 2;
}

// Walks down through nested maps and reports each "text" or "defaultText" that is not a key. A
// value without a map ends the descent.
void lookForPlainTexts(const Value& value, const std::string& file, const Texts& keys) {
  if (!value.map()) return;
  for (const auto& [name, part] : *value.map()) {
    lookForPlainTexts(part, file, keys);
    if ((name != "text" && name != "defaultText") || staysAsItIs(file, part.text())) continue;
    EXPECT_TRUE(keys.contains(part.text()))
        << file << " says \"" << part.text() << "\" in one language only. Give the text a key in "
        << "assets/data/BuiltInStrings.txt, and write that here.";
  }
}

TEST(Translations, TemplatesNameTheKeysOfTheirTexts) {
  const Texts keys = read("assets/data/BuiltInStrings.txt", LANGUAGE_ENGLISH);
  for (const std::string& file : Files::list("assets")) {
    if (!file.ends_with(".json") ||
        (file.find("templates/") == std::string::npos && file.find("scenes/") == std::string::npos))
      continue;
    lookForPlainTexts(json::read(Files::read("assets/" + file).value_or(""), file), file, keys);
  }
}

// The widest plate behind a caption is what it has to fit into, without touching the frame.
void checkWidths(const Node& button, const std::string& where) {
  // Only the button's direct children are looked at. Without a plate the room stays 0 and no
  // caption is checked.
  float room = 0;
  for (Node* part : button.children()) {
    const auto* plate = part->get<Image>();
    const bool frame = part->name == "Shadow" || part->name == "Rim";
    if (plate && !frame) room = std::max(room, plate->size().x);
  }
  // The margin counts on both sides: a plate 120 wide takes captions up to 114, one 90 wide takes
  // the full 90.
  const float margin = room > 100 ? 3 : 0;  // words below an icon have less
  for (Node* part : button.children()) {
    const auto* caption = part->get<Label>();
    // Hidden captions need no room, and those with a line width are broken into lines instead of
    // growing wider.
    if (!caption || !part->active() || room == 0 || caption->lineWidth > 0) continue;
    // The sum below holds only for a caption centred on the button; one that is shifted has a
    // different space on each side.
    if (part->localPosition().x != 0 || caption->pivot != Pivot::Center) continue;
    EXPECT_LE(caption->printedSize().x + 2 * margin, room)
        << where << "/" << part->name << ": \"" << caption->text() << "\" is wider than its button";
  }
}

TEST(Translations, CaptionsFitTheirButtons) {
  Conf::LangConfManager::Instance()->LoadBuiltInAssets();
  for (const std::string& place : places) {
    AssetStore store(AssetFiles::folder(place));
    for (const std::string& name : TemplateFile::names(store.files())) {
      // Set anew for each screen, because the loop over the languages leaves the last one chosen.
      Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH,
                                         false);  // whose texts size plain buttons
      const auto* screen = static_cast<Node*>(store.load(name, typeOf<Node>()));
      // A name that does not load as a node has no buttons to measure.
      if (!screen) continue;
      // The screen is loaded once and measured in each language, English included, as its labels
      // follow the chosen language.
      for (const ConfigData_Language language : offeredLanguages()) {
        Conf::LangConfManager::SetLanguage(language, false);
        for (const BoxCollider* touched : screen->allBelow<BoxCollider>(true))
          checkWidths(touched->node(), fmt::format("{} {}/{}", ConfigData::LanguageName[language],
                                                   name, touched->node().name));
      }
    }
  }
}

// Texts that code writes there, by the beginning of their keys.
TEST(Translations, WhatCodeWritesStaysOnOneLineOfItsPlace) {
  // Each row names a label on a screen, the beginning of the keys whose texts go there, and the
  // width they may take.
  const struct {
    const char *screen, *label, *keys;
    float room;
  } places[] = {{"shop/OtherCard", "Root/Content/m_ItemName", "SHOP_", 200},
                {"shop/OtherCard", "Root/Content/m_ItemName", "OFFER_PlanArmor", 220},
                {"shop/OtherCard", "Root/Content/m_ItemName", "OFFER_PlanSword", 220},
                {"hud/BuildingOperate", "24-Shifter/txtMode", "PM_SingleAttack", 78},
                {"hud/BuildingOperate", "24-Shifter/txtMode", "PM_MultiAttack", 78}};
  AssetStore store(AssetFiles::folder("assets"));
  for (const ConfigData_Language language : translated()) {
    const std::string code = ConfigData::LanguageName[language];
    Texts texts = read(fmt::format("assets/data/BuiltInStrings_{}.txt", code), language);
    // merge moves over only keys that are not there yet, so a built-in text wins over a published
    // one with the same key.
    texts.merge(
        read(fmt::format("backend/data/tables/cnf_client_localization_{}.txt", code), language));
    for (const auto& place : places) {
      Label* const label =
          static_cast<Node*>(store.load(place.screen, typeOf<Node>()))->find<Label>(place.label);
      ASSERT_TRUE(label) << place.screen << "/" << place.label;
      // Turns line breaking off, so the printed width is that of the whole text on one line.
      label->lineWidth = 0;
      // Keys with the same beginning stand together in the sorted map. The walk starts at the
      // first that is not below the prefix and ends at the first without it.
      const auto first = texts.lower_bound(place.keys);
      // Without this, renamed keys would leave nothing to measure and the test would still pass.
      ASSERT_TRUE(first != texts.end() && first->first.starts_with(place.keys)) << place.keys;
      for (auto text = first; text != texts.end() && text->first.starts_with(place.keys); ++text) {
        label->text(text->second);
        EXPECT_LE(label->printedSize().x, place.room) << code << ": " << text->second;
      }
    }
  }
}

}  // namespace
