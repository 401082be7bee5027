// What the server tells its players: news, mails, the answers of the support team, and what
// payments have brought.
#include "backend/operations/Mail.h"

#include "backend/Texts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Season.h"

// As the game numbers what lies in a mail.
static const std::map<std::string, int> resourceGifts = {
    {"gem", 400}, {"gold", 401}, {"oil", 402}, {"iron", 403}, {"pet_coin", 404}};

// Stores the text untranslated beside its words, since the language is chosen when the mail is
// told. Gifts map a resource to an amount, and "items" to a list: {"gem": 50} becomes an
// attachment with id 400 and num 50. The keys attach and items exist only if something was put in,
// so readers need defaults for them.
void sendMail(json& player, const std::string& text, const json& gifts, const json& words) {
  json mail = {{"msg_guid", fmt::format("mail{}", nextNumber(player["last_mail"]))},
               {"msg_type", 2},
               {"sent_ts", std::int64_t(now())},
               {"content", text},
               {"words", words}};
  for (const auto& [kind, gift] : gifts.items()) {
    if (kind != "items") {
      // Amounts of zero leave no attachment. A kind that resourceGifts lacks makes at throw,
      // before the mail is added to the player.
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

// Tells of the last mail in the list, so it belongs directly after sendMail. The list must not be
// empty, and the mail needs both content and words, which sendMail sets.
void announceMail(Call& call, const json& player) {
  const json& mail = player["mails"].back();
  const std::string text = textFor(call.server, player, mail["content"], mail["words"]);
  call.server.push(Frame(31006).small(0).text(text), player["role"]["uid"]);
}

static json getNews(Call& call) {
  json news = call.server.sample("news.json");
  // Anything but a list counts as no news.
  if (!news.is_array()) news = json::array();
  for (json& one : news) {
    for (const char* part : {"title", "content"})
      one[part] = textIn(call.server, call.text("lang"), one[part]);
  }
  return {{"ret", true}, {"data", news}};
}

static json getMails(Call& call) {
  // These steps come before the mails are gathered, so that what they send is already in this
  // answer.
  settleEndings(call);
  settleApart("a red packet", [&] { returnRedPackets(call); });
  for (const char* const kind : {"players", "pets"}) {
    settleApart("the championship of player " + call.playerId(), [&] {
      if (Season::isKnown(call, kind)) Season(call, kind, Season::Stays);  // sends its prizes
    });
  }
  call.player()["lang"] = call.text("lang");
  json& mails = call.player()["mails"];
  // Invitations of alliances that no longer stand are removed from the player for good, not just
  // from the answer.
  std::erase_if(mails.get_ref<json::array_t&>(), [&](const json& mail) {
    return mail.value("msg_type", 0) == invitationMail && !allianceStands(call, mail["union_id"]);
  });
  for (json& mail : mails) {
    if (mail["sent_ts"] == 0) mail["sent_ts"] = std::int64_t(now());  // of a new player
  }
  // A copy, so that the translation stays out of the kept mails and the next request can ask for
  // another language.
  json told = mails;
  for (json& mail : told) {
    if (mail.contains("content"))
      mail["content"] = textIn(call.server, call.text("lang"), mail["content"],
                               mail.value("words", json::array()));
  }
  return {{"ret", true}, {"data", told}};
}

// What no table knows any more keeps back nothing else of what is owed.
static json giveKnown(Call& call, const json& item) {
  try {
    return give(call, item["item_code"], item["stack"]);
  } catch (const Refusal& refusal) {
    // A full bag is passed on, so readMails stops before it erases the mail. Other refusals are
    // logged and give an empty object, and the next item has its turn.
    if (refusal.code == bagIsFull) throw;
    Log::error("player {} gets nothing for {}: {}", call.playerId(), item.dump(), refusal.why);
    return json::object();
  }
}

// Whoever reads a mail has what is in it. The game itself adds gold, food and iron.
static json readMails(Call& call) {
  json& mails = call.player()["mails"];
  json reply = {{"return", 1}};
  // Mails are handled in the order asked. An id given twice is refused the second time, as its
  // mail is erased by then.
  for (const json& id : call.asked.at("ids")) {
    const auto mail =
        std::ranges::find_if(mails, [&](const json& one) { return one.at("msg_guid") == id; });
    if (mail == mails.end()) throw Refusal{-1, "there is no mail " + id.dump()};
    for (const json& gift : mail->value("attach", json::array())) {
      for (const char* const kind : {"gem", "pet_coin"})  // the game adds and uploads the others
        if (gift["id"] == resourceGifts.at(kind)) earn(call.player(), kind, gift.value("num", 0));
    }
    for (const json& item : mail->value("items", json::array())) {
      const json given = giveKnown(call, item);
      // Joins the changes of several items by kind: two items that each report one entry under the
      // same kind end as one list of two.
      for (const auto& [kind, changed] : given.items()) {
        for (const json& one : changed) reply[kind].push_back(one);
      }
    }
    // Comes last, because the loops above still read from this mail.
    mails.erase(mail);
  }
  // The new balances, not the amounts won, hence after the last mail.
  for (const char* const kind : {"gem", "pet_coin"}) reply[kind] = call.player()["role"][kind];
  return reply;
}

static json getReports(Call& call) {
  return {{"ret", true}, {"reports", call.player()["reports"]}};
}

static json keepReport(Call& call) {
  json& reports = call.player()["reports"];
  // The id follows from the length of the list, so the first report is "1". Ids stay distinct as
  // long as reports are not taken out.
  reports.push_back({{"id", std::to_string(reports.size() + 1)},
                     {"type", call.number("type")},
                     {"reason", call.text("reason")},
                     {"deal_result", ""},
                     {"send_ts", std::int64_t(now())}});
  return json::object();
}

// What a payment has brought: those that wait come one by one. Gems count for the VIP level.
static json getPayment(Call& call) {
  json& player = call.player();
  json& payments = player["payments"];
  if (payments.empty()) return json::object();
  // A copy, because the next line removes the payment from the list.
  const json goods = payments.front();
  payments.erase(0);
  json items = json::array();
  for (const json& item : goods.value("items", json::array())) {
    settleApart("what player " + call.playerId() + " has paid for", [&] {
      for (const json& added : addOrSend(call, item["item_code"], item["num"]))
        items.push_back(added);
    });
  }
  json built = goods.value("build_list", json::array());
  for (json& building : built) {
    // A building moves on to the next free number: if 7 and 8 are taken, one paid for as 7 becomes
    // 9. The key, the build_id and the reply have to agree on it, so the number is written back
    // before the building is stored.
    int id = building["build_id"];
    while (player["buildings"].contains(std::to_string(id)))
      ++id;  // something else was built since
    building["build_id"] = id;
    player["buildings"][std::to_string(id)] = building;
  }
  const int gems = goods.value("gem", 0);
  // The same amount goes to the balance and to the VIP cost, so 500 gems raise both by 500. A
  // payment without gems adds 0.
  earn(player, "gem", gems);
  player["vip"]["cost"] = player["vip"]["cost"].get<int>() + gems;
  return {{"pay_result",
           {{"res", {{"gem", player["role"]["gem"]}}}, {"items", items}, {"build_list", built}}}};
}

static const Operations mail{
    {"message.getSystemNews", getNews},  {"message.getUserMessages", getMails},
    {"message.readMessages", readMails}, {"report.getReports", getReports},
    {"report.send", keepReport},         {"api.getPayNotification", getPayment},
};
