/*
 * Shows a fixed button for each offer that is due and claims the reward when its video has ended.
 * Offers arrive through evtDataChanged; a click opens the prompt, consent starts the video, and
 * evtOnVideoShowSuccess sends the claim. The backend's answer to it returns as another
 * evtDataChanged.
 */
#include "channels/adverts/UITessaroController.h"

#include "channels/adverts/TessaroPromptBox.h"
#include "channels/adverts/TessaroVideoSdk.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"

namespace Tessaro {

DESCRIBE(UITessaroController, Component) {
  PARTS(pfbPromptBox, btnTessaros);
  HANDLERS(OnAdClick);
}

// Hidden at once, as the offers come only later.
void UITessaroController::onWake() { HideAllButtons(); }

void UITessaroController::onStart() {
  TessaroDataManager::Instance()->evtDataChanged += {this, &UITessaroController::OnDataChanged};
  TessaroVideoSdk::Instance()->evtOnVideoShowSuccess +=
      {this, &UITessaroController::OnVideoShowSuccess};
}

void UITessaroController::HideAllButtons() {
  for (const Ref<Node>& button : btnTessaros) button->active(false);
}

void UITessaroController::OnDataChanged(const std::shared_ptr<TessaroData>& data) {
  mData = data;
  HideAllButtons();
  TessaroDataManager& manager = *TessaroDataManager::Instance();
  mHasAds = manager.HasAds();
  if (mHasAds) return;
  // An answer without ads ends the work of this row: it stops listening and its buttons stay
  // hidden.
  manager.evtDataChanged -= {this, &UITessaroController::OnDataChanged};
  TessaroVideoSdk::Instance()->evtOnVideoShowSuccess -=
      {this, &UITessaroController::OnVideoShowSuccess};
}

void UITessaroController::onFrame() {
  if (!mData || !mHasAds) return;
  mElapseTime += Clock::frameTime();
  if (mElapseTime < 1) return;
  const int now = serverNow();
  const auto& offers = *mData->module;
  // Button i belongs to offer i. With 3 buttons and 5 offers the last two are not shown, and a
  // negative time leaves its own button hidden.
  for (std::size_t i = 0; i < std::min(btnTessaros.size(), offers.size()); ++i) {
    if (offers[i]->time >= 0 && offers[i]->time <= now) btnTessaros[i]->active(true);
  }
}

void UITessaroController::OnAdClick(Node* button) {
  const std::size_t i =
      std::find(btnTessaros.begin(), btnTessaros.end(), button) - btnTessaros.begin();
  // For an unknown button the search yields btnTessaros.size(), which fails this test.
  if (mData && mData->module && i < std::min(btnTessaros.size(), mData->module->size())) {
    mLastAd = (*mData->module)[i];
  }
  if (!mLastAd) return;
  if (!mPromptBox) mPromptBox = TessaroPromptBox::New(pfbPromptBox);
  mPromptBox->Open(mLastAd, {this, &UITessaroController::OnPromptConfirm});
}

void UITessaroController::OnPromptConfirm(bool ok) {
  if (!ok) return;
  TessaroVideoSdk& sdk = *TessaroVideoSdk::Instance();
  // With award_only at 1 or more the success is reported without a video, and the claim follows as
  // usual.
  mLastAd->award_only < 1 ? sdk.ShowVideoPop() : sdk.videoShowSuccess();
}

void UITessaroController::OnVideoShowSuccess() {
  const bool hasOffers = mData && mData->module && !mData->module->empty();
  // A success without an earlier click counts for the first offer.
  const auto offer = mLastAd || !hasOffers ? mLastAd : mData->module->front();
  if (offer) TessaroDataManager::Instance()->SendFinishedTessaroVideo(offer->type);
}

}  // namespace Tessaro
