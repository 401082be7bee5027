/*
 * Turns a base drawn as text into the JSON records of a map. The first line gives the levels, each
 * further line is a row of the map, and each character is a tile. Every letter is looked up in
 * kinds, gets the extra fields of its kind from stateOf and then the common ones, with its level
 * from Levels. A bad level or an unknown letter throws an error that names the line.
 */
#include "game/layouts/BasePlan.h"

#include "engine/store/Json.h"
#include "game/objects/QELObjectID.h"

namespace {

// Case matters: 'm' is a gold mine, 'M' a gold storage.
const std::map<char, QELObjectID> kinds = {
    {'T', BID_TownCenter},
    {'h', BID_Hut},
    {'m', BID_GoldMine},
    {'f', BID_Farm},
    {'M', BID_GoldStorage},
    {'F', BID_Barn},
    {'I', BID_IronStorage},
    {'V', BID_Vault},
    {'R', BID_Barracks},
    {'D', BID_DarkOilFactory},
    {'C', BID_MilitaryCamp},
    {'L', BID_Laboratory},
    {'Z', BID_AlchemyFactory},
    {'E', BID_EmpireCastle},
    {'S', BID_Shrine},
    {'Y', BID_Smithy},
    {'A', BID_Arch},
    {'#', BID_Wall},
    {'b', BID_BallistaTower},
    {'a', BID_ArcherTower},
    {'o', BID_FireBombard},
    {'x', BID_AntiAirTower},
    {'v', BID_VulcanStatue},
    {'j', BID_JupiterStatue},
    {'l', BID_SlimeTower},
    {'e', BID_HellTower},
    {'g', BID_GuardianEagle},
    {'1', TID_Bomb},
    {'2', TID_BigBomb},
    {'3', TID_GoldenBomb},
    {'4', TID_FireworkBomb},
    {'5', TID_GFireworkBomb},
    {'6', TID_Trapper},
    {'7', TID_PowerSpring},
    {'u', NID_Bush1},
    {'w', NID_Bush2},
    {'t', NID_AppleTree},
    {'n', NID_OrangeTree},
    {'p', NID_PeachTree},
    {'c', NID_CopperMineSmall},
    {'k', NID_CopperMineBig},
    {'s', NID_SilverMineSmall},
    {'r', NID_SilverMineBig},
    {'K', BID_Dungeon_Castle},
    {'H', BID_Dungeon_HeroRally},
    {'O', BID_DungeonObstacle},
};

// What the records of some kinds hold beside the usual.
ValueMap stateOf(QELObjectID kind) {
  switch (kind) {
    case BID_Barracks:
    case BID_DarkOilFactory:
      return {{"train_list", ValueList{}}, {"is_buffered", false}, {"train_start_time", 0}};
    case BID_AlchemyFactory:
      return {{"train_list", ValueList{}},
              {"is_buffered", false},
              {"train_start_time", 0},
              {"alchemy_list", ValueList{}}};
    case BID_MilitaryCamp:
      return {{"military_list", ValueList{}}};
    case BID_Laboratory:
      return {{"is_research", false}, {"research_id", 0}, {"research_end_time", 0}};
    case BID_EmpireCastle:  // no ruin
      return {{"is_complete", 1}};
    case BID_HellTower:  // loaded
      return {{"attack_mode", 0}, {"active_times_left", 1000}};
    case BID_GuardianEagle:
      return {{"attack_mode", 0}, {"active_times_left", 30}};
    case BID_SlimeTower:
      return {{"active_times_left", 300}};
    default:
      return {};
  }
}

// Reads the level line. From "8 T10 #6" comes 10 for 'T', 6 for '#' and 8 for all other letters.
class Levels {
 public:
  explicit Levels(const std::string& line) {
    for (const std::string& word : text::split(line, ' ')) {
      // Has to be read before the next line adds an entry. It is true only for the first word,
      // which is a bare number; later words begin with their letter.
      const bool usual = levels_.empty();
      int& level = levels_[usual ? ' ' : word[0]];
      if (!text::parse(word.substr(usual ? 0 : 1), level))
        throw std::runtime_error("line 1: \"" + word + "\" is no level");
    }
  }
  int of(char letter) const {
    const auto found = levels_.find(letter);
    return found == levels_.end() ? levels_.at(' ') : found->second;
  }

 private:
  std::map<char, int> levels_;  // of all others: ' '
};

}  // namespace

std::string BasePlan::layout(std::string_view plan) {
  // Carriage returns go first, or they would be taken for tiles at the end of each row.
  const std::vector<std::string> lines = text::split(text::replace(plan, "\r", ""), '\n');
  const Levels levels(lines.at(0));
  ValueList records;
  int castles = 0;
  for (size_t y = 1; y < lines.size(); ++y) {
    for (size_t x = 0; x < lines[y].size(); ++x) {
      const char letter = lines[y][x];
      // Empty ground makes no record but still counts as a column. A space is not empty ground and
      // ends in the error below.
      if (letter == '.' || letter == ':') continue;
      const auto kind = kinds.find(letter);
      if (kind == kinds.end())
        throw std::runtime_error(fmt::format("line {}: \"{}\" is no building", y + 1, letter));
      ValueMap record = stateOf(kind->second);
      // Ids start at 1 and follow the reading order, without gaps for empty tiles.
      record["build_id"] = int(records.size()) + 1;
      record["build_type"] = int(kind->second);
      record["position"] = int(x + (y - 1) * mapWidth);
      // Kinds strictly between the two markers have level 0, whatever the level line says.
      const bool grown = kind->second > NID_NaturalBegin && kind->second < NID_NaturalEnd;
      record["level"] = grown ? 0 : levels.of(letter);
      record["status"] = 1;  // idle
      record["update_end_time"] = 0;
      // Numbers the castles 1, 2, 3 in reading order, so their places in the plan decide their
      // order.
      if (kind->second == BID_Dungeon_Castle) record["order"] = ++castles;
      records.push_back(std::move(record));
    }
  }
  return json::write(ValueMap{{"map", std::move(records)}});
}
