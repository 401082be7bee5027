// A new player is invited to an alliance and buys a gift horn for it. Somebody answers, and is
// invited with a gift. The goods and the cards for that belong to the scripts of the makers, which
// go these ways.
#include <gtest/gtest.h>

#include "alliance/guild/GuildInfoData.h"
#include "net/commands/Scmd30010.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/alliance_social/RecruitPlayerCard.h"
#include "social/chat/NewChatMessage.h"
#include "social/horns/HornGiftPlayerData.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

// New players are invited while they wait for their first buildings.
static void joinAnAlliance() {
  Driver::click("BID_Barracks(Clone)/BuildingCollider");
  Driver::wait(1);
  Driver::click("03-Upgrade");
  Driver::wait(1);
  Driver::click("btnUpgrade");
  Driver::waitFor("QelJoinInviteDialogUI(Clone)/Panel/btnYes", 20);
  Driver::click("QelJoinInviteDialogUI(Clone)/Panel/btnYes");
  Driver::wait(1);
}

static void openRecruiting() {
  Driver::click("MoveButton");
  Driver::wait(1);
  Driver::click("TabRecruit");
  Driver::wait(1);
}

static QuvLua::Player2PlayerProxy& scripts() { return *QuvLua::Player2PlayerProxy::Instance(); }

TEST(HornGifts, BringNewMembers) {
  const SampleData data;
  data.change("tables/cnf_gameplay.json", R"("NewbieUnionMinBuildingTime", "data": "1200")",
              R"("NewbieUnionMinBuildingTime", "data": "60")");
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data();
  {
    const RunningGame guest(backend, folder + "/guest", "guest");
    guest.name("Julia");
  }
  {
    const RunningGame host(backend, folder + "/host", "host");
    host.name("Cato");
    joinAnAlliance();
    scripts().EnterFightShop();
    Driver::wait(1);
    Driver::click("Gift Horn");
    Driver::wait(1);
    Driver::click("btnPay");
    Driver::wait(2);
    Driver::click("m_BtnClose/Close");
    Driver::wait(1);
    openRecruiting();
    Driver::click("btnHornGift");
    Driver::wait(1);
    Driver::click("hornGiftBtns1");
    Driver::wait(2);
  }
  {
    const RunningGame guest(backend, folder + "/guest", "guest");
    openRecruiting();
    const auto gift = std::make_shared<protocol::s2c::Scmd30010::HornGiftMessage>();
    gift->id = Scene::find("pfbMessage(Clone)")->get<NewChatMessage>()->MessageId();
    scripts().ApplyHornGiftRequest(gift);
    Driver::wait(2);
  }
  {
    const RunningGame host(backend, folder + "/host", "host");
    openRecruiting();
    Driver::click("Answers");
    Driver::wait(2);
    scripts().AcceptHornGiftPlayer(Scene::all<QuvUI::RecruitPlayerCard>().front()->Player());
    Driver::wait(2);
  }
  const RunningGame guest(backend, folder + "/guest", "guest");
  EXPECT_TRUE(guest.player().GuildInfo->HasGuild) << "she is in his alliance at once";
}
