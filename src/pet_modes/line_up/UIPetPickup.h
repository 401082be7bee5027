// The line-up for the pet dungeon, kept on this device. The screens for raids, for battles between
// players and for the championship derive from it.
#pragma once

#include "pet_modes/line_up/UIPetPickupView.h"
#include "ui/windows/OpenScreen.h"

class Label;
class Node;
class UIItemRef;

namespace Conf {
struct ChallengeMapData;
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
  // With the line-up for what was chosen.
  template <class T>
  static Ref<T> NewUI(const std::string& bundle, const std::string& name) {
    const Ref<T> screen = openScreen<T>(bundle, name);
    if (screen) screen->Prepare();
    return screen;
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

  void OnInfoCloseClick();
  std::string LocalKey();
  void SetLocalKey(const std::string& suffix);
  void LoadEmModeFromLocal();
  void InitPetItems();

 protected:
  bool mUiPending = false;  // a start is under way
  Ref<Node> mBtnChallenge;
  std::string mLocalKey;

  Node* StartButton();  // none when the screen has none

 private:
  void Prepare();
  DESCRIBED(UIPetPickup)
};

}  // namespace QelPet
