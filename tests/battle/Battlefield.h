// The home scene with the tables of the sample data, and ways to put buildings and troops on it.
#pragma once

#include <filesystem>

#include "battle/units/Army.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "boot/start/ServerConfig.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/core/ConfKeysManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/RuntimeJSON.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/BasePlan.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/AvatarData.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsConfig.h"
#include "tests/backend/RunningBackend.h"
#include "tests/game/HomeScene.h"

// Starts from the home scene and loads the game's tables from a backend of its own, one for all
// tests of a suite. build() and deploy() then put things on the active scene from a record,
// through OnCreate().
struct BaseWithTables : HomeScene {
  static void SetUpTestSuite() { backend = std::make_unique<RunningBackend>(); }
  static void TearDownTestSuite() { backend = nullptr; }

  BaseWithTables() {
    Display::resize(128, 72);
    // Set before the first load(), so that the tables are asked for at this address.
    AssetsHelper::Instance()->SvConfig()->gameConfigUrl =
        backend->address("load_config_new.php?key=keys");
    ZVSnsConfig::Instance()->useHash = false;
    Conf::AConf::SetChannelFolder("cld_1_1");
    load<Conf::ConfKeysManager, Conf::GameplayConfManager, Conf::GameSettingsConfManager,
         Conf::BuildingConfManager, Conf::DecorationNaturalConfManager, Conf::AvatarConfManager>();
  }

  template <class... Managers>
  static void load() {
    // Waits for one table before the next is asked for, left to right, so a table may rest on
    // those named before it.
    const auto one = [](Conf::AConf& manager) {
      bool done = false;
      manager.LoadAssets(nullptr, {Owner::always(), [&] { done = true; }});
      EXPECT_TRUE(FrameLoop::runUntil([&] { return done; }));
    };
    (one(*Managers::Instance()), ...);
  }

  static Ref<QELBuilding> build(QELObjectID id, MapPos cell, int level = 1) {
    const auto record = QELUtility::GetBuildingData(id);
    // Assigns the BuildingData part only; the record keeps the derived type that GetBuildingData()
    // chose for this kind.
    static_cast<BuildingData&>(*record) = BuildingData(id, level, cell, STATE_Idle);
    const auto made = QELCamera::ActiveScene()->OnCreate(record);
    // Null if the object is no building, whereas deploy() throws std::bad_cast for what is no
    // Army.
    return dynamic_cast<QELBuilding*>(made.get());
  }

  static Army& deploy(QELObjectID id, MapPos unitCell, int level = 1, bool attacks = true) {
    const auto record = std::make_shared<AvatarData>(id, level, unitCell, attacks);
    return dynamic_cast<Army&>(*QELCamera::ActiveScene()->OnCreate(record));
  }

  // Into the build's folder tests/pictures/. Frames that nobody looks at are drawn small.
  static void picture(const std::string& name) {
    Display::resize(1280, 720);
    // A frame of no length draws the scene at the new size without moving the battle on.
    FrameLoop::frame(0);
    namespace fs = std::filesystem;
    // Beside the running program, whatever folder the tests are started from.
    const fs::path folder = fs::read_symlink("/proc/self/exe").parent_path() / "pictures";
    fs::create_directories(folder);
    Driver::savePicture(folder / (name + ".png"));
    Display::resize(128, 72);
  }

  static inline std::unique_ptr<RunningBackend> backend;
};

struct Battlefield : BaseWithTables {
  // The base has loaded the tables by now, so the battle scene begins with them.
  Battlefield() { QELCamera::instance()->SetGameMode(MODE_Battle); }
};

// Attacks on bases of the computer.
struct Attack : Battlefield {
  struct Wave {
    QELObjectID kind;
    int count;
    MapPos unitCell;
  };

  // Shows a base and hands out the troops of the waves.
  BattleSceneManager& begin(const std::string& town, const std::vector<Wave>& waves) {
    // Through build mode first, as the fixture is in battle mode already and each base wants a new
    // battle.
    QELCamera::instance()->SetGameMode(MODE_Build);
    QELCamera::instance()->SetGameMode(MODE_Battle);
    const std::string plan = Files::read("backend/data/maps/" + town + ".txt").value();
    const JsonValue layout = VqJson::RuntimeJSON::jsonDecode(BasePlan::layout(plan));
    QELDataManager::instance()->LoadFromString(std::make_shared<JsonMap>(*layout.map()));
    auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
    // Adds, so that waves of the same kind make one sum; the total is counted anew after that.
    for (const Wave& wave : waves) battle.military()[wave.kind] += wave.count;
    battle.CalculateArmyCount();
    return battle;
  }

  static void send(BattleSceneManager& battle, const Wave& wave) {
    battle.curArmyID(wave.kind);
    for (int i = 0; i < wave.count; ++i) {
      battle.OnPress(nullptr, QELUtility::MapPosToWorldPos(wave.unitCell, OT_Avatar));
      // One step for each unit, so they come onto the field one after the other.
      FrameLoop::frame(Clock::stepTime());
    }
  }
};
