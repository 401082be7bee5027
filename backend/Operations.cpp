#include "backend/Operations.h"

#include "backend/Gate.h"

namespace {

// By name. A function, because the tables of the operations are filled before main() runs.
std::map<std::string, Operation, std::less<>>& known() {
  static std::map<std::string, Operation, std::less<>> operations;
  return operations;
}

constexpr int unknown = -1;
// The game logs in anew on both. The player reads that his account is in use elsewhere, or that the
// connection was lost: a server that has started again knows no sessions.
constexpr int usedElsewhere = 8001, sessionLost = 40000;
constexpr int noRoom = 10028;  // on this computer's disk; the game has words for it

json refused(std::string_view operation, int code, std::string_view why) {
  Log::warning("{} is refused with code {}: {}", gate::forLog(operation), code, gate::forLog(why));
  json reply = {{"code", code}, {"error", why}};
  // The game has words for these, and some of its windows show only what they are told.
  if (code <= -30000 && code > -32000) reply["msg"] = fmt::format("Error_{}", -code);
  return reply;
}

json carryOut(const std::string& name, Server& server, const json& asked) {
  try {
    json reply;
    server.keep([&] { reply = Call(server, asked).also(name); });
    return reply;
  } catch (const Refusal& refusal) {
    return refused(name, refusal.code, refusal.why);
  } catch (const Players::NoRoom& full) {
    return refused(name, noRoom, full.what());
  } catch (const std::exception& error) {
    return refused(name, unknown, error.what());
  }
}

}  // namespace

Operations::Operations(std::initializer_list<std::pair<const char*, Operation>> operations) {
  for (const auto& [name, operation] : operations) {
    if (!known().emplace(name, operation).second) {
      throw std::logic_error(std::string("two operations are called ") + name);
    }
  }
}

json answer(Server& server, const json& asked) {
  if (!asked.is_object()) return refused("", unknown, "the request is no object");
  const std::string name = Call(server, asked).text("api_name");
  // What the game does with a reply can be tried out without bringing the server to it.
  const json prepared = server.sample("replies.json");
  if (prepared.is_object() && prepared.contains(name)) return prepared[name];
  return carryOut(name, server, asked);
}

const std::string& Call::playerId() {
  if (playerId_.empty()) playerId_ = server.playerOf({text("u"), number("t")});
  if (playerId_.empty()) {
    throw Refusal{server.wasReplaced(text("u")) ? usedElsewhere : sessionLost,
                  "the session has ended"};
  }
  return playerId_;
}

json& Call::player() {
  if (json* const found = server.players.find(playerId())) return *found;
  throw Refusal{sessionLost, "the player could not be kept"};
}

json& Call::named() {
  const std::string id = text("uid");
  playerId();
  if (id.empty()) return player();
  if (json* const found = server.players.find(id)) return *found;
  throw Refusal{unknown, "there is no player " + id};
}

void Call::needDeveloper() {
  playerId();
  if (!server.developers)
    throw Refusal{unknown, "only a server that was started with --developers does this"};
}

json Call::also(const std::string& operation) {
  const auto found = known().find(operation);
  if (found == known().end()) throw Refusal{unknown, "unknown operation"};
  json reply = found->second(*this);
  if (!reply.contains("code")) reply["code"] = 0;
  return reply;
}

std::string Call::text(const char* name) const {
  const auto value = asked.find(name);
  if (value == asked.end() || value->is_null() || value->is_structured()) return {};
  return value->is_string() ? value->get<std::string>() : value->dump();
}

int Call::number(const char* name, int absent) const {
  const auto value = asked.find(name);
  if (value == asked.end()) return absent;
  if (value->is_number()) return num::toInt(value->get<double>());
  int number = 0;
  return value->is_string() && text::parse(value->get<std::string>(), number) ? number : absent;
}
