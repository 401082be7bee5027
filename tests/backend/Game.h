// A game that knows only the wire form, beside a running server program.
#pragma once

#include "engine/store/Json.h"
#include "net/requests/SnsZlib.h"
#include "net/requests/ZVSnsConfig.h"
#include "tests/backend/RunningBackend.h"

struct Game {
  explicit Game(const RunningBackend& backend) : address(backend.address("run.php")) {
    ZVSnsConfig::Instance()->useHash = false;
  }

  static std::string pack(const ValueMap& request) {
    return SnsZlib::Instance()->compressString(json::write(request));
  }
  ValueMap send(const std::string& body) const {
    const auto web = RunningBackend::finish(WebRequest::post(address, body));
    return *json::read(SnsZlib::Instance()->decompressBytes(web->body())).map();
  }
  ValueMap call(const std::string& operation, ValueMap request) const {
    for (const auto& [name, value] : session) request[name] = value;
    request["api_name"] = operation;
    return send(pack(request));
  }
  void logIn(const char* device = "a device") {
    session.clear();
    const ValueMap reply = call("api.loginDevice", {{"device_id", device}, {"server_id", 1}});
    player = reply.get("uid");
    session = {{"u", reply.get("u")}, {"t", reply.get("t")}};
  }
  // Searches until it finds that player, who is away. Gives what the attack begins with.
  ValueMap attack(const Value& victim) const {
    ValueList seen;
    while (seen.size() < 30) {
      const ValueMap found = call("battle.searchOpponentV2", {{"fliter_ids", seen}});
      if (found.get("opponent_id") == victim) return found;
      seen.push_back(found.get("opponent_id"));
    }
    return {};
  }
  int roleVariable(const std::string& name) const {
    return call("api.getRoleVar", {{"var_name", name}}).get(name).as<int>();
  }

  std::string address;
  Value player;
  ValueMap session;
};
