/*
 * Shows one hero in a list and turns touches into calls on the hero screen or into a click type
 * for a listener. The Init overloads build on the plainest one, which sets portrait and lock; the
 * one with a state then starts the recovery countdown and the follow marks, both of which read
 * what the plain one stored. Press and GoToSub act on mHeroUI, while the other handlers pass
 * through Report, which stores the type that the listener reads back from the icon. A hero still
 * recovering diverts Press and OnClick to the healing prompt.
 */
#include "heroes/screens/HeroIcon.h"

#include "config/core/GameplayConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroRecoverRangeAssets.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using QuvData::EmFollowKey;

// With Follow the hero is looked up as the follower, and master_hero_id in the record names whom
// it follows. With Master it is looked up as the one being followed. Null also when the player has
// no extra data, so callers treat that as no relation.
static HeroIcon::FollowPtr relation(EmFollowKey key, int hero) {
  const auto extra = player().FollowDataAdapter()->PlayerExtra();
  return extra ? extra->GetFollowData(key, hero) : nullptr;
}

// The enum name without its prefix doubles as a sprite name: Init adds an F for the portrait,
// SetCustomMasterFlag uses it bare.
static std::string nameOf(int hero) {
  return text::replace(enumText(static_cast<QELObjectID>(hero)), "HID_", "");
}

static void show(const Ref<Node>& part, bool shown) {
  if (part) part->active(shown);
}

DESCRIBE_ENUM(HeroIcon_EmClickType) { MEMBERS(None, Main, Clear, Recovery, FollowInfo, Drag); }

DESCRIBE(HeroIcon::IFollowVerify) {}

DESCRIBE(HeroIcon, Component) {
  PARTS(bgLock, bgUnlock, icon, btnBag, lblTime, lblLevel, lblLevelRequire, lblRecoverNow, lblName,
        level, mask, sprIconBox, sprMasterIcon, sprFollowIcon, btnClearFollow, goFollowInfo,
        checkFollowState, showFollow, showMaster);
  HANDLERS(Press, GoToSub, OnClick, OnClearFollowClick, OnFollowInfoClick, OnDrag, OnRecoveryClick);
}

void HeroIcon::Init(HeroUI* heroUI, int objectID, bool unlocked) {
  mHeroUI = heroUI;
  mObjectID = QELObjectID(objectID);
  mUnlocked = unlocked;
  const std::string portrait = nameOf(objectID) + "F";
  QuvUIUtility::AutoSetAtlasBySprite(icon, portrait);
  icon->picture(portrait);
  icon->naturalSize();
  // Scaling comes after naturalSize, because it fits the size of the new picture to the box.
  if (sprIconBox) QELUtility::SetSpritePerfectScale(icon, sprIconBox->size());
  if (lblName) lblName->text(QuvUIUtility::GetHeroName(objectID));
  // An icon may be filled again for another hero; without this the countdown of the former one
  // would go on.
  ClearRecovery();
  icon->grey = unlocked ? 0 : 1;
  show(bgLock, !unlocked);
  show(bgUnlock, unlocked);
  show(btnBag, unlocked);
  show(level, unlocked);
  if (!lblLevelRequire) return;
  lblLevelRequire->node().active(false);
  if (unlocked) return;
  const auto row = Conf::HeroConfManager::Instance()->GetData(mObjectID);
  mShrineLevel = row ? row->shrineLevel : 0;
  lblLevelRequire->text(
      text::format(LangMappingKeys::HM_LEVELLIMIT(), {std::to_string(mShrineLevel)}));
}

void HeroIcon::Init(HeroUI* heroUI, int objectID, bool unlocked, bool isExist) {
  Init(heroUI, objectID, unlocked);
  // Only the portrait and the touch area are switched, so an icon without a hero keeps its place
  // and background but takes no touches.
  icon->node().active(isExist);
  if (auto* const touch = get<BoxCollider>()) touch->enabled(isExist);
}

void HeroIcon::Init(HeroUI* heroUI, int objectID, bool unlocked,
                    const std::shared_ptr<HeroState>& state) {
  Init(heroUI, objectID, unlocked);
  if (const auto hero = player().heroDict.get(mObjectID)) {
    lblLevel->text(std::to_string(hero->level));
  }
  mState = state;
  // Needs mState and mUnlocked, so it must come after both are set.
  SetRecoverCdUis();
  SetFollowIcons();
}

void HeroIcon::ClearRecovery() {
  if (lblRecoverNow) lblRecoverNow->node().active(false);
  if (mask) {
    mask->node().active(false);
    mask->fill(0);
  }
  if (!lblTime) return;
  // Looks for a countdown that is already there and does not add one.
  if (auto* const countdown = lblTime->get<QuvUI::AutoRefreshCoolDown>()) countdown->ClearCd();
  lblTime->text("");
}

// May be called again at any time: it starts from cleared views, and leaves them so for a locked
// hero, one without a state or a healthy one.
void HeroIcon::SetRecoverCdUis() {
  ClearRecovery();
  if (!mUnlocked || !mState || mState->isHealth()) return;
  if (lblRecoverNow) lblRecoverNow->node().active(true);
  if (mask) mask->node().active(true);
  // The countdown lives on the time label, so without that label the mask stays at 0 and
  // OnRecovered is not called.
  if (!lblTime) return;
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(lblTime);
  countdown->SetEndTime(mState->recoverEndTime);
  // The end time is captured by value. When the state gets another one, the countdown is built
  // anew; otherwise the mask shows what is left, so a ratio of 0.25 fills it to 0.75.
  countdown->SetRefreshDlg({this, [this, end = mState->recoverEndTime] {
                              if (mState->recoverEndTime != end) return SetRecoverCdUis();
                              if (mask) mask->fill(1 - mState->ratio());
                            }});
  countdown->SetCompleteDlg({this, &HeroIcon::OnRecovered});
}

void HeroIcon::OnRecovered() {
  // The views are cleared before the report, so the listener finds an icon that no longer shows
  // recovery.
  ClearRecovery();
  Report(EmClickType::Recovery);
}

// He may need more time, or the server's answer.
void HeroIcon::OnTreated() {
  SetRecoverCdUis();
  Report(EmClickType::Recovery);
}

void HeroIcon::SetFollowIcons() {
  SetMasterFlag();
  SetFollowFlag();
  SetClearFollow();
  SetShowInfo();
}

HeroIcon::FollowPtr HeroIcon::SetCustomMasterFlag(Image* sprite, int hid) {
  // Hidden first, so that a hero that follows nobody does not keep the mark of an earlier one.
  sprite->node().active(false);
  const FollowPtr found = relation(EmFollowKey::Follow, hid);
  if (!found) return nullptr;
  sprite->node().active(true);
  const std::string master = nameOf(found->master_hero_id);
  QuvUIUtility::AutoSetAtlasBySprite(sprite, master);
  sprite->picture(master);
  sprite->naturalSize();
  return found;
}

HeroIcon::FollowPtr HeroIcon::SetCustomFollowFlag(Image* sprite, int hid) {
  const FollowPtr found = relation(EmFollowKey::Master, hid);
  // Only visibility changes here; the sprite keeps its own picture, unlike the master mark, which
  // shows the portrait of the hero followed.
  sprite->node().active(found != nullptr);
  return found;
}

void HeroIcon::SetMasterFlag() {
  if (!showMaster || !sprMasterIcon) return;
  const bool follows = SetCustomMasterFlag(sprMasterIcon, mObjectID) != nullptr;
  // Replaces the grey that Init chose. A hero that already follows is grey, and so is a free one
  // once mIVerify says the limit is reached; without a verifier only the first test counts.
  if (checkFollowState) icon->grey = follows || (mIVerify && mIVerify->IsMax()) ? 1 : 0;
}

void HeroIcon::SetFollowFlag() {
  if (showFollow && sprFollowIcon) SetCustomFollowFlag(sprFollowIcon, mObjectID);
}

void HeroIcon::SetClearFollow() {
  if (btnClearFollow) {
    btnClearFollow->node().active(relation(EmFollowKey::Master, mObjectID) != nullptr);
  }
}

void HeroIcon::SetShowInfo() {
  show(goFollowInfo, relation(EmFollowKey::Follow, mObjectID) != nullptr);
}

void HeroIcon::HideBag() { show(btnBag, false); }

// The order of the tests matters: a recovering hero gets the healing prompt even when
// mIgnoreFollowHire is set, and a hero that follows another is hired only after the player agrees.
void HeroIcon::Press() {
  if (!mUnlocked) {
    return showTip(text::format(LangMappingKeys::HM_LEVELLIMIT(), {std::to_string(mShrineLevel)}));
  }
  if (!mState) return;
  if (!mState->isHealth()) return OnRecoveryClick();
  if (mIgnoreFollowHire) return;
  if (!relation(EmFollowKey::Follow, mObjectID)) return Hire();
  CustomDialogUI::sInstance()->AskYes(LangMappingKeys::GetString("hf_cancelfollow_hint"),
                                      {this, &HeroIcon::Hire});
}

void HeroIcon::Hire() {
  if (mHeroUI) mHeroUI->Hire(mObjectID);
}

void HeroIcon::GoToSub() {
  const Ref<HeroUI> screen = mHeroUI;  // the icon goes with its page
  if (!screen) return;
  screen->GoToSub(mObjectID);
  screen->LaterSetAvatarUi();
}

void HeroIcon::Report(EmClickType type) {
  if (!mClickDlg) return;
  // Stored before the call, since the delegate receives nothing but the icon.
  mClkType = type;
  mClickDlg(this);
}

void HeroIcon::OnClick() {
  // Unlike Press, a missing state does not stop the click: it is reported as Main.
  if (mState && !mState->isHealth()) return OnRecoveryClick();
  Report(EmClickType::Main);
}

void HeroIcon::OnClearFollowClick() { Report(EmClickType::Clear); }

void HeroIcon::OnFollowInfoClick() { Report(EmClickType::FollowInfo); }

void HeroIcon::OnDrag() { Report(EmClickType::Drag); }

void HeroIcon::OnRecoveryClick() {
  if (!mState || mState->isHealth()) return;
  const auto healing = Conf::GameplayConfManager::Instance()->GetConfig<HeroRecoverConf>();
  // Counts the healing items the player holds; without the recovery config the prompt is told 0.
  const int items =
      healing ? ItemDataManager::Instance()->GetItemNumber(healing->hero_recovery_code) : 0;
  const Ref<GemPromptBox> prompt = QuvGameManager::instance()->gemPrompUI;
  // The price is worked out from the recovery time still left, at the moment the prompt opens.
  prompt->RecoverHeroHP(mObjectID, QELUtility::ConvertTrainTimeToGem(mState->recoverTime()), items);
  prompt->SetRecoverHPDlg({this, &HeroIcon::OnTreated});
}
