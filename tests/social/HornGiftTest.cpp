// A new player is invited to an alliance and buys a gift horn for it. Somebody answers, and is
// invited with a gift.
#include <gtest/gtest.h>

#include "alliance/guild/GuildInfoData.h"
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
    Driver::click("Shop");
    Driver::wait(1);
    Driver::click("Heroes and items");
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
    Driver::click("pfbMessage(Clone)");
    Driver::wait(1);
    Driver::click("Join");
    Driver::wait(2);
  }
  {
    const RunningGame host(backend, folder + "/host", "host");
    openRecruiting();
    Driver::click("Answers");
    Driver::wait(2);
    Driver::click("Julia");
    Driver::wait(1);
    Driver::click("Accept");
    Driver::wait(2);
  }
  const RunningGame guest(backend, folder + "/guest", "guest");
  EXPECT_TRUE(guest.player().GuildInfo->HasGuild) << "she is in his alliance at once";
}
