// Pictures from an address are kept on this device. One that is broken there is fetched again.
#include <gtest/gtest.h>

#include <atomic>

#include "engine/draw/Texture.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "scripting/AppConst.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"
#include "ui/texts_and_pictures/LoadResourceUI.h"

// Spoils the stored copy of a picture in five ways and checks that each time the server is asked
// once and the good file is stored again. The show helper empties the memory, requests the picture
// and runs frames until it arrives or two seconds are over; it returns the width, or 0 for
// nothing.
TEST(RemotePictures, ThatAreBrokenOnTheDeviceAreFetchedAgain) {
  const std::string good = Texture::create("dusk", 30, 20)->png();
  // The four bytes are the width 30 in the PNG header, here replaced by a huge one. The length is
  // given because the text would otherwise end at its first zero.
  const std::string wide = text::replace(good, std::string("\0\0\0\x1e", 4), "\x7f\xff\xff\xff");
  std::atomic<int> asked = 0;
  const Peer server([&](Peer::Link& link) {
    const bool isPicture = readRequest(link).starts_with("GET /dusk");
    ++asked;
    reply(link, "200 OK", isPicture ? good : "no picture");
  });
  const std::string file = SkrelFramework::AppConst::AppPersistentDataPath() + "dusk.png";
  Ref<Texture> shown;
  const auto show = [&](const std::string& path) {
    // Without this the picture could come from memory, and the file would not be tested.
    shown = nullptr;
    LoadResourceUI::instance()->UnloadTex("dusk");
    LoadResourceUI::instance()->GetRemoteTex(
        server.address(path), "dusk",
        {Owner::always(), [&](const Ref<Texture>& picture) { shown = picture; }});
    FrameLoop::runUntil([&] { return bool(shown); }, 2);
    return shown ? shown->width : 0;
  };

  const Logged told;
  for (const std::string& kept : {std::string(), good.substr(0, good.size() / 2), wide,
                                  std::string("no picture"), std::string(100'000, 'x')}) {
    Files::write(file, kept);
    asked = 0;
    EXPECT_EQ(show("/dusk.png"), 30);
    EXPECT_EQ(asked, 1);
    EXPECT_EQ(Files::read(file), good);
  }
  EXPECT_EQ(show("/dusk.png"), 30);
  EXPECT_EQ(asked, 1) << "what is kept is taken from the device";

  Files::remove(file);
  EXPECT_EQ(show("/other.png"), 0);
  EXPECT_FALSE(Files::exists(file)) << "what is no picture is not kept";
}
