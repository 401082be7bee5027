// What the kinds of battles are like: one row for each in BattleKinds.cpp, which names only in what
// it differs from an attack on another player. What a battle brings, and why it brings nothing,
// stands there. A new kind needs
//   its number in net/session/SnsGameManager.h,
//   its row,
//   its way to the opponent's base in SnsGameManager::GoToBattleMode, unless a manager of its own
//   fetches that: once the battle's scene is there, since game/player/Opponent.h forgets the rest,
//   a row in tests/plays/beginnings/kinds.txt.
#pragma once

class BattleUI;
class ChangeStatusEvent;
class NewBattleCmdCallsEvent;
class ZVSnsEvent;
enum class SnsGameManager_BattleType : int;

struct BattleRequests {
  // Filled, and sent with the first unit: the server keeps what the opponent's base holds. None
  // where nothing is uploaded before the end.
  std::shared_ptr<ZVSnsEvent> (*base)();
  std::shared_ptr<NewBattleCmdCallsEvent> (*upload)();  // the battle so far, again and again
  std::shared_ptr<ChangeStatusEvent> (*end)();          // nobody is attacked any longer
};

struct BattleKind {
  using Type = SnsGameManager_BattleType;
  enum class Loot { Share, All, None };            // of what the opponent's stores hold
  enum class Garrison { Donated, OfBase, None };   // of the opponent's alliance castle
  enum class Next { Search, FromAlliance, None };  // the second one costs gems

  Type type;
  void (BattleUI::*screen)();  // sets it up
  void (BattleUI::*result)();  // opens what shows the result
  const BattleRequests& requests;

  // What it brings.
  bool bringsPoints = true;    // what the attacker wins of them, the defender loses
  bool countsAsAttack = true;  // for achievements
  Loot loot = Loot::Share;

  // Against whom.
  bool canBeWorldBattle = false;  // SnsGameManager::isWorldBattle says whether it is one
  bool isStage = false;      // of the game's own: `nChallengeCfg` or `challenge` is the chosen one
  bool isCopy = false;       // of a city, on the ground of the wars: the real one stays whole
  bool sparesAllies = true;  // nobody is put down in the base of somebody of the own alliance
  Next next = Next::Search;  // before the first unit, the player may ask for another opponent

  // Who fights.
  bool alliesHelp = true;  // troops that the attacker's alliance has given him come along
  Garrison garrison = Garrison::Donated;
  bool woundsHeroes = true;  // the player's own, who then recover at home
  bool hasSeason = false;  // of the championship, whose rules say what is used up and what blesses

  // What the server does.
  bool isLocal = false;      // keeps no time, and is told only what the player has afterwards
  bool isRecorded = true;    // keeps the replay, and the result waits until it has all of it
  bool isChallenge = false;  // hears of it by Pvp::ChallengeManager

  static const BattleKind& of(Type type);
  static const BattleKind& now();  // of the current or next battle
};
