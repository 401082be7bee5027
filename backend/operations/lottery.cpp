// The lottery machines: a coin wins one of twelve prizes, which come by mail.
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"

namespace {

int dayOf(std::int64_t time) { return static_cast<int>(time / 86400); }

// What the machine holds on a day, with the numbers by which replies name it.
json prizesFor(Call& call, const std::string& coin, int day = today()) {
  constexpr int always = 8, changing = 4, step = 3;
  const json all = call.server.sample("lottery.json")["prizes"].at(coin);
  const int others = static_cast<int>(all.size()) - always;
  json prizes = json::array();
  for (int i = 0; i < always + changing; ++i) {
    prizes.push_back(all[i < always ? i : always + (day * step + i) % others]);
    prizes.back()["id"] = i + 1;
  }
  return prizes;
}

std::int64_t endOf(int day) { return (std::int64_t(day) + 1) * 86400; }

json getPrizes(Call& call) {
  return {{"nextTime", endOf(today())},
          {"time", std::int64_t(now())},
          {"bronzeGifts", prizesFor(call, "2040001")},
          {"sliverGifts", prizesFor(call, "2040002")},
          {"goldGifts", prizesFor(call, "2040003")}};
}

json getStardustPrizes(Call& call) {
  const std::string stardust = "2040005";
  return {{"nextTime", endOf(today())},
          {"time", std::int64_t(now())},
          {"gifts", {{{"item_code", stardust}, {"awards", prizesFor(call, stardust)}}}}};
}

void sendPrize(Call& call, const json& prize) {
  const std::string kind = prize["res"] == "Item" ? "items" : resourceNamed(prize["res"]);
  sendMail(call.player(), "Your prize of the lottery.",
           {{kind, kind == "items" ? json::array({prize}) : prize["stack"]}});
}

// The player sees the prizes of the day on which he opened the machine, also after midnight.
json turn(Call& call) {
  const json guid = call.asked.at("item_guid");
  const int day = std::clamp(dayOf(call.number("time", num::toInt(now()))), today() - 1, today());
  const json prizes = prizesFor(call, itemOf(call, guid)["item_code"], day);
  std::vector<int> weights;
  for (const json& prize : prizes) weights.push_back(prize["rate"]);
  const json coin = take(call, guid, 1);
  const json& won = prizes[draw(weights)];
  sendPrize(call, won);
  return {{"drop_item", won["id"]}, {"use_item", coin}, {"next_time", endOf(day)}};
}

const Operations lottery{
    {"lottery.requestItems", getPrizes},
    {"lottery.useItem", turn},
    {"lottery.requestStardust", getStardustPrizes},
    {"lottery.useStardust", turn},
};

}  // namespace
