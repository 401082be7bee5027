// What the player has of each resource, and the way to pay and to earn. Whatever changes hands for
// a reason is told to the game server, to the statistics and to the log of actions.
#pragma once

#include "game/player/StatisticsLog.h"

struct PlayerData;

struct Price {
  Resource resource = RESOURCE_Gold;
  int amount = 0;
};

// What is paid for, or what brings something. Kinds are object ids.
struct Deal {
  StatisticsLog::USE_RESOURCE_WHERE_LIST action;
  int building = -1, uid = -1, buildingLevel = -1;
  int unit = -1, unitLevel = -1;  // a troop or spell
};

// How one resource is kept.
struct Purse {
  int (PlayerData::*amount)() const;
  int (PlayerData::*capacity)() const;  // none where there is no limit
  void (PlayerData::*add)(int);
  const char* lack;  // text key: the storages are too small for such a price, or simply not enough

  static const Purse* of(Resource resource);  // none for what is no number of the player's
  static int amountOf(const PlayerData& player, Resource resource);  // -1 without a purse
  // Without a word; BuildSceneManager::HasEnoughResource tells the player and offers help.
  static bool canPay(const Price& price);

  static void pay(const Price& price, const Deal& deal);
  static void earn(const Price& price, const Deal& deal);  // up to what the storages hold
  static void tellNoRoom();  // at home, where what the storages cannot take is lost

  // The two halves of paying, for what gets its number, or is paid by a prompt, in between.
  static void spend(const Price& price, const Deal& deal);
  static void writeDown(const Price& price, const Deal& deal);

  // The log of actions alone, for what costs nothing or is paid and counted in its own way.
  static void log(const Price& price, const Deal& deal);
  // Gems that went for another resource, which was wanted for that deal.
  static void logExchange(int gems, const Price& bought, const Deal& wanted);
};
