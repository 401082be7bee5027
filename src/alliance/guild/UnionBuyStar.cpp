/*
 * Fills in the parameters of three alliance requests and takes their replies over into the
 * client's state. The parameters have to be set before sending, and getData() belongs after the
 * reply. It is no plain getter: it writes to PlayerManager, GuildManager or the player's
 * resources. The two star requests send the same parameters, the player's site and device besides
 * the number.
 */
#include "alliance/guild/UnionBuyStar.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildManager.h"
#include "core/json/ServerNameAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/Reply.h"
#include "social/alliance_social/InvitePlayerCardUI.h"

namespace {

std::shared_ptr<InvitePlayerData> playerOf(const JsonMap& record) {
  auto player = std::make_shared<InvitePlayerData>();
  player->UID = ZVSnsEvent::jsToString(record.get("uid"));
  player->NickName = ZVSnsEvent::jsToString(record.get("nickname"));
  player->Exp = ZVSnsEvent::jsEmptyToInt(record.get("exp"));
  player->ReputationPoint = ZVSnsEvent::jsEmptyToInt(record.get("achieve_point"));
  return player;
}

void addPlayerAndNumber(ZVSnsEvent& evt, int number) {
  const PlayerData& player = ::player();
  evt.SetJsonData("site_id", player.SITE_ID);
  evt.SetJsonData("device_id", player.DT_ID);
  evt.SetJsonData("number", number);
}

}  // namespace

DESCRIBE(GetRandomPlayers, ZVSnsEvent) { CONSTANTS(api_name); }

void GetRandomPlayers::setData(int number) { addJsonData("number", number); }

bool GetRandomPlayers::getData() {
  // A refusal leaves the players of the last reply in place.
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return false;
  auto& players = PlayerManager::instance()->invitePlayers;
  players.clear();
  const JsonValue records = partOf(RecvData(), "user_infos");
  // An accepted reply without a list counts as success with nobody to invite; the old players are
  // already gone.
  if (!records.list()) return true;
  for (const JsonValue& record : *records.list()) {
    // Entries that are not objects are skipped, so fewer players may come out than the reply has
    // entries.
    if (record.map()) players.push_back(playerOf(*record.map()));
  }
  return true;
}

DESCRIBE(StarPriceData) {
  FIELDS(Res, ResNumber);
  // The reply's names differ from the fields': res_type goes into Res, number into ResNumber.
  MARK(Res, ServerNameAttribute{"res_type"});
  MARK(ResNumber, ServerNameAttribute{"number"});
}

DESCRIBE(UnionGetStarprice, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionGetStarprice::setData(int number) { addPlayerAndNumber(*this, number); }

std::shared_ptr<StarPriceData> UnionGetStarprice::getData() {
  const auto price = recordOf<StarPriceData>(RecvData());
  GuildManager& alliance = *GuildManager::instance();
  alliance.buyStarRes = price->Res;
  alliance.buyStarPrice = price->ResNumber;
  return price;
}

DESCRIBE(BuyStarData) {
  FIELDS(code, star, svRes);
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(UnionBuyStar, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionBuyStar::setData(int number) { addPlayerAndNumber(*this, number); }

std::shared_ptr<BuyStarData> UnionBuyStar::getData() {
  const auto bought = recordOf<BuyStarData>(RecvData());
  // After an error, stars and resources stay as they are; the caller still gets the record.
  if (CodeErr() != 0) return bought;
  PlayerManager::instance()->guildDetail->Stars = bought->star;
  if (bought->svRes) player().ChangeResByServerData(*bought->svRes);
  return bought;
}
