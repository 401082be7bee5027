// A player signs out of his store and plays on with another account. The store is played by the
// test.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "engine/device/NativeBridge.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"
#include "ui/hud/OptionUI.h"

// Runs the whole game against a backend and replaces the store's native functions by its own.
// Pressing the sign-out button has to lead out of the home scene, and the next login gets "another
// account" from the replaced function, which must bring up a different player.
TEST(StoreAccount, CanBeChangedWhilePlaying) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/store");
  game.name("Cato");
  const std::string before = game.player().GUID;
  for (const char* function : {"isOnekeyUser", "startGfanLogout"})
    NativeBridge::add(NativeBridge::activity, function, [](const auto&) { return Value(); });
  // The first two arguments name who gets the answer, so it is sent before the call returns.
  NativeBridge::add(NativeBridge::activity, "startGfanLogin", [](const auto& receiver) {
    NativeBridge::answer(receiver.at(0).text(), receiver.at(1).text(), "another account");
    return Value();
  });
  AssetsHelper::Instance()->SvConfig()->platformCf.site_id = PlatformConfig::SITE_ID::G_FAN;
  ASSERT_EQ(Scene::all<OptionUI>(true).size(), 1u);
  Scene::all<OptionUI>(true).front()->call("OnClick91PSLogOut", {});
  Driver::wait(0.2f);
  ASSERT_NE(Scene::name(), "2dtest");
  RunningGame::reachHome();
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  EXPECT_EQ(game.player().DT_ID, "another account");
  EXPECT_NE(game.player().GUID, before);
}
