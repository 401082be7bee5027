// The blessings of the player, of the opponent, and of both sides of a replay; and what they add
// in battle. Windows that move blessings change the lists here after the backend has agreed.
#pragma once

#include "core/patterns/Singleton.h"

class GetBlessBagEvent;
class QELObject;
class ZVSnsEvent;
enum QELObjectID : int;
struct BlessingItemData;
struct SendGetEquipsEvent_EquipsData;

enum class BlessingItemManager_ItemPlace : int {
  OnUI = 0,
  InBag = 1,
  InHero = 2,
  InArmy = 3,
  InBuilding = 4,
  Other = 5
};

// Settings of the game that blessings read.
struct BlessingSwith {
  int blessing_isopen = -1;
  DESCRIBED(BlessingSwith)
};

struct BlessToBag {
  std::string bless_auto_to_bag_quality;
  DESCRIBED(BlessToBag)
};

struct BlessingItemManager_BlessingSettingConf {
  int blessing_required_town_lv = 0;
  DESCRIBED(BlessingItemManager_BlessingSettingConf)
};

struct BlessingItemManager_BuildingIgnoreConf {
  std::string blessing_build_types;

  const std::vector<QELObjectID>& BuildingIds();

 private:
  std::shared_ptr<std::vector<QELObjectID>> mBuildingIds;
  DESCRIBED(BlessingItemManager_BuildingIgnoreConf)
};

class BlessingItemManager : public Gof::Singleton<BlessingItemManager> {
 public:
  using ItemPlace = BlessingItemManager_ItemPlace;
  using BlessingSettingConf = BlessingItemManager_BlessingSettingConf;
  using BuildingIgnoreConf = BlessingItemManager_BuildingIgnoreConf;
  using Items = std::vector<std::shared_ptr<BlessingItemData>>;

  BlessingItemManager();
  void ForgetPlayer();  // another one may sign in next

  // The lists are live and in order of position. Player: the commanding side; in a replay the
  // attacker.
  Items& GetAppointItems(ItemPlace place, bool isPlayer);
  void UpdateItem(const Items& items, ItemPlace place, bool isPlayer);
  void UpdateItem(const std::shared_ptr<BlessingItemData>& item, ItemPlace place, bool isPlayer);
  void UpdateItems(const SendGetEquipsEvent_EquipsData& told, bool isPlayer);  // all that are worn
  void UpdateItems(GetBlessBagEvent& agreed);  // the player's bag, and all that are worn
  void SaveItem(const Items& items, ItemPlace place, bool isPlayer);
  void SaveItem(const std::shared_ptr<BlessingItemData>& item, ItemPlace place, bool isPlayer);
  void RemoveItem(const Items& items, ItemPlace place);
  void RemoveItem(const std::shared_ptr<BlessingItemData>& item, ItemPlace place);
  void ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& item);
  Items GetItemDatas(const std::string& targetId, ItemPlace place, bool isPlayer);
  bool CanToBag(int quality);
  bool IsOpen();  // active here and now
  bool IsOpenOfConfig() { return Settings().isOpen; }
  bool HasBlessing(int objectId);
  bool IsLoadBag() const { return isLoadBag; }
  void IsLoadBag(bool loaded) { isLoadBag = loaded; }
  int MaxBag() const { return maxBag; }
  void MaxBag(int size) { maxBag = size; }
  void GetPlayerBagInConfig(const Action& onLoaded);
  void OnBlessingItemReceived(const SendGetEquipsEvent_EquipsData& data);

  // Values of battle objects with what blessings add.
  int AddBlessingAttack(const QELObject& object, int attack);
  int AddBlessingHP(const QELObject& object, int hp);
  int AddBlessingAnti(const QELObject& object, int kind, int targetId);  // 3 attack, 4 protection
  int GetHpLv(const QELObject& object);
  int GetAtkValByHpLv(const QELObject& object, int level);
  int AddBlessingAttackEx(int objectId, int uid, bool isAttacker, int attack);
  int AddBlessingHPEx(int objectId, int uid, bool isAttacker, int hp);

  // For information panels, of the player's own.
  std::string GetItemInfo(const std::string& targetId, ItemPlace place, int kind);
  std::string GetItemPre(const std::string& targetId, ItemPlace place, int kind);

 private:
  using Places = Dictionary<ItemPlace, Items>;
  struct FromTables {
    bool isOpen = false;
    std::vector<std::string> qualitiesToBag;
  };

  const FromTables& Settings();  // read at the first question; the tables must be there by then
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& request);
  Items GetBlessingDatas(const QELObject& object);
  Items GetBlessingDatasEx(int objectId, int uid, bool isAttacker);
  static int GetLevelVal(const Items& items, int kind, int base);
  enum Kind : int { Attack = 1, HitPoints = 2, AntiAttack = 3, Protection = 4 };
  int AddBonus(const Items& items, Kind kind, int objectId, bool isAttacker, int base);
  // What a Hercules that guards the base leaves of an attacker's bonus.
  int LeftByHercules(Kind kind, int objectId, bool isAttacker, int bonus);
  Places& PlacesOf(bool isPlayer);
  Items ItemsOf(const std::string& targetId, ItemPlace place, bool isPlayer);

  Action loadOver;  // called once
  Places dicBlessingItems, dicOpponentBlessingItems;
  Places dicAttBlessingItems, dicDefBlessingItems;  // of a replay
  std::optional<FromTables> settings;
  int maxBag = 0;
  bool isLoadBag = false;
  std::shared_ptr<BlessingSettingConf> mBsCnf;
  std::shared_ptr<BuildingIgnoreConf> mBldIgnoreCnfs;
  DESCRIBED(BlessingItemManager)
};
