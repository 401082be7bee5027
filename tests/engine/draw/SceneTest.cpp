// What stands in the scene: sprites, meshes and lines with their materials.
#include <gtest/gtest.h>

#include "engine/camera/Camera.h"
#include "engine/draw/Line.h"
#include "engine/draw/PictureTarget.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace {

// A view of 8 x 4 world units in a picture of 80 x 40 pixels.
class SceneTest : public testing::Test {
 protected:
  void SetUp() override {
    target = PictureTarget::create("view", 80, 40);
    camera = Node::create("Camera")->add<Camera>();
    // Half the height of the view, so a unit is 10 pixels: x lands at pixel 40 + 10x and y at row
    // 20 - 10y.
    camera->size = 2;
    camera->background = Color::black();
    camera->target = target;
    // A sprite of these 100 pixels is one unit wide at scale 1, red on the left and blue on the
    // right.
    const Ref<Texture> halves = Texture::create("halves", 100, 100);
    for (int i = 0; i < 100 * 100; ++i) {
      halves->pixels[4 * i + (i % 100 < 50 ? 0 : 2)] = 255;
      halves->pixels[4 * i + 3] = 255;
    }
    atlas = Atlas::named("test");
    atlas->add("halves", halves);
  }
  Sprite2D& sprite(Vec3 place) {
    Node* node = Node::create("Sprite");
    node->position(place);
    auto* made = node->add<Sprite2D>();
    made->collection = atlas;
    made->picture = "halves";
    return *made;
  }
  std::string at(int x, int y) const {
    // The 80 is the width given to the target in SetUp() and must change with it.
    const std::uint8_t* p = target->picture->pixels.data() + 4 * (y * 80 + x);
    return fmt::format("{:02X}{:02X}{:02X}", p[0], p[1], p[2]);
  }
  Ref<PictureTarget> target;
  Camera* camera = nullptr;
  Ref<Atlas> atlas;
};

TEST_F(SceneTest, SpritesStandAtTheirNodesAndMirror) {
  sprite({-3, 0, 5});
  sprite({-1, 0, 5}).mirrored(true);
  Sprite2D& scaled = sprite({2, 0, 5});
  scaled.node().localScale({2, 2, 1});
  EXPECT_EQ(scaled.bounds().size(), (Vec3{2, 2, 0}));
  sprite({2, 0, 4}).picture = "";
  // The target is read after this call, which paints the sprites as they stand now.
  camera->drawOnce();
  EXPECT_EQ(at(7, 20), "FF0000");
  EXPECT_EQ(at(13, 20), "0000FF");
  EXPECT_EQ(at(27, 20), "0000FF");
  EXPECT_EQ(at(33, 20), "FF0000");
  EXPECT_EQ(at(52, 12), "FF0000");
  // The scaled sprite covers rows 10 to 30, so row 12 is inside it and row 31 just below.
  EXPECT_EQ(at(52, 31), "000000");
}

TEST_F(SceneTest, MaterialsAreSharedUntilOneIsAskedForItsOwn) {
  const Ref<Material> shared = Material::create("plain");
  Sprite2D &left = sprite({-2, 0, 5}), &right = sprite({2, 0, 5});
  left.sharedMaterial(shared);
  right.sharedMaterial(shared);
  shared->color = {0.5f, 1, 1, 1};
  // From here on the right sprite has a material of its own, and asking again gives the same one.
  // Changing it must leave the left sprite as it was.
  const Ref<Material> own = right.material();
  EXPECT_EQ(right.material(), own);
  own->color = Color::white();
  own->number("_FadeLevel", 1);
  camera->drawOnce();
  // Half of 255, rounded up, is 128, which is 80. The right sprite is white but faded to grey,
  // where red weighs 0.299 and gives 4C.
  EXPECT_EQ(at(17, 20), "800000");
  EXPECT_EQ(at(57, 20), "4C4C4C");

  shared->texture = Texture::create("coat", 4, 4);
  // The material's texture goes before the sprite's picture. Once it is unloaded, the black
  // background must show and not the red half.
  shared->texture->unload();
  camera->drawOnce();
  EXPECT_EQ(at(17, 20), "000000");

  right.node().destroyNow();
  // The material made for the sprite ends with it, even though a reference is still held here. The
  // shared one lives on.
  EXPECT_FALSE(own);
  EXPECT_TRUE(shared);
}

TEST_F(SceneTest, DrawsMeshesAndLines) {
  const Logged expected;
  Node* square = Node::create("Square");
  square->position({-2, 0, 5});
  const Ref<Mesh> mesh = Mesh::create("square");
  mesh->vertices = {{-1, -1, 0}, {-1, 1, 0}, {1, 1, 0}, {1, -1, 0}};
  mesh->textureCoordinates = {{0, 0}, {0, 1}, {1, 1}, {1, 0}};
  mesh->triangles = {0, 1, 2, 2, 3, 0};
  square->add<MeshHolder>()->mesh = mesh;
  // The first material is null; the square must still appear with the second one.
  square->add<Renderer>()->materials = {nullptr,
                                        Material::create("plain", atlas->frame("halves")->texture)};
  auto* line = Node::create("Line")->add<Line>();
  line->color = {0, 1, 0, 1};
  line->startWidth = 0.4f;
  line->count(3);
  line->point(0, {1, -1, 0});
  line->point(1, {2, 0, 0});
  line->point(2, {3, -1, 0});
  // The line has three points, 0 to 2, so this one has no place and must not bend the line.
  line->point(3, {9, 9, 9});
  camera->drawOnce();
  EXPECT_EQ(at(12, 12), "FF0000");
  EXPECT_EQ(at(28, 28), "0000FF");
  // The line climbs from pixel (50, 30) to (60, 20) and falls to (70, 30), so (55, 25) is the
  // middle of its first part. It is 4 pixels wide, which leaves (60, 26) under the peak empty.
  EXPECT_EQ(at(55, 25), "00FF00");
  EXPECT_EQ(at(60, 26), "000000");

  mesh->triangles = {0, 1, 7};  // there is no such corner: the rest is drawn all the same
  camera->drawOnce();
  EXPECT_EQ(at(12, 12), "000000");
  EXPECT_EQ(at(55, 25), "00FF00");
  mesh->unload();
  camera->drawOnce();
  // The holder still refers to the unloaded mesh, and that must not keep the line from being
  // drawn.
  EXPECT_EQ(at(55, 25), "00FF00");
}

}  // namespace
