// What players say to each other: to all, to their alliance, or to find one. Each line is a record
// that goes to everybody who plays and may read it; the last ones are told to those who come later.
// Requests for troops and for help with a construction are lines that change.
#include "backend/operations/Chat.h"

#include "backend/Frames.h"
#include "backend/operations/Ladder.h"

using chat::ownAlliance, chat::push, chat::say;
using chat::recruiting, chat::world;

namespace {

// As the game numbers them.
enum Kind {
  Troops = 1,
  Line = 4,
  World = 7,
  Help = 11,
  SpeedUp = 12,
  AllianceSeeksPlayers = 101,
  PlayerSeeksAlliance = 102
};

constexpr std::size_t remembered = 90;

// The last ones of a channel.
json& linesOf(Call& call, const std::string& channel) {
  json& lines = call.server.players.common()["chats"][channel];
  if (!lines.is_array()) lines = json::array();
  return lines;
}

std::string allianceOf(const json& player) { return player["role"]["union"].value("union_id", ""); }

json signedBy(Call& call, int kind, const json& body) {
  const json &player = call.player(), &role = player["role"], &profile = player["profile"];
  const json& alliance = role["union"];
  return {{"id", fmt::format("{}-{}", std::int64_t(now() * 1000), call.playerId())},
          {"type", kind},
          {"send_ts", std::int64_t(now())},
          {"player_info",
           {{"uid", call.playerId()},
            {"nickname", role.value("nickname", "")},
            {"avatar", profile.value("avatar", 0)},
            {"avatar_frame", profile.value("avatar_frame", 0)},
            {"avatar_title", profile.value("title", "")},
            {"curr_upward_level", ladderLevel(call, role.value("achieve_point", 0))},
            {"special_icon", ""}}},
          {"union_info",
           {{"union_id", alliance.value("union_id", "")},
            {"union_name", alliance.value("name", "")},
            {"union_flag", alliance.value("flag", -1)},
            {"job", alliance.value("role_grade", 0)}}},
          {"message_body", body}};
}

}  // namespace

std::string chat::ownAlliance(Call& call) {
  const std::string alliance = allianceOf(call.player());
  if (alliance.empty()) throw Refusal{-1, "the player has no alliance"};
  return alliance;
}

void chat::push(Call& call, const std::string& channel, const json& line) {
  const Frame command = Frame(30010).small(line["type"]).text(line.dump());
  if (channel == world || channel == recruiting) return call.server.push(command, "");
  for (const std::string& id : call.server.players.ids()) {
    if (allianceOf(*call.server.players.find(id)) == channel) call.server.push(command, id);
  }
}

std::string chat::say(Call& call, const std::string& channel, int kind, const json& body) {
  json& lines = linesOf(call, channel);
  if (lines.size() == remembered) lines.erase(0);
  lines.push_back(signedBy(call, kind, body));
  push(call, channel, lines.back());
  return lines.back()["id"];
}

json& chat::lineOf(Call& call, const std::string& channel, int kind, const std::string& id) {
  for (json& line : linesOf(call, channel)) {
    if (line["id"] == id && line["type"] == kind) return line;
  }
  throw Refusal{-1, "nobody asks for that any more"};
}

namespace {

json heard(Call& call, const std::string& channel) {
  return {{"message_list", linesOf(call, channel)}};
}

json getWorld(Call& call) { return heard(call, world); }

json getRecruiting(Call& call) { return heard(call, recruiting); }

json getAlliance(Call& call) {
  const std::string alliance = allianceOf(call.player());
  return alliance.empty() ? json{{"message_list", json::array()}} : heard(call, alliance);
}

json sayToAlliance(Call& call) {
  say(call, ownAlliance(call), Line, {{"message", call.text("message")}});
  return json::object();
}

// Some horns are free every day.
json& freeHorns(Call& call) {
  json& left = call.player()["free_horns"];
  if (left.is_null() || left["day"] != today()) {
    left = call.server.sample("chat.json")["free_horns"];
    left["day"] = today();
  }
  return left;
}

void useFree(Call& call, const char* kind) {
  json& left = freeHorns(call)[kind];
  if (left.get<int>() < 1) throw Refusal{-1, "no free horn is left today"};
  left = left.get<int>() - 1;
}

json useHorn(Call& call, const std::string& guid) {
  json& items = call.player()["items"]["items"];
  const auto horn =
      std::ranges::find_if(items, [&](const json& item) { return item["item_guid"] == guid; });
  if (horn == items.end() || !horn->value("item_code", "").starts_with("203")) {
    throw Refusal{-1, "the player has no horn " + guid};
  }
  (*horn)["stack"] = horn->at("stack").get<int>() - 1;
  const json told = *horn;
  if (told["stack"] == 0) items.erase(horn);
  return told;
}

json blowHorn(Call& call) {
  json reply = json::object();
  if (const std::string guid = call.text("item_guid"); guid.empty()) {
    useFree(call, "free_bugle");
  } else {
    reply["item"] = useHorn(call, guid);
  }
  reply["free_bugle"] = freeHorns(call)["free_bugle"];
  say(call, world, World, {{"message", call.text("message")}});
  return reply;
}

json recruit(Call& call) {
  const int kind = call.number("type");
  if (kind != AllianceSeeksPlayers && kind != PlayerSeeksAlliance)
    throw Refusal{-1, "no such call"};
  if (kind == AllianceSeeksPlayers) ownAlliance(call);
  const char* const horns = kind == AllianceSeeksPlayers ? "union_bugle" : "invite_bugle";
  useFree(call, horns);
  say(call, recruiting, kind,
      {{"message", call.text("message")}, {"bugle_remain", freeHorns(call)[horns]}});
  return json::object();
}

// Lines that change

json& bodyWithRoom(json& line, int more) {
  json& body = line["message_body"];
  if (body["current"].get<int>() + more > body["max"].get<int>())
    throw Refusal{-1, "no room is left"};
  return body;
}

json askForTroops(Call& call) {
  say(call, ownAlliance(call), Troops,
      {{"current", call.number("current")}, {"max", call.number("max")}});
  return json::object();
}

void house(json& troops, int kind, int level) {
  if (!troops.is_array()) troops = json::array();
  for (json& held : troops) {
    if (held["avatar_id"] != kind || held["level"] != level) continue;
    held["num"] = held["num"].get<int>() + 1;
    return;
  }
  troops.push_back({{"avatar_id", kind}, {"level", level}, {"num", 1}});
}

// Whoever gets them plays or finds them in the castle at the next login.
json sendTroop(Call& call) {
  const std::string alliance = ownAlliance(call), to = call.text("receive_id");
  json& line = chat::lineOf(call, alliance, Troops, call.text("message_id"));
  const json& troop = call.asked.at("soldier_data");
  json* const receiver = call.server.players.find(to);
  if (!receiver || to == call.playerId()) throw Refusal{-1, "nobody to send troops to"};
  json& body = bodyWithRoom(line, troop["vol"]);
  body["current"] = body["current"].get<int>() + troop["vol"].get<int>();
  push(call, alliance, line);
  int kind = 0, level = 1;
  text::parse(troop["avatar_id"].get<std::string>(), kind);
  text::parse(troop["level"].get<std::string>(), level);
  house((*receiver)["role"]["castle_soldiers"], kind, level);
  json& given = call.player()["troops_given"];
  given = (given.is_null() ? 0 : given.get<int>()) + 1;
  call.server.push(Frame(11112)
                       .text(call.player()["role"].value("nickname", ""))
                       .text(troop["avatar_id"].get<std::string>())
                       .number(level),
                   to);
  return {{"ret", true}, {"message_id", line["id"]}, {"gold", 0}, {"oil", 0}};
}

// How full the castle is, by the game's count.
json keepCastleRoom(Call& call) {
  call.player()["castle_room"] = {{"current", call.number("cur_vol")},
                                  {"max", call.number("total_vol")}};
  return json::object();
}

json askForHelp(Call& call) {
  const std::string alliance = ownAlliance(call);
  const json help = call.server.sample("chat.json")["help"];
  json& asked = call.player()["helps"][call.text("build_id")];
  const int times = asked.is_null() ? 0 : asked["currentRequestTime"].get<int>();
  asked = {{"buildID", call.number("build_id")},
           {"lastRequestTime", std::int64_t(now())},
           {"currentRequestTime", times + 1}};
  say(call, alliance, Help,
      {{"current", 0},
       {"max", help["most"]},
       {"build_id", call.number("build_id")},
       {"message", help["message"]}});
  return {{"item", asked}};
}

json getHelpStatus(Call& call) {
  json asked = json::array();
  for (const auto& [building, help] : call.player()["helps"].items()) asked.push_back(help);
  return {{"items", asked}};
}

json helpToBuild(Call& call) {
  const std::string alliance = ownAlliance(call);
  json& line = chat::lineOf(call, alliance, Help, call.text("message_id"));
  const std::string builder = line["player_info"]["uid"];
  json* const player = call.server.players.find(builder);
  if (!player || builder == call.playerId()) throw Refusal{-1, "nobody to help"};
  json& body = bodyWithRoom(line, 1);
  body["current"] = body["current"].get<int>() + 1;
  push(call, alliance, line);
  json& building = (*player)["buildings"][body["build_id"].dump()];
  const int sooner = call.server.sample("chat.json")["help"]["seconds"];
  building["update_end_time"] = building.value("update_end_time", 0) - sooner;
  const json told = signedBy(call, SpeedUp, {{"s", ""}, {"b", json::array({building})}});
  call.server.push(Frame(30010).small(SpeedUp).text(told.dump()), builder);
  return json::object();
}

json keepAbuse(Call& call) {
  call.player()["abuse"].push_back({{"uid", call.text("target_uid")},
                                    {"message_id", call.text("target_message_id")},
                                    {"message", call.text("target_message")}});
  return json::object();
}

const Operations operations{
    {"boardcast.getWorldMessages", getWorld},
    {"boardcast.getInviteMessages", getRecruiting},
    {"boardcast.getUnionMessages", getAlliance},
    {"boardcast.broadcastUnionMessage", sayToAlliance},
    {"boardcast.bugle", [](Call& call) { return freeHorns(call); }},
    {"boardcast.boardcastV2", blowHorn},
    {"boardcast.boardcastUnionInvite", recruit},
    {"boardcast.broadcastSoliderRequest", askForTroops},
    {"boardcast.broadcastHelpRequestV2", askForHelp},
    {"union.sendSoldierV2", sendTroop},
    {"union.updateSoldierVol", keepCastleRoom},
    {"union.helpAccConstruction", helpToBuild},
    {"union.getHelpStatus", getHelpStatus},
    {"report.reportAbuse", keepAbuse},
};

}  // namespace
