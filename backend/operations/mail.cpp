// News, mails and the answers of the support team.
#include "backend/Operations.h"

static json getNews(Call& call) {
  const json news = call.server.sample("news.json");
  return {{"ret", true}, {"data", news.is_array() ? news : json::array()}};
}

static json getMails(Call& call) { return {{"ret", true}, {"data", call.player()["mails"]}}; }

static json getReports(Call& call) {
  return {{"ret", true}, {"reports", call.player()["reports"]}};
}

static const Operations mail{
    {"message.getSystemNews", getNews},
    {"message.getUserMessages", getMails},
    {"report.getReports", getReports},
};
