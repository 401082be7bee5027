// What requests make of the replies of the backend.
#include <gtest/gtest.h>

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildRankData.h"
#include "api/alliance/GetRandomUnionsEvent.h"
#include "api/alliance/GetTopUnionsAwardsDetailEvent.h"
#include "api/alliance/LBGetTopEvent.h"
#include "api/alliance/SendUnionRedPacketEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "api/base/GetWonderDataEvent.h"
#include "api/messages/GetAllMailEvent.h"
#include "api/messages/GetGuildMsgRecordEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerManager.h"
#include "inventory/items/Item.h"
#include "net/requests/ZVSnsData.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/Announcement.h"
#include "social/profile/QELMailData.h"

namespace {

// Needs no server: a bare node carries the two components that the requests write to, and each
// test reads the outcome from the player manager or from the request.
struct Replies : testing::Test {
  Replies() {
    Node* const manager = Node::create("GlobalObject");
    manager->add<SnsGlobal>();
    players = manager->add<PlayerManager>();
  }

  // Builds a request as if its answer had just arrived: the decoded text is put where received
  // data belongs, and nothing is sent. The caller then runs getData() or decode() itself.
  template <class Request>
  static std::shared_ptr<Request> reply(const std::string& json) {
    auto request = std::make_shared<Request>();
    request->snsData->recvData =
        VqJson::RuntimeJSON::jsonDecode(json).as<std::shared_ptr<JsonMap>>();
    return request;
  }

  PlayerManager* players = nullptr;
};

TEST_F(Replies, OfPlayerListsComeInOrderOfRank) {
  // The players are values of a map beside "code", which must not be taken for one of them. Two
  // share rank 1 and keep the order in which they came.
  reply<LBGetTopEvent>(R"({"code": 0,
      "a": {"uid": "3", "rank": 3, "achieve_point": 1, "s_rank": 4},
      "b": {"uid": "1", "rank": 1, "achieve_point": 9},
      "c": {"uid": "2", "rank": 1, "achieve_point": 9}})")
      ->getData();
  ASSERT_EQ(players->playerRank.size(), 3);
  EXPECT_EQ(players->playerRank[0]->UID, "1");
  EXPECT_EQ(players->playerRank[1]->UID, "2");
  EXPECT_EQ(players->playerRank[2]->OldRank, 4);

  // The keys are counted up from "0" and reading stops at the first gap. As "2" is absent, "3" is
  // not reached and two entries remain.
  reply<LBTopCaesarEvent>(R"({"0": {"rank": 2}, "1": {"rank": 1}, "3": {"rank": 3}})")->getData();
  ASSERT_EQ(players->caesarRank.size(), 2);
  EXPECT_EQ(players->caesarRank[0]->Rank, 1);
}

TEST_F(Replies, OfAlliancesFillTheirListsAndAreRemembered) {
  const std::string one = R"("unions": [{"union_id": "7", "name": "Legion", "s_rank": 4}])";
  EXPECT_FALSE(reply<GetTopUnionsEvent>("{" + one + "}")->getData());  // no "ret"
  EXPECT_TRUE(reply<GetTopUnionsEvent>(R"({"ret": true, )" + one + "}")->getData());
  ASSERT_EQ(players->guildRank.size(), 1);
  // An s_rank of 4 becomes 5 here, one more than was sent, whereas the player list above keeps its
  // 4.
  EXPECT_EQ(players->guildRank[0]->OldRank, 5);

  // The ranks don't tell who may join, so the search waits for a list that does.
  EXPECT_TRUE(EmpireDataCache::SearchData("LEG").empty());
  reply<GetRandomUnionsEvent>(R"({"ret": true, )" + one + "}")->getData();
  // "LEG" finds "Legion", so the case of the letters does not matter.
  EXPECT_EQ(EmpireDataCache::SearchData("LEG").size(), 1);

  GuildDetailData detail;
  // Being in a list is not enough: the cache holds no details of alliance 7 until they were
  // fetched, and says so by returning false.
  EXPECT_FALSE(EmpireDataCache::GetDetail("7", detail));
}

TEST_F(Replies, OfThePlayerHoldWhatTheLoginAsksFor) {
  // Compared as one string, so the order of the names counts, and so does w_achieve_point standing
  // there twice.
  EXPECT_EQ(GetRoleVatEvent::NewGetRoleVarData(true)->get("var_name").as<std::string>(),
            "union,status,solider_levels,obstacle_update_ts,town,tutorial,hero_list,star,"
            "w_achieve_point,w_achieve_point,vault_capacity,w_honor,honor_town,w_level,"
            "shield_end_time,role_name,hero_extra_hp,magic_levels,search_opponent,"
            "search_opponent_v2,module_list,arena_coin,vip,union_reward,wall_runes,map_extra,"
            "getItems,smithing_item_list,player_extra,uid,server_id,nickname,gem,gold,oil,iron,exp,"
            "achieve_point,pet_coin,group_id,castle_soldiers,pet");
}

TEST_F(Replies, OfMembersAreSortedByTheirJob) {
  // Sent in the wrong order on purpose. The higher role_grade goes first, and between equal grades
  // the higher union_achieve_point, so 8 stands before 5.
  const auto request = reply<UnionOpEvent>(R"({"union_id": "7", "max_num": 50, "members": [
      {"uid": "member", "role_grade": 1, "union_achieve_point": 5},
      {"uid": "better", "role_grade": 1, "union_achieve_point": 8},
      {"uid": "caesar", "role_grade": 4}]})");
  // Makes this the request for the members of alliance 7 before getData() reads the reply. It must
  // leave the received data alone.
  request->setDataGetNumbers("7");
  ASSERT_TRUE(request->getData());
  const auto& members = players->guildDetail->guildMemberDetail;
  ASSERT_EQ(members.size(), 3);
  EXPECT_EQ(members[0]->UID, "caesar");
  // Rank is one less than the role_grade of 4.
  EXPECT_EQ(members[0]->Rank, 3);
  EXPECT_EQ(members[1]->UID, "better");
}

TEST_F(Replies, OfMailsStandNewestFirst) {
  reply<GetAllMailEvent>(R"({"ret": true, "data": [
      {"msg_type": 2, "msg_guid": "a", "sent_ts": 100, "content": "hello"},
      {"msg_type": 3, "msg_guid": "b", "sent_ts": 300, "attach": [{"id": 401, "num": 5}]},
      {"msg_type": 4, "msg_guid": "c", "sent_ts": 900, "union_id": "7"},
      {"msg_type": 4, "msg_guid": "d", "sent_ts": 900, "union_id": ""},
      {"msg_type": 2, "msg_guid": "e", "sent_ts": 200}]})")
      ->getData();
  std::string order;
  for (const auto& mail : players->mails) order += mail->MailId;
  // By time that is b at 300, e at 200 and a at 100. The alliance mail c follows them in spite of
  // its 900, and d is dropped because its union_id is empty.
  EXPECT_EQ(order, "beac");
  // The cast gives null for any other kind of mail, so this also shows that the attachment made b
  // a gift.
  const auto gift = std::dynamic_pointer_cast<QELMailData::SystemGift>(players->mails[0]);
  EXPECT_EQ(gift->GiftId, std::vector{GID_GOLD});

  reply<GetNewsByLangEvent>(R"({"ret": true, "data": [
      {"id": "a", "display_weight": 1}, {"id": "b", "display_weight": 5},
      {"id": "c", "display_weight": 5}, {"id": "d", "display_weight": 3}]})")
      ->getData();
  order.clear();
  for (const auto& news : players->announcemnets) order += news->ID;
  // The higher display_weight goes first. Both b and c weigh 5 and stay in the order they were
  // sent, then come d with 3 and a with 1.
  EXPECT_EQ(order, "bcda");
}

TEST_F(Replies, OfRewardsAreWeighedByTheNumberOfMembers) {
  reply<GetTopUnionsAwardsDetailEvent>("{}")->decode();
  // An empty reply leaves a count of -1 but still creates the details, which marks the question as
  // answered.
  EXPECT_EQ(*GetTopUnionsAwardsDetailEvent::mTotalCount, -1);
  EXPECT_TRUE(*GetTopUnionsAwardsDetailEvent::mTopEmpiresAwardsDetail) << "not asked again";
  reply<GetTopUnionsAwardsDetailEvent>(R"({"reward": [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]})")->decode();
  // The plain sum of 1 to 10 would be 55, so 277 shows that the entries are multiplied by numbers
  // of members. It also shows that the second reply replaces the static -1.
  EXPECT_EQ(*GetTopUnionsAwardsDetailEvent::mTotalCount, 277);
}

TEST_F(Replies, OfWondersSpellSilverTheirOwnWay) {
  // Both spellings carry different numbers, so that the 4 proves which one is read.
  const auto request = reply<SnsWonder::GetWonderDataEvent>(
      R"({"currency": {"wonder_sliver": 4, "wonder_silver": 9}})");
  EXPECT_EQ(request->Data()->currency.wonder_sliver, 4);
  // The reply is turned into an object once, and later calls return the same one.
  EXPECT_EQ(request->Data(), request->Data());
}

TEST_F(Replies, RedPacketsAreSentWithoutEmptyEntries) {
  SendUnionRedPacketEvent::RedPacketSendData data;
  data.items.resize(3);
  data.items[1].num = 2;
  const auto request = std::make_shared<SendUnionRedPacketEvent>();
  // Works on the caller's own data: of three entries only the second has a number, and the other
  // two are gone from data.items as well.
  request->SetData(data);
  EXPECT_EQ(data.items.size(), 1);
  EXPECT_EQ(request->LuaSendData()->get("items").list()->size(), 1);
}

}  // namespace
