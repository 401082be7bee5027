/*
 * Keeps the requests a manager has sent until their replies come in through snsReceived, which
 * lets the manager read a reply and then tells the observers. SendEvent and AskEvent differ only
 * in how they ask the backend.
 */
#include "net/requests/AbstractManager.h"

#include "net/requests/AskBackend.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(AbstractManager, Component) {}

namespace {

bool holds(const auto& list, const auto& item) {
  return std::ranges::find(list, item) != list.end();
}

}  // namespace

AbstractManager* AbstractManager::Init(const Type& type) {
  // An existing manager stays, whatever class is asked for; the typed Init then returns null if it
  // is of another class.
  if (!Current() && UISingletonManager::IsCreated()) {
    Component* made = UISingletonManager::Instance()->Singleton(type);
    *live<AbstractManager> = dynamic_cast<AbstractManager*>(made);
  }
  return Current();
}

AbstractManager* AbstractManager::Current() { return *live<AbstractManager>; }

void AbstractManager::Attach(const ZVSnsEvent::SnsDlg& observer) {
  if (!holds(mObservers, observer)) mObservers.push_back(observer);
}

bool AbstractManager::Detach(const ZVSnsEvent::SnsDlg& observer) {
  mDelList.push_back(observer);
  return true;
}

void AbstractManager::SendEvent(const std::shared_ptr<ZVSnsEvent>& evt) {
  mSendEvts.push_back(evt);
  askForListeners(evt);
}

void AbstractManager::AskEvent(const std::shared_ptr<ZVSnsEvent>& evt) {
  mSendEvts.push_back(evt);
  askBackendForAnyAnswer(evt);
}

bool AbstractManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // Erasing is also the test: replies to requests of others, or to one already handled, are passed
  // over.
  if (evt && std::erase(mSendEvts, evt) > 0) {
    // The manager reads the reply first, so observers find its data up to date.
    Process(evt);
    Notify(evt);
  }
  return true;
}

void AbstractManager::Notify(const std::shared_ptr<ZVSnsEvent>& evt) {
  for (const auto& removed : std::exchange(mDelList, {})) {
    const auto place = std::ranges::find(mObservers, removed);
    if (place != mObservers.end()) mObservers.erase(place);
  }
  // Observers may attach others and clear the list.
  for (std::size_t i = 0; i < mObservers.size(); ++i) mObservers[i](evt);
}

void AbstractManager::Clear() {
  mObservers.clear();
  // Replies that arrive after this find no request and are ignored.
  mSendEvts.clear();
  mDelList.clear();
}

void AbstractManager::onDestroy() { Clear(); }
