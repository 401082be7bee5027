// Advertisements and videos that pay. This server believes whoever says that he has seen one, but
// it pays each offer only when it is due.
#include "backend/operations/Resources.h"

namespace {

// With the time from which each can be taken. One that was never taken is due since 1970.
json offersTo(Call& call) {
  const json sample = call.server.sample("adverts.json");
  json offers = sample.is_object() ? sample.at("offers") : json::array();
  const json due = call.player().value("adverts", json::object());
  for (json& offer : offers) offer["time"] = due.value(offer.at("type").get<std::string>(), 1);
  return offers;
}

json getOffers(Call& call) { return {{"module", offersTo(call)}}; }

json payOffer(Call& call) {
  const std::string type = call.text("type");
  const json offers = offersTo(call);
  const auto offer =
      std::ranges::find_if(offers, [&](const json& one) { return one["type"] == type; });
  if (offer == offers.end()) throw Refusal{-1, "there is no offer " + type};
  if (offer->at("time") > now()) throw Refusal{-1, "this offer is not due yet"};
  json& player = call.player();
  for (const json& award : offer->at("award")) earn(player, award.at("type"), award.at("num"));
  player["adverts"][type] = std::int64_t(now()) + offer->at("pause").get<int>();
  return {{"award", offer->at("award")}, {"module", offersTo(call)}, {"res", resources(player)}};
}

const Operations adverts{
    {"interaction.getInteractionSettings", getOffers},
    {"interaction.interactionComplete", payOffer},
};

}  // namespace
