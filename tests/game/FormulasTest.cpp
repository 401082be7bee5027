// Levels and prices against exact values: the home base charges them without asking the server.
#include <gtest/gtest.h>

#include "config/modes/FormulaConfManager.h"
#include "game/QELUtility.h"
#include "tests/engine/store/Logged.h"

using Conf::FormulaConfManager;

namespace {

// Appends a band: above mass seconds, each amount of seconds costs factor gems.
void addTime(float mass, float amount, float factor) {
  auto row = std::make_shared<Conf::SlopeConf>();
  row->mass = mass;
  row->amount = amount;
  row->factor = factor;
  FormulaConfManager::Instance()->cnf_times.push_back(row);
}

// What cannot be priced must cost more than this, so that nobody can pay it.
constexpr int unaffordable = 100'000'000;

}  // namespace

TEST(Formulas, PlayerLevels) {
  struct Case {
    int exp, level;
    float ratio;
  };
  const Case cases[] = {{0, 1, 0},           {150, 2, 0.5f},      {2000, 21, 0},
                        {2001, 21, 0.0263f}, {3000, 26, 0.8228f}, {1'000'000, 572, 0.5503f}};
  for (const Case& c : cases) {
    // Not a possible ratio, so a call that leaves it unset is noticed.
    float ratio = -1;
    EXPECT_EQ(QELUtility::PlayerExp2Level(c.exp, ratio), c.level);
    EXPECT_NEAR(ratio, c.ratio, 0.0001f) << c.exp;
  }
}

TEST(Formulas, ExperienceSteps) {
  const int player[] = {30, 40, 50, 70, 90}, hero[] = {9, 25, 47};
  for (int i = 0; i < 5; ++i) EXPECT_EQ(QELUtility::CalcExp(i + 1), player[i]);
  for (int i = 0; i < 3; ++i) EXPECT_EQ(QELUtility::CalcHeroExp(i + 1), hero[i]);
  EXPECT_EQ(QELUtility::TotalExpFromlv1(10), 900);
  EXPECT_EQ(QELUtility::TotalExpFromlv1(1), 0);
  // 4 + 5 makes the 9 of the first step and stays on level 1; one more point goes over. From 0, 35
  // points use up 9 and 25, and the last one reaches level 3.
  EXPECT_EQ(QELUtility::CalcHeroLevel(1, 4, 5), 1);  // just enough stays
  EXPECT_EQ(QELUtility::CalcHeroLevel(1, 4, 6), 2);
  EXPECT_EQ(QELUtility::CalcHeroLevel(1, 0, 9 + 25 + 1), 3);
  EXPECT_EQ(QELUtility::BuildingUpgradeExp(3, 100'000), 46);
}

TEST(Formulas, TimeCostsGemsBandByBand) {
  EXPECT_EQ(QELUtility::ConvertTimeToGem(7200), 0);  // without a table
  addTime(3600, 3600, 10);
  addTime(0, 60, 1);
  // Begun steps count in full: 61 seconds cost 2. The first hour costs 60 at one gem a minute, and
  // the second falls into the upper band and adds 10, which makes 70.
  const std::pair<int, int> prices[] = {{0, 0}, {1, 1}, {60, 1}, {61, 2}, {3600, 60}, {7200, 70}};
  for (const auto& [seconds, gems] : prices) {
    EXPECT_EQ(QELUtility::ConvertTimeToGem(seconds), gems) << seconds;
  }
}

TEST(Formulas, TrainingAndResources) {
  auto row = std::make_shared<Conf::PowerConf>();
  row->mass = 1000;
  row->amount = 100;
  row->factor1 = 2;
  row->div1 = 1000;
  row->amount2 = 0;
  row->factor2 = 1;
  row->div2 = 2;
  row->rmMass = 1;
  FormulaConfManager::Instance()->cnf_reses = {row};
  // One gem for each 30 seconds begun, but at least one.
  const std::pair<int, int> training[] = {{0, 1}, {30, 1}, {31, 2}, {60, 2}, {61, 3}};
  for (const auto& [seconds, gems] : training) {
    EXPECT_EQ(QELUtility::ConvertTrainTimeToGemEx(seconds), gems) << seconds;
  }
  EXPECT_EQ(QELUtility::ConvertTrainTimeToGem(181), 2);
  EXPECT_EQ(QELUtility::ConvertResourceToGem(950), 10);
  EXPECT_EQ(QELUtility::ConvertResourceToGem(4000), 126);  // sqrt(16000) - 1 = 125.49
}

TEST(Formulas, IronFollowsItsPoints) {
  auto curve = std::make_shared<Conf::IronConf>();
  curve->maxDiamondValueT = 200;
  for (const auto& [iron, gems] : {std::pair{0, 0}, {1000, 10}, {5000, 30}}) {
    auto point = std::make_shared<Conf::IronToDiamondConf>();
    point->baseIron = iron;
    point->baseDiamond = gems;
    curve->ironToDiamondDefs.push_back(point);
  }
  FormulaConfManager::Instance()->cnf_irons = {curve};
  // Between two points the price runs straight and is rounded up: 501 iron would be 5.01, so 6;
  // 3000 lies halfway from 1000 to 5000, so 20. Past the last point each 200 iron add one gem: 30
  // + 1000 / 200 = 35.
  const std::pair<int, int> prices[] = {{500, 5}, {501, 6}, {3000, 20}, {5000, 30}, {6000, 35}};
  for (const auto& [iron, gems] : prices) {
    EXPECT_EQ(QELUtility::ConvertResourceIronToGem(iron), gems) << iron;
  }
}

TEST(Formulas, WhatHasNoPriceIsNotFree) {
  const Logged expected;
  // These three need tables without rows. The answer is a huge price, because 0 would give the
  // goods away.
  EXPECT_GT(QELUtility::ConvertResourceToGem(100), unaffordable);
  EXPECT_GT(QELUtility::ConvertResourceIronToGem(100), unaffordable);
  EXPECT_GT(QELUtility::ConvertTrainTimeToGem(100), unaffordable);
  auto zeros = std::make_shared<Conf::PowerConf>();
  zeros->mass = 1000;
  FormulaConfManager::Instance()->cnf_reses = {zeros};
  EXPECT_GT(QELUtility::ConvertResourceToGem(100), unaffordable);
  // With an amount of 0 there is no step to divide the time by.
  addTime(0, 0, 1);
  addTime(-1, 0, 0);
  EXPECT_GT(QELUtility::ConvertTimeToGem(100), unaffordable);
}

TEST(Formulas, SearchCostFollowsTheServer) {
  // Levels outside the table, such as 40 and -1, pay the 1100 of level 11.
  const std::pair<int, int> costs[] = {{0, 0}, {1, 10}, {11, 1100}, {40, 1100}, {-1, 1100}};
  for (const auto& [level, gold] : costs) EXPECT_EQ(QELUtility::GetMatchCost(level), gold);
  // The ratio is static and outlives the call, so the plain costs are checked before it is set.
  QELUtility::sMatchRatio(3);
  EXPECT_EQ(QELUtility::GetMatchCost(2), 150);
  const std::pair<int, int> vip[] = {{0, 0}, {1, 6}, {11, 100'000}, {12, 0}};
  for (const auto& [level, paid] : vip) EXPECT_EQ(QELUtility::Price4VipLevel(level), paid);
}

TEST(Formulas, ShortTimesDropWholeDays) {
  // 90061 seconds are a day, an hour, a minute and a second, and the day is dropped. A negative
  // time gives an empty text.
  const std::pair<int, const char*> texts[] = {
      {-5, ""}, {59, "00:00:59"}, {86400, "00:00:00"}, {90061, "01:01:01"}};
  for (const auto& [seconds, text] : texts) {
    EXPECT_EQ(QELUtility::ConvertToStringShort(seconds), text);
  }
}
