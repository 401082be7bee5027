/*
 * Turns the offers of AndroidAdManager into buttons and leads a click through the prompt to the
 * reward. OnDataChanged binds offers to buttons, onFrame shows each when its time comes, and
 * OnAdClick keeps the offer in mLastAd for the later steps. The SDK's closing message, or one made
 * here for a free reward, is sent on for the claim, and the answer enters OnDataChanged again.
 */
#include "channels/adverts/UIMobAdController.h"

#include "channels/adverts/AndroidAdManager.h"
#include "channels/adverts/TessaroPromptBox.h"
#include "channels/platform/ChannelSettings.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"

namespace MobAd {

DESCRIBE(UIMobAdController, Component) {
  PARTS(pfbPromptBox, pfbBtnAd);
  HANDLERS(OnAdClick, OnMobAdMsgReceived);
}

void UIMobAdController::onStart() {
  // No frames are needed until there are offers.
  enabled(false);
  pfbBtnAd->active(false);
  AndroidAdManager::Instance()->LoadMobileAdSettings(
      {this, &UIMobAdController::OnDataChanged}, {this, &UIMobAdController::OnMobAdMsgReceived});
}

void UIMobAdController::HideAllButtons() {
  for (UIBtnAdRef& place : mBtnAds) {
    // Buttons are kept for reuse; one without data counts as free, and onFrame passes over it.
    place.goBtn->active(false);
    place.data = nullptr;
  }
}

// The buttons stay hidden until their time has come.
void UIMobAdController::OnDataChanged(const std::shared_ptr<MobAdSettings>& settings) {
  mData = settings;
  HideAllButtons();
  mHasAds = AndroidAdManager::Instance()->HasAds();
  enabled(mHasAds);
  // Beyond this point the offers are read without another check.
  if (!mHasAds) return;
  std::size_t used = 0;
  for (const auto& offer : *mData->module) {
    if (offer->time < 0) continue;
    // The row grows only when offers outnumber buttons: with 2 buttons and 3 offers one is copied,
    // and with 1 offer the second stays free.
    if (used == mBtnAds.size()) {
      Node* const button = Node::instantiate(pfbBtnAd.get(), pfbBtnAd->parent());
      button->localPosition({});
      button->localScale(Vec3::one());
      mBtnAds.push_back({button, nullptr});
    }
    mBtnAds[used++].data = offer;
  }
}

void UIMobAdController::onFrame() {
  if (!mData || !mHasAds) return;
  mElapseTime += Clock::frameTime();
  if (mElapseTime < 1) return;
  const int now = serverNow();
  for (const UIBtnAdRef& place : mBtnAds) {
    // An offer with time 1000 stays hidden at 999 and shows at 1000. Visible buttons are skipped,
    // so the grid is laid out only when one appears.
    if (!place.data || place.data->time > now || place.goBtn->active()) continue;
    place.goBtn->active(true);
    if (Grid* const row = pfbBtnAd->parent()->get<Grid>()) row->layout();
  }
}

void UIMobAdController::OnAdClick(Node* button) {
  for (const UIBtnAdRef& place : mBtnAds) {
    if (place.goBtn == button) mLastAd = place.data;
  }
  if (!mLastAd) return;
  if (!mPromptBox) mPromptBox = Tessaro::TessaroPromptBox::New(pfbPromptBox);
  mPromptBox->Open(mLastAd, {this, &UIMobAdController::OnPromptConfirm});
}

void UIMobAdController::OnPromptConfirm(bool ok) {
  if (!ok) return;
  if (mLastAd->award_only < 1) return AndroidAdManager::Instance()->PlayAd();
  // Stands in for the SDK's message, so a free reward is claimed by the same path as a watched
  // advertisement.
  const JsonMap proof{{"vid", "Interstitial"}, {"message", ChannelSettings::get().awardOnlyCode}};
  OnMobAdMsgReceived(VqJson::RuntimeJSON::jsonEncode(proof));
}

void UIMobAdController::OnMobAdMsgReceived(const std::string& text) {
  const bool hasOffers = mData && mData->module && !mData->module->empty();
  // A message may come before any click; then the first offer is claimed.
  const auto offer = mLastAd || !hasOffers ? mLastAd : mData->module->front();
  if (!offer) return;
  AndroidAdManager::Instance()->GetMobAdRewards(offer->type, text,
                                                {this, &UIMobAdController::OnDataChanged});
}

}  // namespace MobAd
