// Players invite others with a code of their own, and are paid as those grow; and reward codes.
// invitations.json tells the rewards.
#include "backend/operations/Alliances.h"
#include "backend/operations/Resources.h"

namespace {

// Links players through invitation codes and pays both sides, and redeems reward codes. enterCode
// writes the inviter's id into the caller's invited_by; invitedBy later finds an inviter's friends
// by searching the players for that field, so no list of them is stored with him. claim builds on
// this list and records the highest stage paid for each friend in invited. Reward codes stand
// apart: they are noted in reward_codes and paid by mail.
json invitationPlan(Call& call) { return call.server.sample("invitations.json"); }

std::string codeOf(const std::string& id) { return "SPQR" + id; }

// Those who have entered the caller's code, and what was paid for each of them.
json invitedBy(Call& call) {
  const json friends = invitationPlan(call)["friends"];
  const json paid = call.player().value("invited", json::object());
  json invited = json::array();
  for (const json& player : everyone(call)) {
    const std::string id = player["uid"];
    const json* const known = call.server.players.look(id);
    // A player with a stored record is judged by the code he entered. One without a record counts
    // if the plan names him among the friends, and so appears for every inviter.
    const bool came = known ? known->value("invited_by", "") == call.playerId()
                            : std::ranges::find(friends, json(id)) != friends.end();
    if (!came) continue;
    const int stage = paid.value(id, 0);
    // Stages count from 1 and the array from 0, so with stage 2 paid, award_exp is that of
    // stages[1]. With nothing paid it is 0.
    invited.push_back(
        {{"uid", id},
         {"nickname", player["nickname"]},
         {"exp", player["exp"]},
         {"stage", stage},
         {"award_exp", stage > 0 ? invitationPlan(call)["stages"][stage - 1]["exp"] : json(0)}});
  }
  return invited;
}

// The computer's friends are always there.
bool hasRoom(Call& call, const std::string& inviter) {
  constexpr std::size_t most = 10;
  const auto ids = call.server.players.ids();
  const auto came = std::ranges::count_if(ids, [&](const std::string& id) {
    return call.server.players.look(id)->value("invited_by", "") == inviter;
  });
  // With 3 friends in the plan, 6 entered codes make 9 and leave room for one more; the seventh
  // fills it.
  return invitationPlan(call)["friends"].size() + came < most;
}

json getInvited(Call& call) {
  // Read by value() and not by operator[], which would create the key; enterCode takes the mere
  // presence of invited_by for a code already entered.
  const std::string by = call.player().value("invited_by", "");
  return {{"invite_code", codeOf(call.playerId())},
          {"beinvited_code", by.empty() ? "" : codeOf(by)},
          {"invite_list", invitedBy(call)}};
}

json payGems(Call& call, const json& gems) {
  earn(call.player(), "gem", gems);
  return {{"gem", call.player()["role"]["gem"]}};
}

json enterCode(Call& call) {
  enum { HasOne = -1, Unknown = -2, Full = -3, Own = -4 };
  if (call.player().contains("invited_by")) throw Refusal{HasOne, "a code was entered before"};
  const std::string code = text::upper(text::trim(call.text("invite_code")));
  if (code == codeOf(call.playerId())) throw Refusal{Own, "this is the player's own code"};
  for (const std::string& id : call.server.players.ids()) {
    if (code != codeOf(id)) continue;
    if (!hasRoom(call, id)) throw Refusal{Full, "the player has enough friends"};
    // Stored before the gems are paid; from here on the check at the top refuses any further code.
    call.player()["invited_by"] = id;
    return payGems(call, invitationPlan(call)["entered"]);
  }
  throw Refusal{Unknown, "nobody has the code " + code};
}

json claim(Call& call) {
  const std::string id = call.text("uid");
  const int stage = call.number("stage");
  const json stages = invitationPlan(call)["stages"];
  const json invited = invitedBy(call);
  const auto player =
      std::ranges::find_if(invited, [&](const json& one) { return one["uid"] == id; });
  if (player == invited.end()) throw Refusal{-1, "the player has not invited " + id};
  // This check also guards the index below: the paid stage is at least 0, so a stage that passes
  // is between 1 and the number of stages.
  if (stage <= player->at("stage") || stage > static_cast<int>(stages.size())) {
    throw Refusal{-2, "this reward was paid already"};
  }
  if (player->at("exp") < stages[stage - 1]["exp"]) throw Refusal{-3, "it is too early"};
  call.player()["invited"][id] = stage;
  return payGems(call, stages[stage - 1]["gem"]);
}

json useRewardCode(Call& call) {
  enum { Repeated = -1, Unknown = -2 };
  const std::string code = text::upper(text::trim(call.text("cd_key")));
  const json rewards = invitationPlan(call)["rewards"];
  if (!rewards.contains(code)) throw Refusal{Unknown, "there is no reward code " + code};
  json& used = call.player()["reward_codes"];
  if (used.contains(code)) throw Refusal{Repeated, "the player has used this code"};
  used[code] = std::int64_t(now());
  // The reward waits as an attachment of this mail. A code works once for a player, so the guid
  // made from it stays distinct among his reward mails.
  call.player()["mails"].push_back({{"msg_guid", "code" + code},
                                    {"msg_type", 2},
                                    {"sent_ts", std::int64_t(now())},
                                    {"content", "For your reward code."},
                                    {"attach", rewards[code]}});
  return json::object();
}

const Operations invitations{
    {"invite.getInviteInfo", getInvited},
    {"invite.checkInviteCode", enterCode},
    {"invite.getInviteAward", claim},
    {"invite.useCDKey", useRewardCode},
};

}  // namespace
