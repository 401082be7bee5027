// The requests of the game against the running backend, and against peers that do them harm.
#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "net/requests/AskBackend.h"
#include "net/requests/SnsZlib.h"
#include "net/requests/ZVDataProxy.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

namespace {

// Any operation, with the texts of the steps it went through.
struct Asked : ZVSnsEvent {
  // The name and the parameters go in as plain JSON data. The callback only notes that it ran, so
  // a test can compare the whole course of a request as one text.
  explicit Asked(const std::string& name, const ValueMap& parameters = {}) {
    SetJsonData("api_name", name);
    for (const auto& [key, value] : parameters) SetJsonData(key, value);
    SetSnsDlg({Owner::always(), [this](const auto&) { steps += "answer "; }});
  }
  void OnRetry(int count) override {
    ZVSnsEvent::OnRetry(count);
    steps += fmt::format("retry{} ", count);
    // Real time is kept, since the timeouts are measured against a real peer.
    retriedAt.push_back(Clock::realNow());
  }
  const JsonMap& reply() { return *RecvData(); }
  // The answer has to be the last step; a retry after it would make this false again.
  bool answered() const { return steps.ends_with("answer "); }

  std::string steps;
  std::vector<double> retriedAt;
};

// The mark makes the front treat the reply as the start of a session.
struct Login : Asked {
  Login() : Asked("api.loginDevice", {{"device_id", "device-7"}, {"server_id", 1}}) {
    IsLogin(true);
  }
};

using Evt = std::shared_ptr<Asked>;

struct Requests : testing::Test {
  Requests() {
    ZVSnsProxy::Instance();
    FrameLoop::frame(0.01);  // it starts, and takes its settings over
  }
  static void setServer(const std::string& url) {
    ZVSnsProxy::Instance()->setSnsConfig("serverUrl", url);
  }
  // So that a test sees all retries.
  static void hurry() {
    // One timeout for each attempt. The short values let a request run through all of them in
    // about two seconds.
    ZVSnsProxy::Instance()->setSnsConfig("timeouts", std::vector<float>{0.3f, 0.6f, 0.9f});
    ZVSnsProxy::Instance()->setSnsConfig("sMinRetryInterval", 0.2f);
  }
  // The event is made as its own type but handed back as Evt, so that logins and other requests
  // can be mixed in one list.
  template <class T = Asked, class... Args>
  static Evt queue(Args&&... args) {
    const auto evt = std::make_shared<T>(std::forward<Args>(args)...);
    ZVSnsProxy::Instance()->addToSendQueue(evt);
    return evt;
  }
  // It runs frames until the callback was called, and gives false if that takes longer than 20.
  static bool finish(const Evt& evt) {
    return FrameLoop::runUntil([&] { return evt->answered(); }, 20);
  }
};

}  // namespace

TEST_F(Requests, CarryTheSessionFromTheLoginToItsEnd) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  // It finishes the request and looks at what was really sent. The two values of the session, u
  // and t, must come together or not at all.
  const auto hasSession = [](const Evt& evt) {
    EXPECT_TRUE(finish(evt));
    const JsonMap& sent = *evt->snsData->sendData;
    EXPECT_EQ(sent.contains("u"), sent.contains("t"));
    return sent.contains("u");
  };
  EXPECT_FALSE(hasSession(queue("api.getServerTS")));
  // The number of the server is overwritten with 99, which the backend refuses. A failed login
  // must not start a session.
  const Evt refused = queue<Login>();
  refused->SetJsonData("server_id", 99);
  EXPECT_FALSE(hasSession(refused));
  EXPECT_EQ(refused->CodeErr(), 9007);
  EXPECT_FALSE(ZVSnsData::IsLogined());

  EXPECT_FALSE(hasSession(queue<Login>()));
  const Evt heartbeat = queue("api.postHeartBeat");
  EXPECT_TRUE(hasSession(heartbeat));
  EXPECT_EQ(heartbeat->code, ServerErrorCode::OK);
  // A login carries no session, even while an earlier one is running.
  EXPECT_FALSE(hasSession(queue<Login>()));
  // Clearing the queue also ends the session, so the next request goes without it.
  ZVSnsProxy::Instance()->clearQueue();
  EXPECT_FALSE(hasSession(queue("api.getServerTS")));
}

TEST_F(Requests, SurviveWhateverTheServerDoes) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  hurry();
  // Each row names what the server does, the code that comes out and the steps on the way. An
  // answer a second late outlasts the timeouts of 0.3 and 0.6, hence two retries. A garbled or
  // short reply did arrive, so it is not asked for again but ends with 10002.
  const struct {
    const char* words;
    int code;
    const char* steps;
  } cases[] = {
      {"late seconds 1", 0, "retry1 retry2 answer "},
      {"silent", 0, "retry1 answer "},
      {"cut", 0, "retry1 answer "},
      {"long", 0, "retry1 answer "},
      {"garbled", 10002, "answer "},
      {"short", 10002, "answer "},
  };
  for (const auto& [words, code, steps] : cases) {
    backend.misbehave(std::string(words) + " times " + (code || steps[6] == '1' ? "1" : "2"));
    const Evt evt = queue("api.getServerTS");
    ASSERT_TRUE(finish(evt)) << words;
    EXPECT_EQ(evt->CodeErr(), code) << words << evt->StrErr();
    // The error must stay short, so an unreadable reply is not copied into it at full length.
    EXPECT_LT(evt->StrErr().size(), 300u);
  }
}

TEST_F(Requests, AreSentAgainWithTheSameBytesAndGivenUpInTheEnd) {
  // The peer notes the requests outside the test's own thread, so the list needs a lock.
  std::mutex mutex;
  std::vector<std::string> bodies;
  Peer silent([&](Peer::Link& link) {
    const std::string request = readRequest(link);
    std::unique_lock lock(mutex);
    // The part from the blank line on is compared, as the headers are not meant to be the same.
    bodies.push_back(request.substr(request.find("\r\n\r\n")));
    // The next read blocks until the game closes the link. With the lock still held, the following
    // attempt could not be noted.
    lock.unlock();
    readRequest(link);  // until the game ends the link
  });
  setServer(silent.address());
  hurry();
  const double start = Clock::realNow();
  const Evt first = queue("api.getServerTS"), second = queue("api.getServerTS");
  ASSERT_TRUE(finish(first));
  // The first attempt and three retries make four, the number of bodies checked below.
  EXPECT_EQ(first->steps, "retry1 retry2 retry3 answer ");
  EXPECT_EQ(first->CodeErr(), 408);
  // The server never spoke, so its own code stays empty, while CodeErr tells of the timeout.
  EXPECT_EQ(first->code, ServerErrorCode::NONE);
  // The timeouts add up: 0.3, then 0.3 + 0.6 = 0.9, then 0.9 + 0.9 = 1.8, each counted from the
  // start.
  for (const auto& [retry, seconds] : {std::pair(0, 0.3), {1, 0.9}, {2, 1.8}}) {
    EXPECT_NEAR(first->retriedAt[retry] - start, seconds, 0.2) << retry;
  }
  FrameLoop::run(0.5);
  EXPECT_EQ(second->steps, "");  // dropped, without a word

  const std::lock_guard lock(mutex);
  ASSERT_EQ(bodies.size(), 4u);
  // A set keeps equal texts once, so a size of 1 means that all four were the same.
  EXPECT_EQ(std::set<std::string>(bodies.begin(), bodies.end()).size(), 1u);
}

TEST_F(Requests, GoOneAfterTheOtherToListenersAndTheirOwnCallback) {
  const Provoked errors({"a faulty listener"});
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  ZVSnsProxy& front = *ZVSnsProxy::Instance();
  std::string heard;
  // The returned value decides whether the reply goes on to the next listener.
  const auto listener = [&](const std::string& name, bool goOn) {
    return ZVSnsProxy::SnsReceived(Owner::always(), [&heard, name, goOn](const auto&) {
      heard += name;
      return goOn;
    });
  };
  const auto a = listener("a", true), b = listener("b", false), c = listener("c", true);
  const ZVSnsProxy::SnsReceived broken(
      Owner::always(), [](const auto&) -> bool { throw std::runtime_error("a faulty listener"); });
  // The order matters: the faulty one sits between a and b, so b is heard only if the exception
  // does not end the round.
  for (const auto& one : {a, broken, b, c}) EXPECT_TRUE(front.addListener(one));
  ASSERT_TRUE(finish(queue("api.getServerTS")));
  // b returns false, so c never hears of it.
  EXPECT_EQ(heard, "ab");
  // The result tells whether the listener is new. c is already there, so it is false although its
  // place changes.
  EXPECT_FALSE(front.addListener(c, true));  // moves to the front
  EXPECT_TRUE(front.removeListener(b));
  EXPECT_TRUE(front.removeListener(a));
  EXPECT_FALSE(front.addListener(a));  // stays after all
  heard.clear();
  const Evt one = queue("api.getServerTS"), two = queue("api.getServerTS");
  ASSERT_TRUE(finish(one));
  // c now comes first, b is gone, and a has kept its place before the faulty one.
  EXPECT_EQ(heard, "ca");
  // The second request must still be waiting when the first is answered.
  EXPECT_FALSE(two->answered());
  ASSERT_TRUE(finish(two));

  // Those of the last player are not told to the next one.
  const Evt last = queue("api.getServerTS");
  bool isDropped = false;
  last->WhenRefused({Owner::always(), [&] { isDropped = true; }});
  // The end of the session drops what waits without an answer, but still runs its WhenRefused, so
  // that what it took can be given back.
  ZVSnsProxy::Instance()->EndSession();
  ASSERT_TRUE(finish(queue("api.getServerTS")));
  EXPECT_FALSE(last->answered());
  EXPECT_TRUE(isDropped);  // nobody waits for it
}

TEST_F(Requests, TravelTogetherWhenTheGameEnds) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  ASSERT_TRUE(finish(queue<Login>()));
  std::vector<std::string> sent;
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), [&](const std::shared_ptr<JsonMap>& request) {
                                    sent.push_back(request->get("api_name").text());
                                  }};
  const Evt beat = queue("api.postHeartBeat"), unknown = queue("no.such");
  const Evt beside = std::make_shared<Asked>("api.getServerTS");
  // This is set before the event is queued, and it keeps the event out of the batch.
  beside->isCrucial = false;
  ZVSnsProxy::Instance()->addToSendQueue(beside);
  ZVSnsProxy::Instance()->SendMergeEventsImmediately();
  for (const Evt& evt : {beat, unknown, beside}) EXPECT_TRUE(finish(evt));
  // Three requests leave as two: the crucial ones inside the batch, the other one by itself.
  EXPECT_EQ(sent, (std::vector<std::string>{"batch.sendAllMessages", "api.getServerTS"}));
  EXPECT_EQ(static_cast<int>(beat->code), 0);
  // The members are told apart: one failure inside the batch does not touch the code of the other.
  EXPECT_EQ(static_cast<int>(unknown->code), -1);

  // A broken batch: each member hears that it failed.
  const Evt good = queue("api.getServerTS"), nameless = queue("");
  // The name is taken out of the data that is sent, which makes the batch as a whole unusable for
  // the server.
  nameless->snsData->sendData->remove("api_name");
  ZVSnsProxy::Instance()->SendMergeEventsImmediately();
  EXPECT_TRUE(finish(good) && finish(nameless));
  EXPECT_EQ(good->CodeErr(), 10000);

  // The end of the front sends what still waits, and says that the player goes.
  JsonList last;
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), [&](const std::shared_ptr<JsonMap>& request) {
                                    last = *request->get("apis").list();
                                  }};
  queue("api.getServerTS"), queue("api.postHeartBeat");
  // Destroying the node sends the rest at once. The message that the player goes has to be the
  // last in it.
  ZVSnsProxy::Instance()->node().destroyNow();
  std::string names;
  for (const Value& request : last) names += request.map()->get("api_name").text() + " ";
  EXPECT_EQ(names, "api.getServerTS api.postHeartBeat api.offline ");
}

TEST_F(Requests, KeepTheirOrderAndTheirSessionWhenTheGameEnds) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  ASSERT_TRUE(finish(queue<Login>()));
  // The first request stays on its way for a second, so the other two are still waiting when the
  // game ends.
  backend.misbehave("late seconds 1 times 1");
  const Evt first = queue("api.postHeartBeat");
  FrameLoop::frame(0.01);
  const Evt second = queue("api.postHeartBeat"), third = queue("api.postHeartBeat");
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), [&](const auto&) {
                                    EXPECT_TRUE(first->snsData->recvData) << "it is overtaken";
                                  }};
  // The call returns after all three have their replies, so the codes can be read without another
  // frame.
  ZVSnsProxy::Instance()->EndGame();
  for (const Evt& evt : {first, second, third}) {
    EXPECT_EQ(evt->code, ServerErrorCode::OK);
    EXPECT_FALSE(evt->answered());  // nobody is there any more
  }
}

TEST_F(Requests, OfThePlayerAreAskedOnceAndGiveBackWhatTheyTook) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  std::string told;
  // The callbacks belong to this node, and its end has to silence them.
  Node* const screen = Node::create("screen");
  const auto ask = [&](const std::string& name) {
    const auto request = std::make_shared<Asked>(name);
    request->WhenRefused({Owner::always(), [&told] { told += "back "; }});
    const bool sent = askBackend(screen, request, [&told](const std::shared_ptr<Asked>& answer) {
      told += answer->CodeErr() == 0 ? "agreed " : "refused ";
    });
    return std::pair(sent, request);
  };
  const auto [first, time] = ask("api.getServerTS");
  // The same request is still open, so this one is not sent. Its WhenRefused runs at once, as the
  // player would otherwise lose what he gave for it.
  const auto [second, again] = ask("api.getServerTS");
  EXPECT_TRUE(first && !second);
  // The text is emptied with each check, so that every step is judged by itself.
  EXPECT_EQ(std::exchange(told, ""), "back ");
  const auto isOver = [](const auto& request) {
    return FrameLoop::runUntil([&] { return request->code != ServerErrorCode::NONE; }, 20);
  };
  ASSERT_TRUE(isOver(time));
  // One more frame lets the callback run after the reply was read.
  FrameLoop::frame(0.01);
  EXPECT_EQ(std::exchange(told, ""), "agreed ");

  const auto refused = ask("no.such").second;
  EXPECT_TRUE(FrameLoop::runUntil([&] { return !told.empty(); }, 20));
  // A refusal gives back what was taken and does not call the callback, so "refused" never
  // appears.
  EXPECT_EQ(std::exchange(told, ""), "back ");
  EXPECT_TRUE(ask("no.such").first);
  ZVSnsProxy::Instance()->clearQueue();
  // A request that is cleared away gives back as well, although no answer came.
  EXPECT_EQ(std::exchange(told, ""), "back ");

  const auto late = ask("api.getServerTS").second;
  screen->destroyNow();
  ASSERT_TRUE(isOver(late));
  FrameLoop::frame(0.01);
  // The answer arrived after its screen was gone. It was no refusal, so nothing is given back, and
  // nobody is told.
  EXPECT_EQ(told, "");
}

TEST_F(Requests, OfOneActionTravelTogether) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  ASSERT_TRUE(finish(queue<Login>()));
  std::vector<std::string> sent;
  *ZVSnsEvent::sOnSentTrigger += {Owner::always(), [&](const std::shared_ptr<JsonMap>& request) {
                                    sent.push_back(request->get("api_name").text());
                                  }};
  // It is queued before the group begins, so it travels by itself.
  const Evt before = queue("api.getServerTS");
  std::vector<Evt> together;
  bool givenBack = false;
  {
    // What is queued while this object lives is held together and leaves as one batch.
    const SentTogether upload;
    together = {queue("api.postHeartBeat"), queue("no.such"), queue("api.getServerTS")};
    together[1]->WhenRefused({Owner::always(), [&] { givenBack = true; }});
  }
  {
    // A group of one needs no batch and leaves under its own name.
    const SentTogether alone;
    together.push_back(queue("api.postHeartBeat"));
  }
  for (const Evt& evt : together) EXPECT_TRUE(finish(evt));
  // The three names in the middle are those of the members, noted before the batch that carries
  // them. The single one follows with no batch after it.
  EXPECT_EQ(sent, (std::vector<std::string>{"api.getServerTS", "api.postHeartBeat", "no.such",
                                            "api.getServerTS", "batch.sendAllMessages",
                                            "api.postHeartBeat"}));
  EXPECT_EQ(together[0]->CodeErr(), 0);
  EXPECT_EQ(together[1]->CodeErr(), -1);
  // The refused member still gives back what it took, although its neighbours succeed.
  EXPECT_TRUE(givenBack);
}

TEST_F(Requests, KeepTheSessionAliveWithHeartbeats) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  ZVSnsProxy& front = *ZVSnsProxy::Instance();
  front.setSnsConfig("heartDelta", 0.1f);
  int beats = 0, heard = 0;
  // Heartbeats have a callback of their own, apart from the list of listeners.
  front.SetHeartbeatDelegate({Owner::always(), [&](const auto&) { ++beats; }});
  // The count is always above 0 here, so the listener counts and lets the reply go on.
  front.addListener({Owner::always(), [&](const auto&) { return ++heard > 0; }});
  FrameLoop::run(0.5);
  // Without a login there is no session to keep, so no heartbeat goes out even after several
  // intervals.
  EXPECT_EQ(beats, 0);
  ASSERT_TRUE(finish(queue<Login>()));
  EXPECT_TRUE(FrameLoop::runUntil([&] { return beats == 3; }, 5));
  // Three heartbeats came back, yet the listeners heard nothing of them.
  EXPECT_EQ(heard, 1);  // the login
  EXPECT_EQ(front.callSnsMethod("NextMessageTime"), Value(front.NextMessageTime()));
  // A failed one is heard like any request.
  front.setSnsConfig("serverUrl", backend.address("nothing"));
  EXPECT_TRUE(FrameLoop::runUntil([&] { return heard == 2; }, 5));
}

TEST_F(Requests, ReadRepliesOfAnyForm) {
  // A missing code counts as 0, and a number written as text is read as a number. With an error
  // text, a failure adds its code to it, as in x:-5; without one, a general text is made. What is
  // no object, or has a code that is no number, ends with 10001.
  const struct {
    const char* text;
    int code;
    std::string error;
  } cases[] = {
      {"{\"code\": 0}", 0, ""},
      {"{}", 0, ""},
      {"{\"code\": 0, \"error\": \"x\"}", 0, "x"},
      {"{\"code\": -1001}", -1001, "There is an error message! code = -1001, error = "},
      {"{\"code\": \"-5\", \"error\": \"x\"}", -5, "x:-5"},
      {"{\"code\": \"none\"}", 10001, "json error"},
      {"[]", 10001, "json error"},
      {"<html>", 10001, "json error"},
      {"", 10001, "json error"},
  };
  for (const auto& [text, code, error] : cases) {
    ZVSnsData data;
    const auto reply = data.getJsonData(text);
    // Even an unreadable text gives an object and not null.
    ASSERT_TRUE(reply) << text;
    EXPECT_EQ(data.codeErr, code) << text;
    EXPECT_EQ(data.strErr, error) << text;
  }
}

TEST_F(Requests, TakeParametersOfPlainKindsOnly) {
  Asked evt("any");
  // A null value is refused with a message and leaves no entry behind.
  evt.SetJsonData("none", Value());
  EXPECT_TRUE(evt.StrErr().ends_with(",unknow type=null.")) << evt.StrErr();
  evt.SetJsonData("list", ValueList{1, "two"});
  // The value is added to the end of the list that is already there.
  evt.SetJsonDataArray("list", 3);
  // A list inside a list is refused.
  evt.SetJsonDataArray("list", ValueList{});
  EXPECT_TRUE(evt.StrErr().ends_with(",unknow type=ArrayList")) << evt.StrErr();
  // The name is a text and not a list, so nothing can be added to it, and it stays as it was.
  evt.SetJsonDataArray("api_name", 3);
  EXPECT_NE(evt.StrErr().find("not an array"), std::string::npos);
  // The result shows just the accepted values: none of the refused calls has left a trace in the
  // data.
  EXPECT_EQ(VqJson::RuntimeJSON::jsonEncode(evt.snsData->sendData),
            "{\"api_name\":\"any\", \"list\":[1, \"two\", 3]}");
}

TEST_F(Requests, LeaveNoSecretInTheLog) {
  const RunningBackend backend;
  setServer(backend.address("run.php"));
  // With debug on, the requests are written to the log, which is when a secret could get in.
  ZVTools::ZVGdb::IsDebug(true);
  const Logged log;
  const Evt login = queue<Login>();
  ASSERT_TRUE(finish(login));
  ASSERT_TRUE(finish(queue("social.login", ValueMap{{"password", "open sesame"}})));
  // The login must appear in the log at all, or the counts of 0 below would say nothing.
  EXPECT_GT(log.count("api.loginDevice"), 0);
  // These values come from the reply of the server, so replies are covered as well as requests.
  for (const char* name : {"u", "t", "key"}) {
    EXPECT_EQ(log.count(login->reply().get(name).text()), 0) << name;
  }
  EXPECT_EQ(log.count("open sesame"), 0);
}
