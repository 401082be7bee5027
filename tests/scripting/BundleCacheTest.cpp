// Bundles shared by their users, and pictures that are taken from them.
#include <gtest/gtest.h>

#include "engine/draw/Material.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "game/scenes/DynamicTextureHelper.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelAssetbundleManager.h"

using ZVTools::AssetbundleManager;
using ZVTools::DynamicTextureHelper;

namespace {

// Packs two small pictures into a bundle and checks how the cache shares it among users, and how a
// helper puts its pictures on a material. Loading in the background reports to a callback, which
// notes the user and the bundle; loading at once returns the bundle directly. Both count as a use,
// and the bundle is unloaded when as many have been freed.
struct Bundles : testing::Test {
  void SetUp() override {
    Files::packaged(Files::data() + "/packaged");
    Files::application(Files::data() + "/assets");
    const std::string picture = Texture::create("p", 1, 1)->png();
    for (const char* name : {"Day", "Night"}) {
      Files::write(Files::data() + "/art/pictures/" + name + ".png", picture);
    }
    Files::write(Files::application() + "/pictures/Plain.png", picture);
    // Packing comes after the pictures are written, as it takes what the folder holds then.
    Files::write(file, Bundle::pack(Files::data() + "/art"));
  }
  void load(const std::string& user) {
    cache.LoadAssetBundle("art", user,
                          {Owner::always(), [this](Ref<Bundle> bundle, const auto& args) {
                             users += args;
                             held = bundle;
                           }});
  }
  // Counts letters, not calls, so the users' names must be one letter long.
  void finish(int count) {
    EXPECT_TRUE(FrameLoop::runUntil([&] { return int(users.size()) == count; }, 5));
  }

  AssetbundleManager& cache = *AssetbundleManager::Instance();
  const std::string file = Bundle::file(Files::data() + "/packaged", "art");
  std::string users;
  // A Ref does not keep its bundle alive but turns false once that is unloaded, which the tests
  // rely on.
  Ref<Bundle> held;
};

}  // namespace

TEST_F(Bundles, StayUntilTheLastUserHasFreedThem) {
  for (const char* user : {"a", "b", "c"}) load(user);
  finish(3);
  const Ref<Bundle> bundle = held;
  ASSERT_TRUE(bundle);
  EXPECT_EQ(cache.LoadAssetBundleImmediate("art"), bundle);
  // Three users and the immediate load make four uses, so the bundle must last until the fourth is
  // freed. One more free below does no harm, and the next load starts afresh.
  for (int free = 1; free <= 4; ++free) {
    EXPECT_TRUE(bundle) << free;
    cache.FreeAssetBundle("art");
  }
  EXPECT_FALSE(bundle);
  cache.FreeAssetBundle("art");
  EXPECT_TRUE(cache.LoadAssetBundleImmediate("art"));
}

TEST_F(Bundles, KeepWhatWasLoadedWhileTheyWereOnTheirWay) {
  const Ref<Bundle> first = cache.LoadAssetBundleImmediate("art");
  const Ref<Bundle> late = Bundle::load(file);
  // Stands for a background load that ends after an immediate one. The cache keeps the first copy
  // and unloads the late one, so Refs already given out stay good.
  cache.OnAssetbundleLoaded("art", late);
  EXPECT_TRUE(first);
  EXPECT_FALSE(late);
  load("a");
  finish(1);
  EXPECT_EQ(held, first);
  // The immediate load and user a make two uses; one remains.
  cache.FreeAssetBundle("art");
  EXPECT_TRUE(first);
}

// The callback comes for a missing bundle too, with the user's name and no bundle, so nobody waits
// in vain.
TEST_F(Bundles, MissingOnesAnswerNone) {
  cache.LoadAssetBundle("nothing", "x",
                        {Owner::always(), [this](Ref<Bundle> bundle, const auto& args) {
                           users += bundle ? "?" : args;
                         }});
  finish(1);
  EXPECT_EQ(users, "x");
  EXPECT_FALSE(cache.LoadAssetBundleImmediate("nothing"));
  EXPECT_FALSE(cache.LoadAssetBundleImmediate(""));
}

TEST_F(Bundles, GiveTheirPicturesToASharedMaterial) {
  auto* ground = Node::create("ground")->add<DynamicTextureHelper>();
  ground->sharedMat = Material::create("Plain");
  // "art|Day" is a picture in a bundle, while a name without the bar is a file of the application.
  // HasTexture is true just for the first sort, and if the bundle exists; index 4 is past the end.
  ground->textures = {"art|Day", "art|Night", "Plain", "gone|Day"};
  const auto shows = [&](int index, const std::string& name) {
    ground->SwitchTexture(index);
    return FrameLoop::runUntil(
        [&] {
          const Ref<Texture>& texture = ground->sharedMat->texture;
          return name.empty() ? !texture : texture && texture->name == name;
        },
        5);
  };
  EXPECT_TRUE(ground->HasTexture(0));
  EXPECT_FALSE(ground->HasTexture(2) || ground->HasTexture(3) || ground->HasTexture(4));
  EXPECT_TRUE(shows(0, "Day"));
  const Ref<Texture> day = ground->sharedMat->texture;
  EXPECT_TRUE(shows(1, "Night"));
  // Switching to another picture lets go of the one before, and it can still be loaded again.
  EXPECT_FALSE(day);
  EXPECT_TRUE(shows(0, "Day"));
  EXPECT_TRUE(shows(2, "Plain"));
  // What arrives late is not shown any more.
  ground->OnAssetbundleLoaded("art", Bundle::load(file));
  EXPECT_TRUE(shows(2, "Plain"));
  // With its bundle missing the material is left bare instead of keeping the last picture.
  EXPECT_TRUE(shows(3, ""));
}
