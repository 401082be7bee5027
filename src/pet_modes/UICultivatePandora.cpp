/*
 * Describes the lucky draw page: the members it lists as parts and the methods it lists as
 * handlers. The private state, such as the server data, the refresh flags and the current tab,
 * stays out of that description. Open and Close are static, while the other methods work on an
 * instance.
 */
#include "pet_modes/UICultivatePandora.h"

namespace QelPet {

// UIButtonHint is an alias inside the page class, so this describes the free-standing
// UICultivatePandora_UIButtonHint.
DESCRIBE(UICultivatePandora::UIButtonHint) { FIELDS(goKeyRoot, txtTime); }

DESCRIBE(UICultivatePandora, UIPetCultivateManager_ACultivate) {
  // keyRequestNum and keyPrice are plain numbers among the widgets, and mAnimQueue is a public
  // part in spite of its m prefix.
  PARTS(txtKeys, btnOneHint, keyRequestNum, keyPrice, goRewardRoot, pfbCard, goExtraRewardRoot,
        goExtraNormalRoot, goExtraFushenRoot, pfbExtraCard, pfbPetCard, sprAlias, mAnimQueue,
        cSeOpenPandora, goLagBox, tabLucky, PopupDesc);
  // The signatures differ: OnResClick takes a node, OnTabLuckyClick a bool and
  // OnPandoraStatusReceived an event, while the rest take nothing.
  HANDLERS(OnOneClick, OnTenClick, OnFreeClick, OnResClick, OnBuyKeyClick, OnRewardCloseClick,
           OnExtraAwardsCloseClick, OnPandoraShopClick, OnGotoHeroBag, OnPopupDescClick,
           OnPopupDescCloseClick, OnTabLuckyClick, OnPandoraStatusReceived);
}

Ref<UICultivatePandora> UICultivatePandora::Open() { NOT_BUILT(); }

void UICultivatePandora::Close() { NOT_BUILT(); }

void UICultivatePandora::Enter() { NOT_BUILT(); }

void UICultivatePandora::onDisable() { NOT_BUILT(); }

void UICultivatePandora::onDestroy() { NOT_BUILT(); }

void UICultivatePandora::OnOneClick() { NOT_BUILT(); }

void UICultivatePandora::OnTenClick() { NOT_BUILT(); }

void UICultivatePandora::OnFreeClick() { NOT_BUILT(); }

void UICultivatePandora::OnResClick(Node* /*button*/) { NOT_BUILT(); }

void UICultivatePandora::OnBuyKeyClick() { NOT_BUILT(); }

void UICultivatePandora::OnRewardCloseClick() { NOT_BUILT(); }

void UICultivatePandora::OnExtraAwardsCloseClick() { NOT_BUILT(); }

void UICultivatePandora::OnPandoraShopClick() { NOT_BUILT(); }

void UICultivatePandora::OnGotoHeroBag() { NOT_BUILT(); }

void UICultivatePandora::OnPopupDescClick() { NOT_BUILT(); }

void UICultivatePandora::OnPopupDescCloseClick() { NOT_BUILT(); }

void UICultivatePandora::OnTabLuckyClick(bool /*on*/) { NOT_BUILT(); }

void UICultivatePandora::RefreshDropList() { NOT_BUILT(); }

void UICultivatePandora::StopPandoraAnims() { NOT_BUILT(); }

void UICultivatePandora::OnPandoraStatusReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}

void UICultivatePandora::SetTabEvents() { NOT_BUILT(); }

}  // namespace QelPet
