// Souls become heroes as soon as there are enough of them, and stars when the player wishes. It
// watches the bag, sends the requests and applies every reply that carries souls; screens hear of
// it over the local event bus.
#pragma once

#include "core/patterns/Singleton.h"

class ZVSnsEvent;
namespace Inv {
struct Item;
}

namespace QuvData {

struct ServerHeroSoulData;

class HeroSoulManager : public Gof::Singleton<HeroSoulManager> {
 public:
  // Events, with what they carry.
  enum class cSoulEvtNames : int {
    None = 0,
    ShowHint = 1,  // a soul that is ready for use, or none
    Compound = 2,  // a new hero; likewise the next ones
    BuyHero = 3,
    UpStar = 4
  };
  using ItemList = std::vector<std::shared_ptr<Inv::Item>>;
  using HeroDataDlg = Delegate<void(const std::shared_ptr<ServerHeroSoulData>& reply)>;

  void ForgetPlayer();                                             // another one may sign in next
  void OnItemDataChanged(const std::shared_ptr<Inv::Item>& item);  // the bag tells
  void CheckHeroCompounds();
  void CheckHints();
  void SendHeroCompound(int heroId, const ItemList& usedItems);
  void SendHeroUpgradeStar(int heroId, const ItemList& usedItems, const HeroDataDlg& onDone);
  void SyncHeroSoulData(const std::shared_ptr<ServerHeroSoulData>& reply);
  void SetHeroSoulDelegate(const HeroDataDlg& onDone) { mHeroDataDlg = onDone; }  // once

 private:
  void OnHeroCompoundReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnHeroStarReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  HeroDataDlg mHeroDataDlg;
  std::set<int> mCompounding;  // heroes whose reply is still to come
  DESCRIBED(HeroSoulManager)
};

}  // namespace QuvData
