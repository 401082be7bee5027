/*
 * Sends troops of one kind to a player who asked for them, one by one for as long as the card is
 * pressed. onFrame sets the pace and Send counts the troops again, takes a lock shared by the
 * cards and asks the session; OnSent frees the lock and lowers the count. The Init with the army
 * id has to run first, since the other one uses the housing space and the disabling part it finds.
 */
#include "social/alliance_social/SendSelectSoldier.h"

#include "base/scene/BuildSceneManager.h"
#include "base_ui/training/SoldierCard_Train.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/OwnCity.h"
#include "game/objects/QELObjectID.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "social/chat/Chat.h"
#include "ui/controls/UIDisabled.h"

DESCRIBE(SendSelectSoldier, Component) {
  PARTS(m_Icon, m_Count, m_SendTimeInterval, pfbStar);
  HANDLERS(OnPress);
}

// One flag for all cards, so that only one request is under way at a time.
bool& SendSelectSoldier::globalLocked() {
  static Static<bool> locked;
  return *locked;
}

void SendSelectSoldier::Init(int armyId, const std::string& spriteName) {
  mId = armyId;
  m_Icon->picture(spriteName);
  const auto kind = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(armyId));
  mHouseSpace = kind ? kind->housingSpace : 0;
  mDisabled2 = get<UIDisabled2>();
  mPressed = false;
  mDisabled = true;
  mTime = 0;
}

void SendSelectSoldier::Init(const std::string& messageId, const std::string& playerId, int level,
                             int count) {
  mCachedMsgID = messageId;
  mCachedPlayerID = playerId;
  if (pfbStar) SoldierCard_Train::SetSoldierStars(pfbStar.get(), mLvStars, level);
  ShowCount(count);
  UpdateLeftStorage();
}

void SendSelectSoldier::ShowCount(int count) {
  mCount = count;
  m_Count->text(text::format(Conf::LangMappingKeys::SENDSOLDIER_02(), {count}));
}

void SendSelectSoldier::UpdateLeftStorage() {
  // With no troops left the chat isn't asked. The old mLeftStorage does no harm, as the count
  // alone disables the card.
  if (mCount > 0) {
    inChat([this](auto& chat) { mLeftStorage = chat.GetLeftStorage(mCachedMsgID); });
  }
  // The whole unit must fit: with a housing space of 4 and 3 left, the card is disabled.
  mDisabled = mCount < 1 || mLeftStorage < mHouseSpace;
  SoldierCard_Train::SetStarsGrayScale(mLvStars, mDisabled ? 1 : 0);
  if (!mDisabled2) return;
  if (mDisabled) {
    mDisabled2->Disable();
  } else {
    mDisabled2->Enable();
  }
}

void SendSelectSoldier::OnPress(bool pressed) {
  mPressed = pressed;
  // Clears the time of the last send, so a new press need not wait out the interval.
  if (pressed) mTime = 0;
}

// The reply will find nobody.
void SendSelectSoldier::onDisable() {
  mPressed = false;
  // Without this, a card closed during a request would leave the other cards locked.
  globalLocked() = false;
}

void SendSelectSoldier::onFrame() {
  const double now = Clock::now();
  if (!mPressed || now - mTime <= m_SendTimeInterval) return;
  mTime = now;
  Send();
}

// The player may have sent or dismissed some elsewhere while the list was open.
void SendSelectSoldier::CountAgain() {
  const auto troops = ownCity()->GetMilitary();
  // Points into troops, which therefore has to stay in a local variable.
  const int* const count = troops.find(QELObjectID(mId));
  ShowCount(count ? *count : 0);
  UpdateLeftStorage();
}

void SendSelectSoldier::Send() {
  CountAgain();
  SnsGameManager& session = *SnsGameManager::instance();
  if (globalLocked() || mDisabled || session.isLock) return;
  // Taken before the request goes out, so that later frames of the same press can't send a second
  // one.
  globalLocked() = true;
  session.onSendSoldierComplete = {this, &SendSelectSoldier::OnSent};
  if (newChat()) {
    NewChatManagerV2::instance()->SendSoldier(mId, mCachedPlayerID, mCachedMsgID);
  } else {
    ChatManager::instance()->SendSoldier(mId);
  }
}

void SendSelectSoldier::OnSent(bool done) {
  globalLocked() = false;
  // A failed send costs no troops, so the count stays, and a card still pressed tries again.
  if (!done) return;
  ShowCount(mCount - 1);
  UpdateLeftStorage();
}
