/*
 * Tests how assets are found, shared, unloaded and packed. The fixture writes JSON, pictures and
 * texts into an application folder, and the tests load them through Resources, through a Bundle
 * read from a folder or an archive, or through a BundleDownload served by a local peer. Toggles
 * refers to a picture and to another data asset, so loading one file pulls in others. The last
 * tests damage or forge archives and expect refusals.
 */
#include "engine/draw/Texture.h"
#include "engine/object/Node.h"
#include "engine/sound/SoundSource.h"
#include "engine/store/AssetFiles.h"
#include "engine/store/Bundle.h"
#include "engine/store/BundleDownload.h"
#include "engine/store/Codecs.h"
#include "engine/store/DataAsset.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

namespace wares {

struct Toggles : DataAsset {
  // The defaults differ from what the test files hold, so a value tells whether it was read or
  // left alone.
  bool shared = true;
  int limit = 5;
  std::vector<std::string> names{"a"};
  Ref<Texture> picture;
  // Typed as the base, so the file it names must say with "is" which type to make.
  Ref<DataAsset> next;
  DESCRIBED(Toggles)
};
// Exists to be asked for in vain: loading a Toggles file as this type must give null.
struct Other : DataAsset {
  DESCRIBED(Other)
};

}  // namespace wares

DESCRIBE(wares::Toggles, DataAsset) { FIELDS(shared, limit, names, picture, next); }
DESCRIBE(wares::Other, DataAsset) {}

using wares::Other;
using wares::Toggles;

namespace {

class Assets : public testing::Test {
 protected:
  void SetUp() override {
    Files::application(Files::data() + "/assets");
    picture_ = Texture::create("Home", 2, 1)->png();
  }
  void write(const std::string& name, std::string_view bytes) {
    // A failed assertion leaves only this helper, and the test itself goes on with a failure
    // recorded.
    ASSERT_TRUE(Files::write(Files::application() + "/" + name, bytes));
  }
  std::string picture_;
};

}  // namespace

TEST_F(Assets, DataHasOneRunningCopyForEachName) {
  // Nothing is written yet. The same name loads further down, so a miss must not be remembered.
  EXPECT_EQ(Resources::load<Toggles>("Datas/Toggles"), nullptr);
  write("data/Datas/Toggles.json", R"({
    "limit": 7,
    "picture": "Maps/Home",
    "next": "Last",
    "shraed": false
  })");
  // Points back to the first file, which closes a circle, and gives limit a value of the wrong
  // kind. That one field is reported and the rest is still read.
  write("data/Last.json", R"({"is": "wares.Toggles", "limit": "many", "next": "Datas/Toggles"})");
  write("pictures/Maps/Home.png", picture_);

  const Logged log;
  const Ref<Toggles> toggles = Resources::load<Toggles>("Datas/Toggles");
  ASSERT_TRUE(toggles);
  EXPECT_EQ(toggles->name, "Toggles");
  EXPECT_TRUE(toggles->shared);
  EXPECT_EQ(toggles->limit, 7);
  EXPECT_EQ(toggles->names, std::vector<std::string>{"a"});
  EXPECT_EQ(toggles->picture->width, 2);
  // Another spelling in upper and lower case leads to the same object.
  EXPECT_EQ(toggles->picture, Resources::load<Texture>("maps/home"));
  EXPECT_EQ(static_cast<Toggles*>(toggles->next.get())->next, toggles);
  EXPECT_EQ(log.count("Toggles.json:5: wares.Toggles has no field \"shraed\""), 1);
  EXPECT_EQ(log.count("Last.json:1: the value does not fit wares.Toggles.limit"), 1);
  EXPECT_EQ(log.lines.size(), 2u);

  // The change lives in the one running copy, so the next load sees 9. Only after unload() is the
  // file read again, which brings back 7.
  toggles->limit = 9;
  EXPECT_EQ(Resources::load<Toggles>("Datas/Toggles")->limit, 9);
  EXPECT_EQ(Resources::load<Other>("Datas/Toggles"), nullptr);
  EXPECT_EQ(Resources::load<Texture>("Datas/Toggles"), nullptr);
  // Assets that a Ref still holds are not unused.
  Asset::unloadUnused();
  EXPECT_TRUE(toggles);
  toggles->unload();
  EXPECT_EQ(Resources::load<Toggles>("Datas/Toggles")->limit, 7);
}

TEST_F(Assets, ABundleIsTheSameAsFolderAndAsArchive) {
  const std::string folder = Bundle::file(Files::packaged(), "Heroes/Wings");
  // The bundle's name is put in lower case and gets its suffix here, so callers may spell it as
  // they like.
  EXPECT_EQ(folder, Files::packaged() + "/heroes/wings.corvu3d");
  EXPECT_FALSE(Bundle::exists(folder));
  EXPECT_FALSE(Bundle::load(folder));
  Files::write(folder + "/assets/Lua/Main.lua.txt", "return 1");
  Files::write(folder + "/data/HeroSkins.json", R"({"is": "wares.Toggles", "picture": "Skin"})");
  Files::write(folder + "/pictures/Skin.png", picture_);
  Files::write(folder + "/templates/Horn.json", R"({"is": "SoundSource", "loop": true})");
  const std::string archive = Bundle::pack(folder);

  // The same checks run on the folder and on the archive packed from it.
  for (const Ref<Bundle>& bundle : {Bundle::load(folder), Bundle::fromBytes("wings", archive)}) {
    ASSERT_TRUE(bundle);
    EXPECT_EQ(bundle->names(),
              (std::vector<std::string>{"assets/lua/main.lua.txt", "data/heroskins.json",
                                        "pictures/skin.png", "templates/horn.json"}));
    EXPECT_EQ(bundle->load<TextAsset>("assets/lua/main.lua.txt")->text(), "return 1");
    const Ref<Toggles> skins = bundle->load<Toggles>("HeroSkins");
    const Ref<Texture> skin = bundle->load<Texture>("Skin");
    // The picture named in the data is looked up in the bundle itself and is the very object that
    // a direct load gives.
    EXPECT_EQ(skins->picture, skin);
    const Ref<SoundSource> horn = bundle->load<SoundSource>("Horn");
    Asset::unloadUnused();
    ASSERT_TRUE(horn);
    EXPECT_TRUE(horn->loop);
    // A template is a node. Asking for a component gives the one on that node, and asking for Node
    // gives the node that carries it.
    EXPECT_EQ(&horn->node(), bundle->load<Node>("horn"));
    EXPECT_EQ(bundle->loadAll().size(), 4u);
    EXPECT_EQ(bundle->load<Texture>("HeroSkins"), nullptr);

    const Logged log;
    // A path that climbs out of the bundle gives null and one line in the log.
    EXPECT_EQ(bundle->load<TextAsset>("../../secret"), nullptr);
    EXPECT_EQ(log.lines.size(), 1u);

    const Ref<Bundle> again = Bundle::fromBytes("wings", archive);
    const Ref<Texture> kept = again->load<Texture>("Skin");
    // unload() ends the bundle but leaves assets already loaded from it, whereas
    // unloadWithAssets() below ends these too and turns their references empty.
    again->unload();
    EXPECT_FALSE(again);
    EXPECT_EQ(kept->width, 2);
    bundle->unloadWithAssets();
    EXPECT_FALSE(bundle || skins || skin || horn);
  }
}

TEST_F(Assets, ALateBundleCallsBackOnce) {
  const std::string file = Bundle::file(Files::packaged(), "late");
  Files::write(file + "/data/a.txt", "a");
  std::vector<bool> calls;
  // Records whether a bundle came, so that the order of the answers and their number can be
  // compared.
  const Delegate<void(Ref<Bundle>)> loaded(
      Owner::always(), [&](const Ref<Bundle>& bundle) { calls.push_back(bool(bundle)); });
  Bundle::loadLater(file, loaded);
  Bundle::loadLater(Bundle::file(Files::packaged(), "missing"), loaded);
  // The callback must not run inside loadLater() but during later frames, so callers can finish
  // their own setup first. A missing file is answered too, with an empty reference.
  EXPECT_TRUE(calls.empty());
  FrameLoop::run(0.2);
  EXPECT_EQ(calls, (std::vector<bool>{true, false}));
}

TEST_F(Assets, EachVersionOfABundleIsDownloadedOnce) {
  write("v1.corvu3d/data/a.txt", "first");
  write("v2.corvu3d/data/a.txt", "second");
  const std::string first = Bundle::pack(Files::application() + "/v1.corvu3d");
  const std::string second = Bundle::pack(Files::application() + "/v2.corvu3d");
  std::atomic<int> requests = 0;
  const std::string* served = &first;
  Peer server([&](Peer::Link& link) {
    ++requests;
    readRequest(link);
    served ? reply(link, "200 OK", *served) : reply(link, "404 Not Found", "none");
  });
  // Announces the checksum of the expected archive, whatever the server sends, and waits for the
  // result. Exactly one of error and bundle must be set.
  const auto fetch = [&](int version, const std::string& expected) {
    const auto download =
        BundleDownload::start(server.address("/data"), version, codec::crc32(expected));
    EXPECT_TRUE(FrameLoop::runUntil([&] { return download->done(); }, 10));
    EXPECT_EQ(download->error().empty(), bool(download->bundle()));
    return download->bundle() ? download->bundle()->load<TextAsset>("a")->text() : "none";
  };
  EXPECT_EQ(fetch(1, first), "first");
  EXPECT_EQ(fetch(1, first), "first");
  // The second fetch of version 1 is answered from the stored copy without a request.
  EXPECT_EQ(requests, 1);
  EXPECT_EQ(fetch(2, second), "none");  // what comes is not what was announced
  served = nullptr;
  EXPECT_EQ(fetch(2, second), "none");
  // Two failed attempts at version 2 cost two requests but leave version 1 stored, so this fetch
  // adds none and the count is 1 + 2 = 3.
  EXPECT_EQ(fetch(1, first), "first");
  EXPECT_EQ(requests, 3);
  served = &second;
  EXPECT_EQ(fetch(2, second), "second");
  // Once version 2 has arrived it takes the place of version 1.
  EXPECT_EQ(Files::list(Files::data() + "/bundles").size(), 1u);
}

TEST_F(Assets, ABrokenArchiveIsRefused) {
  const Provoked errors({"it is damaged", "no bundle of this version", "list of files is cut off"});
  write("a.corvu3d/data/a.txt", "some text");
  const std::string archive = Bundle::pack(Files::application() + "/a.corvu3d");
  ASSERT_TRUE(Bundle::fromBytes("a", archive));
  // Tries a change in every single byte, header and checksum included, and every shorter length
  // down to nothing.
  for (std::size_t i = 0; i < archive.size(); ++i) {
    std::string broken = archive;
    broken[i] ^= 0x11;
    EXPECT_FALSE(Bundle::fromBytes("a", broken)) << i;
    EXPECT_FALSE(Bundle::fromBytes("a", archive.substr(0, i))) << i;
  }
}

// The checksum of a hostile archive is right.
TEST_F(Assets, AnArchiveCannotNameOrHoldWhatItLikes) {
  // Builds an archive by hand: a header line with the checksum of the body, then the list, an
  // empty line that ends the list, and the contents.
  const auto archive = [](const std::string& list, const std::string& contents) {
    const std::string body = list + "\n" + contents;
    return fmt::format("corvu3d 1 {:08x}\n", codec::crc32(body)) + body;
  };
  const std::string packed = codec::compress("text");
  // One line of the list: packed size, unpacked size and name. "text" has 4 letters, so 4 is the
  // true size and any other is a lie.
  const auto entry = [&](std::string_view name, int size = 4) {
    return fmt::format("{} {} {}\n", packed.size(), size, name);
  };
  const Logged log;
  // The first entry climbs out of its folder and the third equals the second in lower case, so
  // both are dropped with a line in the log. The fourth claims 2 bytes; it keeps its name and
  // fails only when it is loaded.
  const Ref<Bundle> bundle =
      Bundle::fromBytes("a", archive(entry("../evil.txt") + entry("data/a.txt") +
                                         entry("DATA/A.txt") + entry("data/b.txt", 2),
                                     packed + packed + packed + packed));
  ASSERT_TRUE(bundle);
  EXPECT_EQ(log.lines.size(), 2u);
  EXPECT_EQ(bundle->names(), (std::vector<std::string>{"data/a.txt", "data/b.txt"}));
  EXPECT_EQ(bundle->load<TextAsset>("a")->text(), "text");
  EXPECT_EQ(bundle->load<TextAsset>("b"), nullptr);  // larger than it says

  // Sizes that are too large, negative, missing or no number each spoil the whole archive. The
  // last list lacks its line end, so no empty line separates it from the contents.
  for (const char* list : {"99999999999999 4 a\n", "-1 4 a\n", "4 a\n", "x 4 a\n", "4 4 a"}) {
    EXPECT_FALSE(Bundle::fromBytes("a", archive(list, packed))) << list;
  }
}
