// Every operation that a request of the game names is known to the backend.
#include <gtest/gtest.h>

#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsEvent.h"
#include "tests/backend/Game.h"

namespace {

// What may be missing, and why.
const std::map<std::string, std::string> missing = {
    {"api.loginGameCenter", "accounts of other companies"},
    {"social.login", "accounts of other companies"},
    {"social.register", "accounts of other companies"},
    {"social.requestRegisterCode", "accounts of other companies"},
    {"social.requestResetCode", "accounts of other companies"},
    {"social.reset", "accounts of other companies"},
    {"pay.createorder", "stores of other companies"},
    {"api.clientPayLog", "stores of other companies"},
    {"api.getWhiteListCurrencyCodes", "stores of other companies"},
    {"report.requestGameDataVersion", "the data that it would replace comes with the game"},
    {"invoke.login", "a developers' example"},
    {"lua.testEvent", "a developers' example"},
};

// By the class that sends it.
std::map<std::string, std::string> operations() {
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

}  // namespace

TEST(Backend, KnowsEveryOperationThatGamesSend) {
  RunningBackend backend;
  const Game game(backend);
  const auto sent = operations();
  EXPECT_GT(sent.size(), 250u);
  std::string unknown;
  for (const auto& [operation, sender] : sent) {
    const bool known = game.call(operation, {}).get("error") != Value("unknown operation");
    if (known == missing.contains(operation))
      unknown += fmt::format("\n  {} ({}){}", operation, sender, known ? " is known now" : "");
  }
  EXPECT_TRUE(unknown.empty()) << unknown;
}
