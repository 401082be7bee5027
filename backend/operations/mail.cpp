// What the server tells its players: news, mails, the answers of the support team, awards, and what
// payments have brought.
#include "backend/operations/Mail.h"

#include "backend/Texts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/PetFights.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Season.h"

// As the game numbers what lies in a mail.
static const std::map<std::string, int> resourceGifts = {
    {"gem", 400}, {"gold", 401}, {"oil", 402}, {"iron", 403}};

void sendMail(json& player, const std::string& text, const json& gifts, const json& words) {
  json mail = {{"msg_guid", fmt::format("mail{}", nextNumber(player["last_mail"]))},
               {"msg_type", 2},
               {"sent_ts", std::int64_t(now())},
               {"content", text},
               {"words", words}};
  for (const auto& [kind, gift] : gifts.items()) {
    if (kind != "items") {
      if (gift > 0) mail["attach"].push_back({{"id", resourceGifts.at(kind)}, {"num", gift}});
      continue;
    }
    for (const json& item : gift) {
      mail["items"].push_back({{"item_guid", item["item_code"]},
                               {"item_code", item["item_code"]},
                               {"stack", item["stack"]}});
    }
  }
  player["mails"].push_back(std::move(mail));
}

void announceMail(Call& call, const json& player) {
  if (!call.server.push) return;
  const json& mail = player["mails"].back();
  const std::string text =
      textIn(call.server, player.value("lang", "EN"), mail["content"], mail["words"]);
  call.server.push(Frame(31006).small(0).text(text), player["role"]["uid"]);
}

static json getNews(Call& call) {
  json news = call.server.sample("news.json");
  if (!news.is_array()) news = json::array();
  for (json& one : news) {
    for (const char* part : {"title", "content"})
      one[part] = textIn(call.server, call.text("lang"), one[part]);
  }
  return {{"ret", true}, {"data", news}};
}

static json getMails(Call& call) {
  payOlderWar(call);
  payAllianceWars(call);
  returnRedPackets(call);
  for (const char* const kind : {"players", "pets"}) {
    if (Season::isKnown(call, kind)) Season(call, kind, Season::Stays);  // sends its prizes
  }
  call.player()["lang"] = call.text("lang");
  json& mails = call.player()["mails"];
  std::erase_if(mails.get_ref<json::array_t&>(), [&](const json& mail) {
    constexpr int invitation = 4;
    return mail.value("msg_type", 0) == invitation && !allianceStands(call, mail["union_id"]);
  });
  for (json& mail : mails) {
    if (mail["sent_ts"] == 0) mail["sent_ts"] = std::int64_t(now());  // of a new player
  }
  json told = mails;
  for (json& mail : told) {
    if (mail.contains("content"))
      mail["content"] = textIn(call.server, call.text("lang"), mail["content"],
                               mail.value("words", json::array()));
  }
  return {{"ret", true}, {"data", told}};
}

// Whoever reads a mail has what is in it. The game itself adds gold, food and iron.
static json readMails(Call& call) {
  json& mails = call.player()["mails"];
  json reply = {{"return", 1}};
  for (const json& id : call.asked.at("ids")) {
    const auto mail =
        std::ranges::find_if(mails, [&](const json& one) { return one.at("msg_guid") == id; });
    if (mail == mails.end()) throw Refusal{-1, "there is no mail " + id.dump()};
    for (const json& gift : mail->value("attach", json::array())) {
      if (gift["id"] == resourceGifts.at("gem")) earn(call.player(), "gem", gift.value("num", 0));
    }
    for (const json& item : mail->value("items", json::array())) {
      const json given = give(call, item["item_code"], item["stack"]);
      for (const auto& [kind, changed] : given.items()) {
        for (const json& one : changed) reply[kind].push_back(one);
      }
    }
    mails.erase(mail);
  }
  reply["gem"] = call.player()["role"]["gem"];
  return reply;
}

static json getReports(Call& call) {
  return {{"ret", true}, {"reports", call.player()["reports"]}};
}

static json keepReport(Call& call) {
  json& reports = call.player()["reports"];
  reports.push_back({{"id", std::to_string(reports.size() + 1)},
                     {"type", call.number("type")},
                     {"reason", call.text("reason")},
                     {"deal_result", ""},
                     {"send_ts", std::int64_t(now())}});
  return json::object();
}

// The best of each list, with their places in it.
static json* placeIn(std::vector<json>& rows, const std::string& player) {
  std::ranges::stable_sort(rows, std::greater(),
                           [](const json& row) { return row["achieve_point"].get<int>(); });
  const auto found = std::ranges::find(rows, json(player), [](json& row) { return row["uid"]; });
  if (found == rows.end()) return nullptr;
  (*found)["place"] = found - rows.begin();
  return &*found;
}

static void payRank(Call& call, const json& gems, const json* own, const char* text) {
  const std::size_t place = own ? own->at("place").get<std::size_t>() : gems.size();
  if (place >= gems.size()) return;
  sendMail(call.player(), text, {{"gem", gems[place]}}, json::array({place + 1}));
}

// Alliances share theirs by the jobs of their members: caesar, praetor, goddess, elder, knight.
static void payAlliance(Call& call) {
  const json& own = call.player()["role"]["union"];
  const std::string id = own.value("union_id", "");
  const json gems = call.server.sample("alliances.json")["rewards"];
  const json places = call.also("leaderboard.getList")["unions"];
  for (std::size_t place = 0; place < places.size() && place * 5 < gems.size(); ++place) {
    if (places[place]["union_id"] != id) continue;
    static const std::map<int, std::size_t> columns = {{4, 0}, {3, 1}, {100, 2}, {2, 3}};
    const auto job = columns.find(own.value("role_grade", 1));
    const std::size_t column = job == columns.end() ? 4 : job->second;
    sendMail(call.player(), "Your alliance is number {0} of all.",
             {{"gem", gems[place * 5 + column]}}, json::array({place + 1}));
  }
}

// Each week ends in the night to Monday. Who comes later finds his rewards then, for the place that
// he has now.
static json getAwardTimes(Call& call) {
  const int week = thisWeek();
  const json ranks = call.server.sample("ranks.json");
  json& paid = call.player()["week_paid"];
  if (paid.is_number() && paid < week) {
    std::vector<json> players = everyone(call), leaders = players;
    constexpr int caesar = 4;
    std::erase_if(leaders, [&](const json& row) {
      return row.value("role_grade", 0) != caesar || row["achieve_point"] < ranks["leader_points"];
    });
    payRank(call, ranks["players"], placeIn(players, call.playerId()),
            "You are number {0} of all players.");
    payRank(call, ranks["leaders"], placeIn(leaders, call.playerId()),
            "You are number {0} of all leaders.");
    const json alliances = {{"u", call.asked["u"]}, {"t", call.asked["t"]}, {"type", 2}};
    Call ranking(call.server, alliances);
    payAlliance(ranking);
    payDuelists(call);
  }
  paid = week;
  const std::int64_t next = beginOfWeek(week + 1);
  return {{"player", next},
          {"union", next},
          {"caesar", next},
          {"pet", next},
          {"caesar_point", ranks["leader_points"]}};
}

// What a payment has brought: those that wait come one by one. Gems count for the VIP level.
static json getPayment(Call& call) {
  json& player = call.player();
  json& payments = player["payments"];
  if (payments.empty()) return json::object();
  const json goods = payments.front();
  payments.erase(0);
  json items = json::array();
  for (const json& item : goods.value("items", json::array())) {
    for (const json& added : addOrSend(call, item["item_code"], item["num"]))
      items.push_back(added);
  }
  json built = goods.value("build_list", json::array());
  for (json& building : built) {
    int id = building["build_id"];
    while (player["buildings"].contains(std::to_string(id)))
      ++id;  // something else was built since
    building["build_id"] = id;
    player["buildings"][std::to_string(id)] = building;
  }
  const int gems = goods.value("gem", 0);
  earn(player, "gem", gems);
  player["vip"]["cost"] = player["vip"]["cost"].get<int>() + gems;
  return {{"pay_result",
           {{"res", {{"gem", player["role"]["gem"]}}}, {"items", items}, {"build_list", built}}}};
}

static const Operations mail{
    {"message.getSystemNews", getNews},
    {"message.getUserMessages", getMails},
    {"message.readMessages", readMails},
    {"report.getReports", getReports},
    {"report.send", keepReport},
    {"event.getNextAwardTime", getAwardTimes},
    {"api.getPayNotification", getPayment},
};
