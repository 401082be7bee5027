// The tables that the server on this machine publishes, read by the game's own managers: they load,
// every cell fits its column, and what one row names another one has.
#include <gtest/gtest.h>

#include <regex>

#include "boot/start/ServerConfig.h"
#include "config/core/ConfManagerFactory.h"
#include "config/core/TableFile.h"
#include "config/items/ItemConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "config/modes/DungeonConfManager.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/player/PlayerManager.h"
#include "inventory/items/ItemConfig.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"

namespace published_tables_test {

// One backend serves the whole suite, while SetUp has the managers load their tables again before
// each test. The test bodies therefore start with loaded managers, and what was logged on the way
// is already in log.
class PublishedTables : public testing::Test {
 protected:
  static void SetUpTestSuite() { backend = std::make_unique<RunningBackend>(); }
  static void TearDownTestSuite() { backend = nullptr; }
  void SetUp() override {
    Node::create("Players")->add<PlayerManager>();
    ZVSnsConfig::Instance()->useHash = false;
    AssetsHelper::Instance()->SvConfig()->gameConfigUrl =
        backend->address("load_config_new.php?key=keys");
    Conf::AConf::SetChannelFolder("cld_1_1");
    Conf::LangConfManager::Instance()->LoadBuiltInAssets();
    Conf::LangConfManager::SetLanguage(LANGUAGE_ENGLISH, false);
    managers = Conf::ConfManagerFactory::Instance()->Managers();
    for (Conf::AConf* const manager : managers) {
      int completions = 0;
      // Late parsing is switched off, so each table is parsed as part of its load. Otherwise a bad
      // cell would be logged only at the first lookup, which EveryCellFitsItsColumn never makes.
      manager->SetLoadMode(false);
      manager->LoadAssets(nullptr, {Owner::always(), [&] { ++completions; }});
      // The callback only counts, so the frame loop has to run until it has been called. The check
      // after it also catches a manager that reports its end twice.
      ASSERT_TRUE(FrameLoop::runUntil([&] { return completions > 0; }));
      EXPECT_EQ(completions, 1);
      EXPECT_EQ(manager->LoadError(), "");
    }
  }

  // Every record that the managers hold, with the described class that it has.
  using Visit = std::function<void(const Type& type, void* record)>;
  // Starts from the configurations that two managers hand out through GetConfig, then goes through
  // the described fields of every manager. The two shared pointers are kept in local variables
  // because walk takes the address of the value it enters.
  void eachRecord(const Visit& visit) {
    std::shared_ptr blessings = Conf::BleesingConfigManager::Instance()->GetConfig();
    walk(*valueTypeOf<decltype(blessings)>(), &blessings, visit);
    std::shared_ptr portraits = Conf::CnfPlayerAvatarManager::Instance()->GetConfig();
    walk(*valueTypeOf<decltype(portraits)>(), &portraits, visit);
    for (Conf::AConf* const manager : managers) {
      const Type* const type = typeOf(*manager);
      // A dynamic_cast to void* gives the address of the complete object. The fields come from the
      // description of the manager's own class, so an address of its AConf part could be the wrong
      // base for them.
      void* const object = dynamic_cast<void*>(manager);
      for (const Field& field : type->fields) walk(*field.type, field.in(object), visit);
    }
  }
  // Goes depth first: a list is entered element by element, and a record is visited before its
  // fields. Nothing notes what has been seen, so a record reachable in two ways is visited twice,
  // and the data must not contain a cycle.
  static void walk(const ValueType& type, void* value, const Visit& visit) {
    if (type.kind == Kind::List) {
      for (int i = 0; i < type.count(value); ++i) walk(*type.element, type.at(value, i), visit);
    }
    // Only shared pointers and plain records can hold an instance. For numbers, texts and lists
    // the Value stays empty, instance() gives null and the walk ends there, as it does for a
    // shared pointer that holds nothing.
    const Value held =
        type.kind == Kind::Shared || type.kind == Kind::Record ? Value::from(type, value) : Value();
    const Value::Instance* const record = held.instance();
    if (!record || !record->pointer) return;
    visit(*record->type, record->pointer);
    // The fields are those of the type that the instance reports, not of the declared one, so
    // columns that only a derived record has are reached too.
    for (const Field& field : record->type->fields)
      walk(*field.type, field.in(record->pointer), visit);
  }

  static inline std::unique_ptr<RunningBackend> backend;
  // Being a member, it exists before SetUp runs and so hears what the loading logs.
  Logged log;
  std::vector<Conf::AConf*> managers;
};

// The work has been done in SetUp: each line logged while the tables loaded becomes a failure of
// its own, so one run shows all the bad cells.
TEST_F(PublishedTables, EveryCellFitsItsColumn) {
  for (const std::string& line : log.lines) ADD_FAILURE() << line;
}

// A misspelt one would leave its field as it is, and nobody would hear of it.
TEST_F(PublishedTables, EveryColumnIsKnown) {
  // The names of all described fields go into one set, so a column passes if any type has a field
  // of that name, not necessarily the type its table fills. The transparent comparison allows a
  // lookup by string_view without building a string.
  std::set<std::string, std::less<>> known = {"chances", "next", "rival"};  // for the server alone
  for (const Type* const type : Type::all()) {
    for (const Field& field : type->fields) known.insert(field.name);
  }
  const std::string folder = Files::data() + "/cld_1_1/";
  int columns = 0;
  for (const std::string& file : Files::list(folder)) {
    if (file == std::string(Conf::AConf::LocalUrl) + Conf::AConf::SUFFIX_CFG) continue;
    const std::string rows = ZVSnsProxy::DecompressBytes(*Files::read(folder + file));
    // A file that begins with '[' is a single table without a name, so the file name is passed to
    // serve as one. Any other file is an object that names its tables itself.
    const Conf::TableFile tables =
        rows.starts_with('[') ? Conf::TableFile(rows, file) : Conf::TableFile(rows);
    for (const Conf::Table& table : tables.tables) {
      for (const std::string_view column : table.columns) {
        ++columns;
        EXPECT_TRUE(known.contains(column)) << table.name << ": " << column;
      }
    }
  }
  // An empty or wrong folder would let the loops pass without checking anything.
  EXPECT_GT(columns, 500);
}

// Columns that name a row of another table.
TEST_F(PublishedTables, WhatARowNamesIsThere) {
  auto* const items = Conf::ItemConfManager::Instance();
  auto* const pets = Conf::PetConfManager::Instance();
  const auto isItem = [&](const std::string& code) {
    return items->getItemConfig(code) != nullptr;
  };
  const auto isPet = [&](const std::string& id) { return pets->GetConf(id, false) != nullptr; };
  // Challenges live in two places, and an id is good if either manager knows it.
  const auto isChallenge = [&](const std::string& id) {
    return Conf::DungeonConfManager::Instance()->GetChallengeConf(id) || pets->GetDungeonConf(id);
  };
  const auto isBuff = [](const std::string& id) {
    return Conf::PetBuffConfManager::Instance()->GetConf(id) != nullptr;
  };
  // The whole field name has to match, and the first rule that matches decides. So
  // "up_item_code_3" must name an item, while "item_code_7" fits no rule and is passed over.
  const std::vector<std::pair<std::regex, std::function<bool(const std::string&)>>> rules = {
      {std::regex("(up_|enhance_)?item_code(_[1-6])?|(refine|tgt|req|target)_item_code|allow_item|"
                  "(tgt|required)_skin_id|(hero|pet)_soul_id|(build|upgrade)_item_required|"
                  "enhance_item_[1-3]|obtain_items"),
       isItem},
      {std::regex("pet_id|required_pets|d_seckill"), isPet},
      {std::regex("(pre_|require_|embattle_)?challenge_id"), isChallenge},
      {std::regex("(beatk_|stealth_)?buff_id|oppo_buffs"), isBuff}};
  int checked = 0;
  eachRecord([&](const Type& type, void* record) {
    for (const Field& field : type.fields) {
      if (field.type->kind != Kind::Text) continue;
      const auto rule = std::ranges::find_if(
          rules, [&](const auto& one) { return std::regex_match(field.name, one.first); });
      if (rule == rules.end()) continue;
      // A cell may name several rows, and each word is looked up by itself. The words "na" and
      // "all" name no row; they are counted but not looked up.
      for (const std::string& word : Conf::wordsOf(field.get(record).text())) {
        ++checked;
        if (word != "na" && word != "all") {
          EXPECT_TRUE(rule->second(word)) << type.name << "." << field.name << ": " << word;
        }
      }
    }
  });
  EXPECT_GT(checked, 300);  // the rules still fit the names of the columns
}

// From level to level nothing is missing, becomes cheaper or weaker.
TEST_F(PublishedTables, LevelsGrow) {
  // A type is a level if its name has "Up" or "Level" with "Conf" somewhere after it, and "Effect"
  // nowhere. A "Conf." at the front alone is not enough. The fields in mayFall may shrink from one
  // level to the next.
  const std::regex isLevel("(?!.*Effect).*(Up|Level).*Conf.*"),
      mayFall("enhance_rate|effect_level|reduceSpeed|(build|upgrade)Time(Hour|Minute|Second)");
  // Adds up the parts of a duration in seconds, since a single part may fall while the whole
  // grows. From 50 minutes to 1 hour 10 minutes the minutes drop from 50 to 10, yet the sum rises
  // from 3000 to 4200. Parts that the type lacks add nothing.
  const auto duration = [](const Type& type, void* level) {
    const std::pair<const char*, int> units[] = {
        {"Day", 86400}, {"Hour", 3600}, {"Minute", 60}, {"Second", 1}};
    double seconds = 0;
    for (const std::string time : {"buildTime", "upgradeTime"}) {
      for (const auto& [unit, size] : units) {
        const Field* const field = type.field(time + unit);
        if (field) seconds += field->get(level).as<double>() * size;
      }
    }
    return seconds;
  };
  int lists = 0;
  const auto compare = [&](const Type& type, void* lower, void* higher) {
    const double time = duration(type, higher);
    // A duration of 0 at the higher level is accepted, as a 0 in other numbers is below.
    EXPECT_TRUE(time == 0 || time >= duration(type, lower)) << type.name;
    for (const Field& field : type.fields) {
      if (field.type->kind != Kind::Int && field.type->kind != Kind::Float) continue;
      const double before = field.get(lower).as<double>(), after = field.get(higher).as<double>();
      const bool last = after == 0;  // nothing more to pay for
      // Levels must follow each other without a gap: after 3 only 4 will do. This is tested before
      // the exemption for zeros, so a level of 0 does not slip through.
      if (field.name == "level") {
        EXPECT_EQ(after, before + 1) << type.name;
      } else if (!last && !std::regex_match(field.name, mayFall)) {
        // Sizes are compared without their signs, so a penalty that goes from -5 to -10 counts as
        // growth and one from -10 to -5 fails.
        EXPECT_GE(std::abs(after), std::abs(before)) << type.name << "." << field.name;
      }
    }
  };
  eachRecord([&](const Type& type, void* record) {
    for (const Field& field : type.fields) {
      // Lists of plain values have no described element type, which gives null here and leaves
      // them out.
      const Type* const level =
          field.type->kind == Kind::List ? field.type->element->described() : nullptr;
      if (!level || !std::regex_match(level->name, isLevel)) continue;
      ++lists;
      void* const list = field.in(record);
      // Each level is compared with the one before it, in the order of the list. A list with fewer
      // than two levels is counted but has no pair to compare.
      for (int i = 1; i < field.type->count(list); ++i) {
        const auto at = [&](int place) {
          return field.type->element->get(field.type->at(list, place));
        };
        compare(*level, at(i - 1), at(i));
      }
    }
  });
  EXPECT_GT(lists, 50);
}

// Names and descriptions are keys of texts.
TEST_F(PublishedTables, EverythingHasAName) {
  // The whole field name must match, so a field such as "icon_name" is not taken for the key of a
  // text.
  const std::regex isKey("name|desc|description|alias|alias_name|info|unlock_desc|obtain");
  // These names are those of pictures, or plain words.
  const std::regex isPicture(
      "Conf\\.((Avatar|Pet|Mag[A-Z][a-z]+|NewQuality|Stage)Conf|BlessingCategoryData)");
  // The same key may occur in many rows. The set reports it once for each type and field instead
  // of once for each row.
  std::set<std::string> missing;
  eachRecord([&](const Type& type, void* record) {
    for (const Field& field : type.fields) {
      if (field.type->kind != Kind::Text || !std::regex_match(field.name, isKey)) continue;
      const bool isName = field.name == "name";
      if (isName && (std::regex_match(type.name, isPicture) || type.is(typeOf<Conf::SkillConf>())))
        continue;
      const std::string key = field.get(record).text();
      // An empty cell is no fault; only a key that is given but finds no text is noted.
      if (!key.empty() && Conf::LangMappingKeys::GetString(key).empty())
        missing.insert(type.name + "." + field.name + ": " + key);
    }
  });
  for (const std::string& line : missing) ADD_FAILURE() << line;
  // Items are also asked for their names through QELUtility, so that its way from item to text is
  // covered and not just the columns.
  for (const auto& item : Conf::ItemConfManager::Instance()->CachedItemConfigs())
    EXPECT_NE(QELUtility::GetItemName(item.get()), "") << item->item_code;
}

}  // namespace published_tables_test
