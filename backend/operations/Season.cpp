/*
 * Works out a whole championship anew from a few kept facts: when it began, the town, and the
 * caller's own records of its rounds. The constructor finds the round by the clock, lists the
 * players, plays the bracket up to that round and mails the prizes; the other methods start from
 * those results. Battles of the computer's players come from a seeded generator, so nothing of
 * them is stored. kept_ refers into the caller's json, so what is written there stays with him,
 * while positions_ is a snapshot that only playRounds renews.
 */
#include "backend/operations/Season.h"

#include <random>

#include "backend/operations/Battles.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

// cnf_client_localization has words for them.
constexpr int noAttempts = -31003, noFighting = -31005, isOut = -31006, soldOut = -31007;

json Season::fight(int star, int rate, int secondsLeft, std::int64_t end) {
  return {{"star", star},
          {"destroy_rate", rate},
          {"score", star * 100 + rate},
          {"battle_time", secondsLeft},
          {"completed_at", end},
          {"battle_status", 0}};
}

// More points, or as many of them earlier.
static bool leads(const json& fight, const json& other) {
  const int points = fight["score"], others = other["score"];
  // Two that are equal in both do not lead each other, as sorting needs it and as playRounds
  // relies on for ties.
  return points != others ? points > others : fight["completed_at"] < other["completed_at"];
}

bool Season::isKnown(Call& call, const std::string& kind) {
  // Looks without the [] that the constructor uses, which would create the entry by asking.
  return call.player().value("championships", json::object()).contains(kind);
}

Season::Season(Call& call, const std::string& kind, WhenOver whenOver)
    : call_(call), kept_(call.player()["championships"][kind]) {
  const json all = call.server.sample("championships.json");
  plan_ = all[kind];
  if (kept_.is_null()) begin();
  look(all["others"]);
  // begin() wipes the whole record, so the final order is taken before it and put back afterwards.
  // The second look then works out the new season from its start.
  if (round_ == Champion && now() >= end_ && whenOver == GoesOn) {
    const json last = best();
    begin();
    kept_["last"] = last;
    look(all["others"]);
  }
}

void Season::begin() {
  kept_ = {{"begin", std::int64_t(now())},
           {"town", call_.player()["role"].value("town", 1)},
           {"rounds", json::object()}};
}

void Season::look(const json& others) {
  // The order matters: the bracket needs the round and the players, and the prizes need the
  // bracket.
  tellTime();
  listPlayers(others);
  playRounds();
  sendPrizes();
}

int Season::beginOf(int round) const {
  const int begin = kept_["begin"], qualifiers = setting("qualifiers");
  if (round == Qualifiers) return begin;
  // Without qualifiers the first round starts at begin itself. With 100 seconds of them and 20 of
  // results it starts at begin + 120, and round 4 two round times after that.
  const int first = begin + (qualifiers > 0 ? qualifiers + setting("results") : 0);
  return first + (round - FirstRound) * roundTime();
}

Ending Season::endOf(int round) const {
  const int fighting =
      round == Qualifiers ? setting("qualifiers") : setting("prepare") + setting("battle");
  return {double(beginOf(round) + fighting), double(setting("results"))};
}

void Season::tellTime() {
  // Searched from the last round down. Without qualifiers, FirstRound begins at the same second as
  // Qualifiers and is met before it, so the season starts in the bracket.
  round_ = Champion;
  while (round_ > Qualifiers && now() < beginOf(round_)) --round_;
  const int prepared = beginOf(round_) + (round_ == Qualifiers ? 0 : setting("prepare"));
  const Ending fighting = endOf(round_);
  if (round_ == Champion) {
    status_ = Over;
    end_ = beginOf(round_) + setting("pause");
  } else if (now() < prepared) {
    status_ = Prepare;
    end_ = prepared;
  } else {
    status_ = fighting.isOpen() ? Battle : Results;
    end_ = int(fighting.closes + (fighting.isOpen() ? 0 : fighting.results));
  }
}

void Season::listPlayers(const json& others) {
  players_.clear();
  const json profile = call_.player().value("profile", json::object());
  players_.push_back({{"uid", call_.playerId()},
                      {"nickname", call_.player()["role"]["nickname"]},
                      {"avatar", profile.value("avatar", 0)},
                      {"avatar_frame", profile.value("avatar_frame", 0)}});
  for (const json& group : others) {
    const int town = std::clamp(kept_["town"].get<int>() + group["town"].get<int>(), 1, 10);
    for (const json& name : group["names"]) {
      // The caller is 0, so these count from 1: number 3 in town 7 becomes 910307. The clamp keeps
      // the town within its two digits.
      const int number = static_cast<int>(players_.size());
      // The last digits tell whose base it is, as for all players of the computer.
      players_.push_back({{"uid", std::to_string(910000 + number * 100 + town)},
                          {"nickname", name},
                          {"avatar", number % 6},
                          {"avatar_frame", 0}});
    }
  }
  for (std::size_t i = 0; i < players_.size(); ++i) players_[i]["rank"] = i + 1;
}

json Season::fightOf(int player, int round) const {
  // What a battle looks like that nobody has fought yet; completed_at 0 is the sign of it for the
  // other methods.
  json fought = fight(-1, -1, -1, 0);
  fought.update({{"score", 0},
                 {"battle_status", -1},
                 {"replay_url", ""},
                 {"challenge_times", 0},
                 {"buy_challenge_times", 0}});
  if (player == 0) {
    // Laid over the defaults, so a record that has only its counters still reads as not fought.
    fought.update(kept_["rounds"].value(std::to_string(round), json::object()));
    const std::string battle = fought.value("battle_id", "");
    if (hasReplay(call_.server, call_.playerId(), battle)) {
      fought["replay_url"] =
          call_.server.address(fmt::format("replay?player={}&battle={}", call_.playerId(), battle));
    }
    return fought;
  }
  // The same each time that somebody asks.
  std::mt19937 luck(kept_["begin"].get<int>() + round * 100 + player);
  // The seed fixes the row of numbers, so the order of the draws below matters: one more in
  // between would change results that players have already seen.
  const auto below = [&](int limit) { return static_cast<int>(luck() % std::max(limit, 1)); };
  const bool first = round == Qualifiers;
  const int begin = beginOf(round) + (first ? 0 : setting("prepare"));
  // Falls into the first half of the fighting time, so that these battles are over well before the
  // round closes.
  const int end = begin + below(setting(first ? "qualifiers" : "battle") / 2);
  const int rate = 35 + below(50);
  if (now() < end) return fought;
  // The rate lies between 35 and 84: 80 gives 2 stars and the score 280, 60 gives 1 and 160, 40
  // gives none and 40.
  fought.update(fight((rate >= 50) + (rate >= 75), rate, below(60), end));
  return fought;
}

void Season::playRounds() {
  enum { Fighting = -1, Lost = 0, Won = 1 };
  positions_.clear();
  std::vector<int> standing(players_.size());
  std::iota(standing.begin(), standing.end(), 0);
  // Starts from the full list each time, since the winners of one round are the players of the
  // next.
  for (int round = FirstRound; round <= round_; ++round) {
    std::vector<json> fights;
    for (const int player : standing) fights.push_back(fightOf(player, round));
    std::vector<int> winners;
    for (int place = 0; place < std::ssize(standing); ++place) {
      // Neighbours meet: 0 with 1, 2 with 3. Winners keep their order, so 32 players become 16, 8,
      // 4, 2 and then one in round 7, and the caller stays at place 0 as long as he wins.
      const int other = place ^ 1;
      // The champion has no neighbour. Asking for this first keeps fights[other] and
      // standing[other] from being read beyond their end.
      const bool alone = round == Champion;
      const bool first = place < other;
      // The first of a pair wins a tie, and the second has to lead. So exactly one of them goes
      // on, even when neither has fought.
      const bool won = alone || (first ? !leads(fights[other], fights[place])
                                       : leads(fights[place], fights[other]));
      if (won) winners.push_back(standing[place]);
      json position = fights[place];
      position.update({{"uid", players_[standing[place]]["uid"]},
                       {"id", fmt::format("{}_{}", round, place + 1)},
                       {"round", round},
                       {"position", place + 1},
                       {"oppo_uid", alone ? "empty" : players_[standing[other]]["uid"]},
                       {"is_win", !alone && round == round_ ? Fighting
                                  : won                     ? Won
                                                            : Lost},
                       {"buy_challenge_price", plan_["price"]}});
      const bool fought = position["completed_at"] > 0;
      // For battles of the computer's players only; the caller's own address has come from
      // fightOf. The name stays empty when the caller is the one attacked.
      if (fought && standing[place] != 0 && !alone && !plan_["armies"].empty()) {
        const json& enemy = players_[standing[other]];
        position["replay_url"] = call_.server.address(
            fmt::format("replay?base={}&name={}&star={}&rate={}", enemy["uid"].get<std::string>(),
                        standing[other] == 0 ? "" : enemy["nickname"].get<std::string>(),
                        position["star"].get<int>(), position["destroy_rate"].get<int>()));
      }
      positions_.push_back(position);
    }
    standing = winners;
  }
}

// In the mail, for each round that was won.
void Season::sendPrizes() {
  for (const json& position : positions_) {
    const int round = position["round"];
    // is_win is 1 only when a later round has begun, so no prize goes out while the results of a
    // round can still change.
    if (position["uid"] != call_.playerId() || position["is_win"] != 1 || round == Champion)
      continue;
    // The [] creates the record when the caller has won a round without a battle.
    json& record = kept_["rounds"][std::to_string(round)];
    if (record.value("paid", false)) continue;
    // Each new Season comes by here again; without this mark it would send the same prize every
    // time.
    record["paid"] = true;
    // Round 2 is the first of the bracket: it pays prizes[0], and the letter calls it round 1.
    sendMail(call_.player(), "{0}: you have won round {1}.",
             {{"gem", plan_["prizes"][round - FirstRound]}},
             json::array({plan_["title"], round - FirstRound + 1}));
    announceMail(call_, call_.player());
  }
}

json Season::board() const {
  json season = {{"index", 1},
                 {"round", round_},
                 {"status", status_},
                 {"title", plan_["title"]},
                 {"challenge_times", plan_["attacks"]},
                 {"buy_challenge_times", plan_["more_attacks"]},
                 {"endTime", end_},
                 {"is_pre_match", int(round_ == Qualifiers)},
                 {"rules", json::array()}};
  season.update(plan_["season"]);
  for (const json& kinds : plan_["armies"]) {
    // Both ends belong to it: [3, 5] gives three rules.
    for (int kind = kinds[0]; kind <= kinds[1]; ++kind) {
      season["rules"].push_back({{"enable", 1}, {"key", "include_army"}, {"data", kind}});
    }
  }
  return {{"season", season},
          {"positionList", positions_},
          {"playerList", players_},
          {"icon", {{"custom_icon", {{"title", plan_["title"]}}}}}};
}

json Season::qualifiers() const {
  std::vector<json> rows;
  for (std::size_t i = 0; i < players_.size(); ++i) {
    json row = fightOf(static_cast<int>(i), Qualifiers);
    if (row["completed_at"] == 0) continue;
    row.update(players_[i]);
    rows.push_back(row);
  }
  std::ranges::stable_sort(rows, leads);
  for (std::size_t i = 0; i < rows.size(); ++i) rows[i]["rank"] = i + 1;
  return rows;
}

// Who came further stands before the others.
json Season::best() const {
  json list = json::array();
  // From the last round backwards, each player is taken where he came furthest: the champion is 1,
  // the loser of the final 2, and those who lost the round before are 3 and 4.
  for (auto position = positions_.rbegin(); position != positions_.rend(); ++position) {
    const json& reached = player((*position)["uid"]);
    if (std::ranges::any_of(list, [&](const json& one) { return one["uid"] == reached["uid"]; }))
      continue;
    list.push_back(reached);
    list.back()["rank"] = list.size();
  }
  return list;
}

json Season::lastBest() const {
  // As soon as there is a champion, the season that is still kept is itself the last one.
  return round_ == Champion ? best() : kept_.value("last", json::array());
}

json Season::ownPosition() const {
  for (const json& position : positions_) {
    if (position["round"] == round_ && position["uid"] == call_.playerId()) return position;
  }
  return nullptr;
}

const json& Season::player(const std::string& uid) const {
  const auto found =
      std::ranges::find_if(players_, [&](const json& one) { return one["uid"] == uid; });
  if (found == players_.end()) throw Refusal{-1, "this player is not in the championship"};
  return *found;
}

const json& Season::opponent() const {
  if (status_ != Battle) throw Refusal{noFighting, "there is no fighting now"};
  if (round_ == Qualifiers) {
    const int made = fightOf(0, Qualifiers)["challenge_times"];
    // With 32 players, 0 attacks made give player 1, 30 give player 31, and 31 give player 1
    // again. The caller at place 0 never meets himself.
    return players_[1 + made % (players_.size() - 1)];
  }
  const json position = ownPosition();
  if (position.is_null()) throw Refusal{isOut, "the player is out"};
  return player(position["oppo_uid"]);
}

json& Season::own() {
  json& record = kept_["rounds"][std::to_string(round_)];
  for (const char* const count : {"challenge_times", "buy_challenge_times"}) {
    // needAttack, countAttack and buyAttack read these as numbers, and a null would throw there.
    if (!record.contains(count)) record[count] = 0;
  }
  return record;
}

void Season::needAttack() {
  if (status_ != Battle) throw Refusal{noFighting, "there is no fighting now"};
  const json& record = own();
  const int made = record["challenge_times"], bought = record["buy_challenge_times"];
  // With 3 attacks and 1 bought, the fifth is refused.
  if (made >= setting("attacks") + bought) throw Refusal{noAttempts, "no attacks are left"};
}

void Season::countAttack() {
  json& made = own()["challenge_times"];
  made = made.get<int>() + 1;
}

json Season::buyAttack() {
  opponent();  // without one there is nothing to buy
  json& record = own();
  const int bought = record["buy_challenge_times"];
  if (bought >= setting("more_attacks")) throw Refusal{soldOut, "no more attacks are sold"};
  // Throws when there are too few gems, before the purchase is counted.
  pay(call_.player(), "gem", setting("price"));
  record["buy_challenge_times"] = bought + 1;
  // positions_ still holds the old count; the reply takes it from there.
  playRounds();
  return {{"player_score", ownPosition()}, {"res", resources(call_.player())}};
}

void Season::keep(const json& fight) {
  json& record = own();
  // A later report of the same battle replaces the earlier one even when it is worse; another
  // battle has to lead. The fight must carry its battle_id, which Season::fight does not set.
  // update leaves the counters and "paid" as they are.
  const bool same = fight["battle_id"] == record.value("battle_id", "");
  if (same || !record.contains("score") || leads(fight, record)) record.update(fight);
}
