// The lucky draw of pets: one, ten, free once in a while, or for a resource.
#pragma once

#include "pet_modes/UIPetCultivateManager.h"

// Forward declarations are enough because these types appear below only through Ref, raw pointers
// and shared pointers.
class CheckBox;
class ClipPlayer;
class Image;
class Label;
class Node;
class ZVSnsEvent;

namespace QelPet {
class UIPetItemRef;
class UIPetSoulRef;
// Both server data types stay incomplete here, so code that reads their members through mData or
// mRewardData has to include the full definitions.
struct GetPandoraStatusEvent_ServerData;
struct PandoraBuySingleEvent_ServerData;
}  // namespace QelPet

namespace QelPet {

// Defined outside the page class, which then gives it the shorter name UIButtonHint.
struct UICultivatePandora_UIButtonHint {
  Ref<Node> goKeyRoot;
  Ref<Label> txtTime;
  DESCRIBED(UICultivatePandora_UIButtonHint)
};

class UICultivatePandora : public UIPetCultivateManager_ACultivate {
 public:
  using UIButtonHint = UICultivatePandora_UIButtonHint;

  static constexpr const char* UIResName = "UIPetLuckyDrawManager";

  std::vector<Ref<Label>> txtKeys;
  // Held by value, so the hint exists exactly as long as the page does.
  UIButtonHint btnOneHint;
  int keyRequestNum = 10;  // for a draw of ten
  int keyPrice = 500;
  Ref<Node> goRewardRoot;
  Ref<UIPetSoulRef> pfbCard;
  Ref<Node> goExtraRewardRoot, goExtraNormalRoot, goExtraFushenRoot;
  Ref<UIPetSoulRef> pfbExtraCard;
  Ref<UIPetItemRef> pfbPetCard;
  Ref<Image> sprAlias;
  std::vector<std::string> mAnimQueue;  // clips of the box, one after the other
  std::string cSeOpenPandora = "Pets/pet_magicbox";
  Ref<Node> goLagBox;
  std::vector<Ref<CheckBox>> tabLucky;
  std::vector<Ref<Node>> PopupDesc;  // by tab

  static Ref<UICultivatePandora> Open();
  // Static like Open, so a caller needs no page in hand to call it.
  static void Close();
  void Enter() override;
  void onDisable() override;
  void onDestroy() override;
  // Forwards to the static Close, which isn't told which instance was clicked.
  void OnCloseClick() { Close(); }

  void OnOneClick();
  void OnTenClick();
  void OnFreeClick();
  void OnResClick(Node* button);
  void OnBuyKeyClick();
  void OnRewardCloseClick();
  void OnExtraAwardsCloseClick();
  void OnPandoraShopClick();
  void OnGotoHeroBag();
  void OnPopupDescClick();
  void OnPopupDescCloseClick();
  void OnTabLuckyClick(bool on);
  void RefreshDropList();
  void StopPandoraAnims();
  void OnPandoraStatusReceived(const std::shared_ptr<ZVSnsEvent>& request);

 private:
  void SetTabEvents();

  // A shared pointer starts out null, so test it before reading, as with mRewardData below.
  std::shared_ptr<GetPandoraStatusEvent_ServerData> mData;
  // Both refresh flags start out false on each new page.
  bool mRefreshProcessing = false;
  bool mNeedRefreshCd = false;
  std::shared_ptr<PandoraBuySingleEvent_ServerData> mRewardData;
  // The two lists have the same element type, so the compiler can't catch a card that is put into
  // the wrong one.
  std::vector<Ref<UIPetSoulRef>> mUiSouls, mExtraUiSouls;
  Ref<ClipPlayer> mAnimPandora;
  int mCurTab = 0;
  DESCRIBED(UICultivatePandora)
};

}  // namespace QelPet
