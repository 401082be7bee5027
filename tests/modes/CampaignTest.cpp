// Stages of the campaign and challenges of the alliance: energy, stars, open cards and prices.
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "battle_session/hud/ResultUI.h"
#include "game/layouts/LevelSaveData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/EmpireChallengeCard.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipAssets.h"
#include "tests/engine/store/Logged.h"
#include "tests/game/Base.h"
#include "ui/dialogs/GemPromptBox.h"

namespace {

// Members are bound after the constructor of Base has run, so both references belong to the state
// of the current test.
struct Campaign : Base {
  SinglePlayData& record = *PlayerManager::instance()->singleData;
  const QuvGameManager& game = *QuvGameManager::instance();
};

TEST_F(Campaign, EnergyGrowsWithTheClockOfTheServer) {
  const Logged log;  // nobody answers
  record.mMaxEnergy = 20;
  record.mCurrentEnergy = 5;
  record.mServerRecoverInterval = 600;
  // 1500 seconds hold two whole intervals of 600, so energy goes from 5 to 7. The remaining half
  // interval adds none.
  record.mLastRecoverTime = start - 1500;
  game.battleChooseUI->Init();
  at(start);
  EXPECT_EQ(record.mCurrentEnergy, 7);
  EXPECT_EQ(record.mLastRecoverTime, start);

  // 3725 = 3600 + 120 + 5, so each of the three units has a different number and a mix-up would
  // show.
  record.mServerRecoverInterval = 3725;
  game.battleChooseUI->UpdateEnergyString(7);
  using Texts = Conf::LangMappingKeys;
  const std::string left =
      "1" + Texts::HM_HOUR() + "2" + Texts::HM_MINUTE() + "5" + Texts::HM_SECOND();
  EXPECT_EQ(game.battleChooseUI->m_LblEnergy1->text(), "7/20 (" + left + ")");
}

TEST_F(Campaign, TheLastChallengeOfAStageFinishesIt) {
  const auto entry = std::make_shared<SingleChallengeData>();
  std::shared_ptr<LevelSaveData_Challenge> last;
  for (const auto& stage : LevelSaveData::Instance()->m_Stages) {
    for (const auto& challenge : stage->mChallenges) {
      // Keeps the first boss challenge found in any stage; later ones are passed over because last
      // is already set.
      if (!last && challenge->m_Difficulty == LevelSaveData::Difficulty::Boss) last = challenge;
    }
  }
  ASSERT_TRUE(last);
  entry->challenge_id = last->UniqueId();
  // More stars than a challenge can have: 5 comes in, and mStar has to stop at 3.
  entry->star = 5;
  record.level_data = {entry};
  // Carries the entry over to the challenge whose UniqueId it names, and from there to its stage.
  record.RefreshLevelData();
  EXPECT_EQ(last->mStar, 3);
  EXPECT_TRUE(last->mStage.lock()->mFinished);
}

TEST_F(Campaign, ChallengesOfTheAllianceTellHowManyAreLeft) {
  const Logged log;  // nobody answers
  Node::create("Alliance")->add<GuildManager>();
  put<TownCenter>(BID_TownCenter, 1, {20, 20});
  // Membership, alliance and rank are set before the window opens, so it is built for a member
  // with the highest job used here.
  player.GuildInfo->HasGuild = true;
  player.GuildInfo->GuildID = "cohort";
  player.GuildInfo->Job = PlayerManager::cJobCaesar;
  EmpireAndRankUI& window = *game.empireAndRankUI;
  window.SetGroupTabIndex(EmpireAndRankUI::TabGroup::Joined, 1);
  window.Init(EmpireAndRankUI::TabGroup::Joined);
  player.EmpireChallengeCount = 2;
  player.GuildInfo->EmpireChallengeDonateCount = 3;
  window.OnSweepChanged(VipAssets_PrivilegeType::EmpireOfRaids);
  EXPECT_TRUE(window.m_EmpireChallengeCount->text().ends_with("2/4"));

  const auto challenge = std::make_shared<LevelSaveData_Challenge>();
  EmpireChallengeCard& card = *window.m_EmpireChallengeCardPrefab;
  // The last argument chooses the form of the name. With true the number is counted from the
  // smallest int: -2147483648 + 4 = -2147483644. With false the given 3 is used as it is.
  EXPECT_EQ(card.Init(&window, challenge, 3, true), "A-2147483644");
  EXPECT_EQ(card.Init(&window, challenge, 3, false), "B-3");

  player.GuildInfo->EmpireChallengeDonateCount = 0;
  // The price is worked out when the button is clicked, so the factor has to be set before: 5 *
  // 1.25 = 6.25, shown as 6.
  Conf::FormulaConfManager::Instance()->cnf_reses[0]->main_coefficient = 1.25f;
  window.OnDonateClick();
  EXPECT_EQ(game.gemPrompUI->confirmUseDiamondNum->text(), "6") << "five, and a quarter";
}

TEST_F(Campaign, AnAllianceChallengeBringsFewGems) {
  const Logged log;  // nobody answers
  // Starts at a value no request would carry, so a request that was never sent cannot pass for one
  // with 0 gems.
  int gems = -1;
  // Sees each request as it is encoded and notes the gems only where the field exists.
  const auto read = [&](const std::shared_ptr<JsonMap>& request) {
    if (request->contains("gem")) gems = request->get("gem").as<int>();
  };
  *ZVSnsEvent::sOnEncodeTrigger += {Owner::always(), read};
  // No stage of the campaign but a challenge is set, which makes this the result of an alliance
  // challenge.
  SnsGameManager::instance()->nChallengeCfg = nullptr;
  SnsGameManager::instance()->challenge = std::make_shared<LevelSaveData_Challenge>();
  game.resultUI->Init("", 100, 3, RESOURCE_Diamond, 25, {});
  ZVSnsProxy::Instance()->SendMergeEventsImmediately();  // alone it waits for the upload before it
  // 25 diamonds went into the result, but only 10 may reach the server.
  EXPECT_EQ(gems, 10);
  // The handler refers to the local gems, so it has to go before the test returns.
  ZVSnsEvent::sOnEncodeTrigger->clear();
}

}  // namespace
