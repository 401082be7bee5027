/*
 * Moves requests through two pairs of lists, one waiting and one sent, for crucial and for
 * insignificant requests. Each update() starts what may start, looks at what is under way and
 * hands finished replies to Deliver(), which runs undos, then listeners, then the request's own
 * callback. Several waiting crucial requests can be merged into one carrier, whose members get
 * their replies through DoMember(). EndSession() lets old requests finish unheard for a limited
 * time. Callbacks may queue or drop requests, so lists are copied or emptied before foreign code
 * runs over them.
 */
#include "net/requests/ZVSnsManager.h"

#include <chrono>
#include <thread>

#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "engine/web/WebRequest.h"
#include "net/requests/ZVDataProxy.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsEvent.h"

// ZVSnsProxy::callSnsMethod() and getSnsMethod() look operations up among these by name, so a
// renamed or removed entry is no longer found there.
DESCRIBE(ZVSnsManager) {
  FUNCTIONS(addMessage, update, setHeartEvent, SendHeartbeat, NextMessageTime, clearQueue,
            sendAllEventsImmediately, SendMergeEventsImmediately, SetJsonMode);
}

// Seconds that a session has for its last requests: enough for one that has to be sent again.
static constexpr double longestFarewell = 7;

// The list is chosen by isCrucial at this moment; changing the flag later does not move the
// request.
void ZVSnsManager::addMessage(const std::shared_ptr<ZVSnsEvent>& request) {
  if (!request || !request->snsData) {
    ZVTools::ZVGdb::L("Can not add a message without snsData, please check it!");
    return;
  }
  (request->isCrucial ? mCrucialMessages : mInsignificantMessages).push_back(NewProxy(request));
}

std::shared_ptr<ZVDataProxy> ZVSnsManager::NewProxy(const std::shared_ptr<ZVSnsEvent>& request) {
  return std::make_shared<ZVDataProxy>(request,
                                       ZVDataProxy::ConvertDlg(this, &ZVSnsManager::ConvertData));
}

void ZVSnsManager::update(float deltaTime) {
  // Listeners leave the list here. Remove() merely marks them, which lets addListener() take back
  // one that is added again before the next update.
  std::erase_if(mListeners, [](const auto& one) { return one->mRemoved || one->snsDlg.gone(); });
  ZVSnsConfig& config = *ZVSnsConfig::Instance();
  DropFormerSession();
  // A stop holds back new crucial requests. Those already sent are still watched, and
  // insignificant ones still go out.
  if (config.mStopAutoUpdate <= 0) {
    StartNextCrucial();
  } else {
    config.queueCount = static_cast<int>(mCrucialMessages.size());
  }
  WatchIncoming();
  SendInsignificant();
  DeliverInsignificant();
  UpdateHeartbeat(deltaTime);
}

// The first one that the condition holds for, taken out of the list; none when there is none.
template <class Condition>
static std::shared_ptr<ZVDataProxy> take(std::vector<std::shared_ptr<ZVDataProxy>>& list,
                                         Condition condition) {
  const auto found = std::ranges::find_if(list, condition);
  if (found == list.end()) return nullptr;
  // The copy keeps the proxy alive, since erasing drops the list's own reference.
  const std::shared_ptr<ZVDataProxy> taken = *found;
  list.erase(found);
  return taken;
}

static bool isReady(const std::shared_ptr<ZVDataProxy>& one) { return one->Data().isReady(); }

void ZVSnsManager::Send(const std::shared_ptr<ZVDataProxy>& proxy, Proxies& sent) {
  sent.push_back(proxy);
  if (guarded("sending a request", [&] { proxy->requestWWW(); })) return;
  // It cannot be put together. Whoever waits for its reply must hear of that.
  std::erase(sent, proxy);
  // The null reply stands for an answer that will not come. Members of a batch are told as well,
  // or they would wait for good.
  DoMember(*proxy, nullptr);
  if (proxy->IsMulti()) proxy->DoMultiProxy();
}

// Sends nothing while a crucial request is under way, which includes one that is being retried.
// Otherwise the first one that is ready goes, past any that are not.
void ZVSnsManager::StartNextCrucial() {
  if (!mIncomingMessages.empty()) return;
  if (const auto next = take(mCrucialMessages, isReady)) Send(next, mIncomingMessages);
}

// Handles at most one ended request per call. A failure that may be retried stays in the list and
// so keeps the next crucial request back.
void ZVSnsManager::WatchIncoming() {
  for (const std::shared_ptr<ZVDataProxy>& proxy : mIncomingMessages) proxy->update();
  const auto ended = std::ranges::find_if(
      mIncomingMessages, [](const auto& one) { return one->isDone() || one->isTimeout(); });
  if (ended == mIncomingMessages.end()) return;
  const std::shared_ptr<ZVDataProxy> proxy = *ended;
  const bool answered = proxy->isDone() && !proxy->isError();
  if (!answered && proxy->canRetry()) return proxy->retry();

  // Taken out before its reply is delivered: a callback may send or clear requests, which would
  // change this list and make the iterator invalid.
  mIncomingMessages.erase(ended);
  if (proxy->isDone()) return DoProxy(*proxy);
  proxy->setTimeout();
  DoProxy(*proxy);
  // A final time-out ends the whole session and drops all that waits. One left over from a former
  // session must not do that to the current one, hence the question.
  if (proxy->IsHeard()) clearQueue();
}

void ZVSnsManager::SendInsignificant() {
  if (const auto next = take(mInsignificantMessages, isReady)) Send(next, mRecvMessages);
}

// Handles at most one lost and one finished request per call. A lost one has its undos run but is
// not delivered.
void ZVSnsManager::DeliverInsignificant() {
  // Nobody hears of those that failed, and nobody tries again.
  const auto lost = take(mRecvMessages, [](const auto& one) {
    return one->Data().isError() && !one->Data().isDone();
  });
  if (lost) {
    Log::warning("{} did not reach the backend", lost->Api());
    lost->GiveBack();
  }
  if (const auto done = take(mRecvMessages, [](const auto& one) { return one->isDone(); })) {
    DoProxy(*done);
  }
}

// The first heartbeat stays; later calls change nothing.
void ZVSnsManager::setHeartEvent(const std::shared_ptr<ZVSnsEvent>& request) {
  if (!mHeartObj) mHeartObj = request;
}

// Pretends that the interval is over, so the next update() sends a heartbeat if somebody is logged
// in and none is queued or under way.
void ZVSnsManager::SendHeartbeat() {
  if (mHeartObj) mHeartTime = ZVSnsConfig::Instance()->heartDelta;
}

float ZVSnsManager::NextMessageTime() const {
  const bool busy = !mCrucialMessages.empty() || !mIncomingMessages.empty();
  // With a heartDelta of 30 and 12 seconds counted, 18 remain.
  return busy ? 0 : ZVSnsConfig::Instance()->heartDelta - mHeartTime;
}

void ZVSnsManager::UpdateHeartbeat(float deltaTime) {
  if (!mHeartObj || !ZVSnsData::IsLogined()) return;
  mHeartTime += deltaTime;
  if (mHeartTime < ZVSnsConfig::Instance()->heartDelta) return;
  // Restarted before the test below, so a beat that finds its predecessor still queued or under
  // way is skipped and the next one is due a full interval later.
  mHeartTime = 0;
  const auto isHeartbeat = [this](const auto& one) { return one->sourceObj == mHeartObj; };
  if (std::ranges::any_of(mCrucialMessages, isHeartbeat) ||
      std::ranges::any_of(mIncomingMessages, isHeartbeat)) {
    return;
  }
  // The same request object serves each beat. Its transfer data is reset just before queuing,
  // after the test above has shown that it is neither waiting nor sent among the crucial ones.
  mHeartObj->snsData->reset();
  addMessage(mHeartObj);
}

void ZVSnsManager::clearQueue() {
  ZVSnsData::clearUT();
  for (Proxies* list :
       {&mInsignificantMessages, &mRecvMessages, &mCrucialMessages, &mIncomingMessages}) {
    // Each list is emptied before its undos run, so an undo that queues a request does not change
    // the list being walked. Listeners and callbacks hear nothing of the dropped ones.
    for (const auto& dropped : std::exchange(*list, {})) dropped->GiveBack();
  }
}

void ZVSnsManager::sendAllEventsImmediately() {
  StartNextCrucial();
  // Takes them all, ready or not, while update() sends one ready request at a time.
  for (const auto& proxy : std::exchange(mInsignificantMessages, {})) Send(proxy, mRecvMessages);
}

// The order matters. Waiting requests are encoded while the session's values still exist,
// IsHeard() is asked while it still tells this session's requests from older ones, and clearing
// the session comes last.
void ZVSnsManager::EndSession() {
  const bool hasPlayed = ZVSnsData::IsLogined();  // else nothing is worth waiting for
  sendAllEventsImmediately();
  for (const auto& proxy : mCrucialMessages) {
    if (proxy->IsHeard()) guarded("closing a request", [&] { proxy->encode(); });
  }
  for (const Proxies* list : {&mRecvMessages, &mCrucialMessages, &mIncomingMessages}) {
    for (const auto& proxy : Proxies(*list)) {
      // A session that ends at 100 seconds of real time has until 107. Without a login the limit
      // is not moved.
      if (hasPlayed && proxy->IsHeard()) mFormerUntil = Clock::realNow() + longestFarewell;
      // Undone now, because the answers will reach nobody. When one does arrive, GiveBack() has
      // nothing more to do.
      proxy->GiveBack();
    }
  }
  ZVDataProxy::EndSession();
  ZVSnsData::clearUT();
}

// Requests of the running session are kept, since they are still heard.
void ZVSnsManager::DropFormerSession() {
  if (Clock::realNow() < mFormerUntil) return;
  for (Proxies* list : {&mCrucialMessages, &mIncomingMessages}) {
    std::erase_if(*list, [](const auto& proxy) { return !proxy->IsHeard(); });
  }
}

void ZVSnsManager::EndGame() {
  constexpr std::chrono::milliseconds pause(5);
  EndSession();
  while (!mCrucialMessages.empty() || !mIncomingMessages.empty()) {
    // Stands in for the missing frames: the clock advances by the pause of 0.005 seconds,
    // transfers are polled, and the crucial half of update() follows. DropFormerSession() keeps a
    // silent server from holding up the exit beyond the limit.
    Clock::beginFrame(std::chrono::duration<double>(pause).count());
    WebRequest::poll();
    StartNextCrucial();
    WatchIncoming();
    DropFormerSession();
    std::this_thread::sleep_for(pause);
  }
}

void ZVSnsManager::SendMergeEventsImmediately(const std::shared_ptr<ZVSnsEvent>& carrier) {
  MergeSince(0, carrier);
  sendAllEventsImmediately();
}

// The first `count` requests stay as they are. With A, B, C and D waiting and a count of 1, the
// list becomes A and the carrier, which holds B, C and D. With a count of 3 just one is left over,
// so nothing is merged and the carrier goes unused.
std::shared_ptr<ZVDataProxy> ZVSnsManager::MergeSince(int count,
                                                      const std::shared_ptr<ZVSnsEvent>& carrier) {
  if (WaitingCount() - count < 2) return nullptr;
  const Proxies waiting(mCrucialMessages.begin() + count, mCrucialMessages.end());
  mCrucialMessages.resize(count);
  Proxies members;
  JsonList requests;
  for (const std::shared_ptr<ZVDataProxy>& one : waiting) {
    if (one->IsMulti()) {  // no batch holds another
      // An earlier batch is unpacked into its requests and members, which were encoded when it was
      // made.
      const Value merged = one->Data().sendData->get("apis");
      requests.insert(requests.end(), merged.list()->begin(), merged.list()->end());
      members.insert(members.end(), one->Members().begin(), one->Members().end());
      continue;
    }
    members.push_back(one);
    guarded("merging a request", [&] {
      one->encode();
      requests.push_back(one->Data().sendData);
    });
  }
  carrier->SetJsonData("apis", requests);
  mCrucialMessages.push_back(NewProxy(carrier));
  mCrucialMessages.back()->SetCachedMessages(members, {this, &ZVSnsManager::DoMember});
  return mCrucialMessages.back();
}

void ZVSnsManager::DoProxy(ZVDataProxy& proxy) {
  guarded("reading a reply", [&] { proxy.decode(); });
  // Delivered even when decoding throws, so that whoever waits is told. The carrier comes before
  // its members.
  Deliver(proxy);
  if (proxy.IsMulti()) proxy.DoMultiProxy();
}

void ZVSnsManager::DoMember(ZVDataProxy& member, const std::shared_ptr<JsonMap>& reply) {
  guarded("reading a reply", [&] { member.DecodeMultiData(reply); });
  Deliver(member);
}

// What one receiver throws does not keep the reply from the others.
void ZVSnsManager::Deliver(ZVDataProxy& proxy) {
  const std::shared_ptr<ZVSnsEvent> evt = proxy.sourceObj;
  // Undos run before anybody hears of the reply, so listeners see the state already restored.
  if (evt->code != ServerErrorCode::OK || !proxy.IsHeard()) evt->GiveBack();
  if (!proxy.IsHeard()) return;
  // A heartbeat that went well is kept from the listeners; its own callback below still gets it.
  if (evt != mHeartObj || evt->CodeErr() != 0) {
    // A copy, because a listener may add others while it runs.
    const std::vector<std::shared_ptr<ZVListener>> present = mListeners;
    for (const std::shared_ptr<ZVListener>& listener : present) {
      bool goOn = true;
      if (listener->snsDlg) {
        guarded("a listener to replies", [&] { goOn = listener->snsDlg(evt); });
      }
      // Stops the listeners behind, but not the request's own callback.
      if (!goOn) break;
    }
  }
  guarded("a request's callback", [&] { proxy.OnReceived(); });
}

// True for a new listener. A known one gives false, yet loses its removal mark and moves to the
// front if isTop is set.
bool ZVSnsManager::addListener(const SnsReceived& listener, bool isTop) {
  if (listener.gone()) return false;
  const auto known =
      std::ranges::find_if(mListeners, [&](const auto& one) { return one->snsDlg == listener; });
  const auto place = [&] { return isTop ? mListeners.begin() : mListeners.end(); };
  if (known == mListeners.end()) {
    mListeners.insert(place(), std::make_shared<ZVListener>(ZVListener{listener}));
    return true;
  }
  (*known)->mRemoved = false;
  // Moves the known one ahead and keeps the order of the rest: A, B, C with C known becomes C, A,
  // B.
  if (isTop) std::rotate(mListeners.begin(), known, known + 1);
  return false;
}

bool ZVSnsManager::removeListener(const SnsReceived& listener) {
  return Remove([&](const SnsReceived& one) { return one == listener; });
}

bool ZVSnsManager::removeListener(const Owner& target) {
  return Remove([&](const SnsReceived& one) { return one.owner() == target; });
}

// Marks the first match that is not marked yet, so an owner with two listeners needs two calls.
bool ZVSnsManager::Remove(const std::function<bool(const SnsReceived& listener)>& condition) {
  const auto found = std::ranges::find_if(
      mListeners, [&](const auto& one) { return !one->mRemoved && condition(one->snsDlg); });
  if (found == mListeners.end()) return false;
  (*found)->mRemoved = true;
  return true;
}

void ZVSnsManager::SetJsonMode(bool leavesOut) { VqJson::RuntimeJSON::sUseJsonEx(leavesOut); }

void ZVSnsManager::RegisterTypeParse(const std::string& typeName, const TypeParser& conversion) {
  mTypeParser.add(typeName, conversion);
}

void ZVSnsManager::ConvertData(JsonMap& sendData) {
  if (mTypeParser.empty()) return;
  for (auto& [key, value] : sendData) Convert(value);
}

// A conversion for the whole value comes first; otherwise lists are walked and changed in place.
// With one for "float", a list of 1.5 and a map holding 2.5 has both numbers converted. Maps are
// entered as elements of a list, not as parameters themselves.
void ZVSnsManager::Convert(Value& value) {
  if (const TypeParser* parser = mTypeParser.find(ZVSnsEvent::TypeName(value))) {
    value = (*parser)(value);
  } else if (const auto* list = value.get<Value::List>()) {
    for (Value& element : **list) {
      const auto* const map = element.get<Value::Map>();
      if (map && !mTypeParser.contains(ZVSnsEvent::TypeName(element))) {
        ConvertData(**map);
      } else {
        Convert(element);
      }
    }
  }
}
