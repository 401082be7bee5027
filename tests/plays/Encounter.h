// Whom and what a player has before him as a battle, a visit or a replay begins: who the other one
// is, what stands and fights there and how strong it is, who may be sent against it, and the loot.
#pragma once

#include "alliance/guild/GuildInfoData.h"
#include "base/buildings/EmpireCastle.h"
#include "battle/units/ArmyData.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "engine/widgets/Label.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"

// Turns what stands in the active scene into lines of text, so that two encounters can be compared
// as plain sets. all() gathers the lines about the opponent, the rules of damage, the buildings,
// the armies, the time, the troops to send and the loot, and of() words one object for it. Nothing
// is kept between calls, so the scene, the opponent and the battle's screen must be there when it
// is called. In a set the order of the scene's lists does not matter, and equal lines count once.
struct Encounter {
  static std::set<std::string> all() {
    const PlayerManager& players = *PlayerManager::instance();
    PlayerData& other = *players.Opponent;
    std::set<std::string> all = {
        fmt::format("against {}, level {}, {}", other.GetNickName(), other.GetLevel(),
                    other.GuildInfo->HasGuild ? other.GuildInfo->GuildName : "in no alliance")};
    if (!players.battleData->BattleID.empty()) all.insert("in a battle that the server keeps");
    for (const auto& rule : players.battleData->RelativeDamageDataList())
      all.insert(fmt::format("{} does {} less to {}", enumText(rule.relativeAttack),
                             rule.damageReduce, enumText(rule.relativeTarget)));
    const Ref<SceneManager> scene = QELCamera::ActiveScene();
    for (const Ref<QELBuilding>& one : scene->GetBuildingList()) {
      // The hit points left are told apart from the total in of(), so a building that begins
      // damaged differs from a whole one.
      all.insert(fmt::format("{}, {} of them left", of(*one), one->curHP()));
      const auto* const castle = dynamic_cast<const EmpireCastle*>(one.get());
      // What is no castle gets an empty list here, so the loop adds nothing for it.
      for (const auto& troops : castle ? castle->militaryList() : EmpireCastle::ArmyList())
        all.insert(fmt::format("  with {} of {}, level {}", troops->num(),
                               enumText(QELObjectID(troops->avatar_id)), troops->level));
    }
    for (const Ref<QELAvatar>& one : scene->GetEnemyArmyList()) all.insert(of(*one));
    auto* const battle = dynamic_cast<HighLimitSceneManger*>(scene.get());
    // Outside a HighLimitSceneManger the whole army list is described, inside it only the pets,
    // while the other troops appear below as counts from military().
    for (const Ref<QELAvatar>& one : scene->GetArmyList())
      if (!battle || isPet(one->objectID)) all.insert("on the other side " + of(*one));
    // The text of the time differs from second to second, so only that it is shown goes into the
    // set.
    const Label& time = *QuvGameManager::instance()->battleUI->m_BattleRemainTimeText;
    if (time.node().activeInScene() && !time.text().empty()) all.insert("for some time");
    if (battle) {
      for (const auto& [kind, count] : battle->military())
        all.insert(fmt::format("{} may be sent: {}", enumText(kind), count));
    }
    // When battle is null the cast gives null, too, and there is no line about loot.
    if (const auto* const attack = dynamic_cast<const BattleSceneManager*>(battle))
      all.insert(fmt::format("{} gold, {} food, {} gems", attack->canRobGoldCount(),
                             attack->canRobFoodCount(), attack->canRobGemCount()));
    return all;
  }

 private:
  static std::string of(const QELObject& one) {
    // Without an attack component the damage is 0, and what is no Hero has 0 armor, so each object
    // gets the same form of line.
    const Ref<AttackComponent> attack = one.attackComponent();
    const auto* const hero = dynamic_cast<const Hero*>(&one);
    return fmt::format("{} {}, level {}: {} damage, {} armor, {} hit points",
                       enumText(one.objectID), one.uID, one.level(), attack ? attack->damage() : 0,
                       hero ? hero->Armor() : 0, one.totalHP());
  }
};
