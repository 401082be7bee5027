// The runes of walls: which walls have one, whether the next level may begin, what the shop should
// offer. It also has pet towers filled, and tells them when that has changed. The lists themselves
// lie in the extra data of the base.
#pragma once

#include "core/patterns/Singleton.h"

namespace Conf {
struct NewShopItemConfig;
struct WallRuneConf;
}  // namespace Conf
namespace Inv {
struct Item;
}

namespace QuvData {

struct DefenseProductiveData;
struct ServerDefenseProductiveData;
struct WallRuneData;

struct IDefenseProductiveObserver {
  virtual ~IDefenseProductiveObserver() = default;
  virtual void OnDefenseProductiveChanged() = 0;
  DESCRIBED(IDefenseProductiveObserver)
};

class WallRuneManager : public Gof::Singleton<WallRuneManager> {
 public:
  using RunePtr = std::shared_ptr<WallRuneData>;
  using Runes = std::vector<RunePtr>;
  using ConfPtr = std::shared_ptr<Conf::WallRuneConf>;
  using ShopItems = std::vector<std::shared_ptr<Conf::NewShopItemConfig>>;
  using UpRuneDlg = Delegate<void(const RunePtr& rune)>;  // none when it failed
  using ApplyPdvDlg = Delegate<void(const std::shared_ptr<ServerDefenseProductiveData>& reply)>;

  RunePtr GetWallRune(int wallUid, bool friendly);  // of the player's base, or the opponent's
  ConfPtr FirstRuneConf();
  ConfPtr MaxRuneConf();
  int MaxRunLevel();
  RunePtr MaxWallRune();
  bool HasAllWallLevels();                          // there are enough walls for runes
  bool HasSelectRuneAllLevels(WallRuneData* rune);  // enough have this one for the next level
  // How many of the player's walls have reached a rune.
  int HasWallRuneNum(int rune_level);
  int HasWallRuneNum(const std::string& item_code);  // exactly this one
  int HasWallRuneNumEx(const std::string& req_item_id);
  std::shared_ptr<Inv::Item> GetRequiredWallRuneAcc(WallRuneData* rune);  // for the next level

  void SetWallRunes(Runes runes, bool friendly);
  void SetPlayerWallRunes(Runes runes) { SetWallRunes(std::move(runes), true); }
  void SetOppoWallRunes(Runes runes) { SetWallRunes(std::move(runes), false); }
  void AddWallRune(const RunePtr& rune);
  void UpgradeWallRune(const UpRuneDlg& onDone, int wall_uid, const std::string& item_guid);
  void FliterShopWallRunes(ShopItems& items);  // leaves what the player needs

  std::shared_ptr<DefenseProductiveData> GetDefenseProductive(int build_id, bool isPlayer,
                                                              bool isReplay);
  void AddDefenseProductiveLister(IDefenseProductiveObserver* observer);
  void RemoveDefenseProductiveLister(IDefenseProductiveObserver* observer);
  void SendApplyDefenseProductive(int build_id, int fill_type,
                                  const std::vector<std::shared_ptr<Inv::Item>>& used_items,
                                  const ApplyPdvDlg& onDone);

 private:
  void OnApplyDefenseProductiveReceived(const std::shared_ptr<ServerDefenseProductiveData>& reply,
                                        const ApplyPdvDlg& onDone);
  void SyncUsedItems(const ServerDefenseProductiveData& reply);

  std::vector<Delegate<void()>> mDefenseProductiveObvs;
  ConfPtr mFirstRuneCfg, mMaxRuneCfg;
  DESCRIBED(WallRuneManager)
};

}  // namespace QuvData
