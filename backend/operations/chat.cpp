// What players say to each other: to all, to their alliance, or to find one. Each line is a record
// that goes to everybody who plays and may read it; the last ones are told to those who come later.
// Requests for troops and for help with a construction are lines that change.
#include "backend/operations/Chat.h"

#include "backend/Frames.h"
#include "backend/TableRows.h"
#include "backend/Texts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Ladder.h"
#include "backend/operations/Uploads.h"

using chat::push, chat::say;
using chat::recruiting, chat::world;
using enum chat::Kind;

namespace {

// Counts only the lines that sayFor may drop; open requests are kept on top of these.
constexpr int remembered = 90;

// The last ones of a channel.
json& linesOf(Call& call, const std::string& channel) {
  json& lines = call.server.players.common()["chats"][channel];
  if (!lines.is_array()) lines = json::array();
  return lines;
}

// Also one of the computer's: they are members of alliances, too.
json playerCalled(Call& call, const std::string& id) {
  if (const json* const player = call.server.players.look(id)) return *player;
  for (const json& row : everyone(call)) {
    if (row["uid"] != id) continue;
    json role = row;
    // Callers read the alliance under role and union, so the row is put there too, and a
    // computer's player has the same shape as a stored one.
    role["union"] = row;
    return {{"role", role}, {"profile", json::object()}};
  }
  throw Refusal{-1, "there is no player " + id};
}

// Builds a line without storing or sending it. The id is the time in milliseconds and the speaker,
// as in 1700000000123-speaker. Name, alliance and title are those of this moment; readBy renews
// only the title.
json signedBy(Call& call, const std::string& speaker, int kind, const json& body) {
  const json player = playerCalled(call, speaker);
  const json &role = player["role"], &profile = player["profile"], &alliance = role["union"];
  return {{"id", fmt::format("{}-{}", std::int64_t(now() * 1000), speaker)},
          {"type", kind},
          {"send_ts", std::int64_t(now())},
          {"player_info",
           {{"uid", speaker},
            {"nickname", role.value("nickname", "")},
            {"avatar", profile.value("avatar", 0)},
            {"avatar_frame", profile.value("avatar_frame", 0)},
            {"avatar_title", titleFor(call.server, player, profile.value("avatar_title", 0))},
            {"curr_upward_level", ladderOf(ladderLevels(call), player)},
            {"special_icon", ""}}},
          {"union_info",
           {{"union_id", alliance.value("union_id", "")},
            {"union_name", alliance.value("name", "")},
            {"union_flag", alliance.value("flag", -1)},
            {"job", alliance.value("role_grade", 0)}}},
          {"message_body", body}};
}

// What the game says for a player, and his title, are in the language of whoever reads it.
json readBy(const Server& server, const json& reader, json line) {
  // The line comes by value, so the stored one keeps the untranslated message for the next reader.
  if (line["type"] == int(Help)) {
    json& message = line["message_body"]["message"];
    message = textFor(server, reader, message);
  }
  if (!line.contains("player_info")) return line;  // of troops for the war
  json& speaker = line["player_info"];
  // Speakers without a record of their own, such as the computer's players, keep the title that
  // signedBy gave them.
  if (const json* const known = server.players.look(speaker["uid"])) {
    const int title = known->value("profile", json::object()).value("avatar_title", 0);
    speaker["avatar_title"] = titleFor(server, reader, title);
  }
  return line;
}

}  // namespace

// Sends a line but does not store it; sayFor does that first. Callers that change a stored line
// use this to tell the others about it.
void chat::push(Call& call, const std::string& channel, const json& line) {
  const auto command = [&](const json& told) {
    return Frame(30010).small(told["type"]).text(told.dump());
  };
  // Lines of these two channels go out once and alike, without readBy.
  if (channel == world || channel == recruiting) return call.server.push(command(line), "");
  const bool older = isOlder(call.server);
  // The channel of an alliance is its id, so its members are found by going through all stored
  // players. Each gets a frame of his own, because readBy depends on the reader.
  for (const std::string& id : call.server.players.ids()) {
    const json& reader = *call.server.players.look(id);
    if (allianceIdOf(reader) != channel) continue;
    const std::optional<Frame> told =
        older ? olderCommand(call, line) : command(readBy(call.server, reader, line));
    // olderCommand may have nothing to tell for a line; then this member gets no frame.
    if (told) call.server.push(*told, id);
  }
}

static bool isUnderConstruction(const json& player, const std::string& building) {
  const json& buildings = player["buildings"];
  const auto known = buildings.find(building);
  // A building the player does not have counts as not under construction, and so does one without
  // an end time.
  return known != buildings.end() && known->value("update_end_time", 0.0) > now();
}

// Somebody may still want to help, to send a troop, or to take his share of a red packet.
static bool isOpen(Call& call, const json& line) {
  constexpr int day = 86400;
  const json& body = line["message_body"];
  // Ordinary lines have neither number, and 0 >= 0 makes them closed at once. That is how they
  // come to count as lines that pass.
  if (body.value("current", 0) >= body.value("max", 0)) return false;
  // Requests other than for help stay open for a day: one sent at 1000 closes at 87400.
  if (line["type"] != int(Help)) return line["send_ts"].get<double>() + day > now();
  const json* const builder = call.server.players.look(line["player_info"]["uid"]);
  // The line holds the id as a number while buildings are keyed by text; dump turns 12 into "12".
  return builder && isUnderConstruction(*builder, body["build_id"].dump());
}

// Stores the line, sends it and returns its id. Callers that go on to change the line must look it
// up again by that id, since references from before may have become invalid.
std::string chat::sayFor(Call& call, const std::string& speaker, const std::string& channel,
                         int kind, const json& body) {
  json& lines = linesOf(call, channel);
  const auto passes = [&](const json& line) { return !isOpen(call, line); };
  // With 90 closed lines the first of them, which is the oldest, makes room. Open requests before
  // it are passed over, so nobody loses one that can still be answered.
  if (std::ranges::count_if(lines, passes) >= remembered)
    lines.erase(std::ranges::find_if(lines, passes));
  lines.push_back(signedBy(call, speaker, kind, body));
  push(call, channel, lines.back());
  return lines.back()["id"];
}

std::string chat::say(Call& call, const std::string& channel, int kind, const json& body) {
  return sayFor(call, call.playerId(), channel, kind, body);
}

static bool isRequest(const json& line) {
  return line["type"] == int(Troops) || line["type"] == int(Help);
}

// Sets current to max in the player's requests of these kinds, so they look fulfilled, and sends
// each again. Those already fulfilled are skipped and not sent twice. The kinds must be such as
// have both numbers.
void chat::withdrawRequests(Call& call, const std::string& player, const std::string& alliance,
                            const std::set<int>& kinds) {
  for (json& line : linesOf(call, alliance)) {
    if (!kinds.contains(line["type"]) || line["player_info"]["uid"] != player) continue;
    json& body = line["message_body"];
    if (body["current"] >= body["max"]) continue;
    body["current"] = body["max"];  // games drop what is fulfilled
    push(call, alliance, line);
  }
}

// Removes the whole channel; linesOf would begin an empty one if the same id were used again.
void chat::forget(Call& call, const std::string& alliance) {
  call.server.players.common()["chats"].erase(alliance);
}

// Works on a copy, so what is left out for this player stays for the others. The player must have
// a record, as the result of look is used unchecked.
json chat::heardBy(Call& call, const std::string& player) {
  const std::string alliance = allianceIdOf(*call.server.players.look(player));
  if (alliance.empty()) return json::array();
  json lines = linesOf(call, alliance);
  // Requests are left out once they are fulfilled or this player is among the helpers. Other kinds
  // of lines all stay.
  std::erase_if(lines.get_ref<json::array_t&>(), [&](const json& line) {
    if (!isRequest(line)) return false;
    const json &body = line["message_body"], helpers = line.value("helpers", json::array());
    return body["current"] >= body["max"] ||
           std::ranges::find(helpers, json(player)) != helpers.end();
  });
  for (json& line : lines) line = readBy(call.server, *call.server.players.look(player), line);
  return lines;
}

// The member is the speaker of the line, while op_id names the player whose call this is. Without
// a target the notice is about the member. Both names are stored as they are now, and an id that
// playerCalled does not know is refused.
std::string chat::notice(Call& call, int what, const std::string& member,
                         const std::string& target) {
  const std::string& about = target.empty() ? member : target;
  const auto nameOf = [&](const std::string& id) {
    return playerCalled(call, id)["role"].value("nickname", "");
  };
  return sayFor(call, member, ownAlliance(call), Notice,
                {{"op_type", what},
                 {"op_id", call.playerId()},
                 {"op_name", nameOf(call.playerId())},
                 {"target_id", about},
                 {"target_name", nameOf(about)}});
}

// Id and kind must both match, so the id of a request for help does not find one for troops. The
// pointer holds only until lines are added or erased.
json* chat::findLine(Call& call, const std::string& channel, int kind, const std::string& id) {
  for (json& line : linesOf(call, channel)) {
    if (line["id"] == id && line["type"] == kind) return &line;
  }
  return nullptr;
}

// For callers that cannot go on without the line; findLine is for those that can.
json& chat::lineOf(Call& call, const std::string& channel, int kind, const std::string& id) {
  if (json* const line = findLine(call, channel, kind, id)) return *line;
  throw Refusal{-1, "nobody asks for that any more"};
}

namespace {

json heard(Call& call, const std::string& channel) {
  return {{"message_list", linesOf(call, channel)}};
}

json getWorld(Call& call) { return heard(call, world); }

// Without those who have found an alliance since, and without alliances that are gone.
json getRecruiting(Call& call) {
  json told = heard(call, recruiting);
  const auto players = everyone(call);
  std::erase_if(told["message_list"].get_ref<json::array_t&>(), [&](const json& line) {
    const bool seeksOne = line["type"] == int(PlayerSeeksAlliance);
    // A player's call stays while he is among the players and has no alliance. That of an alliance
    // stays while at least one player belongs to it.
    return std::ranges::none_of(players, [&](const json& one) {
      const std::string alliance = one.value("union_id", "");
      return seeksOne ? alliance.empty() && one["uid"] == line["player_info"]["uid"]
                      : !alliance.empty() && line["union_info"]["union_id"] == alliance;
    });
  });
  return told;
}

json getAlliance(Call& call) { return {{"message_list", chat::heardBy(call, call.playerId())}}; }

json sayToAlliance(Call& call) {
  say(call, ownAlliance(call), Line, {{"message", call.text("message")}});
  return json::object();
}

// Some horns are free every day.
json getFreeHorns(Call& call) {
  return {{"free_bugle", left(call, call.player(), Count::WorldHorns)},
          {"union_bugle", left(call, call.player(), Count::CallsForMembers)},
          {"invite_bugle", left(call, call.player(), Count::CallsForAlliances)}};
}

// Takes one from the stack and returns the item as it is afterwards. Only codes that begin with
// 203 pass as horns, so no other item can be spent this way.
json useHorn(Call& call, const std::string& guid) {
  json& items = call.player()["items"]["items"];
  const auto horn =
      std::ranges::find_if(items, [&](const json& item) { return item["item_guid"] == guid; });
  if (horn == items.end() || !horn->value("item_code", "").starts_with("203")) {
    throw Refusal{-1, "the player has no horn " + guid};
  }
  (*horn)["stack"] = horn->at("stack").get<int>() - 1;
  // Copied before the erase, which would leave horn invalid. A stack of 1 thus comes back as 0
  // although the item is gone from the player's list.
  const json told = *horn;
  if (told["stack"] == 0) items.erase(horn);
  return told;
}

json blowHorn(Call& call) {
  json reply = json::object();
  // No guid means a free horn. Either kind is spent before anything is said, so a refusal leaves
  // the world without the message.
  if (const std::string guid = call.text("item_guid"); guid.empty()) {
    countOne(call, call.player(), Count::WorldHorns);
  } else {
    reply["item"] = useHorn(call, guid);
  }
  reply["free_bugle"] = left(call, call.player(), Count::WorldHorns);
  say(call, world, World, {{"message", call.text("message")}});
  return reply;
}

json recruit(Call& call) {
  const int kind = call.number("type");
  if (kind != AllianceSeeksPlayers && kind != PlayerSeeksAlliance)
    throw Refusal{-1, "no such call"};
  // The result is not needed; the call stands here so that anything it throws comes before a horn
  // is counted.
  if (kind == AllianceSeeksPlayers) ownAlliance(call);
  const Count horns =
      kind == AllianceSeeksPlayers ? Count::CallsForMembers : Count::CallsForAlliances;
  countOne(call, call.player(), horns);
  // The horn was counted above, so bugle_remain is the number without it.
  say(call, recruiting, kind,
      {{"message", call.text("message")}, {"bugle_remain", left(call, call.player(), horns)}});
  return json::object();
}

// Lines that change

json& bodyWithRoom(json& line, int more) {
  // Throws before anything has changed. With 18 of 20 taken, 2 more still fit, while 5 would make
  // 23 and are refused.
  json& body = line["message_body"];
  if (body["current"].get<int>() + more > body["max"].get<int>())
    throw Refusal{-1, "no room is left"};
  return body;
}

// The computer's players in an alliance. They answer at once, as far as chat.json says.
std::vector<json> computersIn(Call& call, const std::string& alliance) {
  auto members = allianceOf(call, alliance)["members"].get<std::vector<json>>();
  std::erase_if(members, [](const json& member) { return !isComputer(member["uid"]); });
  return members;
}

// The room is what a soldier takes up of the request. The computers' troops leave it at 1, whereas
// sendTroop reads it from the table.
struct Troop {
  int kind = 0, level = 1, room = 1;
};

// Whoever gets it plays, or finds it in the castle at the next login.
void house(Call& call, json& line, json& receiver, const std::string& sender, const Troop& troop) {
  // Stands first because it refuses what does not fit, before the line or the castle is touched.
  json& body = bodyWithRoom(line, troop.room);
  body["current"] = body["current"].get<int>() + troop.room;
  push(call, receiver["role"]["union"]["union_id"], line);
  json& troops = receiver["role"]["castle_soldiers"];
  if (!troops.is_array()) troops = json::array();
  // Soldiers of the same kind and level share one entry, whose num grows.
  auto held = std::ranges::find_if(troops, [&](const json& one) {
    return one["avatar_id"] == troop.kind && one["level"] == troop.level;
  });
  if (held == troops.end()) {
    troops.push_back({{"avatar_id", troop.kind}, {"level", troop.level}, {"num", 0}});
    held = std::prev(troops.end());
  }
  (*held)["num"] = (*held)["num"].get<int>() + 1;
  call.server.push(Frame(11112).text(sender).text(std::to_string(troop.kind)).number(troop.level),
                   receiver["role"]["uid"]);
}

json askForTroops(Call& call) {
  const std::string alliance = ownAlliance(call);
  // Ends the player's earlier request, so that only the new one remains open.
  chat::withdrawRequests(call, call.playerId(), alliance, {Troops});
  const std::string id = say(call, alliance, Troops,
                             {{"current", call.number("current")}, {"max", call.number("max")}});
  const json help = call.server.sample("chat.json")["troops_of_computers"];
  // The computers' soldiers have the level of the asking player's town.
  const Troop troop{help["kind"], call.player()["role"].value("town", 1)};
  // Looked up after say, which may have moved the lines. house adds none, so line and body stay
  // valid throughout the loops.
  json& line = chat::lineOf(call, alliance, Troops, id);
  const json& body = line["message_body"];
  for (const json& member : computersIn(call, alliance)) {
    // Each member sends up to this number, and the check of body, which house updates, stops all
    // once the request is full. Three members with 2 each bring 6 to a request for 10, but 5 to
    // one for 5.
    for (int i = 0; i < help["number"] && body["current"] < body["max"]; ++i)
      house(call, line, call.player(), member["nickname"], troop);
  }
  return json::object();
}

// What the next soldier sent brings today. The game itself adds it.
int donationAward(Call& call) {
  // When today's rewards are used up the soldier brings 0, but it is still sent.
  if (left(call, call.player(), Count::RewardedTroops) < 1) return 0;
  countOne(call, call.player(), Count::RewardedTroops);
  return call.server.sample("chat.json")["donations"]["gold"];
}

// The game does so, too, but it may end before it can tell.
void leaveCamp(json& player, int kind) {
  for (json& building : player["buildings"]) {
    if (!building.contains("military_list")) continue;
    for (json& troops : building["military_list"]) {
      // The level is not compared: the first entry of this kind that has soldiers gives one.
      if (troops.value("avatar_id", 0) != kind || troops.value("num", 0) < 1) continue;
      troops["num"] = troops["num"].get<int>() - 1;
      // The loop has to end here, since drop works on the very list it runs through.
      return drop(building["military_list"], "num", 0);
    }
  }
}

json sendTroop(Call& call) {
  json& line = chat::lineOf(call, ownAlliance(call), Troops, call.text("message_id"));
  const json& sent = call.asked.at("soldier_data");
  // The receiver needs a record of his own, must not be the sender and must be the one the game
  // named; otherwise nothing is sent.
  json* const receiver = call.server.players.find(line["player_info"]["uid"]);
  if (!receiver || receiver == &call.player() ||
      line["player_info"]["uid"] != call.text("receive_id"))
    throw Refusal{-1, "nobody to send troops to"};
  Troop troop;
  // The game sends both numbers as text.
  text::parse(sent["avatar_id"].get<std::string>(), troop.kind);
  text::parse(sent["level"].get<std::string>(), troop.level);
  troop.room = troopRow(call.server, troop.kind, troop.level).value("housingSpace", 1);
  // Refuses a soldier that does not fit, so it must come before the camp, the count and the award
  // change.
  house(call, line, *receiver, call.player()["role"].value("nickname", ""), troop);
  leaveCamp(call.player(), troop.kind);
  json& given = call.player()["troops_given"];
  given = (given.is_null() ? 0 : given.get<int>()) + 1;
  return {{"ret", true}, {"message_id", line["id"]}, {"gold", donationAward(call)}, {"oil", 0}};
}

// How full the castle is, by the game's count.
json keepCastleRoom(Call& call) {
  call.player()["castle_room"] = {{"current", call.number("cur_vol")},
                                  {"max", call.number("total_vol")}};
  return json::object();
}

// Expects a line for help whose builder has a record. It takes one place in the line, tells the
// alliance, shortens the construction and tells the builder.
void speedUp(Call& call, json& line, json& builder) {
  json& body = bodyWithRoom(line, 1);
  body["current"] = body["current"].get<int>() + 1;
  push(call, builder["role"]["union"]["union_id"], line);
  json& building = builder["buildings"][body["build_id"].dump()];
  const int sooner = call.server.sample("chat.json")["help"]["seconds"];
  // With 60 seconds for each help, an end at 10000 becomes 9940 and then 9880, while helped grows
  // to 60 and then 120.
  building["update_end_time"] = building.value("update_end_time", 0) - sooner;
  building["helped"] = building.value("helped", 0) + sooner;
  // Only signed and sent to the builder, not stored, so the list does not move and the caller's
  // line stays valid.
  const json told =
      signedBy(call, call.playerId(), SpeedUp, {{"s", ""}, {"b", json::array({building})}});
  call.server.push(Frame(30010).small(SpeedUp).text(told.dump()), builder["role"]["uid"]);
}

// How often the player has asked for one building today, and when he last did.
json helpFor(Call& call, const std::string& building) {
  // std::stoi throws for text that does not begin with a number, so the keys of buildings have to
  // be numeric.
  return {{"buildID", std::stoi(building)},
          {"lastRequestTime", lastTime(call, call.player(), Count::HelpRequests, building)},
          {"currentRequestTime", made(call, call.player(), Count::HelpRequests, building)}};
}

json askForHelp(Call& call) {
  const std::string alliance = ownAlliance(call), building = call.text("build_id");
  const json help = call.server.sample("chat.json")["help"];
  // Checked before the request is counted, so asking for a finished building does not use up one
  // of the day's requests.
  if (!isUnderConstruction(call.player(), building))
    throw Refusal{-1, "nothing is being built there"};
  countOne(call, call.player(), Count::HelpRequests, building);
  // Taken after countOne, so it includes this request.
  const json reply = {{"item", helpFor(call, building)}};
  const std::string id = say(call, alliance, Help,
                             {{"current", 0},
                              {"max", help["most"]},
                              {"build_id", call.number("build_id")},
                              {"message", help["message"]}});
  json& line = chat::lineOf(call, alliance, Help, id);
  const json& body = line["message_body"];
  // Each of the computer's members helps once, as long as there is room: of five members, three
  // help if most is 3.
  for (std::size_t i = computersIn(call, alliance).size(); i > 0; --i) {
    if (body["current"] < body["max"]) speedUp(call, line, call.player());
  }
  return reply;
}

json getHelpStatus(Call& call) {
  json asked = json::array();
  for (const auto& [building, record] : call.player()["buildings"].items()) {
    json help = helpFor(call, building);
    // Buildings for which help was never asked have no time of a last request and are left out.
    if (help["lastRequestTime"] > 0) asked.push_back(std::move(help));
  }
  return {{"items", asked}};
}

json helpToBuild(Call& call) {
  const std::string alliance = ownAlliance(call);
  json* const asked = chat::findLine(call, alliance, Help, call.text("message_id"));
  if (!asked) return json::object();  // it was built since, and games drop the line
  json& line = *asked;
  json* const builder = call.server.players.find(line["player_info"]["uid"]);
  if (!builder || builder == &call.player()) throw Refusal{-1, "nobody to help"};
  json& body = line["message_body"];
  // A construction that has ended needs no help: the line is set to fulfilled and sent to all
  // members, and the player gets an empty reply, not a refusal.
  if (!isUnderConstruction(*builder, body["build_id"].dump())) {  // games drop what is fulfilled
    body["current"] = body["max"];
    push(call, alliance, line);
    return json::object();
  }
  // Kept in the line beside the body. heardBy reads it too, so that a helper is not shown the
  // request again at a later login.
  json& helpers = line["helpers"];
  if (!helpers.is_array()) helpers = json::array();
  if (std::ranges::find(helpers, json(call.playerId())) != helpers.end())
    throw Refusal{-1, "everybody helps once"};
  helpers.push_back(call.playerId());
  speedUp(call, line, *builder);
  return json::object();
}

json keepAbuse(Call& call) {
  // push_back makes a list of a missing entry, so the first report needs no preparation. The
  // message is stored as the game sent it, as the line itself may be dropped from the channel.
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
    {"boardcast.bugle", getFreeHorns},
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
