// Every request of the game gets answers in which single values are wrong, as a faulty server or a
// bad connection could send them, and so are the commands of the game server. The game goes on,
// nobody loses anything, and the log stays short.
#include <gtest/gtest.h>

#include "boot/login/DTLoginEvent.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Json.h"
#include "net/commands/Scmd30010.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/ZVSnsData.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "tests/api/Spoil.h"
#include "tests/engine/store/Logged.h"
#include "tests/random_player/Amounts.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/ProcessingMask.h"

namespace {

// The seed is fixed, so the same run brings the same faults. All tests here draw from this one
// generator, so leaving out a test or adding a request class changes the faults of whatever comes
// later.
Spoil spoil(20261223);

// What a good reply to such a request looks like: the records that its class describes.
JsonMap replyTo(const Type& request) {
  JsonMap reply{{"code", 0}, {"ret", true}, {"msg", ""}};
  for (const Type* type : Type::all()) {
    // A record belongs to a request if its name continues that of the request after a separator.
    // For a request A, both "A.Data" and "A_Data" count, but "AData" does not, as it may be
    // another request.
    const bool own =
        type->name.size() > request.name.size() && type->name.starts_with(request.name) &&
        std::string_view("._:").find(type->name[request.name.size()]) != std::string_view::npos;
    const std::shared_ptr<void> made = own ? type->make() : nullptr;
    if (!made) continue;
    const JsonValue written = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(
        Value::Instance{type, made.get(), {}, made});
    if (!written.map()) continue;
    for (const auto& [key, value] : *written.map()) {
      // The first to name a key wins, so no record can overwrite the code 0 and the ret above,
      // which make the reply a good one.
      if (!reply.contains(key)) reply[key] = value;
    }
  }
  return reply;
}

// A session that ends for good reason is followed by the next one.
void goOn() {
  // Being in another scene means that the game is starting again by itself, so it is led home
  // first.
  if (Scene::name() != "2dtest") RunningGame::reachHome();
  if (*SnsGlobal::isInResetMode) SnsGlobal::instance()->dialogUI->CloseDialog();
  *SnsGlobal::isInResetMode = false;
  ProcessingMask::Hide();
  // Still logged in, so the session survived and the next request can use it.
  if (ZVSnsData::IsLogined()) return;
  const auto login = std::make_shared<DTLoginEvent>();
  login->setData();
  RunningGame::send(login);
}

// A record with its defaults, and one more in each of its lists.
JsonMap sampleOf(const Type& type) {
  // Fresh lists are empty and would offer nothing to spoil inside them, so each list of records
  // gets one element, made the same way. This goes as deep as records contain lists of records, so
  // no record may list its own type.
  const std::shared_ptr<void> made = type.make();
  const JsonValue written = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(
      Value::Instance{&type, made.get(), {}, made});
  JsonMap sample = written.map() ? *written.map() : JsonMap();
  for (const Field& field : type.fields) {
    const Type* const element = field.type->element ? field.type->element->described() : nullptr;
    if (element && element->canMake())
      sample[VqJson::JsonDataReflector::getServerName(field, false)] = JsonList{sampleOf(*element)};
  }
  return sample;
}

}  // namespace

TEST(SpoiltReplies, NeitherEndTheGameNorCostAnything) {
  const Provoked errors({"Convert to int failed"});
  const std::string folder = Files::data() + "/spoilt",
                    players = Files::data() + "/backend/players/";
  const RunningBackend backend;
  RunningGame game(backend, folder);
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  game.name("Cato");
  const std::string id = game.player().GUID;
  // Reads the player's file on the server's side, since the game's own view could hide what a
  // spoilt reply has destroyed.
  const auto stored = [&] { return json::read(*Files::read(players + id + ".json")); };
  const std::size_t buildings = stored().map()->get("buildings").map()->keys().size();

  std::map<std::string, JsonMap> replies;  // by operation, where the server has no better one
  int faults = 0;                          // in each of them
  *ZVSnsEvent::onDecodeTrigger += {Owner::always(), [&](const std::shared_ptr<JsonMap>& reply) {
                                     const Value results = reply->get("results");
                                     if (!results.map()) return;
                                     for (const auto& [name, invented] : replies) {
                                       // Adds the entry if the server gave none for this request,
                                       // so the invented reply can take its place.
                                       Value& real = (**results.get<Value::Map>())[name];
                                       // Good is a reply with code 0 and something besides it. A
                                       // bare {"code": 0} has nothing to spoil and is replaced by
                                       // the invented one.
                                       const bool good = real.map() && real.map()->size() > 1 &&
                                                         real.map()->get("code") == Value(0);
                                       if (!good) real = invented;
                                       for (int i = faults; i > 0; --i) {
                                         // Changes only values inside the map, so the reply itself
                                         // remains a map for the next fault. Two faults may hit
                                         // the same value.
                                         spoil.one(**real.get<Value::Map>());
                                       }
                                     }
                                   }};
  std::shared_ptr<ZVSnsEvent> request;
  bool isAnswered = false;
  ZVSnsProxy::Instance()->addListener({Owner::always(),
                                       [&](const std::shared_ptr<ZVSnsEvent>& answered) {
                                         // Other requests, such as the heartbeat, are answered
                                         // too, so only this very one counts.
                                         if (answered == request) isAnswered = true;
                                         return true;
                                       }},
                                      true);
  std::size_t lines = 0;
  Log::entries() += {Owner::always(), [&](const LogEntry&) { ++lines; }};
  int answered = 0;
  for (const Type* type : Type::all()) {
    // Takes every class derived from ZVSnsEvent, but not the base itself.
    if (!type->is(typeOf<ZVSnsEvent>()) || type == &typeOf<ZVSnsEvent>()) continue;
    for (int i = 0; i < 4; ++i) {
      request = ZVSnsEvent::NewInstance(type->name);
      if (!request || !request->isCrucial) break;  // others travel alone
      isAnswered = false;
      // Being refused is also an end that the game was told about. Only a request without either
      // outcome fails below.
      request->WhenRefused({Owner::always(), [&] { isAnswered = true; }});
      {
        // Both requests are queued while this lives, so that they travel in one call.
        const SentTogether together;
        ZVSnsProxy::Instance()->addToSendQueue(request);
        ZVSnsProxy::Instance()->addToSendQueue(ZVSnsEvent::NewInstance("SnsHeartbeatEvent"));
      }
      const std::string name =
          request->LuaSendData() ? request->LuaSendData()->get("api_name").text() : "";
      // Without a name the reply could not be found among the results.
      if (name.empty()) break;
      replies[name] = replyTo(*type);
      SCOPED_TRACE(type->name);
      // Four rounds for each request, with one to four faults.
      faults = i + 1;
      const std::size_t before = lines;
      FrameLoop::runUntil([&] { return isAnswered; }, 1);
      // Gives what the reply has set off a moment to show up, so that its log lines are counted
      // too.
      FrameLoop::run(0.1);
      EXPECT_LT(lines - before, 60u) << type->name;
      EXPECT_TRUE(isAnswered) << type->name;
      // Before goOn(), because its login must get an honest answer.
      replies.clear();
      goOn();
      ++answered;
      // A spoilt reply must not turn the player into another one. All further rounds would be
      // worthless then, so the test stops.
      ASSERT_EQ(game.player().GUID, id) << type->name;
    }
  }
  // Guards against a loop that skips nearly everything. With four rounds each, 800 means more than
  // 200 kinds of requests.
  EXPECT_GT(answered, 800);
  FrameLoop::run(20);  // longer than two uploads
  EXPECT_EQ(stored().map()->get("buildings").map()->keys().size(), buildings);
  // Starts from the same folder once more, so a spoilt value that was saved on either side would
  // show here.
  RunningGame again(backend, folder);
  EXPECT_EQ(Scene::name(), "2dtest") << Driver::screen();
  EXPECT_EQ(again.player().GetNickName(), "Cato");
}

// The connection breaks for good while any of them is under way.
TEST(UnansweredRequests, LetThePlayerLogInAgain) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/unanswered");
  game.name("Cato");
  const std::string id = game.player().GUID;
  // Without retries each request is given up at its first failure instead of holding up the test.
  for (const char* const retries : {"retryTimes", "errorTimes"}) {
    ZVSnsProxy::Instance()->setSnsConfig(retries, 0);
  }
  // Nobody is expected to listen on this port, so connecting fails while the real server keeps
  // running for later.
  ZVSnsProxy::Instance()->setSnsConfig("serverUrl", "http://127.0.0.1:1/");
  int asked = 0;
  for (const Type* type : Type::all()) {
    if (!type->is(typeOf<ZVSnsEvent>()) || type == &typeOf<ZVSnsEvent>()) continue;
    const std::shared_ptr<ZVSnsEvent> request = ZVSnsEvent::NewInstance(type->name);
    if (!request || !request->isCrucial) continue;
    SCOPED_TRACE(type->name);
    *SnsGlobal::isInResetMode = false;  // each of them ends the session
    bool isGivenUp = false;
    request->WhenRefused({Owner::always(), [&] { isGivenUp = true; }});
    ZVSnsProxy::Instance()->addToSendQueue(request);
    EXPECT_TRUE(FrameLoop::runUntil([&] { return isGivenUp; }, 30));
    ++asked;
  }
  // Must be back before the dialog is confirmed, since the new login goes to this address.
  ZVSnsProxy::Instance()->setSnsConfig("serverUrl", backend.address("run.php"));
  Driver::click("dialogUI/Buttons/btnOK");
  // reachHome() is content as soon as the scene is "2dtest", so the game needs time to leave that
  // scene first.
  Driver::wait(3);
  RunningGame::reachHome();
  EXPECT_EQ(game.player().GUID, id);
  EXPECT_GT(asked, 200);
}

TEST(SpoiltCommands, NeitherEndTheGameNorCostAnything) {
  using protocol::s2c::Scmd30010;
  const Logged told;  // some values may be told
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/spoilt");
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  game.name("Cato");
  // Taken after the naming and before the first command, so that any difference at the end comes
  // from the commands.
  const Amounts before = Amounts::shown();
  const std::string id = game.player().GUID;
  std::size_t lines = 0;
  Log::entries() += {Owner::always(), [&](const LogEntry&) { ++lines; }};
  // Turns the content into a message object and hands it over as if it had come through the
  // socket. The ASSERT inside leaves only this function, so the loops go on after a failure.
  const auto send = [&](const Type& type, const JsonMap& content, const std::string& about) {
    const Value made = VqJson::JsonDataReflector::Instance()->getObjectFromJsonData(type, content);
    const std::size_t before = lines;
    SocketMessageCenter::instance()->chatReceivedArguments(made.as<std::shared_ptr<ZVMessage>>(),
                                                           nullptr);
    FrameLoop::run(0.1);
    EXPECT_LT(lines - before, 20u) << about;
    goOn();
    ASSERT_EQ(game.player().GUID, id) << about;
  };
  int sent = 0;
  for (const Type* type : Type::all()) {
    if (!type->is(typeOf<ZVMessage>()) || !type->shortName().starts_with("Scmd")) continue;
    // The first of eight rounds sends the message unspoilt, the last one with seven faults.
    for (int i = 0; i < 8; ++i, ++sent) {
      JsonMap content = sampleOf(*type);
      for (int faults = i; faults > 0; --faults) spoil.one(content);
      send(*type, content, type->name);
    }
  }
  // This command is an envelope: a_type tells the kind of chat message and b_message holds it as
  // JSON text. The loop above spoils the envelope, this one what is inside.
  for (const EnumType::Member& kind : enumOf<ChatType>().members) {
    Scmd30010 message;
    message.a_type = static_cast<std::int16_t>(kind.value);
    const auto made = message.GetMessageData();
    // Some kinds have no record of their own and are passed over.
    if (!made) continue;
    for (int i = 0; i < 8; ++i, ++sent) {
      JsonMap content = sampleOf(*typeOf(*made));
      for (int faults = i; faults > 0; --faults) spoil.one(content);
      // Encoded after spoiling, so the text stays valid JSON and the faults reach the code that
      // reads the values.
      const std::string text = VqJson::RuntimeJSON::jsonEncode(content);
      send(typeOf<Scmd30010>(), {{"a_type", kind.value}, {"b_message", text}}, kind.name);
    }
  }
  EXPECT_GT(sent, 400);
  FrameLoop::run(20);
  // The comparison lists what differs, so an empty text means that nothing was gained or lost.
  EXPECT_EQ(before.to(Amounts::shown()), "");
}
