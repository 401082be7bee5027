// What the server tells its players: news, mails, the answers of the support team, awards, and what
// payments have brought.
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"

static json getNews(Call& call) {
  const json news = call.server.sample("news.json");
  return {{"ret", true}, {"data", news.is_array() ? news : json::array()}};
}

static json getMails(Call& call) {
  json& mails = call.player()["mails"];
  for (json& mail : mails) {
    if (mail["sent_ts"] == 0) mail["sent_ts"] = std::int64_t(now());  // of a new player
  }
  return {{"ret", true}, {"data", mails}};
}

// Whoever reads a mail has what is in it. The game itself adds gold, food and iron.
static json readMails(Call& call) {
  json& mails = call.player()["mails"];
  json& role = call.player()["role"];
  json reply = {{"return", 1}};
  for (const json& id : call.asked.at("ids")) {
    const auto mail =
        std::ranges::find_if(mails, [&](const json& one) { return one.at("msg_guid") == id; });
    if (mail == mails.end()) throw Refusal{-1, "there is no mail " + id.dump()};
    constexpr int gems = 400;
    for (const json& gift : mail->value("attach", json::array())) {
      if (gift["id"] == gems) role["gem"] = role.value("gem", 0) + gift.value("num", 0);
    }
    for (const json& item : mail->value("items", json::array())) {
      const json given = give(call, item["item_code"], item["stack"]);
      for (const auto& [kind, changed] : given.items()) {
        json& told = reply[kind];
        told.insert(told.end(), changed.begin(), changed.end());
      }
    }
    mails.erase(mail);
  }
  reply["gem"] = role["gem"];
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

// No leaderboard pays out here.
static json getAwardTimes(Call&) {
  return {{"player", -1}, {"union", -1}, {"caesar", -1}, {"pet", -1}, {"caesar_point", 3000}};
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
    items.push_back(add(call, item["item_code"], item["num"]));
  }
  const int gems = goods.value("gem", 0);
  player["role"]["gem"] = player["role"]["gem"].get<int>() + gems;
  player["vip"]["cost"] = player["vip"]["cost"].get<int>() + gems;
  return {{"pay_result", {{"res", {{"gem", player["role"]["gem"]}}}, {"items", items}}}};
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
