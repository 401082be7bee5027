// Red packets: gems that a player shares out in the alliance, or sends to one other. What goes in
// are items of the bag, each worth so many gems.
#include "backend/TableRows.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Chat.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

namespace {

// Names the kind both when the line is said and when takeShare looks it up again, so the two have
// to agree.
constexpr int redPacket = 5;  // among the kinds of lines
// Taken and Empty also travel as the code inside an ordinary reply of getPacket; the other three
// are only thrown. takeShare turns the first two into refusals as well.
enum Code { OfOthers = -10, Empty = -11, Taken = -12, Unknown = -13, Over = -14 };

int worthOf(Call& call, const json& item) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_item_new_consumables.json"))) {
    if (item["item_code"] == row.value("item_code", "")) return row.value("param_1", 0);
  }
  throw Refusal{-1, item["item_code"].dump() + " is no red packet"};
}

// Takes the chosen items out of the bag. Gives their worth in gems, and how they are now.
std::pair<int, json> useItems(Call& call) {
  json& bag = call.player()["items"]["items"];
  int gems = 0;
  json used = json::array();
  for (const json& chosen : call.asked.at("items")) {
    const auto item = std::ranges::find_if(
        bag, [&](const json& one) { return one["item_guid"] == chosen["guid"]; });
    const int number = chosen["num"];
    // The same item may be chosen twice: the first pass has already lowered its stack or erased
    // it, so the second is checked against what remains. With 3 in the stack, 2 and then 2 again
    // is refused.
    if (item == bag.end() || number < 1 || item->at("stack") < number) {
      throw Refusal{-1, "the player has no such red packets"};
    }
    gems += number * worthOf(call, *item);
    (*item)["stack"] = item->at("stack").get<int>() - number;
    // The copy has to be made before the erase, so that the reply can still show an item whose
    // stack is now 0.
    used.push_back(*item);
    if (item->at("stack") == 0) bag.erase(item);
  }
  if (gems == 0) throw Refusal{-1, "nothing is in the red packet"};
  return {gems, used};
}

// What is left is not stored but worked out from the history: 100 gems with shares of 30 and 25
// taken leave 45.
int leftIn(const json& state) {
  int left = state["redpack"]["max_gem"];
  for (const json& share : state["history"]) left -= share["num"].get<int>();
  return left;
}

bool isOver(const json& state) {
  constexpr int day = 86400;
  return state["redpack"]["send_ts"].get<std::int64_t>() + day <= now();
}

// By the line that offers them.
json& packets(Call& call) {
  json& all = call.server.players.common()["red_packets"];
  if (!all.is_object()) all = json::object();
  return all;
}

json sendToAlliance(Call& call) {
  const std::string alliance = ownAlliance(call);
  const auto [gems, used] = useItems(call);
  // There are no more shares than gems, so that each can hold at least one: 50 shares of 10 gems
  // become 10. useItems has refused a sum of 0, which would give clamp an upper bound below the
  // lower.
  const int shares = std::clamp(call.number("brack_num"), 1, gems);
  // The id of the chat line becomes the key of the packet, so the line has to be said first.
  const std::string id = chat::say(
      call, alliance, redPacket, {{"current", 0}, {"max", shares}, {"message", call.text("desc")}});
  packets(call)[id] = {{"redpack",
                        {{"redpack_id", id},
                         {"owner_uid", call.playerId()},
                         {"owner_nickname", call.player()["role"]["nickname"]},
                         {"union_id", alliance},
                         {"max_gem", gems},
                         {"desc", call.text("desc")},
                         {"max_num", shares},
                         {"current_num", 0},
                         {"send_ts", std::int64_t(now())}}},
                       {"history", json::array()}};
  return {{"items", used}};
}

json sendToOne(Call& call) {
  json* const receiver = call.server.players.find(call.text("target_uid"));
  if (!receiver) throw Refusal{-1, "there is no such player"};
  const auto [gems, used] = useItems(call);
  sendMail(*receiver, "{0} sent you a red packet: {1}", {{"gem", gems}},
           {call.player()["role"]["nickname"], call.text("desc")});
  announceMail(call, *receiver);
  return {{"items", used}};
}

// Refuses a packet that is unknown, of another alliance or past its day. It returns a reference
// into the store: getPacket copies it before adding to it, takeShare changes it in place.
json& packetOf(Call& call) {
  json& all = packets(call);
  const auto packet = all.find(call.text("redpack_id"));
  if (packet == all.end()) throw Refusal{Unknown, "there is no such red packet"};
  if (packet.value()["redpack"]["union_id"] != allianceIdOf(call.player()))
    throw Refusal{OfOthers, "the red packet is for another alliance"};
  if (isOver(packet.value())) throw Refusal{Over, "the red packet has run out of time"};
  return packet.value();
}

json getPacket(Call& call) {
  json state = packetOf(call);
  const json& packet = state["redpack"];
  const bool taken = std::ranges::any_of(
      state["history"], [&](const json& share) { return share["uid"] == call.playerId(); });
  // Taken goes before Empty, so a player who got the last share is told the former. Without a code
  // a share can still be had.
  if (taken) {
    state["code"] = int(Taken);
  } else if (packet["current_num"] == packet["max_num"]) {
    state["code"] = int(Empty);
  }
  state["gem"] = call.player()["role"]["gem"];
  return state;
}

// Nobody knows how much a share is before it is taken; the last one gets what is left.
json takeShare(Call& call) {
  // After this check at least one share is open, so the division below has no zero under it.
  if (const int code = getPacket(call).value("code", 0)) throw Refusal{code, "no share is left"};
  json& state = packetOf(call);
  json& packet = state["redpack"];
  const int left = leftIn(state);
  const int shares = packet["max_num"].get<int>() - packet["current_num"].get<int>();
  // With 100 gems left and 5 shares open, most is 96 and the dice are given 40, twice the average
  // of 20. With 3 gems and 3 shares, most is 1. The cap leaves at least as many gems as shares for
  // those who come later.
  const int most = std::max(0, left - (shares - 1));  // one gem for each of the others
  const int gems = shares == 1 ? left : std::min(1 + dice(std::max(2 * left / shares, 1)), most);
  earn(call.player(), "gem", gems);
  const json& role = call.player()["role"];
  packet["current_num"] = packet["current_num"].get<int>() + 1;
  state["history"].push_back(
      {{"uid", call.playerId()}, {"num", gems}, {"nickname", role["nickname"]}});
  const std::string alliance = packet["union_id"];
  // The chat may have forgotten the line since.
  if (json* const line = chat::findLine(call, alliance, redPacket, packet["redpack_id"])) {
    (*line)["message_body"]["current"] = packet["current_num"];
    chat::push(call, alliance, *line);
  }
  chat::notice(call, chat::TookShare, call.playerId(), packet["owner_uid"]);
  json reply = state;
  reply["gem"] = role["gem"];
  return reply;
}

}  // namespace

// Clears away the calling player's own packets once their day is over and mails back what nobody
// took. Those of other owners stay.
void returnRedPackets(Call& call) {
  json& all = packets(call);
  for (auto packet = all.begin(); packet != all.end();) {
    const json& offer = packet.value()["redpack"];
    if (offer["owner_uid"] != call.playerId() || !isOver(packet.value())) {
      ++packet;
      continue;
    }
    if (const int left = leftIn(packet.value()); left > 0)
      sendMail(call.player(), "Nobody has taken the rest of your red packet.", {{"gem", left}});
    // erase gives the next packet, so the loop steps forward itself only past those it keeps.
    // offer refers into the erased one and must not be used after this.
    packet = all.erase(packet);
  }
}

namespace {

const Operations redPackets{
    {"redpack.sendUnionPack", sendToAlliance},
    {"redpack.sendPersonalPack", sendToOne},
    {"redpack.getUnionPackState", getPacket},
    {"redpack.getUnionPack", takeShare},
};

}  // namespace
