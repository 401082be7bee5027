// A base with a table of round numbers, on which tests put the buildings that they need.
#pragma once

#include "base/buildings/Hut.h"
#include "base/buildings/TownCenter.h"
#include "base/resources/GoldMine.h"
#include "base/resources/ResourceGarage.h"
#include "base/training/Barracks.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "base/walls_and_items/Wall.h"
#include "battle/units/ArmyData.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/CollectorConf.h"
#include "config/buildings/TownCenterConf.h"
#include "config/modes/FormulaConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/animation/WallAnim.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/HutData.h"
#include "game/buildings/ResourceCollectorData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "net/session/InstructionManager.h"
#include "tests/game/HomeScene.h"

// Fills the config tables and prices before a building is put. Tests derive from it, and their own
// members may call put() because this constructor has run by then.
struct Base : HomeScene {
  // The server time that HomeScene sets, for tests to count from.
  static constexpr int start = 1'700'000'000;
  Conf::BuildingConfManager& tables = *Conf::BuildingConfManager::Instance();
  PlayerData& player = *PlayerManager::instance()->Player;

  Base() {
    tables.Init();
    levels(*tables.townCenter, 4, [](Conf::TownCenterUpgradeConf& row, int) {
      row.maxStoredGold = row.maxStoredFood = 1000;
    });
    levels(*tables.hut, 1, [](Conf::BuildingUpgradeConf&, int) {});
    levels(*tables.wall, 1, [](Conf::BuildingUpgradeConf&, int) {});
    // Comes after levels(), which has just set 3 x 3.
    tables.wall->buildingWidth = tables.wall->buildingHeight = 1;
    levels(*tables.laboratory, 3,
           [](Conf::BuildingUpgradeConf& row, int) { row.buildTimeHour = 1; });
    tables.goldMine->scale = 1;
    tables.goldMine->collectResource = RESOURCE_Gold;
    levels(*tables.goldMine, 3, [](Conf::CollectorUpgradeConf& row, int level) {
      // 3600 an hour is one a second at level 1 and three a second at level 3.
      row.resourcePerHour = 3600 * level;
      row.resourceMax = 500;
      row.resourceIconLimit = 1000;
      row.buildTimeMinute = 1;
      row.buildCost = 100;
    });
    player.InitTutorial(-1);
    for (const QELObjectID kind : {AID_Worker, AID_Archer}) {
      const auto unit = std::make_shared<Conf::AvatarConf>();
      unit->id = kind;
      unit->housingSpace = 1;
      unit->trainingTime = 60;
      for (int level = 1; level <= 5; ++level) {
        unit->upgradeData.push_back(std::make_shared<Conf::AvatarUpgradeConfig>());
        unit->upgradeData.back()->upgradeTimeHour = 1;
        unit->upgradeData.back()->upgradeTimeMinute = 30;
      }
      Conf::AvatarConfManager::Instance()->cnf_client_avatars.push_back(unit);
    }
    // Resources need a usable row here: without one ConvertResourceToGem() answers with more than
    // 100 million.
    auto& prices = *Conf::FormulaConfManager::Instance();
    prices.cnf_reses.push_back(std::make_shared<Conf::PowerConf>());
    prices.cnf_reses[0]->factor1 = prices.cnf_reses[0]->amount2 = 1;
  }

  // Gives conf a row for each level from 0 to highest, so that the level is the index. fill runs
  // last and may overrule the 100 hit points.
  template <class Conf, class Fill>
  static void levels(Conf& conf, int highest, const Fill& fill) {
    conf.buildingWidth = conf.buildingHeight = 3;
    conf.colliderWidth = conf.colliderHeight = 7;
    for (int level = 0; level <= highest; ++level) {
      // upgradeData holds shared pointers, and element_type names the row class behind them, which
      // differs between the configs.
      conf.upgradeData.push_back(
          std::make_shared<typename decltype(conf.upgradeData)::value_type::element_type>());
      conf.upgradeData.back()->hitPoints = 100;
      fill(*conf.upgradeData.back(), level);
    }
  }

  // Makes the record first and then the building from it. Record must fit the class that
  // GetBuildingData() makes for objectID, or the cast gives null and the next lines write through
  // it. A wrong Building makes the last cast throw.
  template <class Building, class Record = BuildingData>
  Building& put(int objectID, int level, MapPos cell,
                const std::function<void(Record&)>& set = {}) {
    const auto record = std::dynamic_pointer_cast<Record>(QELUtility::GetBuildingData(objectID));
    record->objectID = objectID;
    record->level = level;
    // The cell as one number, with 44 cells to a row: {10, 10} is 10 + 10 * 44 = 450.
    record->leftTopPos = QELUtility::TwoDimenToOneDimen(cell, OT_Building);
    record->buildingState = STATE_Idle;
    // Runs after the defaults, so that it can change them, as mine() does with the state.
    if (set) set(*record);
    const Ref<QELObject> made = home().OnCreate(record);
    // The building is both sender and receiver, and a delay of 0 delivers the message before the
    // call returns.
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, made->uID, made->uID, 0);
    return dynamic_cast<Building&>(*made);
  }
  GoldMine& mine(int lastClearTime) {
    return put<GoldMine, ResourceCollectorData>(BID_GoldMine, 1, {10, 10}, [&](auto& record) {
      record.buildingState = STATE_Produce;
      record.lastClearTime = lastClearTime;
    });
  }
  static void at(int time) {
    // The time is set before the frame, so the frame already works with it.
    SnsGlobal::instance()->SetServerTime(time);
    FrameLoop::frame(0.02);
  }
};
