// What has changed in a player's record since its last upload. Taking it writes the changes into an
// upload and clears their marks. When the backend refuses that upload, or never answers, the marks
// are set again, so that the next one brings the changes.
#pragma once

#include "game/player/PlayerManager.h"

class ZVSnsEvent;

class PlayerChanges {
 public:
  // The map is that of the request, or a part of it.
  PlayerChanges(ZVSnsEvent& upload, JsonMap& map, bool isPlayer);

  void takeRemovedBuildings();
  void takeBuildings();  // without those of an opponent that a battle never changes
  void takeShop();       // the shield, and what was bought when
  void takeRecord();     // amounts, levels, heroes and the alliance castle
  void takeCastle();
  void takeTraining();
  void takeActions();  // what explains the changes
  void takeTutorial();
  void takeMissions();  // achievements, and those that guide a new player
  void takeAchievements(const char* key, const PlayerManager::Achievements& all);
  bool any() const { return mAny; }

 private:
  void add(const char* key, const Value& value);
  void addList(const char* key, JsonList list);  // unless it is empty
  template <class Holder>
  bool claim(const std::shared_ptr<Holder>& holder, bool& mark);  // whether it was set
  void take(bool& mark, const char* key, const Value& value);
  void takeAmounts();
  void takeGems();
  void takeLevels();
  void takeHeroes();

  ZVSnsEvent& mUpload;
  JsonMap& mMap;
  const bool mIsPlayer;
  const std::shared_ptr<PlayerData> mOwner;
  bool mAny = false;
};
