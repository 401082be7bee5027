// What a player has of everything that can be paid or won: as the running game shows it, and as the
// server has kept it.
#pragma once

#include "engine/object/Scene.h"
#include "engine/store/Files.h"
#include "engine/store/Json.h"
#include "engine/time/FrameLoop.h"
#include "engine/web/WebRequest.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "ui/dialogs/ProcessingMask.h"

// Counts what a player owns under plain names such as "gold" or "item 2040002", so that two
// moments or two sources can be subtracted. shown() fills the map from the objects of the running
// game and kept() from the player's JSON file in the server's folder. Both use the same names, and
// to() writes what differs as text. What the game has not sent yet is missing in the file, so
// upload() comes before a comparison of the two.
struct Amounts : std::map<std::string, int> {
  static bool canUpload() {
    const QuvGameManager* const game = QuvGameManager::instance();
    return Scene::name() == "2dtest" && game->currentMode() == MODE_Build &&
           !*SnsGlobal::isInResetMode && !ProcessingMask::IsActive();
  }
  // Until the server has heard of everything, and has answered whatever was asked.
  static void upload() {
    for (int i = 0; i < 3; ++i) {
      SnsGameManager::instance()->BindAllSendData();
      // The result is not looked at: if the time runs out the round goes on, and a missing upload
      // shows only in the amounts compared later.
      FrameLoop::runUntil([] { return ZVSnsProxy::Instance()->NextMessageTime() > 0; }, 30);
      WebRequest::finishAll(30);
      FrameLoop::run(0.3);
    }
  }
  static Amounts shown() {
    const PlayerData& player = *PlayerManager::instance()->Player;
    Amounts all;
    all["gems"] = player.GetGem();
    all["gold"] = player.GetGold();
    all["food"] = player.GetFood();
    all["iron"] = player.GetIron();
    all["arena coins"] = player.GetArenaCoin();
    all["pet coins"] = player.pet_coin;
    const auto& bag = ItemDataManager::Instance()->SelfData();
    for (const auto& item : bag->items) {
      // Stacks with one code add up: 3 and 4 of 2040002 become "item 2040002" with 7.
      if (item->place != Inv::Item::InTheWallet) all.add("item", item->item_code, item->stack);
    }
    for (const auto& soul : *QelPet::PetManager::Instance()->PlayerPetSouls())
      all.add("soul", soul->item_code, soul->stack);
    return all;
  }
  static Value fileOf(const std::string& folder) {
    const std::string id = PlayerManager::instance()->Player->GUID;
    // Read anew at each call, for the player who is in the game now; the file has to exist.
    return json::read(*Files::read(folder + "/backend/players/" + id + ".json"));
  }
  static Amounts kept(const std::string& folder) {
    const Value file = fileOf(folder);
    const Value role = file.map()->get("role");
    const auto number = [&](const char* name) { return role.map()->get(name).as<int>(); };
    Amounts all;
    all["gems"] = number("gem");
    all["gold"] = number("gold");
    all["food"] = number("oil");
    all["iron"] = number("iron");
    all["arena coins"] = number("arena_coin");
    all["pet coins"] = number("pet_coin");
    // The bag lies beside "role" in the file, the souls inside it.
    all.addAll("item", file.map()->get("items").map()->get("items"));
    all.addAll("soul", role.map()->get("pet").map()->get("pet_soul_list"));
    return all;
  }

  // What is different in the other one, and by how much.
  std::string to(const Amounts& other) const {
    // Names from both sides, since a thing just won is missing here and a thing used up may be
    // missing there. The set also sorts them, so "gems" comes before "gold" in the text.
    std::set<std::string> names;
    for (const auto& [name, amount] : *this) names.insert(name);
    for (const auto& [name, amount] : other) names.insert(name);
    std::string changes;
    for (const std::string& name : names) {
      // From 500 gems to 480 is 480 - 500, written as "gems -20".
      const int change = other.of(name) - of(name);
      if (change != 0)
        changes += fmt::format("{}{} {:+}", changes.empty() ? "" : " ", name, change);
    }
    return changes;
  }
  int of(const std::string& name) const {
    const auto found = find(name);
    return found == end() ? 0 : found->second;
  }

 private:
  void add(const char* kind, const std::string& code, int number) {
    (*this)[kind + (" " + code)] += number;
  }
  void addAll(const char* kind, const Value& list) {
    for (const Value& one : *list.list())
      add(kind, one.map()->get("item_code").text(), one.map()->get("stack").as<int>());
  }
};
