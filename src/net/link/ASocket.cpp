/*
 * Keeps the list of a socket's observers and brings events to them in order. Detaching only marks
 * an entry, which ClearUnusedListeners takes out later, and Deliver skips marked entries, so
 * observers can come and go during an event.
 */
#include "net/link/ASocket.h"

#include "net/link/ZVMessage.h"

namespace ZVChat {

DESCRIBE_ENUM(SK_STATUS) { MEMBERS(idle, connected, disconnected, closed, error); }

DESCRIBE(ASocket) {}

bool ASocket::AttachObserver(const Owner& key, const RefDefs::DlgConnected& onConnected,
                             const RefDefs::chatReceivedArguments& onReceived,
                             const RefDefs::chatException& onException, bool atFront) {
  // A detached key is still found until the list is swept, so attaching it again fails until then.
  if (GetListener(key)) return false;
  const auto observer =
      std::make_shared<RefListener>(RefListener{key, onConnected, onReceived, onException, false});
  mObservers.insert(atFront ? mObservers.begin() : mObservers.end(), observer);
  return true;
}

bool ASocket::DetachObserver(const Owner& key) {
  const std::shared_ptr<RefListener> observer = GetListener(key);
  if (observer) observer->IsRemoved = true;
  return observer != nullptr;
}

std::shared_ptr<RefListener> ASocket::GetListener(const Owner& key) const {
  for (const auto& observer : mObservers) {
    if (!observer->recvObj.gone() && observer->recvObj == key) return observer;
  }
  return nullptr;
}

void ASocket::ClearObservers() {
  for (const auto& observer : mObservers) observer->IsRemoved = true;  // for calls under way
  mObservers.clear();
}

// A component that was destroyed without a word must not keep events from the others.
void ASocket::ClearUnusedListeners() {
  std::erase_if(mObservers, [](const auto& observer) {
    return observer->IsRemoved || observer->recvObj.gone();
  });
}

void ASocket::Deliver(const std::function<bool(const RefListener&)>& event) const {
  // The copy keeps the loop valid when an observer changes the list. One that is attached during
  // the event does not get it, and one that is detached is skipped by the test below.
  const auto present = mObservers;
  for (const auto& observer : present) {
    if (observer->IsRemoved || observer->recvObj.gone()) continue;
    if (!event(*observer)) return;
  }
}

void ASocket::DoStatus() {
  if (mStatus != SK_STATUS::connected) return;
  // Reset before the delivery, so that the event goes out once even if an observer leads back
  // here.
  mStatus = SK_STATUS::idle;
  Deliver([this](const RefListener& observer) { return observer.sendConnect(this); });
}

void ASocket::CheckMessageTypeName(const ZVMessage& command) {
  const std::string_view name = typeOf(command)->shortName();
  if (!name.starts_with("Ccmd")) {
    throw std::invalid_argument("Class's name does not begin with Ccmd, please check it!");
  }
  int id = 0;
  // For Ccmd10006 the part read is 10006. Commands with a protocol above 9999 skip this test.
  if (command.protocol <= 9999 && !text::parse(name.substr(4, 5), id)) {
    throw std::invalid_argument(fmt::format("{} has no number of five digits", name));
  }
}

}  // namespace ZVChat
