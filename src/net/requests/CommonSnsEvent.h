// A request that needs no class of its own: its parameters are set by key and its reply is read by
// key.
//
//   const auto evt = CommonSnsEvent::Send<CommonSnsEvent>("hero.unlock");
//   evt->SetJsonData("hero_id", id);   // still travels: requests leave on a later frame
#pragma once

#include "net/requests/ZVSnsEvent.h"

class CommonSnsEvent : public ZVSnsEvent {
 public:
  explicit CommonSnsEvent(const std::string& name);

  // Makes a request of class T and queues it.
  template <class T, class... Args>
  static std::shared_ptr<T> Send(Args&&... args) {
    const auto evt = std::make_shared<T>(std::forward<Args>(args)...);
    Queue(evt);
    return evt;
  }

  void decode() override;
  virtual void response(int code);  // restarts the session unless the code is 0

  // From the reply; what it lacks reads as the empty value.
  int GetInteger(const std::string& key) const;
  std::string GetString(const std::string& key) const;
  bool GetBoolean(const std::string& key) const;
  std::shared_ptr<JsonMap> GetHashtable(const std::string& key) const;
  std::shared_ptr<JsonList> GetArrayList(const std::string& key) const;

 protected:
  std::shared_ptr<JsonMap> mResponseData;

 private:
  Value Get(const std::string& key) const;
  static void Queue(const std::shared_ptr<ZVSnsEvent>& evt);
  DESCRIBED(CommonSnsEvent)
};
