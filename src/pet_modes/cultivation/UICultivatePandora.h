// The lucky draw of pets: one, ten, free once in a while, or for a resource.
#pragma once

#include "pet_modes/cultivation/UIPetCultivateManager.h"

class ClipPlayer;
class Image;
class Label;
class Node;
class UICheckboxEx;
class ZVSnsEvent;

namespace Conf {
struct NewshopBuyItem_ServerNewShopData;
}  // namespace Conf

namespace QelPet {
class UIPetItemRef;
class UIPetSoulRef;
struct GetPandoraStatusEvent_ServerData;
struct PandoraBuySingleEvent_ServerData;
}  // namespace QelPet

namespace QelPet {

// Parts of the hint on the button for one draw: goKeyRoot is hidden when the free line is
// rewritten, and txtTime carries that line or its countdown.
struct UICultivatePandora_UIButtonHint {
  Ref<Node> goKeyRoot;
  Ref<Label> txtTime;
  DESCRIBED(UICultivatePandora_UIButtonHint)
};

// Apart from opening and closing, the public handlers are entry points for clicks. Those that buy
// must go through mRefreshProcessing, directly or by way of Begin, to keep a second request from
// overlapping the first.
class UICultivatePandora : public UIPetCultivateManager_ACultivate {
 public:
  using UIButtonHint = UICultivatePandora_UIButtonHint;

  static constexpr const char* UIResName = "UIPetLuckyDrawManager";

  std::vector<Ref<Label>> txtKeys;
  UIButtonHint btnOneHint;
  int keyRequestNum = 10;  // for a draw of ten
  // Price of one missing key; OnBuyTenClick multiplies it by the shortfall.
  int keyPrice = 500;
  Ref<Node> goRewardRoot;
  // Template for the cards of the normal reward; it stays hidden while its copies show the items.
  Ref<UIPetSoulRef> pfbCard;
  Ref<Node> goExtraRewardRoot, goExtraNormalRoot, goExtraFushenRoot;
  Ref<UIPetSoulRef> pfbExtraCard;
  Ref<UIPetItemRef> pfbPetCard;
  Ref<Image> sprAlias;
  std::string cSeOpenPandora = "Pets/pet_magicbox";
  // Shown while the box clips play. It is optional, so test it before use.
  Ref<Node> goLagBox;
  std::vector<Ref<UICheckboxEx>> tabLucky;
  std::vector<Ref<Node>> PopupDesc;  // by tab

  static Ref<UICultivatePandora> Open();
  static void Close();
  void Enter() override;
  void onDisable() override;
  void OnCloseClick() { Close(); }

  void OnBuyFreeClick();
  void OnBuyOneClick();
  void OnBuyTenClick();
  // These three indexes count from 0 and go to SendBuyResLotteryPandora.
  void OnBuyIron200Click() { BuyForResource(0); }
  void OnBuyIron500Click() { BuyForResource(1); }
  void OnBuyGem600Click() { BuyForResource(2); }
  // These three count from 1 and travel in the generic event, so the two groups cannot be swapped.
  void OnBuyOneNewClick() { RequestNewShopBuy(1); }
  void OnBuyTenNewClick() { RequestNewShopBuy(2); }
  void OnBuyGem600NewClick() { RequestNewShopBuy(3); }
  void OnRewardCloseClick();
  void OnExtraAwardsCloseClick();
  void OnPandoraShopClick();
  void OnGotoHeroBag();
  void OnPopupDescClick();
  void OnPopupDescCloseClick();
  void OnTabLuckyClick(UICheckboxEx* tab);
  void RefreshDropList();
  void StopPandoraAnims();
  void OnPandoraStatusReceived(const std::shared_ptr<ZVSnsEvent>& request);

 private:
  using Reply = std::shared_ptr<PandoraBuySingleEvent_ServerData>;

  void SetTabEvents();
  int KeyCount() const;
  bool IsPassedFirstDungeon() const;
  bool FreeIsDue() const;
  bool Begin();  // false while another draw is under way
  void OnBuyOneConfirm();
  void OnBuyKeyConfirm();
  void BuyForResource(int index);
  void RequestNewShopBuy(int index);
  void OnBuyPandoraReceived(const Reply& reply);
  void OnBuyPandoraKeyReceived(
      const std::shared_ptr<Conf::NewshopBuyItem_ServerNewShopData>& reply);
  void RefreshUI();
  void SetFreeDesc();
  // Returns the total length of the clips in seconds, or 0 if nothing can be played.
  float PlayOpenAnimations();
  Routine LaterPlayAnim(float delay, std::string clip);
  Routine LaterShowRewards(float delay);
  void RefreshObtains();
  void RefreshExtraObtains();
  void ClearExtraAwards();

  // Null until the first status or the first draw reply that brings one.
  std::shared_ptr<GetPandoraStatusEvent_ServerData> mData;
  // The lock: true from sending a request until its reply, and again while the box opens.
  bool mRefreshProcessing = false;
  bool mNeedRefreshCd = false;
  // Last draw that was accepted. It is kept after the pop-up closes, since the extra reward is
  // read from it.
  std::shared_ptr<PandoraBuySingleEvent_ServerData> mRewardData;
  std::vector<Ref<UIPetSoulRef>> mUiSouls, mExtraUiSouls;
  // Looked up on first use and then kept.
  Ref<ClipPlayer> mAnimPandora;
  int mCurTab = 0;
  DESCRIBED(UICultivatePandora)
};

}  // namespace QelPet
