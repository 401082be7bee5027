// Alliances and leaderboards. An alliance is what its members have under "union" among their role
// variables: the same for all, but for their rank in it. Those of the computer stand in
// alliances.json, the first member of each leads it.
#include "backend/operations/Alliances.h"
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Chat.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Ladder.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "game/rules/Alliance.h"
#include "game/rules/Names.h"
#include "game/rules/Prices.h"

namespace {

// From the lowest to the highest, and how many there can be.
const std::vector<std::pair<int, int>> ranks = {
    {Member, 1000}, {Elder, 7}, {Goddess, 1}, {Praetor, 2}, {Caesar, 1}};

// Unknown ranks are the lowest.
int heightOf(int rank) {
  // A rank missing from the table is found at index 5, and 5 % 5 is 0, the same height as Member;
  // Caesar at index 4 stays 4. The order of the rows decides who stands above whom, so a new rank
  // must be put in at its height.
  return static_cast<int>(std::ranges::find(ranks, rank, &std::pair<int, int>::first) -
                          ranks.begin()) %
         static_cast<int>(ranks.size());
}

// Values of "restriction" that are compared with here. What is not Closed is turned into the
// points a player needs by rules::pointsToJoin.
enum Requirement { Anyone = -1, Closed = 0 };

// Raising an alliance from level 3 to 4 thus takes 3 * 5 = 15 stars.
constexpr int levelPrice = 5;     // stars, times the level
constexpr int starPrice = 20000;  // gold

// Stands for being in no alliance. An empty id marks it, and assigning it to a player's "union"
// also drops his rank and the copied parts.
const json nowhere = {{"union_id", ""}};
// The parts that members carry a copy of. The rank is left out because it differs from member to
// member.
constexpr const char* allianceParts[] = {"union_id",    "name",  "flag", "slogan",
                                         "restriction", "level", "stars"};

// json::value throws on anything but an object, so a "union" that may be missing or null has to go
// through allianceIdOf instead.
std::string idOf(const json& alliance) { return alliance.value("union_id", ""); }

// What lists tell of a player.
json rowOf(const std::string& id, const json& role, const json& profile, const json& alliance) {
  json row = {{"uid", id}, {"nickname", role.value("nickname", "")}, {"server_id", 1}};
  for (const char* name : {"exp", "achieve_point", "town", "atk_win", "def_win"}) {
    row[name] = role.value(name, 0);
  }
  for (const char* name : {"avatar", "avatar_frame", "avatar_title"}) {
    row[name] = profile.value(name, 0);
  }
  row["union_achieve_point"] = row["achieve_point"];
  // The parts of the alliance are laid flat into the row. A row without alliance gets no
  // "union_id" at all, so that idOf(row) is empty for lone players.
  if (!idOf(alliance).empty()) row.update(alliance);
  return row;
}

// Players of the computer who have joined an alliance of players, by their ids; and their ranks.
json& recruits(Call& call, const char* kind = "recruits") {
  // A list that was not used before comes up as null and is made an object, so that callers can
  // read, erase and assign at once. The reference leads into the common store, so writing to it is
  // lasting.
  json& list = call.server.players.common()[kind];
  if (!list.is_object()) list = json::object();
  return list;
}
// An id without an entry here has the rank Member; callers pass that as the default.
json& ranksOfRecruits(Call& call) { return recruits(call, "ranks_of_recruits"); }

// As a member of one of these players' alliances has it; nowhere when that is gone.
json allianceAmong(const std::vector<json>& players, const std::string& id) {
  json alliance = nowhere;
  for (const json& player : players) {
    // When no player carries the id any more, the result stays `nowhere`, and a recruit of that
    // alliance counts as lone although his entry still names it.
    if (id.empty() || idOf(player) != id) continue;
    for (const char* name : allianceParts) alliance[name] = player[name];
  }
  return alliance;
}

}  // namespace

std::vector<json> everyone(Call& call) {
  std::vector<json> rows;
  // Players come first and those of the computer after them, because a recruit gets the data of
  // his alliance from the players' rows.
  const std::vector<json> levels = ladderLevels(call);
  for (const std::string& id : call.server.players.ids()) {
    const json& player = *call.server.players.look(id);
    const bool isRival = player["account"].contains("rival");  // who stands below as a computer's
    const std::string name = player["role"].value("nickname", "");
    // Someone with a placeholder for a name is still listed once he is in an alliance; otherwise
    // its members and their number would be wrong.
    const bool isNewcomer = rules::isPlaceholder(name) && allianceIdOf(player).empty();
    if (!name.empty() && !isNewcomer && !isRival) {
      rows.push_back(rowOf(id, player["role"], player["profile"], player["role"]["union"]));
      // These replace the victories that rowOf took from the role. Mind the two names: "star" is
      // what this player has brought, "stars" is what his alliance owns.
      rows.back().update({{"atk_win", victoriesOf(player)},
                          {"def_win", player.value("defences_held", 0)},
                          {"upward_level", ladderOf(levels, player)},
                          {"send_solider_num", player.value("troops_given", 0)},
                          {"star", player["role"].value("star", 0)},
                          {"last_offline_before", int(call.server.secondsAway(id))}});
    }
  }
  // A copy of the players alone, since rows of the computer's are added below. Only a player's row
  // can keep an alliance of players alive; recruits cannot do so by themselves.
  const std::vector<json> players = rows;
  const json computers = tableRows(call.server.sample("computers.json"));
  const json alliances = call.server.sample("alliances.json")["alliances"];
  for (std::size_t i = 0; i < computers.size(); ++i) {
    // The id follows from the place in the table. Moving or inserting rows in computers.json would
    // change which computer player the ids in alliances.json and in the recruits mean.
    const int id = firstComputer + static_cast<int>(i);
    json alliance = allianceAmong(players, recruits(call).value(std::to_string(id), ""));
    if (!idOf(alliance).empty())
      alliance["role_grade"] = ranksOfRecruits(call).value(std::to_string(id), int(Member));
    // Taken by value, as parts are erased from it below. An alliance from the file replaces one
    // the computer player was recruited to.
    for (json one : alliances) {
      const json members = one["members"];
      const auto place = std::ranges::find(members, json(id));
      if (place == members.end()) continue;
      // "donated" runs parallel to "members": the member at index 2 has brought donated[2]. It
      // must be read before both lists are erased from the copy.
      one["star"] = one["donated"].at(place - members.begin());
      one.erase("members");
      one.erase("donated");
      alliance = one;
      alliance["role_grade"] = place == members.begin() ? Caesar : Member;
    }
    rows.push_back(rowOf(std::to_string(id), computers[i], json::object(), alliance));
    rows.back()["upward_level"] = ladderLevel(levels, rows.back()["achieve_point"]);
  }
  return rows;
}

namespace {

// All alliances with their members, the best first.
std::vector<json> alliancesOf(Call& call) {
  // Alliances are put together from the rows on each call. The first row with a new id supplies
  // the shared parts, and the rows that follow only add a member and his honor: members with 300
  // and 200 points make a repute of 500.
  std::vector<json> all;
  for (const json& row : everyone(call)) {
    if (idOf(row).empty()) continue;
    auto alliance = std::ranges::find(all, idOf(row), idOf);
    if (alliance == all.end()) {
      json fresh = {{"repute", 0}, {"cur_num", 0}, {"members", json::array()}};
      for (const char* name : {"union_id", "name", "flag", "slogan", "restriction", "level"}) {
        fresh[name] = row.at(name);
      }
      // From here on the alliance's stock is called "star", while its members' rows have it as
      // "stars". becomeMember turns the name back.
      fresh["star"] = row.value("stars", 0);
      fresh["max_num"] = rules::roomInAlliance(fresh["level"]);
      // Inserting may move the vector's elements, so the iterator is taken anew from insert.
      alliance = all.insert(all.end(), fresh);
    }
    (*alliance)["members"].push_back(row);
    (*alliance)["cur_num"] = (*alliance)["members"].size();
    (*alliance)["repute"] = alliance->value("repute", 0) + row.value("achieve_point", 0);
  }
  // Alliances of equal repute keep the order in which they were found.
  std::ranges::stable_sort(all, std::greater(),
                           [](const json& one) { return one.value("repute", 0); });
  return all;
}

}  // namespace

// Returns a copy built for this call. Writing to it changes nothing for the members;
// changeAlliance does that.
json allianceOf(Call& call, const std::string& id) {
  const auto all = alliancesOf(call);
  const auto found = std::ranges::find(all, id, idOf);
  if (found == all.end()) throw Refusal{-1, "there is no alliance " + id};
  return *found;
}

bool allianceStands(Call& call, const std::string& id) {
  const auto members = everyone(call);
  // The empty id has to be ruled out first, because it would match the row of any lone player.
  return !id.empty() && std::ranges::find(members, id, idOf) != members.end();
}

// A missing or null "union" counts as no alliance. The player must have a "role", as at throws
// without it.
std::string allianceIdOf(const json& player) {
  const json alliance = player.at("role").value("union", json());
  return alliance.is_object() ? idOf(alliance) : "";
}

std::string ownAlliance(Call& call) {
  const std::string alliance = allianceIdOf(call.player());
  if (alliance.empty()) throw Refusal{takesAlliance, "the player is in no alliance"};
  return alliance;
}

// Asking for a record creates it, empty, if there was none. It lies in the common store and not
// with the members, so changeAlliance does not touch it.
json& allianceRecord(Call& call, const std::string& id) {
  json& record = call.server.players.common()["alliances"][id];
  if (!record.is_object()) record = json::object();
  return record;
}

// The caller's stored copy, open to change. Code here calls idOf and value on it directly, so
// being in no alliance is written as `nowhere` and not as null.
static json& own(Call& call) { return call.player()["role"]["union"]; }

// As there is no central copy, a change is written to each player who carries the id. update
// merges, so ranks stay as they are unless `changes` names "role_grade". Recruits need no writing,
// since their rows are made from the players' ones.
void changeAlliance(Call& call, const json& changes, std::string alliance) {
  if (alliance.empty()) alliance = idOf(own(call));
  for (const std::string& id : call.server.players.ids()) {
    if (allianceIdOf(*call.server.players.look(id)) == alliance)
      (*call.server.players.find(id))["role"]["union"].update(changes);
  }
}

void inviteToOwn(Call& call, json& guest) {
  const json& role = call.player()["role"];
  const json& alliance = own(call);
  // An older invitation to the same alliance is replaced, so the guest holds one per alliance at
  // most; those of other alliances stay. admits later looks for this mail by its type and
  // "union_id".
  std::erase_if(guest["mails"].get_ref<json::array_t&>(), [&](const json& mail) {
    return mail.value("msg_type", 0) == invitationMail && idOf(mail) == idOf(alliance);
  });
  guest["mails"].push_back({{"msg_guid", std::to_string(std::int64_t(now() * 1000))},
                            {"msg_type", invitationMail},
                            {"sent_ts", std::int64_t(now())},
                            {"send_id", call.playerId()},
                            {"send_name", role["nickname"]},
                            {"exp", role["exp"]},
                            {"union_id", alliance["union_id"]},
                            {"name", alliance["name"]},
                            {"flag", alliance["flag"]}});
  constexpr int invitation = 103;
  // Members are counted with the computer's recruits among them, and the leader is found by rank,
  // as the list is not sorted by it.
  const json members = allianceOf(call, idOf(alliance))["members"];
  const auto leader = std::ranges::find(members, int(Caesar),
                                        [](const json& one) { return one.value("role_grade", 0); });
  const std::string id = guest["role"]["uid"];
  const json told = {{"type", invitation},
                     {"send_ts", std::int64_t(now())},
                     {"union_id", alliance["union_id"]},
                     {"union_name", alliance["name"]},
                     {"flag", alliance["flag"]},
                     {"target_id", id},
                     {"op_id", call.playerId()},
                     {"op_name", role["nickname"]},
                     {"op_exp", role["exp"]},
                     {"caesar_name", leader == members.end() ? "" : leader->at("nickname")},
                     {"member_count", members.size()}};
  call.server.push(Frame(30010).small(invitation).text(told.dump()), id);
}

namespace {

void needRank(Call& call, int rank) {
  // Called for its refusal alone: a player in no alliance is told so rather than that his rank is
  // too low. As Member has the height 0, needRank(call, Member) asks for membership and nothing
  // more.
  ownAlliance(call);
  if (heightOf(own(call).value("role_grade", 0)) < heightOf(rank))
    throw Refusal{rankTooLow, "the player's rank is too low"};
}

// Gives the stored "union" of another player of the caller's alliance, not a copy: what kick and
// promote write to it takes effect at once.
json& member(Call& call, const char* name) {
  json* const player = call.server.players.find(call.text(name));
  if (!player || idOf((*player)["role"]["union"]) != idOf(own(call))) {
    throw Refusal{-1, "no such member"};
  }
  return (*player)["role"]["union"];
}

json mayCreate(Call&) {
  return {{"allow", 1}, {"next_time", 0}, {"join_count", 0}, {"remain_count", 3}};
}

// The first row with a "CreatePrice" counts; create also reads "CreateRes" from it.
json priceOfAlliance(Call& call) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_noattacks.json"))) {
    if (row.contains("CreatePrice")) return row;
  }
  throw Refusal{-1, "the tables tell no price"};
}

json create(Call& call) {
  const std::string name = nameFrom(call.text("name"), 18);
  const auto all = alliancesOf(call);
  // Names are compared without regard to case, and with the computer's alliances too, as
  // alliancesOf holds both kinds.
  const bool taken = std::ranges::any_of(all, [&](const json& one) {
    return text::equalsIgnoringCase(one["name"].get<std::string>(), name);
  });
  // These cases are answered and not thrown, and come before the payment, so that a refused name
  // costs nothing.
  if (name.empty() || taken || !idOf(own(call)).empty()) return {{"ret", false}};
  const json price = priceOfAlliance(call);
  const std::string paidWith = resourceNamed(price["CreateRes"]);
  // The game itself takes gems.
  if (paidWith != "gem") pay(call.player(), paidWith, price["CreatePrice"]);
  // Writing this to the founder is all it takes for the alliance to exist. The id joins player and
  // time in milliseconds: player 12 at second 1000 gets "12-1000000".
  own(call) = {{"union_id", fmt::format("{}-{}", call.playerId(), std::int64_t(now() * 1000))},
               {"name", name},
               {"flag", call.number("flag")},
               {"slogan", call.text("slogan")},
               {"restriction", call.number("restriction")},
               {"level", 1},
               {"stars", 0},
               {"role_grade", int(Caesar)}};
  call.player()["role"]["star"] = 0;
  // A copy, so that "ret" and "res" do not end up in the stored alliance.
  json reply = own(call);
  reply["ret"] = true;
  reply["res"] = resources(call.player());
  return reply;
}

bool admits(Call& call, const json& alliance) {
  const int requirement = alliance.value("restriction", -1);
  const json& mails = call.player()["mails"];
  const bool invited = std::ranges::any_of(mails, [&](const json& mail) {
    return mail.value("msg_type", 0) == invitationMail && idOf(mail) == idOf(alliance);
  });
  // A full or closed alliance turns away the invited as well. An invitation only waives the
  // points.
  if (alliance["members"].size() >= alliance["max_num"] || requirement == Closed) return false;
  const int points = call.player()["role"].value("achieve_point", 0);
  // The points must exceed the requirement; having exactly as many is not enough without an
  // invitation.
  return invited || points > rules::pointsToJoin(requirement);
}

void becomeMember(json& player, const json& alliance) {
  // The object is replaced as a whole, so nothing of a former alliance, such as a higher rank, is
  // carried over.
  json& mine = player["role"]["union"] = {{"role_grade", int(Member)}};
  for (const char* name : allianceParts) {
    // `alliance` comes from alliancesOf, where the stock is "star". The string_view makes this a
    // comparison of text; two plain char pointers would be compared by address.
    mine[name] = alliance[name == std::string_view("stars") ? "star" : name];
  }
  player["role"]["star"] = 0;  // he has brought this alliance none yet
  player["troops_given"] = 0;
  player["joined"] = std::int64_t(now());
}

json join(Call& call) {
  const json alliance = allianceOf(call, call.text("union_id"));
  if (!idOf(own(call)).empty() || !admits(call, alliance)) {
    return {{"ret", false}, {"union_check", mayCreate(call)}};
  }
  // Membership is written before the notice, so that own(call) already names the alliance when the
  // chat is told.
  becomeMember(call.player(), alliance);
  json reply = own(call);
  reply["ret"] = true;
  chat::notice(call, chat::Joined, call.playerId());
  return reply;
}

// Who leads after the caller: the next in rank, and among those the one with most honor.
std::string heirOf(Call& call) {
  std::string heir;
  std::pair<int, int> best;
  for (const std::string& id : call.server.players.ids()) {
    const json& role = (*call.server.players.look(id))["role"];
    // Only players are looked at. A recruit of the computer cannot inherit, and without players
    // the alliance ends.
    if (id == call.playerId() || idOf(role["union"]) != idOf(own(call))) continue;
    // Pairs compare by their first part and by the second only when those are equal: a Praetor
    // with 10 points (3, 10) comes before an Elder with 900 (1, 900).
    const std::pair merit(heightOf(role["union"].value("role_grade", 0)),
                          role.value("achieve_point", 0));
    // The first candidate is taken whatever his merit; compared with the initial (0, 0), a Member
    // without points would be passed over. On a tie the earlier one stays.
    if (!heir.empty() && merit <= best) continue;
    heir = id;
    best = merit;
  }
  return heir;
}

void leave(Call& call) {
  // The notice and the choice of the heir come first because both need own(call) to name the
  // alliance still.
  if (!idOf(own(call)).empty()) chat::notice(call, chat::Left, call.playerId());
  if (own(call).value("role_grade", 0) == Caesar) {
    if (const std::string heir = heirOf(call); !heir.empty()) {
      (*call.server.players.find(heir))["role"]["union"]["role_grade"] = int(Caesar);
      // The new rank itself serves as the kind of notice, as in promote.
      chat::notice(call, Caesar, heir);
    }
  }
  // The id has to be kept before own(call) is emptied, as the steps below need it.
  const std::string former = idOf(own(call));
  own(call) = nowhere;
  if (former.empty()) return;
  chat::withdrawRequests(call, call.playerId(), former);
  // Asked only after the caller is out, since he would otherwise count as a member himself. The
  // chat goes with the last player; an alliance from alliances.json stands on through its computer
  // members.
  if (!allianceStands(call, former)) chat::forget(call, former);
}

json quit(Call& call) {
  leave(call);
  return {{"ret", true}};
}

// Whom a rank may send away, raise and lower, as the game offers it.
bool commands(int rank, int other) {
  // promote asks this twice, for the rank a member has and for the one he is to get. So nobody can
  // be made Caesar that way: the lead passes on in leave. Elders and Members command no one.
  if (rank == Caesar) return other != Caesar;
  if (rank == Praetor) return other <= Elder;
  return rank == Goddess && other <= Member;
}

json kick(Call& call) {
  const int rank = own(call).value("role_grade", 0);
  const std::string id = call.text("kick_uid");
  // Recruits are tried first, as they have no player record that could be emptied. Taking out
  // their two entries is enough, and no mail or notice follows.
  if (recruits(call).value(id, "") == idOf(own(call)) &&
      commands(rank, ranksOfRecruits(call).value(id, int(Member)))) {
    recruits(call).erase(id);
    ranksOfRecruits(call).erase(id);
    return {{"ret", true}};
  }
  json& other = member(call, "kick_uid");
  if (!commands(rank, other.value("role_grade", 0)))
    throw Refusal{rankTooLow, "the player's rank is too low"};
  chat::notice(call, chat::Removed, id);
  sendMail(*call.server.players.find(id), "You are no longer in the alliance {0}.", {},
           json::array({own(call)["name"]}));
  // `other` refers to the stored data, so this line is the removal itself. The alliance's name for
  // the mail comes from the caller's copy and not from the one emptied here.
  other = nowhere;
  chat::withdrawRequests(call, id, idOf(own(call)));
  call.server.push(Frame(11001).small(chat::Removed), id);
  return {{"ret", true}};
}

json operate(Call& call) {
  const std::string command = call.text("cmd");
  if (command == "add") return join(call);
  if (command == "quit") return quit(call);
  if (command == "kick") return kick(call);
  // Any other command gets the alliance described, with the price of its next level: at level 4
  // that is 4 * 5 = 20 stars. The additions go to a copy and are not stored.
  json alliance = allianceOf(call, call.text("union_id"));
  const int price = alliance.value("level", 1) * levelPrice;
  alliance["levelup"] = price;
  alliance["levelupV2"] = {{"type", "star"}, {"res_type", 0}, {"number", price}};
  return alliance;
}

json describe(Call& call) {
  needRank(call, Praetor);
  changeAlliance(call, {{"slogan", call.text("slogan")},
                        {"restriction", call.number("restriction")},
                        {"flag", call.number("flag")}});
  return json::object();
}

json& rankOf(Call& call, const std::string& id) {
  // The ranks of recruits lie in a list of their own, those of players in their "union". Both are
  // handed out as references, so that promote can write to either alike.
  if (recruits(call).value(id, "") != idOf(own(call)))
    return member(call, "member_uid")["role_grade"];
  json& rank = ranksOfRecruits(call)[id];
  // The new entry must hold a number before promote compares it. It may stay even if the promotion
  // is refused, as Member is what a missing entry means, too.
  if (rank.is_null()) rank = int(Member);
  return rank;
}

json promote(Call& call) {
  const std::string id = call.text("member_uid");
  const int rank = own(call).value("role_grade", 0), job = call.number("rsp_val");
  json& other = rankOf(call, id);
  // Both the present and the new rank must be below the caller's command: a Praetor can neither
  // lower another Praetor nor appoint one.
  if (!commands(rank, other) || !commands(rank, job) || job < Member)
    throw Refusal{rankTooLow, "the player's rank is too low"};
  const auto known = std::ranges::find(ranks, job, &std::pair<int, int>::first);
  const json members = allianceOf(call, idOf(own(call)))["members"];
  // Recruits count towards the limits as well. With seven Elders, an eighth is refused.
  const auto holders = std::ranges::count_if(
      members, [&](const json& one) { return one.value("role_grade", 0) == job; });
  // A job that is not in the table has no limit to read, so the end is checked before it is
  // dereferenced.
  if (known == ranks.end() || holders >= known->second)
    throw Refusal{-1, "the alliance has enough of these"};
  other = job;
  chat::notice(call, job, id);
  return json::object();
}

json starsAndResources(Call& call) {
  return {{"star", own(call)["stars"]}, {"res", resources(call.player())}};
}

json raiseLevel(Call& call) {
  needRank(call, Praetor);
  const int level = own(call).value("level", 1), stars = own(call).value("stars", 0);
  // The game may send the level it has seen. If two members raise level 3 at once, the second
  // still says 3 while it is 4 already, and is refused instead of paying 20 stars for 15. Without
  // the field, the present level counts.
  if (call.number("level", level) != level)
    throw Refusal{-1, "another member has raised the alliance, and with it the price"};
  if (level >= gameplay(call, "unionMaxLevel")) throw Refusal{-3, "alliances cannot rise further"};
  if (stars < level * levelPrice) throw Refusal{-2, "too few stars"};
  // Level and stars change in one step for all members: level 3 with 17 stars becomes level 4 with
  // 2.
  changeAlliance(call, {{"level", level + 1}, {"stars", stars - level * levelPrice}});
  return starsAndResources(call);
}

// As the game numbers them for challenges of the alliance.
enum { NoAlliance = -1, UsedUp = -2, TooFewGems = -3 };

// Asked before each of them.
json getOwnChallenges(Call& call) {
  json& player = call.player();
  if (allianceIdOf(player).empty()) return {{"code", int(NoAlliance)}};
  // Marks that a challenge was begun, and on which day. storeChallenge reads the mark and takes it
  // away.
  player["challenges"] = today();
  return {{"code", left(call, player, Count::AllianceChallenges) > 0 ? 0 : int(UsedUp)},
          {"usr_cnt", made(call, player, Count::AllianceChallenges)},
          {"donate_cnt", made(call, player, Count::BoughtChallenges)},
          {"need_ts", 0}};
}

void bringStars(Call& call, int stars) {
  // The coins come before the check, so that a player without alliance gets them all the same.
  addWonderCoins(call, stars);
  // Without this return, changeAlliance would get an empty id, which is also that of all lone
  // players.
  if (idOf(own(call)).empty()) return;
  changeAlliance(call, {{"stars", own(call).value("stars", 0) + stars}});
  json& role = call.player()["role"];
  role["star"] = role.value("star", 0) + stars;  // what he has brought this alliance
}

// Stars go to the alliance, what was taken to the player, also when he was sent away meanwhile.
// What was begun before midnight is none of the new day's.
json storeChallenge(Call& call) {
  // Has to be read before the next line erases the mark.
  const bool isOfYesterday = call.player().value("challenges", 0) == today() - 1;
  // The erasing stands on the left of && so that it happens in any case. Either a mark or an
  // alliance is enough; a player who was sent away can therefore store one result for what he had
  // begun, but not a second.
  if (call.player().erase("challenges") == 0 && idOf(own(call)).empty())
    throw Refusal{NoAlliance, "the player is in no alliance"};
  // The lambda hides the function of the same name, hence the `::`. It counts when it is called,
  // so the reply below includes the challenge just added.
  const auto made = [&] { return ::made(call, call.player(), Count::AllianceChallenges); };
  // A challenge begun yesterday passes even if today's are used up, and is not counted among them.
  if (left(call, call.player(), Count::AllianceChallenges) < 1 && !isOfYesterday)
    return {{"code", int(UsedUp)}, {"usr_cnt", made()}};
  if (tellsOfFight(call) && !isOfYesterday)
    countOne(call, call.player(), Count::AllianceChallenges);
  // A result brings three stars at most: 7 become 3, and -2 become 0.
  bringStars(call, std::clamp(call.number("star"), 0, 3));
  json& role = call.player()["role"];
  json reply = {{"usr_cnt", made()}, {"star", role.value("star", 0)}, {"items", json::array()}};
  for (const char* resource : {"gold", "oil", "iron", "gem"}) {
    // A negative number becomes 0, so that earning cannot turn into a loss. The reply then tells
    // what the player has in all, not what was added.
    earn(call.player(), resource, std::max(0, call.number(resource)));
    reply[resource] = role[resource];
  }
  return reply;
}

// The others' games count it, too. `line` tells of it in the chat.
void tellOfChallenge(Call& call, const std::string& line) {
  const std::string name = call.player()["role"]["nickname"], &buyer = call.playerId();
  const int time = num::toInt(now());
  for (const std::string& id : call.server.players.ids()) {
    // The buyer is left out, as he gets the reply. Each of the others needs a frame of his own,
    // because his id is written into it.
    if (id == buyer || allianceIdOf(*call.server.players.look(id)) != idOf(own(call))) continue;
    Frame told(11151);
    told.small(0).number(time).text(buyer).text(name).small(0).text(line);
    told.number(chat::MoreChallenges).text(id).text("").text(id).text(name);
    call.server.push(told.number(0).small(0).small(0).small(0), id);
  }
}

// One more challenge for everybody.
json buyChallenge(Call& call) {
  constexpr int overtaken = -10;
  if (idOf(own(call)).empty()) throw Refusal{NoAlliance, "the player is in no alliance"};
  // Read before the purchase is counted, as the price goes by the earlier ones: the first is
  // priced with 0. The same number is compared with the "cnt" that the game has seen.
  const int bought = made(call, call.player(), Count::BoughtChallenges);
  if (call.asked.contains("cnt") && call.number("cnt") != bought)
    throw Refusal{overtaken, "another member has raised the price"};
  countOne(call, call.player(), Count::BoughtChallenges);
  const std::vector<int> prices =
      call.server.sample("assets/data/LevelSaveData.json").at("m_ChallengeDonateValue");
  pay(call.player(), "gem", *rules::priceOfChallenge(prices, bought, gemFactor(call)), TooFewGems);
  // The line that the chat returns is sent on, so that members are shown the same text as the chat
  // keeps.
  tellOfChallenge(call, chat::notice(call, chat::MoreChallenges, call.playerId()));
  return {{"gem", call.player()["role"]["gem"]}};
}

// The quote and the purchase both come here, so they cannot differ: 3 stars make 60000 gold. The
// upper bound keeps the product at 20 million, well within an int.
int priceOfStars(Call& call) {
  constexpr int most = 1000;
  if (call.number("number") < 1 || call.number("number") > most)
    throw Refusal{-1, "nobody sells so many stars"};
  return call.number("number") * starPrice;
}

json getStarPrice(Call& call) { return {{"res_type", 0}, {"number", priceOfStars(call)}}; }

json buyStars(Call& call) {
  needRank(call, Member);
  pay(call.player(), "gold", priceOfStars(call));
  // Bought stars go to the stock of the alliance only. Unlike in bringStars, the buyer's own
  // "star" is left alone.
  changeAlliance(call, {{"stars", own(call).value("stars", 0) + call.number("number")}});
  return starsAndResources(call);
}

json listed(Call& call, const std::function<bool(const json& alliance)>& wanted) {
  json list = json::array();
  for (json& one : alliancesOf(call)) {
    // Alliances arrive with the best first, so the limit cuts off the weakest of those wanted. It
    // is 20 unless the game names a number.
    if (list.size() < std::size_t(call.number("number", 20)) && wanted(one)) {
      one.erase("members");
      list.push_back(one);
    }
  }
  return {{"ret", true}, {"unions", list}};
}

json getOpenAlliances(Call& call) {
  return listed(call, [](const json& one) {
    return one.value("restriction", -1) != Closed && one["cur_num"] < one["max_num"];
  });
}

// For a new player: the alliance that is the easiest to join.
json suggest(Call& call) {
  if (!idOf(own(call)).empty()) throw Refusal{-1, "the player has found an alliance"};
  const json open = getOpenAlliances(call)["unions"];
  // Takes the first one without requirement, which is the one of highest repute. Only those that
  // fit into the list's limit are searched.
  for (const json& one : open) {
    if (one["restriction"] != Anyone) continue;
    const std::string name = one["name"];
    return {{"auto", 0},
            {"union_id", one["union_id"]},
            {"flag", one["flag"]},
            {"message", name + " is looking for new members."}};
  }
  throw Refusal{-1, "no alliance is open to all"};
}

json findAlliances(Call& call) {
  // Both sides are put in lower case. An empty search is found in any name and so lists all
  // alliances up to the limit.
  const std::string part = text::lower(text::trim(call.text("name")));
  return listed(call, [&](const json& one) {
    return text::lower(one["name"].get<std::string>()).find(part) != std::string::npos;
  });
}

json getLonePlayers(Call& call) {
  json players = json::array();
  for (const json& row : everyone(call)) {
    if (players.size() == std::size_t(call.number("number", 20))) break;
    // Lone computer players are offered, too, after the players, as in everyone.
    if (idOf(row).empty() && row["uid"] != call.playerId()) players.push_back(row);
  }
  return {{"ret", true}, {"user_infos", players}};
}

bool isLone(Call& call, const std::string& id) {
  // An id that nobody has gives false, so invite cannot recruit someone who does not exist.
  return std::ranges::any_of(
      everyone(call), [&](const json& row) { return row["uid"] == id && idOf(row).empty(); });
}

json invite(Call& call) {
  needRank(call, Member);
  const std::string id = call.text("receive_id");
  if (json* const guest = call.server.players.find(id)) {
    inviteToOwn(call, *guest);
  } else if (const json alliance = allianceOf(call, idOf(own(call)));
             isLone(call, id) && alliance["members"].size() < alliance["max_num"]) {
    recruits(call)[id] = idOf(own(call));  // players of the computer always come
    ranksOfRecruits(call).erase(id);       // of an alliance that is gone
  }
  return {{"return", 1}};
}

json ranking(Call& call) {
  enum List { Players = 1, Alliances = 2, Leaders = 3 };
  const int list = call.number("type");
  int rank = 0;
  if (list == Alliances) {
    json alliances = listed(call, [](const json&) { return true; });
    // The alliances are sorted already, so they need only be numbered, from 1.
    for (json& one : alliances["unions"]) one.update({{"rank", ++rank}, {"s_rank", -1}});
    return alliances;
  }
  auto rows = everyone(call);
  if (list == Leaders) {
    // Rows without a rank count as 0 and drop out along with the other members.
    std::erase_if(rows, [](const json& row) { return row.value("role_grade", 0) != Caesar; });
  }
  std::ranges::stable_sort(rows, std::greater(),
                           [](const json& row) { return row.value("achieve_point", 0); });
  json reply = json::object();
  for (json& row : rows) {
    if (rank == call.number("end", 20)) break;
    // The keys count from "0" but the ranks from 1: the best player stands under "0" with rank 1.
    reply[std::to_string(rank)] = row;
    reply[std::to_string(rank)].update({{"rank", rank + 1}, {"s_rank", -1}});
    ++rank;
  }
  return reply;
}

json getRewards(Call& call) {
  return {{"reward", call.server.sample("alliances.json")["rewards"]}};
}

}  // namespace

// The guest is put in directly. Unlike in join, neither the restriction nor an invitation is
// looked at, only that he is free and that there is room.
void recruitToOwn(Call& call, json& guest) {
  const json alliance = allianceOf(call, idOf(own(call)));
  if (!allianceIdOf(guest).empty()) throw Refusal{-1, "the player has joined an alliance"};
  if (alliance["members"].size() >= alliance["max_num"]) throw Refusal{-1, "no room is left"};
  becomeMember(guest, alliance);
  const std::string id = guest["role"]["uid"];
  chat::notice(call, chat::Joined, id);
  constexpr int recruited = 105;
  const json told = {{"type", recruited},
                     {"send_ts", std::int64_t(now())},
                     {"union_id", alliance["union_id"]},
                     {"union_name", alliance["name"]},
                     {"flag", alliance["flag"]},
                     {"op_name", call.player()["role"]["nickname"]},
                     {"union_info",
                      {{"union_id", alliance["union_id"]},
                       {"union_name", alliance["name"]},
                       {"union_flag", alliance["flag"]},
                       {"job", int(Member)}}}};
  call.server.push(Frame(30010).small(recruited).text(told.dump()), id);
}

void leaveAlliance(Server& server, const std::string& player) {
  const json nothing = json::object();
  // A call in the name of that player lets leave do its whole work for him: notice, heir, requests
  // and chat. `own` is the call here and hides the function of that name.
  Call own(server, nothing, player);
  if (!allianceIdOf(own.player()).empty()) leave(own);
}

namespace {

// The keys are what the game asks by. Two of them lead to storeChallenge, which treats both alike.
const Operations alliances{
    {"union.beforeCreate", mayCreate},
    {"union.createUnionV2", create},
    {"union.unionOp", operate},
    {"union.updateUnionData", describe},
    {"union.updateMemberResponsibility", promote},
    {"union.levelupV2", raiseLevel},
    {"union.getUserChallenge", getOwnChallenges},
    {"union.buyChallenge", buyChallenge},
    {"union.updateEmpireChallenge", storeChallenge},
    {"union.updateNewEmpireChallenge", storeChallenge},
    {"union.getStarPrice", getStarPrice},
    {"union.buyStar", buyStars},
    {"union.getRandomUnions", getOpenAlliances},
    {"union.getUnionsWithName", findAlliances},
    {"union.getNewbieUnion", suggest},
    {"union.getRandomPlayers", getLonePlayers},
    {"message.sendUnionMessage", invite},
    {"leaderboard.getList", ranking},
    {"event.getUnionRewardV2", getRewards},
};

}  // namespace
