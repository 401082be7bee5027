/*
 * Drives the scene through fed input, as a player would. A name goes through called(), which
 * gathers matching boxes, and reach(), which looks for a free point on a box; look() takes the
 * first box that has one, and need() repeats this while frames run, until it succeeds or throws
 * the last obstacle. The pointer actions then go through point(), which runs a frame after every
 * change so that the scene sees press, move and release separately.
 */
#include "engine/widgets/Driver.h"

#include "engine/camera/Collider.h"
#include "engine/draw/Display.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"

namespace {

constexpr double frameTime = 1.0 / 30;
constexpr int dragFrames = 8;

struct Target {
  Node* node = nullptr;
  Vec2 point;
  std::string obstacle;  // why it cannot be reached; empty when it can
};

std::string plain(const Label& label) { return text::trim(Label::withoutMarkup(label.text())); }

// Where a click on a box would reach it: in its middle, else in a part that others leave free.
Target reach(const BoxCollider& box) {
  Target target{&box.node(), {}, "it is on no camera's layer"};
  const Camera* camera = Camera::drawing(box.node().layer);
  if (!camera) return target;
  const bool isWidget = camera->node().get<UiCamera>() != nullptr;
  // Shares of the box's size from its middle: on a box 100 wide the side points lie 40 to the left
  // and right, still inside the edges.
  for (const Vec2 share : {Vec2{0, 0}, {-0.4f, 0}, {0.4f, 0}, {0, -0.4f}, {0, 0.4f}}) {
    const Vec3 place = box.center + Vec3(box.size.x * share.x, box.size.y * share.y);
    target.point = camera->toScreen(box.node().toWorld(place)).xy();
    if (!camera->pixels().contains(target.point)) {
      target.obstacle = "it is outside the screen";
      continue;
    }
    const Node* hit = UiCamera::at(target.point);
    // A widget must be hit itself. For a thing in the scene the right answer is no widget at all,
    // since any widget at that point would take the click.
    if (hit == (isWidget ? target.node : nullptr)) {
      target.obstacle.clear();
      return target;
    }
    target.obstacle = hit ? "it is covered by " + hit->path() : "it is cut off or takes no touches";
  }
  return target;
}

// What is pressed when a player presses a node: its own box, or that of the button around it.
const BoxCollider* boxOf(const Node& node) {
  // The nearest running box at or above the node wins, so a label leads to its button; a box below
  // is tried last.
  for (const Node* at = &node; at; at = at->parent()) {
    const BoxCollider* box = at->get<BoxCollider>();
    if (box && box->running()) return box;
  }
  return node.firstBelow<BoxCollider>();
}

std::vector<const BoxCollider*> called(const std::string& what) {
  std::vector<const BoxCollider*> found;
  const auto add = [&](const Node* node) {
    const BoxCollider* box = node ? boxOf(*node) : nullptr;
    if (box && std::ranges::count(found, box) == 0) found.push_back(box);
  };
  add(Scene::find(what));
  for (const Label* label : Scene::all<Label>()) {
    if (plain(*label) == what) add(&label->node());
  }
  for (const BoxCollider* box : Scene::all<BoxCollider>()) {
    if (box->node().name == what) add(&box->node());
  }
  return found;
}

// When no box can be reached, the result carries the obstacle of the last one tried.
Target look(const std::string& what) {
  Target target{nullptr, {}, "there is no such thing in the scene"};
  for (const BoxCollider* box : called(what)) {
    target = reach(*box);
    if (target.obstacle.empty()) break;
  }
  return target;
}

Target need(const std::string& what, double longest = 10, bool mustCount = true) {
  Target target;
  // Writes to target outside, so after a timeout the message below can give the reason from the
  // last attempt.
  const auto reached = [&] {
    target = look(what);
    if (target.obstacle.empty() && mustCount && !UiCamera::isMeant(target.point))
      target.obstacle = "it has only just come up under the pointer";
    return target.obstacle.empty();
  };
  if (FrameLoop::runUntil(reached, longest)) return target;
  throw std::runtime_error(fmt::format("\"{}\" cannot be clicked: {}. What can be clicked:\n{}",
                                       what, target.obstacle, Driver::screen()));
}

void point(Vec2 at, bool down) {
  Input::feedPointer(at, down);
  FrameLoop::frame(frameTime);
}

}  // namespace

void Driver::click(const std::string& what) { click(need(what).point); }

void Driver::click(Vec2 screen) {
  point(screen, true);
  point(screen, false);
}

void Driver::hold(const std::string& what, float seconds) { hold(need(what).point, seconds); }

void Driver::hold(Vec2 screen, float seconds) {
  point(screen, true);
  point(screen + Vec2{1, 0}, true);  // no hand is quite still
  // The move above has already used one frame of the time: for 1 s, 1/30 s has passed and 29/30 s
  // are left.
  wait(seconds - float(frameTime));
  point(screen, false);
}

void Driver::drag(const std::string& what, const std::string& onto) {
  // Both places are found before the press, because need() lets frames run while it waits.
  const Vec2 from = need(what).point;
  drag(from, need(onto).point);
}

void Driver::drag(Vec2 from, Vec2 to) {
  point(from, true);
  // Ends on the goal with the pointer still down: a drag of 80 pixels moves 10 a frame, and the
  // release follows in a frame of its own.
  for (int i = 1; i <= dragFrames; ++i)
    point(from + (to - from) * (static_cast<float>(i) / dragFrames), true);
  point(to, false);
}

void Driver::type(const std::string& letters) {
  Input::feedText(letters);
  FrameLoop::frame(frameTime);
}

void Driver::wait(float seconds) { FrameLoop::run(seconds); }

void Driver::waitFor(const std::string& what, float longest) { need(what, longest); }

bool Driver::sees(const std::string& what) { return find(what) != nullptr; }

Node* Driver::find(const std::string& what) {
  const Target target = look(what);
  return target.obstacle.empty() ? target.node : nullptr;
}

Vec2 Driver::placeOf(const std::string& what) { return need(what, 10, false).point; }

std::vector<Driver::Choice> Driver::choices() {
  std::vector<Choice> all;
  for (const BoxCollider* box : Scene::all<BoxCollider>()) {
    if (!box->running()) continue;
    const Target target = reach(*box);
    if (!target.obstacle.empty()) continue;
    std::vector<std::string> texts;
    for (const Label* label : box->node().allBelow<Label>()) {
      // A label counts for the box that a press on it would reach, so a panel does not list the
      // texts of the buttons inside it.
      if (boxOf(label->node()) == box && !plain(*label).empty()) texts.push_back(plain(*label));
    }
    all.push_back({text::join(texts, ", "), box->node().path(), target.point});
  }
  return all;
}

std::string Driver::screen() {
  std::string lines;
  std::map<std::string, int> equal;  // such as pieces of wall
  for (const Choice& choice : choices()) {
    const std::string line = fmt::format("  {} ({})\n", choice.texts, choice.path);
    if (++equal[line] == 1) lines += line;
  }
  return lines;
}

void Driver::savePicture(const std::string& file) { Display::savePicture(file); }
