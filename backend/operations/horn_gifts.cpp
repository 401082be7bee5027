// Gift horns: a player offers one to those who join the alliance, others apply for it, and the
// player chooses among them. The offer is a line of the recruiting channel; who has applied is kept
// with the player who made it.
#include "backend/Texts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Chat.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "game/rules/Levels.h"

namespace {

// Runs the life of a gift horn from offer to acceptance. offer takes the horn from the bag and
// posts a line, whose id then names the gift in the owner's horn_gifts and comes back as
// message_id in the later calls. apply adds the caller to the applied list of the owner's gift;
// accept, called by the owner, moves him to the accepted list and recruits him. The line carries a
// count of taken places, which has to be refreshed from the gift, since the two are stored apart.
constexpr int offerLine = 104;  // as the game numbers it
// Applicants and accepted players count together: with 7 waiting and 3 accepted the offer is full.
constexpr int room = 10;        // for those who apply

// Who was accepted keeps his place.
std::size_t placesTaken(const json& gift) {
  return gift["applied"].size() + gift.value("accepted", json::array()).size();
}

json offer(Call& call) {
  const std::string code = call.text("item_code");
  const auto& items = bag(call);
  const auto horn =
      std::ranges::find_if(items, [&](const json& item) { return item["item_code"] == code; });
  if (horn == items.end()) throw Refusal{-1, "the player has no horn " + code};
  const json used = take(call, horn->at("item_guid"), 1);
  const std::string line = chat::say(
      call, chat::recruiting, offerLine,
      {{"message",
        textFor(call.server, call.player(), call.server.sample("chat.json")["horn_gift"])},
       {"current", 0},
       {"max", room},
       {"is_accept", 0},
       {"itemcode", code}});
  // Stored under the id of the posted line, so the line must be said first. The two limits are
  // kept here and not in the line, and apply checks them against the owner's copy.
  call.player()["horn_gifts"][line] = {{"exp_level", call.number("player_level_required")},
                                       {"points", call.number("player_achieve_point_required")},
                                       {"applied", json::array()},
                                       {"accepted", json::array()}};
  return {{"used_item", used}};
}

json apply(Call& call) {
  const std::string id = call.text("message_id");
  json& line = chat::lineOf(call, chat::recruiting, offerLine, id);
  json* const owner = call.server.players.find(line["player_info"]["uid"]);
  // An owner without any gifts has null here, on which contains answers false, so that case ends
  // in the same refusal.
  if (!owner || !(*owner)["horn_gifts"].contains(id)) throw Refusal{-1, "the offer has ended"};
  json& gift = (*owner)["horn_gifts"][id];
  json& applied = gift["applied"];
  const json accepted = gift.value("accepted", json::array());
  const auto isIn = [&](const json& list) {
    return std::ranges::find(list, json(call.playerId())) != list.end();
  };
  // Accepted players are looked for too, since accept takes them off the applied list and they
  // could otherwise apply for the same offer again.
  if (isIn(applied) || isIn(accepted) || placesTaken(gift) >= room)
    return {{"code", -2}, {"msg", "You cannot apply again."}};
  const json& role = call.player()["role"];
  if (role.value("achieve_point", 0) < gift["points"])
    return {{"code", -3}, {"msg", "You need more honor points."}};
  if (rules::levelOf(role.value("exp", 0)) < gift["exp_level"])
    return {{"code", -3}, {"msg", "You need a higher level."}};
  applied.push_back(call.playerId());
  line["message_body"]["current"] = placesTaken(gift);
  chat::push(call, chat::recruiting, line);
  return {{"msg", "You have applied."}};
}

json getApplied(Call& call) {
  json list = json::array();
  const auto players = everyone(call);
  for (const auto& [id, gift] : call.player()["horn_gifts"].items()) {
    // Each player is copied, because message_id differs from offer to offer: whoever applied for
    // two offers is listed twice, once with each id.
    for (json player : players) {
      const json& applied = gift["applied"];
      if (std::ranges::find(applied, player["uid"]) == applied.end()) continue;
      if (!player.value("union_id", "").empty()) continue;  // another one was quicker
      player.update({{"message_id", id}, {"apply_uid", player["uid"]}});
      list.push_back(player);
    }
  }
  return {{"apply_list", list}};
}

// The chosen one is in the alliance at once, and gets the gift; nobody gets that of an offer twice.
json accept(Call& call) {
  const std::string line = call.text("message_id"), id = call.text("apply_uid");
  json& gifts = call.player()["horn_gifts"];
  json* const guest = call.server.players.find(id);
  if (!guest || !gifts.contains(line)) throw Refusal{-1, "the offer has ended"};
  json& applied = gifts[line]["applied"];
  const auto place = std::ranges::find(applied, json(id));
  if (place == applied.end()) throw Refusal{-1, "this player has not applied"};
  if (!allianceIdOf(*guest).empty())
    return {{"code", -2}, {"msg", "This player has joined an alliance."}};
  // Recruiting comes before the lists change, so if it throws, the application still stands.
  recruitToOwn(call, *guest);
  // Moving him from one list to the other leaves the sum alone: 4 waiting and 1 accepted become 3
  // and 2, still 5 places. Being off the applied list, he cannot be accepted a second time for
  // this offer.
  applied.erase(place);
  gifts[line]["accepted"].push_back(id);
  // The line may no longer be found in the channel; the acceptance holds even so, and just the
  // count goes unannounced.
  if (json* const offered = chat::findLine(call, chat::recruiting, offerLine, line)) {
    (*offered)["message_body"]["current"] = placesTaken(gifts[line]);
    chat::push(call, chat::recruiting, *offered);
  }
  sendMail(*guest, "Your application was accepted.", {{"gem", 20}});
  announceMail(call, *guest);
  return {{"msg", "Accepted."}};
}

const Operations hornGifts{
    {"unionemploy.sendRequest", offer},
    {"unionemploy.applyRequest", apply},
    {"unionemploy.showApplyList", getApplied},
    {"unionemploy.acceptApply", accept},
};

}  // namespace
