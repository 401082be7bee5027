// The base of managers that send requests for screens. It knows which of its requests are still
// unanswered, lets the manager read each reply and then tells the screens. At most one manager of
// this kind exists at a time; it outlives scene changes.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

class AbstractManager : public Component {
 public:
  void Attach(const ZVSnsEvent::SnsDlg& observer);  // once
  // It leaves the list when the next notification begins.
  bool Detach(const ZVSnsEvent::SnsDlg& observer);
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);  // to be registered with ZVSnsProxy

  void onDestroy() override;
  virtual void Clear();
  virtual void Process(const std::shared_ptr<ZVSnsEvent>& evt) = 0;  // reads a reply

 protected:
  // The manager, made when there is none; none while the host of such components is missing.
  template <class T>
  static T* Init() {
    return dynamic_cast<T*>(Init(typeOf<T>()));
  }
  static AbstractManager* Init(const Type& type);
  static AbstractManager* Current();

  void SendEvent(const std::shared_ptr<ZVSnsEvent>& evt);
  void AskEvent(const std::shared_ptr<ZVSnsEvent>& evt);  // the player waits for it
  // The unanswered request of this class that was sent last.
  template <class T>
  std::shared_ptr<T> GetSendEvent() const {
    for (auto evt = mSendEvts.rbegin(); evt != mSendEvts.rend(); ++evt) {
      if (const auto found = std::dynamic_pointer_cast<T>(*evt)) return found;
    }
    return nullptr;
  }
  void Notify(const std::shared_ptr<ZVSnsEvent>& evt);

 private:
  std::vector<ZVSnsEvent::SnsDlg> mObservers, mDelList;
  std::vector<std::shared_ptr<ZVSnsEvent>> mSendEvts;
  DESCRIBED(AbstractManager)
};
