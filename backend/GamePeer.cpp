// The game server beside the web server: it knows the players and sessions of the backend.
#include <httplib.h>

#include "backend/GameServer.h"
#include "backend/Gate.h"
#include "backend/Peers.h"
#include "backend/operations/Chat.h"
#include "backend/operations/Vip.h"
#include "engine/store/Codecs.h"

// Role fields may be kept as numbers or as texts, so 1200 and "1200" both give 1200. A missing
// field gives 0.
static int amount(const json& role, const char* name) {
  const json value = role.value(name, json(0));
  int number = 0;
  if (value.is_string()) text::parse(value.get<std::string>(), number);
  return value.is_number() ? value.get<int>() : number;
}

std::unique_ptr<GameServer> serveGame(httplib::Server& web, Server& server) {
  // Each callback below takes server.mutex itself, since GameServer calls it on its own thread.
  // The other way round, GameServer::send only posts a task and waits for nothing, so a caller may
  // hold the mutex meanwhile.
  const auto login = [&server](const std::string& player) {
    const std::lock_guard lock(server.mutex);
    // GameServer reads 0 as "not logged in", so unknown players must give 0.
    return server.players.look(player) ? server.loginOf(player) : 0;
  };
  const auto goldAndFood = [&server](const std::string& player) {
    const std::lock_guard lock(server.mutex);
    const json* known = server.players.look(player);
    if (!known) return std::pair(0, 0);
    const json& role = known->at("role");
    // What the game server calls food stands in the record as oil.
    return std::pair(amount(role, "gold"), amount(role, "oil"));
  };
  const auto speaker = [&server](const std::string& player) {
    const std::lock_guard lock(server.mutex);
    const json* const found = server.players.look(player);
    if (!found) return GameServer::Speaker{};
    const json& known = *found;
    const json& role = known.at("role");
    const json alliance = role.value("union", json::object());
    // No request stands behind this, so the Call that vipLevel takes gets an empty one.
    const json nothing = json::object();
    Call call(server, nothing);
    return GameServer::Speaker{role.value("nickname", ""),     amount(role, "exp"),
                               vipLevel(call, known),          alliance.value("flag", 0),
                               alliance.value("union_id", ""), alliance.value("name", "")};
  };
  const auto blowHorn = [&server](const std::string& player, int kind) {
    const std::lock_guard lock(server.mutex);
    // Stays -1 for an unknown player or when no horn is left. 0 is a success: it was the last
    // horn.
    int left = -1;
    server.keep([&] {
      json* const known = server.players.find(player);
      if (!known) return;
      json& owned = (*known)["horns"][std::to_string(kind)];
      // A missing entry is null here, so its kind is checked before it is compared. With 3 horns,
      // the record and the result both become 2.
      if (owned.is_number() && owned >= 1) owned = left = owned.get<int>() - 1;
    });
    return left;
  };
  const auto keepBroadcasts = [&server](const std::vector<Frame>& lines) {
    const std::lock_guard lock(server.mutex);
    server.keep([&] {
      json& kept = server.players.common()["broadcasts"] = json::array();
      // The fields are raw bytes, which JSON text cannot hold as they are, hence base64. fields()
      // leaves out the id; the loop below that loads them puts 31001 back.
      for (const Frame& line : lines) kept.push_back(codec::base64(line.fields()));
    });
  };
  const auto heard = [&server](const std::string& player) {
    const std::lock_guard lock(server.mutex);
    return chat::heardOlder(server, player);
  };
  const auto say = [&server](const std::string& player, const std::string& line) {
    const std::lock_guard lock(server.mutex);
    server.keep([&] { chat::sayOlder(server, player, line); });
  };
  const auto accountOf = [&server](const std::string& player) {
    const std::lock_guard lock(server.mutex);
    return server.accountOf(player);
  };
  std::vector<Frame> broadcasts;
  for (const json& line : server.players.common().value("broadcasts", json::array())) {
    broadcasts.push_back(Frame(31001).raw(codec::fromBase64(line.get<std::string>())));
  }
  // Matched by position: the order must follow that of GameServer::Backend.
  auto game = std::make_unique<GameServer>(
      GameServer::Backend{login, goldAndFood, speaker, blowHorn, broadcasts, keepBroadcasts, heard,
                          say, gate::accountAt, accountOf, ::now});
  server.socketPort = game->port();
  // A plain pointer: the caller owns the GameServer and must keep it as long as the server or the
  // handlers below may use it.
  server.games = game.get();

  if (!server.developers) return game;
  // By hand and from tests: words for GameServer::misbehave, a line that runs over all screens, and
  // for how many minutes all games tell what they do (0 ends it). They send it to /log.
  web.Post("/misbehave/game",
           [&game = *game](const httplib::Request& request, httplib::Response& reply) {
             if (!game.misbehave(request.body)) reply.status = 400;
           });
  web.Post("/notice", [&game = *game](const httplib::Request& request, httplib::Response& reply) {
    // Stays far below the length at which Frame::text throws.
    if (request.body.size() > 1000) {
      reply.status = 413;
    } else {
      game.send(Frame(31003).small(1).text(request.body));
    }
  });
  web.Post("/debug",
           [&server, &game = *game](const httplib::Request& request, httplib::Response& reply) {
             int minutes = 0;
             if (!text::parse(request.body, minutes) || minutes < 0 || minutes > 10000) {
               reply.status = 400;
             } else {
               const int until = num::toInt(now()) + minutes * 60;
               // Five minutes send 1 and a time 300 seconds ahead; zero minutes send 0 and the
               // present time.
               game.send(Frame(32001).small(minutes > 0).number(until).text(server.address("log")));
             }
           });
  return game;
}
