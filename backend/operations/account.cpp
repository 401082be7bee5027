// The way into the game: which servers there are, the login of a device, the clock.
#include "backend/Gate.h"
#include "backend/operations/Accounts.h"
#include "backend/operations/Mail.h"
#include "engine/store/Codecs.h"

// Anything but an array counts as no server at all, so both callers can loop without a check. Then
// getVirtualServers answers with an empty list, and loginDevice refuses every number with 9007.
static json servers(const Server& server) {
  const json listed = server.sample("servers.json");
  return listed.is_array() ? listed : json::array();
}

static json getVirtualServers(Call& call) {
  json listed = servers(call.server);
  // The counts begin at zero here because the lines below read them with get<int>, which throws on
  // a missing value.
  for (json& one : listed) one["players"] = one["online"] = 0;
  for (const std::string& id : call.server.players.ids()) {
    const json& account = (*call.server.players.look(id))["account"];
    if (account.contains("rival")) continue;
    for (json& one : listed) {
      if (one["server_id"] != account["server"]) continue;
      one["players"] = one["players"].get<int>() + 1;
      // isPlaying adds 0 or 1: three players of a server, one of them in the game, give "players"
      // 3 and "online" 1.
      one["online"] = one["online"].get<int>() + call.server.isPlaying(id);
    }
  }
  const json* const last =
      call.server.players.look(call.server.players.lastOf(call.text("device_id")));
  return {{"last_play", last ? last->at("account").at("server") : json(-1)}, {"servers", listed}};
}

// Every address again: the game takes over empty ones too.
static json links(const Server& server) {
  const std::string game = server.socketPort ? "127.0.0.1" : "";
  return {{"code", 0},
          {"snsUrl", server.address("run.php")},
          {"gameConfigUrl", server.address("load_config_new.php?key=keys")},
          {"socketIp", game},
          {"order_url", server.address("order")},
          {"announceUrl", server.address("notices.xml")},
          {"versionCheckUrl", server.address("version.xml")}};
}

// Rivals of the computer fight faster than the clock: it pays to ask again soon.
static int secondsLeft(Call& call, const Server::Attack& attack) {
  constexpr double soon = 5;
  const json* const attacker = call.server.players.look(attack.attacker);
  const bool fast = attacker && attacker->at("account").contains("rival");
  // Rounded up, so that the game does not come back too early: 12.2 seconds become 13.
  return num::toInt(std::ceil(fast ? soon : attack.end - now()));
}

// Each new player takes room on the disk, and one program can make up any number of devices.
static void welcome(Call& call, const std::string& device, json& player) {
  // One key for everybody: the 500 in an hour are for all devices together, not for each.
  static gate::Tries newcomers(500, 3600);
  if (!newcomers.areLeft("")) throw Refusal{-1, "too many players have begun here in this hour"};
  newcomers.count("");
  // erase tells whether moveHere has left a note for this device and takes it away at once, so the
  // mail goes out a single time.
  if (accountsOf(call.server, "moved").erase(device) > 0)
    sendMail(player,
             "Your city has moved to another device. Bind your account here to load it again.", {});
}

static json loginDevice(Call& call) {
  const int wanted = call.number("server_id");
  const json listed = servers(call.server);
  if (std::ranges::none_of(listed, [&](const json& one) { return one["server_id"] == wanted; })) {
    throw Refusal{9007, fmt::format("there is no server {}", wanted)};
  }
  const std::string device = call.text("device_id");
  if (device.empty()) throw Refusal{-1103, "the device has no id"};

  const std::string id = call.server.players.idOf(device, wanted);
  json& player = *call.server.players.find(id);
  // "last_login" is written only further down, after welcome has let the player pass. One who was
  // refused there is still new when he comes again.
  if (!player["account"].contains("last_login")) welcome(call, device, player);
  if (const Server::Attack* const attack = call.server.attackOn(id)) {
    // While an attack lasts nobody gets a session here, and "last_login" stays as it was. The mark
    // goes at the next login that succeeds, a few lines down.
    player["waits_outside"] = std::int64_t(now());
    return {{"login", -1}, {"left_time", secondsLeft(call, *attack)}};
  }
  player["account"]["last_login"] = now();
  for (const char* const absence : {"raided", "robbed", "waits_outside"}) player.erase(absence);
  // erase gives 1 only while the mark is there, so later logins send no second mail.
  if (player["account"].erase("was_damaged") > 0)
    sendMail(player,
             "The record of your city was damaged. The city is as it was a few minutes earlier.",
             {});
  guarded("paying for old spells", [&] { payForOldSpells(call.server, player); });
  // The game asks for a name as long as it is one of these.
  json& role = player["role"];
  // Zeros fill the id up to eight places: "42" becomes "g_00000042". Longer ids stay whole.
  if (!role.contains("role_name")) role["role_name"] = fmt::format("g_{:0>8}", id);
  if (!role.contains("nickname")) role["nickname"] = role["role_name"];

  // Has to be read before logIn, which may put a new number in its place. When it has changed,
  // this is a new session, and an attack from the old one ends below.
  const int before = call.server.loginOf(id);
  const Server::Session session = call.server.logIn(id, call.number("server_ts"));
  // Rivals of the computer log in for an attack; others have broken theirs off.
  if (session.t != before && !player["account"].contains("rival")) call.server.endAttack(id);
  return {{"login", 0},
          {"u", session.u},
          {"t", session.t},
          {"uid", id},
          {"nickname", role["nickname"]},
          {"email", addressOfDevice(call.server, device)},
          {"server_ts", now()},
          {"key", codec::hex(codec::randomBytes(16))},
          {"apilink", links(call.server)}};
}

static json getServerTime(Call&) { return {{"server_ts", now()}}; }

static json heartbeat(Call& call) {
  call.playerId();
  return json::object();
}

static json offline(Call& call) {
  Log::info("player {} has left", call.playerId());
  call.player()["account"]["last_seen"] = now();
  call.server.leave(call.playerId());
  return json::object();
}

// What went wrong in a game, for its developers.
static json clientLog(Call& call) {
  // The text comes from outside, so it goes through gate::forLog before it reaches the log.
  Log::warning("the game of player {} reports: {}", call.playerId(),
               gate::forLog(call.text("log")));
  return json::object();
}

// Only the log learns of it: what the game says about levels here changes nothing in the record of
// the player.
static json noteLevel(Call& call) {
  Log::info("player {} rises from level {} to {}", call.playerId(), call.number("old_lv"),
            call.number("new_lv"));
  return json::object();
}

static const Operations account{
    {"api.getVirtualServers", getVirtualServers},
    {"api.loginDevice", loginDevice},
    {"api.getServerTS", getServerTime},
    {"api.postHeartBeat", heartbeat},
    {"api.offline", offline},
    {"api.clientLog", clientLog},
    {"api.logLevelUp", noteLevel},
};
