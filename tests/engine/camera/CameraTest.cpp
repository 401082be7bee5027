/*
 * Checks that the main camera maps between screen and world in both directions, that a shake moves
 * the picture alone, and that rays pick boxes by distance and layer. The fixture sets up one
 * tilted camera that the tests share as a starting point. Rays come from screen points, so the
 * picking test relies on the mapping that the first test checks.
 */
#include "engine/camera/Camera.h"

#include <gtest/gtest.h>

#include "engine/camera/CameraShake.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/time/FrameLoop.h"

namespace {

void expectNear(Vec3 a, Vec3 b, float tolerance) {
  EXPECT_LE(Vec3::distance(a, b), tolerance)
      << fmt::format("({}, {}, {}) and ({}, {}, {})", a.x, a.y, a.z, b.x, b.y, b.z);
}

// The camera of the home base over a screen of 1280 x 720.
class MainCamera : public testing::Test {
 protected:
  void SetUp() override {
    Display::resize(1280, 720);
    Node* node = Node::create("Camera");
    node->tag = "MainCamera";
    node->position({20, 30, -20});
    node->angles({45, 315, 0});
    camera = node->add<Camera>();
    camera->size = 8;
  }
  static BoxCollider* box(Vec3 place, int layer) {
    Node* node = Node::create("Box");
    node->position(place);
    node->layer = layer;
    return node->add<BoxCollider>();
  }
  Camera* camera = nullptr;
};

TEST_F(MainCamera, ScreenAndWorldAgree) {
  EXPECT_EQ(Camera::main(), camera);
  // The middle of the screen looks at the middle of the map, up on the screen is into the map.
  const Ray middle = camera->ray({640, 360});
  float along = 0;
  ASSERT_TRUE(Plane().hit(middle, along));
  // The camera looks along (-0.5, -0.7071, 0.5). From a height of 30 the ray needs 30 / 0.7071 =
  // 42.43 to reach the ground, so x is 20 - 21.2132 and z is -20 + 21.2132.
  expectNear(middle.origin + middle.direction * along, {-1.2132f, 0, 1.2132f}, 0.001f);
  EXPECT_GT(camera->toScreen({-5, 0, 5}).y, 360);
  EXPECT_GT(camera->toScreen({5, 0, 5}).x, 640);

  // The third number is the depth in front of the camera; going to the world and back must keep it
  // along with the pixel.
  for (const Vec3 screen : {Vec3(0, 0, 1), Vec3(1280, 720, 40), Vec3(333, 71, 90)})
    expectNear(camera->toScreen(camera->toWorld(screen)), screen, 0.01f);
  // Half the screen's height is the camera's size.
  EXPECT_NEAR(Vec3::distance(camera->toWorld({0, 0, 0}), camera->toWorld({0, 360, 0})), 8, 1e-4);
}

TEST_F(MainCamera, ShakesItsPictureAndComesToRest) {
  auto* shake = Node::create("Shake", &camera->node())->add<CameraShake>();
  const Vec3 place = camera->node().position(), before = camera->toScreen({});
  // Taken before the shake as the reference: a press must give the same ray while the picture
  // moves, or clicks would miss what they point at.
  const Vec3 pressed = camera->ray({333, 71}).origin;
  shake->run(shake->shake(4));
  EXPECT_TRUE(shake->shaking());
  EXPECT_NE(camera->toScreen({}), before);
  expectNear(camera->ray({333, 71}).origin, pressed, 0.001f);
  EXPECT_EQ(camera->node().position(), place);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return !shake->shaking(); }, 1));
  EXPECT_EQ(camera->toScreen({}), before);

  shake->run(shake->shake());
  // The shake sits on a child of the camera's node, so switching that node off ends it too. The
  // picture must return to its place at once instead of keeping the last offset.
  camera->node().active(false);
  EXPECT_FALSE(shake->shaking());
  EXPECT_EQ(camera->toScreen({}), before);
}

TEST_F(MainCamera, RaysFindTheNearestBoxOnTheirLayers) {
  BoxCollider* ground = box({0, -0.5f, 0}, Layers::Ground);
  // One unit thick and centered at -0.5, so the top is at height 0, where the ray is expected to
  // land.
  ground->size = {200, 1, 200};
  BoxCollider* house = box({3, 0, 4}, Layers::Obstacles);
  // The node's scale applies to the center as well: 1 * 2 puts the middle of the house at (3, 2,
  // 4), the point the ray is aimed at.
  house->center = {0, 1, 0};
  house->node().localScale({2, 2, 2});
  const unsigned both = Layers::mask({"Ground", "Obstacles"});
  const Ray ray = camera->ray(camera->toScreen({3, 2, 4}).xy());

  RayHit hit;
  ASSERT_TRUE(castRay(ray, 1000, both, hit));
  EXPECT_EQ(hit.collider, house);
  EXPECT_TRUE(castRay(ray, 1000, Layers::mask(Layers::Ground), hit));
  EXPECT_EQ(hit.node(), &ground->node());
  EXPECT_NEAR(hit.point.y, 0, 1e-3);
  house->enabled(false);
  EXPECT_TRUE(castRay(ray, 1000, both, hit));
  EXPECT_EQ(hit.collider, ground);
  // The ground lies more than 40 away along this ray, so a reach of 10 finds nothing.
  EXPECT_FALSE(castRay(ray, 10, both, hit));
  EXPECT_FALSE(castRay(ray, 1000, Layers::mask(Layers::UI), hit));

  const std::size_t boxes = BoxCollider::allRunning().size();
  for (int i = 0; i < 3; ++i) {
    box({}, Layers::Ground)->node().destroy();
    // The count is compared after a frame has passed since each box was destroyed.
    FrameLoop::frame(0.03);
  }
  EXPECT_EQ(BoxCollider::allRunning().size(), boxes) << "each click looks through all of them";
}

}  // namespace
