/*
 * Checks the order in which an enum value finds its shown text: a label given to it, then the
 * member's name, then its number.
 */
#include <gtest/gtest.h>

#include "core/json/EnumExAttribute.h"
#include "shop/window/LotteryAssets.h"

TEST(EnumNames, FallBackToTheMemberAndThenToTheNumber) {
  using Res = LotteryAssets::ResType;
  EXPECT_EQ(EnumExAttribute::GetName(Res::Iron), "ITEM_01Iron");
  EXPECT_EQ(EnumExAttribute::GetName(Res::Item), "Item");
  EXPECT_EQ(EnumExAttribute::GetName(static_cast<Res>(42)), "42");
}
