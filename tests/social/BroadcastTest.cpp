// The bar of broadcasts: a line to the world takes a horn, which the player buys there.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "net/commands/Scmd10000.h"
#include "social/broadcast/UIAssistedText.h"
#include "social/broadcast/UIGlobalMsgProxy.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

// Follows a broadcast from the horns a player buys to the line on the screen, in a running game,
// and then hands the bar a line of somebody else to see the unread count. The marquee is tried
// alone at the end, frame by frame on bare nodes.
TEST(Broadcasts, TakeAHornAndShowTheNameInTheColorOfAVip) {
  const SampleData data;
  // Makes the player a VIP, who may choose a color for the name.
  data.change("new_player.json", R"("vip": {"cost": 0)", R"("vip": {"cost": 100000)");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Livia");
  const auto click = [](const char* button) {
    Driver::click(button);
    Driver::wait(1);
  };
  for (const char* const button :
       {"Chat/MoveButton", "World", "Broadcasts", "Horns", "btnChangedColor"})
    click(button);
  // Kept before the click, to be compared with the name in the broadcast.
  const std::string color = Scene::find("Color4")->get<Image>()->color.hex();
  for (const char* const button : {"Color4", "HornsOwned/OK", "BroadcastText"}) click(button);
  Driver::type("Hail");
  // Without a horn, Say only asks whether to buy some. That is why it is clicked again below, with
  // the text still in its field.
  click("BroadcastBar/Say");
  click("HornPrompt/Confirm");
  Driver::wait(1);
  EXPECT_EQ(game.player().GetGem(), 450);
  click("BroadcastBar/Say");
  Driver::waitFor("pfbCommon(Clone)");
  const std::string shown = Driver::screen();
  EXPECT_NE(shown.find("Livia, Hail"), std::string::npos) << shown;
  EXPECT_EQ(Scene::find("lblName")->get<Label>()->color.hex(), color);
  click("Horns");
  const Label* const left = Scene::find("txtCommonBugles")->get<Label>();
  // One horn went with the line, so the 50 gems bought ten.
  EXPECT_EQ(left->text(), "Left: 9");

  // While the bar is closed, its button counts what comes.
  click("HornsOwned/OK");
  click("Broadcasts");
  const auto line = std::make_shared<protocol::s2c::Scmd31001>();
  line->a_type = 1000;
  line->e_name = "Varro";
  line->j_message = "Hail to you";
  // Given to the proxy as if the server had sent it, so no second player is needed.
  UIGlobalMsgProxy::Instance()->onMsgReceived(line);
  const Label* const unread = Scene::find("txtMsgNum")->get<Label>();
  EXPECT_EQ(unread->text(), "1");
  click("Broadcasts");
  EXPECT_EQ(unread->text(), "");
}

// The number is how often a text runs: "G" twice, and it takes turns with the players' "A" and
// "B".
TEST(Marquee, PlayersAndGameMastersTakeTurns) {
  const auto bar = Node::createTemplate("bar");
  auto* const marquee = bar->add<UIAssistedText>();
  marquee->rootGo = marquee->startPos = Node::create("start", bar.get());
  marquee->txtMsg = Node::create("text", bar.get())->add<Label>();
  marquee->addPlayerText("A", 1);
  marquee->addPlayerText("B", 1);
  marquee->addGmText("G", 2);
  std::string shown;
  // The limit ends the loop even if the marquee never hides.
  for (int i = 0; i < 1000 && marquee->IsVisible(); ++i) {
    const std::string text = marquee->txtMsg->text();
    // A text stays for many frames but is added once. An empty text between two others adds
    // nothing, as every string ends with it.
    if (shown.empty() || !shown.ends_with(text)) shown += text;
    marquee->onFrame();
  }
  EXPECT_EQ(shown, "AGBG");
}
