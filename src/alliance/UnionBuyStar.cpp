/*
 * Describes the events for fetching random players, asking a star's price and buying stars,
 * together with their result types. Each event takes its number through setData and gives its
 * result through getData.
 */
#include "alliance/UnionBuyStar.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(GetRandomPlayers, ZVSnsEvent) { CONSTANTS(api_name); }

void GetRandomPlayers::setData(int /*number*/) { NOT_BUILT(); }

bool GetRandomPlayers::getData() { NOT_BUILT(); }

DESCRIBE(StarPriceData) {
  FIELDS(Res, ResNumber);
  // The server's names differ from the members here: Res is "res_type" and ResNumber is "number".
  MARK(Res, ServerNameAttribute{"res_type"});
  MARK(ResNumber, ServerNameAttribute{"number"});
}

DESCRIBE(UnionGetStarprice, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionGetStarprice::setData(int /*number*/) { NOT_BUILT(); }

std::shared_ptr<StarPriceData> UnionGetStarprice::getData() { NOT_BUILT(); }

// Lists the same fields and the same "res" mark as EmpireEvents::Levelup::LevelUpData, though the
// types are unrelated.
DESCRIBE(BuyStarData) {
  FIELDS(code, star, svRes);
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(UnionBuyStar, ZVSnsEvent) { CONSTANTS(api_name); }

void UnionBuyStar::setData(int /*number*/) { NOT_BUILT(); }

std::shared_ptr<BuyStarData> UnionBuyStar::getData() { NOT_BUILT(); }
