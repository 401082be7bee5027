// A player talks to the world: the line comes back from the server at once, and stands there for
// everybody who comes later.
#include <gtest/gtest.h>

#include "engine/widgets/TextInput.h"
#include "game/objects/QELObjectID.h"
#include "net/session/SnsGameManager.h"
#include "social/alliance_social/InvitationManager.h"
#include "social/alliance_social/InvitationPanel.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/legacy_chat/ChatManager.h"
#include "tests/api/RunningGame.h"
#include "unmade/social/chat/NewWorldMsgChat.h"

// Tries the chat at two levels. In a running game a player opens the world channel through this
// helper, says a line and finds it again after a new login. The other tests call the parts behind
// it directly: they turn text keys into words, strip the marks of older horns, and choose the next
// stage of an invitation. Their tables hold what a foreign or damaged message may contain.
static void openWorldChannel() {
  Driver::click("MoveButton");
  Driver::wait(1);
  Driver::click("TabWorld");
  Driver::wait(0.5f);
}

TEST(Chat, WhatIsSaidToTheWorldIsReadByAll) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/chat";
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    openWorldChannel();
    Driver::click("WipMsg");
    Driver::type("Cato looks for Varro");
    Driver::click("btnSend");
    Driver::wait(2);
    EXPECT_EQ(NewChatManagerV2::instance()->WipMsg->text(), "Cato looks for Varro");
    EXPECT_TRUE(Driver::sees("Cato looks for Varro"));
  }
  const RunningGame game(backend, folder);
  openWorldChannel();
  EXPECT_TRUE(Driver::sees("Cato looks for Varro"));

  // Horns carry the key of a text. It comes from another player, and must not break the line.
  EXPECT_EQ(ChatLine::readable("IET_WORLD_ASK_2[az]Cato"), "Who needs Cato?");
  // An unknown key, an empty one and plain text come back as they were.
  for (const char* text : {"IET_WORLD_NONE[az]Cato", "[az]", "Salve"}) {
    EXPECT_EQ(ChatLine::readable(text), text);
  }
}

// The next troop can be sent although nobody will answer for this one.
TEST(Chat, OfOlderServersSendsNoTroopsWithoutARequest) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/older");
  game.name("Cato");
  // Empty until the callback runs, so the check below tells "reported as not sent" from "never
  // reported".
  std::optional<bool> sent;
  // Assigned and not added, so this is the one listener that hears of the result.
  SnsGameManager::instance()->onSendSoldierComplete = {Owner::always(),
                                                       [&](bool done) { sent = done; }};
  const auto holder = Node::createTemplate("chat");
  holder->add<ChatManager>()->SendSoldier(AID_Footman);
  EXPECT_EQ(sent, false);
}

// Level marks stand before the text, between two "*[ul]*". Other marks stay in it.
TEST(Chat, MarksOfOlderHornsAreNoPartOfTheText) {
  struct {
    const char *sent, *text;
    int level;
  } const levels[] = {{"Salve", "Salve", 0},
                      {"*[ul]*12*[ul]*Salve", "Salve", 12},
                      {"*[ul]*99999999999*[ul]*Salve", "Salve", 0},
                      {"Salve*[ul]*12", "Salve", 0},
                      {"==|5|==*[ul]*Salve", "==|5|==Salve", 0}};
  // The third number is too big for an int: its mark is still cut off, but the level is 0. In the
  // fourth the text comes first, so what follows it is dropped and gives no level.
  for (const auto& [sent, text, level] : levels) {
    const auto line = NewWorldMsgChat::withoutLevel(sent);
    EXPECT_EQ(line.text, text);
    EXPECT_EQ(line.number, level) << sent;
  }
  struct {
    const char *sent, *text;
    int count;
  } const counts[] = {{"==|5|==Salve", "Salve", 5},
                      {"==||==Salve", "Salve", 0},
                      {"==|a|==Salve==|7|==", "==|a|==Salve", 7}};
  // The mark may stand at either end. One without digits counts as 0, while one with a letter is
  // no mark and stays, so the 7 behind "Salve" is taken.
  for (const auto& [sent, text, count] : counts) {
    const auto line = NewWorldMsgChat::withoutCount(sent);
    EXPECT_EQ(line.text, text);
    EXPECT_EQ(line.number, count) << sent;
  }
}

// The levels 20, 30 and 40 stand for 5220, 15540 and 34120 points.
TEST(Invitations, EachStageIsTakenOnceItIsReached) {
  const auto holder = Node::createTemplate("section");
  auto* const section = holder->add<InvitationPanel>();
  struct {
    int stage, rewarded, experience, next;
  } const cases[] = {{0, 0, 0, 1},         {1, 0, 5219, 2},  {2, 15541, 0, 4},
                     {1, 34121, 34121, 4}, {3, 0, 34120, 4}, {4, 0, 99999, 5}};
  // With nothing rewarded the next stage is one more: 3 leads to 4. What was rewarded can skip
  // stages: 15541 is past 15540, so stage 2 leads to 4 although the experience is 0.
  for (const auto& [stage, rewarded, experience, next] : cases) {
    const auto player = std::make_shared<InvitationManager::InvitationData>();
    player->Inv_stage = stage;
    player->Inv_awardExp = rewarded;
    player->Inv_curExp = experience;
    EXPECT_EQ(section->getNextStep(player), next) << stage << " " << rewarded;
  }
}
