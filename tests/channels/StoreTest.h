// What surrounds a store: a player, a service of ours that answers `reply`, and native code that
// notes what it is asked for.
#pragma once

#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "tests/engine/web/Peer.h"
#include "ui/dialogs/PopupTips.h"

// The ground for store tests: it creates the player, the session and the tips, then records both
// directions a store can talk in. Native calls gather in `calls` and request bodies in `posted`. A
// test sets `reply` before it triggers a request.
struct StoreTest : testing::Test {
  StoreTest() {
    Files::application("assets");
    Node::create("Players")->add<PlayerManager>();
    global = Node::create("Global")->add<SnsGlobal>();
    AssetsHelper::Instance()->SvConfig()->useAgentAccount = true;  // no scene of a login follows
    Node* const tips = Node::create("Tips");
    tips->add<Label>();
    global->popupTips = tips->add<PopupTips>();
  }
  // A call is noted as "name(first)(second) ". Only the pointers to the names are kept, so pass
  // string literals.
  void note(const std::string& target, std::initializer_list<const char*> functions) {
    for (const char* name : functions) {
      NativeBridge::add(target, name, [this, name](const std::vector<Value>& arguments) {
        calls += name;
        for (const Value& argument : arguments) calls += "(" + argument.text() + ")";
        calls += " ";
        return Value();
      });
    }
  }
  std::string called() { return std::exchange(calls, ""); }
  PlatformConfig& settings() { return AssetsHelper::Instance()->SvConfig()->platformCf; }

  std::string calls, reply;
  SnsGlobal* global = nullptr;
  std::vector<std::string> posted;
  // Declared last, so it is destroyed before the members its handler uses. The handler writes
  // ::reply because the member hides the function.
  Peer service{[this](Peer::Link& link) {
    const std::string request = readRequest(link);
    posted.push_back(request.substr(request.find("\r\n\r\n") + 4));
    ::reply(link, "200 OK", reply);
  }};
};
