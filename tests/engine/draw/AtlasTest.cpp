/*
 * Checks how pictures in folders become atlases and what is shown for names without a picture. The
 * fixture writes real and broken files, from which the first test reads an atlas by name; the
 * second fills its atlases by hand and links one to another.
 */
#include "engine/draw/Atlas.h"

#include <gtest/gtest.h>

#include "engine/store/Files.h"
#include "tests/engine/store/Logged.h"

namespace {

class AtlasTest : public testing::Test {
 protected:
  void SetUp() override {
    Files::application(Files::data());
    const std::string pictures = Files::data() + "/pictures/";
    const Ref<Texture> texture = Texture::create("drawn", 30, 20);
    Files::write(pictures + "Common/BtnRed@6.png", texture->png());
    Files::write(pictures + "Logo.png", texture->png());
    // The folder differs from Common only in case, yet both must feed one atlas. The unreadable
    // file costs one log line and leaves the other pictures usable.
    Files::write(pictures + "common/Broken.png", "no picture");
  }
};

TEST_F(AtlasTest, ShowsPicturesThatExistAndStandInsForOthers) {
  const Logged log;
  const Ref<Atlas> atlas = Atlas::named("COMMON");
  ASSERT_EQ(log.lines.size(), 1u);
  EXPECT_NE(log.lines.front().find("common/Broken.png"), std::string::npos);

  const Atlas::Frame* button = atlas->frame("BtnRed");
  EXPECT_FALSE(button->standIn);
  // The @6 in the file name sets a border of 6 on each side: 30 - 12 = 18 wide and 20 - 12 = 8
  // high.
  EXPECT_EQ(button->inner, (Rect{6, 6, 18, 8}));
  EXPECT_EQ(Atlas::holding("BtnRed"), atlas);
  EXPECT_TRUE(atlas->has("Logo"));  // it belongs to no atlas, so each shows it

  atlas->unloadTextures();
  // Only the texture goes; the frame stays valid, and asking for it by name loads the texture
  // again.
  EXPECT_FALSE(button->texture);
  EXPECT_EQ(atlas->frame("BtnRed")->texture->width, 30);

  EXPECT_FALSE(atlas->has("IconGold"));
  EXPECT_FALSE(Atlas::holding("IconGold"));
  const Atlas::Frame* gold = atlas->frame("IconGold");
  EXPECT_TRUE(gold->standIn);
  EXPECT_EQ(gold, Atlas::named("other")->frame("IconGold"));
  EXPECT_NE(gold->texture->pixels, atlas->frame("IconFood")->texture->pixels);
  EXPECT_EQ(atlas->frame(""), nullptr);
}

TEST_F(AtlasTest, ForwardsToItsReplacement) {
  const Logged expected;
  const Ref<Atlas> old = Atlas::named("old"), next = Atlas::named("new");
  next->add("Flag", Texture::create("flag", 8, 8));
  EXPECT_TRUE(old->frame("Flag")->standIn);
  old->replacement = next;
  EXPECT_EQ(old->frame("Flag"), next->frame("Flag"));
  EXPECT_TRUE(old->has("Flag"));
  next->unload();
  // The link to the replacement remains, but the flag is gone from there.
  EXPECT_TRUE(old->frame("Flag")->standIn);
}

}  // namespace
