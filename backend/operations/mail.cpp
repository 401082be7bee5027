// What the server tells its players: news, mails, the answers of the support team, awards, and what
// payments have brought.
#include "backend/Operations.h"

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
  for (const json& id : call.asked.at("ids")) {
    const auto mail =
        std::ranges::find_if(mails, [&](const json& one) { return one.at("msg_guid") == id; });
    if (mail == mails.end()) throw Refusal{-1, "there is no mail " + id.dump()};
    constexpr int gems = 400;
    for (const json& gift : mail->value("attach", json::array())) {
      if (gift["id"] == gems) role["gem"] = role.value("gem", 0) + gift.value("num", 0);
    }
    mails.erase(mail);
  }
  return {{"return", 1}, {"gem", role["gem"]}};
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

// What payments have brought since the last question. Those who run the server put it into the
// player's file.
static json getPayment(Call& call) {
  json& payments = call.player()["payments"];
  if (payments.empty()) return json::object();
  json reply = {{"pay_result", payments.front()}};
  payments.erase(0);
  return reply;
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
