// A store that reviews the game sees its simple part: no chat, no other players.
#include "tests/boot/NewPlayer.h"
#include "tests/boot/PlayedGame.h"

namespace {

TEST_F(PlayedGame, ShowsReviewersTheCampaignAlone) {
  serve({{"gateway.json",
          R"({"languages": "2", "autoUpdate": 0, "HasAgreement": 0, "InReview": 1})"}});
  start();
  ASSERT_TRUE(reaches("2dtest"));
  NewPlayer::begin("Julia");
  EXPECT_FALSE(Driver::sees("Options"));
  EXPECT_FALSE(Driver::sees("Chat"));
  Driver::click("Attack");
  Driver::waitFor("Campaign");
  EXPECT_FALSE(Driver::sees("Find a match"));
}

}  // namespace
