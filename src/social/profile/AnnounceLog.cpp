/*
 * Shows the news as a column of cards. Display uses the news held by PlayerManager, or asks the
 * backend when there are none and builds the cards shortly after the answer. Closing destroys the
 * cards and empties that store, so the next Display asks again.
 */
#include "social/profile/AnnounceLog.h"

#include "api/messages/GetAllMailEvent.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerManager.h"
#include "game/player/SaveDataManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "social/profile/Announcement.h"

DESCRIBE(AnnounceCardUI, Component) { PARTS(txtTitle, txtMessage, backGround, Height); }

void AnnounceCardUI::InitAnnounce(const Announcement& announce) {
  InitAnnounce(announce.Title, announce.Message);
}

// The card hangs from its top edge and is as high as its text.
void AnnounceCardUI::InitAnnounce(const std::string& title, const std::string& message) {
  constexpr float margin = 80;
  txtTitle->key(title);
  txtMessage->key(message);
  // With a scale of 20 and a relative height of 3, the card is 140 high and its touch box is
  // centred at -70.
  Height = std::abs(txtMessage->node().localScale().y) * txtMessage->relativeSize().y + margin;
  backGround->size({backGround->size().x, Height});
  if (auto* touch = node().get<BoxCollider>()) {
    touch->size.y = Height;
    touch->center = {0, -Height / 2, 0};
  }
}

DESCRIBE(AnnounceLog, QuvUIBase) {
  PARTS(LogNum, pfbCard, cardRoot);
  HANDLERS(OnClickClose, OnUpdateLanguage);
}

void AnnounceLog::Display() {
  // SendGetNews and DisplayAnnounce use this node, so it must be found before either runs.
  if (!mGoLag) mGoLag = node().find("NetLag");
  if (PlayerManager::instance()->announcemnets.empty()) {
    SendGetNews();
  } else {
    DisplayAnnounce();
  }
  Open(true);
}

void AnnounceLog::Clear() {
  // The list is emptied before the cards are destroyed, so it holds no reference to a dead card.
  for (const Ref<AnnounceCardUI>& card : std::exchange(announceList, {})) {
    if (card) card->node().destroyNow();
  }
}

void AnnounceLog::SendGetNews() {
  mGoLag->active(true);
  askInBackground(this, requestWith<GetNewsByLangEvent>(), [this](const auto& news) {
    mGoLag->active(false);
    // An answer without data hides the waiting sign and builds no cards.
    if (news->getData()) run(AynscDisplayAnnounce(0.5f));
  });
}

void AnnounceLog::DisplayAnnounce() {
  mGoLag->active(false);
  // Removes the earlier cards, or a second showing would put duplicates on top of them.
  Clear();
  constexpr float gap = 6;
  float y = 210;
  const auto& news = PlayerManager::instance()->announcemnets;
  for (int i = 0; i < std::min<int>(std::ssize(news), LogNum); ++i) {
    auto* const card = Node::instantiate(pfbCard.get(), cardRoot.get());
    card->node().active(true);
    card->InitAnnounce(*news[i]);
    card->node().localPosition({0, y, -1});
    // A card 140 high at 210 puts the next one at 64, with the gap of 6.
    y -= card->Height + gap;
    announceList.push_back(card);
  }
  if (auto* const list = cardRoot->nearestAbove<ScrollPanel>()) list->reset();
}

Routine AnnounceLog::AynscDisplayAnnounce(float delay) {
  co_await seconds(delay);
  DisplayAnnounce();
}

// They come in the player's language and are asked for once more.
void AnnounceLog::OnUpdateLanguage() { PlayerManager::instance()->announcemnets.clear(); }

void AnnounceLog::OnClickClose() {
  Close(false);
  Clear();
  if (const Ref<SaveDataManager> saved = SaveDataManager::instance()) {
    saved->SaveTimeStamp(SaveDataManager::SAVETIMESTAMP::News, serverNow());
  }
  std::erase(SnsGameManager::instance()->popUis, SnsGameManager::PopSk::News);
  PlayerManager::instance()->announcemnets.clear();
}
