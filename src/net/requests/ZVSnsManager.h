// The queue of requests to the backend. Crucial ones go out one at a time, with time-outs and
// retries; the others beside them, without either. Replies go to the listeners and then to the
// request itself. The game reaches it through ZVSnsProxy.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

class ZVDataProxy;
class ZVSnsEvent;

struct ZVListener {
  // False keeps the reply from the listeners behind.
  Delegate<bool(const std::shared_ptr<ZVSnsEvent>& evt)> snsDlg;
  bool mRemoved = false;
};

class ZVSnsManager : public Gof::Singleton<ZVSnsManager> {
 public:
  using SnsReceived = Delegate<bool(const std::shared_ptr<ZVSnsEvent>& evt)>;
  using TypeParser = Delegate<Value(const Value& value)>;

  void addMessage(const std::shared_ptr<ZVSnsEvent>& request);
  void update(float deltaTime);

  bool addListener(const SnsReceived& listener, bool isTop = false);
  bool removeListener(const SnsReceived& listener);
  bool removeListener(const Owner& target);  // its first listener

  void setHeartEvent(const std::shared_ptr<ZVSnsEvent>& request);
  void SendHeartbeat();
  float NextMessageTime() const;  // seconds until something is sent anyway

  void clearQueue();  // and ends the session
  // Without waiting for the next frame. Uploads tell what there is at their time, so crucial ones
  // keep their order: each goes out once the one before it has been answered.
  void sendAllEventsImmediately();
  void SendMergeEventsImmediately(const std::shared_ptr<ZVSnsEvent>& carrier);
  // What waits still reaches the server, in its order and before anything of the next session, but
  // nobody hears of the answers. After some seconds the rest is given up.
  void EndSession();
  void EndGame();  // the same, and waits for it: no frame will come

  // Makes one request of the crucial ones that have been waiting since that count; none of one or
  // none.
  int WaitingCount() const { return int(mCrucialMessages.size()); }
  std::shared_ptr<ZVDataProxy> MergeSince(int count, const std::shared_ptr<ZVSnsEvent>& carrier);

  // How values without a JSON form are written: RuntimeJSON::sUseJsonEx.
  void SetJsonMode(bool leavesOut);

  // Converts parameters of a type, by its short name, before they are sent.
  void RegisterTypeParse(const std::string& typeName, const TypeParser& conversion);

 private:
  using Proxies = std::vector<std::shared_ptr<ZVDataProxy>>;

  std::shared_ptr<ZVDataProxy> NewProxy(const std::shared_ptr<ZVSnsEvent>& request);
  void Send(const std::shared_ptr<ZVDataProxy>& proxy, Proxies& sent);
  void StartNextCrucial();
  void DropFormerSession();
  void WatchIncoming();
  void SendInsignificant();
  void DeliverInsignificant();
  void UpdateHeartbeat(float deltaTime);
  void DoProxy(ZVDataProxy& proxy);
  void DoMember(ZVDataProxy& member, const std::shared_ptr<JsonMap>& reply);
  void Deliver(ZVDataProxy& proxy);
  bool Remove(const std::function<bool(const SnsReceived& listener)>& condition);
  void ConvertData(JsonMap& sendData);
  void Convert(Value& value);

  Proxies mInsignificantMessages, mRecvMessages;  // waiting, and sent
  Proxies mCrucialMessages, mIncomingMessages;    // waiting, and sent
  std::shared_ptr<ZVSnsEvent> mHeartObj;
  float mHeartTime = 0;
  double mFormerUntil = 0;  // real time at which the former session's requests are given up
  std::vector<std::shared_ptr<ZVListener>> mListeners;
  Dictionary<std::string, TypeParser> mTypeParser;
  DESCRIBED(ZVSnsManager)
};
