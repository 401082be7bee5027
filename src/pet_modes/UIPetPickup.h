// The line-up for the pet dungeon, kept on this device. The screens for raids, for battles between
// players and for the championship derive from it.
#pragma once

#include "pet_modes/UIPetPickupView.h"

class Label;
class Node;
class UIItemRef;

namespace Conf {
struct PetDungeonConf;
}  // namespace Conf

namespace QelPet {
class UIPetItemRef;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

class UIPetPickup : public UIPetPickupView {
 public:
  std::string cCardRoot = "uiRoot/pet_picks/grid";
  std::string cBtnRoot = "uiRoot/BR/btnBox";
  std::string cNormalLayout = "normal", cMasterLayout = "master";
  Ref<Label> txtHint;
  Ref<UIPetItemRef> pfbItem;

  static Ref<UIPetPickup> Open();
  template <class T>
  static Ref<T> NewUI(const Ref<T>& instance, const std::string& bundle, const std::string& name) {
    return instance ? Shown(instance.get()) ? instance : instance
                    : Ref<T>(dynamic_cast<T*>(NewUI(bundle, name).get()));
  }

  void OnPetItemClick(UIItemRef* icon) override;
  void SetPetItemPicked(const std::shared_ptr<PetItem>& pet) override;
  void OnEmModeDataChanged() override;
  virtual void InitLayout();
  virtual void InitSelectCards();
  virtual void InitHints();
  virtual void SetOrders();
  virtual void OnCloseClick();
  virtual void OnChallegeClick();
  virtual int MaxPickupNum() const;
  virtual void ClearUI();
  virtual void CheckChallengeStatus();
  virtual void OnInfoClick();
  virtual void InitLocalKey();
  virtual void LoadEmModeData();

  void onDestroy() override;
  void OnInfoCloseClick();
  std::string LocalKey();
  void SetLocalKey(const std::string& suffix);
  void LoadEmModeFromLocal();
  void InitPetItems();

 protected:
  bool mUiPending = false;  // a start is under way
  Ref<Node> mBtnChallenge;
  std::string mLocalKey;

 private:
  static Ref<Component> NewUI(const std::string& bundle, const std::string& name);
  static bool Shown(UIPetPickup* screen);  // brings it back

  std::shared_ptr<Conf::PetDungeonConf> mStartCfg;  // the stage at the tap on start
  DESCRIBED(UIPetPickup)
};

}  // namespace QelPet
