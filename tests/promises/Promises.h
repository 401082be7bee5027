// What a page shows as gained comes. For each row of its table a test reads the page, takes the
// step, and looks at the thing itself. So a new row is tested without a word here; only a new kind
// of promise needs a place to look at.
#pragma once

#include <regex>

#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/lang/Random.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObjectID.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/plays/Record.h"

// A line of a page, such as "Troop space:20+5".
struct Promise {
  std::string what, line;
  double gain;  // the number behind its last plus

  static std::vector<Promise> in(const std::string& words) {
    static const std::regex color(R"(\[([0-9a-fA-F]{6}|-)\])"),
        gain(R"(\s*([^:+]*?)[ :]*(|[-\d].*)\+ *(-?[\d.]+).*)");
    std::vector<Promise> promises;
    for (const std::string& line : text::split(std::regex_replace(words, color, ""), '\n')) {
      std::smatch found;
      const bool fits = std::regex_match(line, found, gain);
      if (fits && std::stod(found[3]) != 0)
        promises.push_back({found[1], line, std::stod(found[3])});
    }
    return promises;
  }
  static std::vector<Promise> on(const Component& page) {
    std::vector<Promise> promises;
    for (const Label* label : page.node().allBelow<Label>())
      for (const Promise& promise : in(label->text())) promises.push_back(promise);
    return promises;
  }
};

inline Record richPlayerNamed(const std::string& name, int id) {
  Record player = Record::of("rich", name);
  player.set("role.uid", std::to_string(id));
  player.set("account", ValueMap{{"device", name}, {"server", 1}});
  return player;
}
inline void writeDown(const Record& player) {
  player.write(fmt::format("{}/backend/players/{}.json", Files::data(), player.text("role.uid")));
}

// A player who has everything, but only a town center in his city. The server hears of nothing that
// he does here: it would refuse what comes about by magic.
struct Promises : testing::Test {
  void SetUp() override {
    Record player = richPlayerNamed("Cato", 1001);
    player.set("buildings", ValueMap{{"1", standing(1, BID_TownCenter, {0, 0}, 0, 1)}});
    player.set("role.town", 1);
    ValueList pets;  // all of them, grown and awakened
    const std::string table = *Files::read("backend/data/tables/cnf_client_pets.json");
    const std::regex pet(R"re("is_boss": 0, "pet_id": "(\d+)")re");
    for (std::sregex_iterator at(table.begin(), table.end(), pet), end; at != end; ++at) {
      const std::string id = (*at)[1];
      pets.push_back(ValueMap{{"item_guid", id},
                              {"item_code", id},
                              {"pet_id", id},
                              {"stack", 1},
                              {"star", 5},
                              {"evolution", 2},
                              {"pet_level", 30},
                              {"moshen_level", 1},
                              {"moshen_star", 0},
                              {"magicList", ValueList{ValueMap{{"magic_id", "1"}, {"level", 1}}}}});
    }
    player.set("role.pet.pet_list", pets);
    writeDown(player);
    data.change("tables/cnf_client_game_settings.json", R"("HasCheckGoldFood", "val": "1")",
                R"("HasCheckGoldFood", "val": "0")");
    backend.emplace(0, "--game " + data.folder);
    game.emplace(*backend, Files::data() + "/cato", "Cato");
    *SnsGlobal::isInResetMode = true;
  }

  static Ref<QELBuilding> build(QELObjectID id, MapPos cell, int level, int uid = 0) {
    const auto record = QELUtility::GetBuildingData(id);
    static_cast<BuildingData&>(*record) = BuildingData(id, level, cell, STATE_Idle);
    record->uniqueID = uid;  // 0: the next one
    const auto made = QELCamera::ActiveScene()->OnCreate(record);
    return dynamic_cast<QELBuilding*>(made.get());
  }

  // A friend's soldier who stands there, strikes nobody and lasts.
  static Ref<QELObject> target(QELObjectID kind, MapPos unitCell) {
    Conf::AvatarUpgradeConfig& row =
        *Conf::AvatarConfManager::Instance()->GetConf(kind)->upgradeData.level(1);
    const Conf::AvatarUpgradeConfig usual = row;
    row.movementSpeed = 0;
    row.armorValue = row.attackValue = 0;
    row.hitPoints = 1'000'000;
    const auto record = std::make_shared<AvatarData>(kind, 1, unitCell, true);
    const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(record);
    row = usual;
    return made;
  }

  // Of a layout; a defense post belongs to a hero.
  static JsonValue standing(int number, QELObjectID kind, MapPos lot, int hero = 0,
                            int level = 10) {
    return JsonMap{{"build_id", number},
                   {"build_type", int(kind)},
                   {"position", lot.x + 44 * lot.y},
                   {"level", level},
                   {"status", 1},
                   {"hero_id", hero}};
  }
  // Chance is always the same there. The other side has the hero, too.
  static BattleSceneManager& beginAttackOn(const JsonList& buildings, int hero = 0) {
    QELCamera::instance()->SetGameMode(MODE_Build);
    QELCamera::instance()->SetGameMode(MODE_Battle);
    if (const auto own = player().heroDict.get(QELObjectID(hero)))
      PlayerManager::instance()->Opponent->heroDict[QELObjectID(hero)] =
          std::make_shared<HeroData>(*own);
    QELDataManager::instance()->LoadFromString(
        std::make_shared<JsonMap>(JsonMap{{"map", buildings}}));
    RandomManager::instance()->Reset();
    RandomManager::instance()->seed(7);
    Random::seed(7);
    return *QELCamera::ActiveScene<BattleSceneManager>();
  }

  // Of a hero in a battle, by the names that descriptions use.
  static std::map<std::string, double> strengthOf(const std::shared_ptr<HeroData>& hero) {
    hero->friend_ = true;
    const Ref<QELObject> unit = QELCamera::ActiveScene()->OnCreate(hero);
    constexpr int blow = 200;
    MessageRouter::instance()->SendAttackMessage({.damage = blow, .receiver = unit->uID});
    std::map<std::string, double> strength = {
        {"Hit points", unit->totalHP()},
        {"Attack", unit->attackComponent()->damage()},
        {"Defense", blow - (unit->totalHP() - unit->curHP())},
        {"Speed", dynamic_cast<Hero&>(*unit).MoveSpeed()},
    };
    unit->node().destroyNow();
    return strength;
  }

  const SampleData data;
  std::optional<RunningBackend> backend;
  std::optional<RunningGame> game;
};
