// Every operation that a request of the game names is known to the backend, and none of them comes
// to harm when the request makes no sense.
#include <gtest/gtest.h>

#include <random>
#include <regex>

#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsEvent.h"
#include "tests/backend/Game.h"

namespace {

// What may be missing, and why.
const std::map<std::string, std::string> missing = {
    {"api.loginGameCenter", "accounts of other companies"},
    {"api.clientPayLog", "stores of other companies"},
    {"api.getWhiteListCurrencyCodes", "stores of other companies"},
    {"report.requestGameDataVersion", "the data that it would replace comes with the game"},
    {"invoke.login", "a developers' example"},
    {"lua.testEvent", "a developers' example"},
};

// By the class that sends it.
std::map<std::string, std::string> operations() {
  // If several classes name the same operation, the one that comes last in Type::all() stays as
  // its sender. That matters only for the message of a failed test.
  std::map<std::string, std::string> named;
  for (const Type* const type : Type::all()) {
    if (!type->is(typeOf<ZVSnsEvent>())) continue;
    if (const Constant* const name = type->constant("api_name"))
      named[name->value.text()] = type->name;
    // Some put their name into each new request.
    if (const auto request = type->canMake() ? ZVSnsEvent::NewInstance(type->name) : nullptr) {
      const Value name = request->snsData->sendData->get("api_name");
      if (!name.isNone()) named[name.text()] = type->name;
    }
  }
  return named;
}

// What an operation may read: all names in its source.
std::vector<std::string> parametersOf(const std::string& operation) {
  // Takes a quoted word right after "(", "[" or ", ". So get("uid") gives uid, while the key in
  // {"uid", 1} follows a brace and is passed over. Names with a dot, such as those of operations,
  // don't match \w+.
  static const std::regex read(R"re((?:\(|\[|, )"(\w+)")re");
  for (const std::string& file : Files::list("backend/operations")) {
    const std::string source = *Files::read("backend/operations/" + file);
    // The quotes belong to the search, so that an operation isn't found within a longer name. The
    // first file that has it decides.
    if (source.find('"' + operation + '"') == std::string::npos) continue;
    std::set<std::string> names;
    for (std::sregex_iterator found(source.begin(), source.end(), read), end; found != end; ++found)
      names.insert((*found)[1]);
    return {names.begin(), names.end()};
  }
  // Without a source the request still goes out, with its name and the session alone.
  return {};
}

// The same requests in each run.
class Nonsense {
 public:
  explicit Nonsense(std::vector<Value> known) : known_(std::move(known)) {}

  ValueMap request(const std::vector<std::string>& names, bool whole = true) {
    ValueMap request;
    for (const std::string& name : names) {
      // One name in eight is left out.
      if (below(8) > 0) request[name] = value(names, whole);
    }
    return request;
  }

 private:
  // The limit must not be 0, so the list of known values may not be empty.
  int below(std::size_t limit) { return static_cast<int>(chance_() % limit); }
  Value value(const std::vector<std::string>& names, bool whole) {
    // Of 13 kinds, 0 to 6 are known values, 7 to 9 are empty ones, 10 is a record and 11 and 12
    // are lists with one. Within a record there are just the first 10 kinds, which ends the
    // recursion after one level.
    const int kind = below(whole ? 13 : 10);
    if (kind == 7) return Value();
    if (kind == 8) return ValueList{};
    if (kind == 9) return ValueMap{};
    if (kind < 7) return known_[below(known_.size())];
    const ValueMap record = request(names, false);
    return kind == 10 ? Value(record) : Value(ValueList{record, known_[0]});
  }

  // "--gtest_shuffle --gtest_random_seed=2" sends others.
  std::minstd_rand chance_{7u + testing::UnitTest::GetInstance()->random_seed()};
  std::vector<Value> known_;
};

}  // namespace

TEST(Backend, KnowsEveryOperationThatGamesSend) {
  RunningBackend backend;
  const Game game(backend);
  const auto sent = operations();
  // Without this, a registry that finds no classes would let the test pass with nothing asked.
  EXPECT_GT(sent.size(), 250u);
  std::string unknown;
  for (const auto& [operation, sender] : sent) {
    // Other errors are fine here, as the request is empty.
    const bool known = game.call(operation, {}).get("error") != Value("unknown operation");
    // Fails both ways: for an unknown operation that isn't listed as missing, and for a listed one
    // that the backend has learned since.
    if (known == missing.contains(operation))
      unknown += fmt::format("\n  {} ({}){}", operation, sender, known ? " is known now" : "");
  }
  EXPECT_TRUE(unknown.empty()) << unknown;
}

TEST(Backend, ComesToNoHarmByRequestsWithoutSense) {
  auto backend = std::make_unique<RunningBackend>();
  auto game = std::make_unique<Game>(*backend);
  const auto sent = operations();
  // Holds game by reference, so that after the restart it asks through the new one.
  const auto answeredQuestions = [&] {
    std::set<std::string> answered;
    for (const auto& [operation, sender] : sent) {
      const bool asks = text::lower(operation).find(".get") != std::string::npos;
      if (asks && game->call(operation, {}).get("code") == Value(0)) answered.insert(operation);
    }
    return answered;
  };
  game->logIn();
  const std::set<std::string> before = answeredQuestions();
  EXPECT_GT(before.size(), 40u);

  Nonsense nonsense({-1, 0, 1, 3, 1000000000, 2.5, "", "1", "text", "4002", "604", game->player,
                     "900001", "2010001", true});
  for (int round = 0; round < 10; ++round) {
    game->logIn();
    ValueList requests;
    for (const auto& [operation, sender] : sent) {
      // These two would end the session of all others, and the batch.
      if (operation == "api.loginDevice" || operation == "batch.sendAllMessages") continue;
      ValueMap request = nonsense.request(parametersOf(operation));
      request["api_name"] = operation;
      // Comes last, so that no random value stays in the place of one of the session.
      for (const auto& [name, value] : game->session) request[name] = value;
      requests.push_back(request);
    }
    // At most 100 go in one batch: 250 requests would make 100, 100 and 50. The code checked is
    // that of the batch, not those of its parts.
    for (auto next = requests.begin(); next != requests.end();) {
      const auto end = next + std::min<std::ptrdiff_t>(100, requests.end() - next);
      const ValueMap reply = game->call("batch.sendAllMessages", {{"apis", ValueList(next, end)}});
      ASSERT_EQ(reply.get("code").as<int>(), 0) << reply.get("error").text();
      next = end;
    }
  }
  // Ended first, because the assignment below starts the new backend before it destroys the old
  // one. What the nonsense has spoilt in the stored data shows after this restart.
  backend->end();
  backend = std::make_unique<RunningBackend>();
  game = std::make_unique<Game>(*backend);
  game->logIn();
  const std::set<std::string> after = answeredQuestions();
  // More answers than before are fine, fewer are not.
  for (const std::string& question : before) {
    EXPECT_TRUE(after.contains(question)) << question << " has no answer any more";
  }
}
