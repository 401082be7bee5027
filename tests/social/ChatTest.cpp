// A player talks to the world: the line comes back from the server at once, and stands there for
// everybody who comes later.
#include <gtest/gtest.h>

#include "social/chat/ChatLine.h"
#include "tests/api/RunningGame.h"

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
    Driver::click("TabRecruit");  // empties the field
    Driver::wait(0.5f);
    Driver::click("TabWorld");
    Driver::wait(0.5f);
    EXPECT_TRUE(Driver::sees("Cato looks for Varro"));
  }
  const RunningGame game(backend, folder);
  openWorldChannel();
  EXPECT_TRUE(Driver::sees("Cato looks for Varro"));

  // Horns carry the key of a text. It comes from another player, who must not choose any other
  // text with it, nor break the line.
  EXPECT_EQ(ChatLine::readable("IET_WORLD_ASK_2[az]Cato"), "Who needs Cato?");
  for (const char* text : {"SCM_INVTEJOIN[az]Cato", "IET_WORLD_NONE[az]Cato", "[az]", "Salve"}) {
    EXPECT_EQ(ChatLine::readable(text), text);
  }
}
