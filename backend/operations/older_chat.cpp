// The alliance's chat of games with the older panel. It is the same chat; they hear of it over the
// link alone, in commands of its own, and know nothing of help with constructions and red packets.
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Chat.h"

bool chat::isOlder(const Server& server) {
  const json settings = tableRows(server.sample("tables/cnf_client_game_settings.json"));
  return std::ranges::none_of(
      settings, [](const json& row) { return row["key"] == "NewChat" && row["val"] != "0"; });
}

std::optional<Frame> chat::olderCommand(Call& call, const json& line) {
  static const std::map<int, int> commands = {{Line, 11150}, {Notice, 11151}, {Troops, 11152}};
  const auto command = commands.find(line["type"]);
  if (command == commands.end()) return std::nullopt;
  const json &speaker = line["player_info"], &body = line["message_body"];
  const json* const known = call.server.players.look(speaker["uid"]);
  Frame told(command->second);
  told.small(0).number(line["send_ts"]).text(speaker["uid"].get<std::string>());
  told.text(speaker["nickname"].get<std::string>()).small(line["union_info"]["job"]);
  told.text(line["id"].get<std::string>());
  const auto text = [&](const char* name) { return body[name].get<std::string>(); };
  if (line["type"] == int(Line)) {
    told.text(text("message"));
  } else if (line["type"] == int(Troops)) {
    told.number(body["current"]).number(body["max"]);
  } else {
    told.number(body["op_type"]).text(text("target_id")).text(text("target_name"));
    // Games count a challenge whose buyer they are told: they learn of that in another way.
    told.text(body["op_type"] == int(MoreChallenges) ? "" : text("op_id")).text(text("op_name"));
  }
  const int experience = known ? known->at("role").value("exp", 0) : 0;
  return told.number(experience).small(0).small(0).small(0);
}

void chat::sayOlder(Server& server, const std::string& player, const std::string& line) {
  const json nothing = json::object();
  Call call(server, nothing);
  const json* const speaker = server.players.look(player);
  const std::string alliance = speaker ? allianceIdOf(*speaker) : "";
  if (alliance.empty()) return;
  sayFor(call, player, alliance, Line, {{"message", line}});
}

std::vector<Frame> chat::heardOlder(Server& server, const std::string& player) {
  const json nothing = json::object();
  Call call(server, nothing);
  std::vector<Frame> told;
  if (!server.players.look(player)) return told;
  for (const json& line : heardBy(call, player)) {
    if (const auto command = olderCommand(call, line)) told.push_back(*command);
  }
  return told;
}
