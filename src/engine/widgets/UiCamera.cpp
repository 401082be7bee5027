/*
 * Finds the widget under each pointer and sends it the events of a press, from OnPress to OnClick
 * or OnDrop. Once a frame sendEvents() updates the hovered node and the wheel, then follow() takes
 * each pointer through begin(), drag() and release(), in that order. All state lives in events_:
 * one Press per pointer from its first frame to its last, beside the hovered, selected and last
 * clicked nodes. Handlers run in the midst of this and may switch widgets off, so nodes are held
 * by Ref and looked at again after sending. At the end Input learns whether the pointers belong to
 * widgets or to the scene.
 */
#include "engine/widgets/UiCamera.h"

#include "engine/camera/Collider.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/ClickRule.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

DESCRIBE(UiCamera, Component) {}

namespace {

constexpr float mouseThreshold = 10;   // pixels: moved farther, a press is no click
constexpr float fingerThreshold = 20;  // UI units

// What a pointer does in this frame.
struct Pointing {
  int id = UiTouch::mouse;
  Vec2 position;
  bool begins = false, ends = false, lost = false;
};

struct Hit {
  Ref<Node> node;
  Vec3 point;
  Ref<Camera> camera;
};

struct Press : UiTouch {
  Ref<Camera> camera;
  std::string unheard;     // why it is no click, and on what; none when it is
  bool onWidget = false;   // it began on one
  bool isDragged = false;  // and the widget has heard of it
  bool inVain = false;     // the widget has heard no click
};

struct Events {
  // Each press has its own place on the heap, so `acting` and references to it stay good when the
  // vector grows; they end when the press is erased.
  std::vector<std::unique_ptr<Press>> presses;
  Ref<Node> hovered, selected, clicked;
  double clickTime = 0;
  ClickRule rule;
  Event<> clicks;
  Event<const std::string&> unheard;
  Press* acting = nullptr;
  Ref<Camera> camera;
  Vec3 hit;
};
Static<Events> events_;

// Places in front

// The depth of the picture that the collider stands for: on its node, else right below.
int depthOf(const Node& node) {
  std::optional<int> lowest;
  const auto count = [&](const Node& holder) {
    for (const Widget* widget : holder.all<Widget>())
      lowest = std::min(lowest.value_or(widget->depth), widget->depth);
  };
  count(node);
  // Stops at the first child that has a widget: with children at depths 5 and 3 the answer is 5.
  for (int i = 0; !lowest && i < node.childCount(); ++i) count(*node.child(i));
  return lowest.value_or(0);
}

std::vector<int> placeInTree(const Node& node) {
  std::vector<int> place;
  for (const Node* at = &node; at; at = at->parent())
    place.insert(place.begin(), at->siblingIndex());
  return place;
}

// The same order as that of drawing: near, then high depth, then late in the tree.
bool inFront(const Camera& camera, const BoxCollider& a, const BoxCollider& b) {
  const auto distance = [&](const BoxCollider& box) {
    return camera.distance(box.node().toWorld(box.center));
  };
  const float toA = distance(a), toB = distance(b);
  if (toA != toB) return toA < toB;
  const int depthA = depthOf(a.node()), depthB = depthOf(b.node());
  if (depthA != depthB) return depthA > depthB;
  // Compared number by number from the root: {0, 2} is in front of {0, 1, 5}, and a child {0, 1,
  // 0} in front of its parent {0, 1}.
  return placeInTree(a.node()) > placeInTree(b.node());
}

Hit topmost(Camera& camera, Vec2 screen) {
  const RayHit* front = nullptr;
  const std::vector<RayHit> hits =
      castRayThrough(camera.ray(screen), camera.farPlane - camera.nearPlane, camera.layerMask);
  for (const RayHit& hit : hits) {
    if (front && !inFront(camera, *hit.collider, *front->collider)) continue;
    // Asked per hit, so that a collider whose panel doesn't show that point lets the press through
    // to what lies behind.
    if (Panel::shows(*hit.node(), hit.point)) front = &hit;
  }
  return front ? Hit{front->node(), front->point, &camera} : Hit();
}

Hit under(Vec2 screen) {
  const std::vector<Camera*> cameras = Camera::all();
  for (auto camera = cameras.rbegin(); camera != cameras.rend(); ++camera) {
    const UiCamera* own = (*camera)->node().get<UiCamera>();
    // Skips cameras without a running UiCamera and those that draw into a target rather than onto
    // the screen.
    if (!own || !own->running() || (*camera)->target) continue;
    if (!(*camera)->pixels().contains(screen)) continue;
    // A camera with no hit here doesn't block the press; the next one in turn is asked.
    if (const Hit hit = topmost(**camera, screen); hit.node) return hit;
  }
  return {};
}

// Sending

void send(const Ref<Node>& node, std::string_view event, const Value& argument = {}) {
  if (node) node->send(event, argument);
}

void notice(const Hit& hit) {
  events_->camera = hit.camera;
  events_->hit = hit.point;
}

void hover(const Hit& hit) {
  Events& events = *events_;
  if (events.hovered == hit.node) return;
  // The new node is stored before anything is sent, so a handler already finds the present state.
  const Ref<Node> left = std::exchange(events.hovered, hit.node);
  send(left, "OnHover", false);
  send(hit.node, "OnHover", true);
}

std::string refusal(const Node* hit, const char* why) {
  return fmt::format("a click on {} isn't heard: {}", hit ? hit->path() : "the scene", why);
}

void begin(Press& press) {
  const Hit hit = under(press.position);
  const char* const why = events_->rule.press(press.position, hit.node);
  press.onWidget = hit.node;
  if (why) press.unheard = refusal(hit.node, why);
  // A refused press on a widget ends here: `pressed` stays empty, so no drag, release or click
  // follows, and the selection is left alone. A refused press on the scene goes on, with its
  // reason kept for the release.
  if (hit.node && why) return Input::takePress(press.id);
  // Taken as unheard until click() finds a component that hears OnClick.
  press.inVain = hit.node;
  press.pressed = hit.node;
  press.camera = hit.camera;
  // Pressing the selected widget again keeps it selected; anything else, the scene too, clears the
  // selection before OnPress is sent.
  if (UiCamera::selected() != hit.node) UiCamera::select(nullptr);
  notice(hit);
  send(hit.node, "OnPress", true);
}

void drag(Press& press) {
  // The finger's limit grows with the screen: at 640 units on 1280 pixels a pixel is 0.5 units, so
  // 20 units are 40 pixels.
  const float threshold = press.id == UiTouch::mouse
                              ? mouseThreshold
                              : fingerThreshold / UiRoot::unitsPerPixel(*press.pressed);
  // Once too far stays too far, even if the pointer comes back. It is set before OnDrag, so the
  // handler sees it in currentTouch().
  press.moved |= press.total.length() > threshold;
  press.isDragged |= press.pressed->send("OnDrag", Value::from(press.movement));
}

void click(const Ref<Node>& node) {
  Events& events = *events_;
  const double now = Clock::realNow();
  const bool second =
      events.clicked == node && now - events.clickTime <= ClickRule::doubleClickTime;
  // Forgotten after a double click, so three fast clicks make one double click and not two.
  events.clicked = second ? nullptr : node;
  events.clickTime = now;
  UiCamera::select(node);
  // Tested again because the OnSelect handlers have run since.
  if (node && node->send("OnClick")) {
    events.acting->inVain = false;
    events.clicks();
  }
  if (second) send(node, "OnDoubleClick");
}

void release(Press& press, bool lost) {
  // Empty when the press was refused, began on the scene, or its widget has become inactive since.
  const Ref<Node> released = press.pressed;
  if (!released) return;
  // A dragged widget gets out of the way either while it is pressed or when it hears the release.
  const Hit before = under(press.position);
  // Also sent when the pointer was lost, so that a widget never stays pressed; only the click or
  // drop is left out then.
  send(released, "OnPress", false);
  if (lost || !released || !released->activeInScene()) return;
  const Hit after = under(press.position);
  // If the widget itself was on top before the release, what is there afterwards counts as below
  // it; otherwise it had already made way and the first look holds.
  const Hit& below = before.node == released ? after : before;
  // Who clicks fast may still move. What moves away by itself was meant where it was pressed.
  const bool isOn = before.node == released || after.node == released;
  // Moving alone doesn't spoil a click: the widget must also have heard OnDrag, or no longer be
  // under the pointer.
  const char* const why = !press.canClick                             ? "its list was still moving"
                          : press.moved && (press.isDragged || !isOn) ? "the pointer has moved"
                                                                      : nullptr;
  if (!why) return click(released);
  press.unheard = refusal(released, why);
  if (!below.node || below.node == released) return;
  // From here lastHit() and currentCamera() speak of the widget that gets the drop, not of the one
  // pressed.
  notice(below);
  send(below.node, "OnDrop", instanceOf(released.get()));
}

// Following

Press& pressOf(const Pointing& now) {
  std::vector<std::unique_ptr<Press>>& presses = events_->presses;
  const auto known = std::ranges::find(presses, now.id, [](const auto& one) { return one->id; });
  if (known != presses.end()) return **known;
  auto press = std::make_unique<Press>();
  press->id = now.id;
  // Starts where the pointer is now, so the first movement is zero and not a leap from the origin.
  press->position = now.position;
  return *presses.emplace_back(std::move(press));
}

void follow(const Pointing& now) {
  Events& events = *events_;
  Press& press = pressOf(now);
  press.movement = now.position - press.position;
  press.position = now.position;
  press.total += press.movement;
  events.acting = &press;
  events.camera = press.camera;
  // Dropped without OnPress(false): an inactive widget gets nothing more from this press.
  if (press.pressed && !press.pressed->activeInScene()) press.pressed = nullptr;
  // These three run in one pass, so a press that begins and ends within one frame still gets both
  // OnPress events and its click.
  if (now.begins) begin(press);
  if (press.pressed && press.movement != Vec2()) drag(press);
  if (now.ends) release(press, now.lost);
  events.acting = nullptr;
}

std::vector<Pointing> pointersDown() {
  std::vector<Pointing> all;
  // The frame of the release counts too, or the press would never be ended.
  if (Input::held() || Input::released()) {
    all.push_back(
        {UiTouch::mouse, Input::pointer(), Input::pressed(), Input::released(), Input::lost()});
  }
  for (const Touch& touch : Input::touches()) {
    all.push_back({touch.finger, touch.position, touch.phase == TouchPhase::Began, touch.ends(),
                   touch.phase == TouchPhase::Canceled});
  }
  return all;
}

}  // namespace

void UiCamera::sendEvents() {
  Events& events = *events_;
  events.rule.pass(Clock::realFrameTime());
  // While the button is held the hovered node stays as it was; the frame of the press itself still
  // looks anew.
  if ((!Input::held() && !Input::released()) || Input::pressed()) hover(under(Input::pointer()));
  if (Input::wheel() != 0) send(events.hovered, "OnScroll", Input::wheel());
  if (Input::wheel() != 0 && events.hovered) {  // a button or a field, which doesn't hear it
    if (auto* list = events.hovered->nearestAbove<ScrollPanel>()) list->scroll(Input::wheel());
  }

  const std::vector<Pointing> pointers = pointersDown();
  for (const Pointing& one : pointers) follow(one);

  // A press belongs to where it began, and the end of one that began in the scene always gets
  // there.
  bool onWidget = false, sceneEnds = false;
  for (const Pointing& one : pointers) {
    const Press& press = pressOf(one);
    // The scene can be dragged also where a click on it is not meant.
    const bool widget = press.onWidget || (one.ends && !press.unheard.empty());
    onWidget |= widget;
    sceneEnds |= !widget && one.ends;
    if (!one.ends) continue;
    const bool isClick = ClickRule::isNear(press.total);     // not a drag
    if (press.inVain || !isClick) events.rule.last.reset();  // the next one stands alone
    if (isClick && !press.unheard.empty()) events.unheard(press.unheard);
    // Comes last, since `press` refers to the entry that is removed here.
    std::erase_if(events.presses, [&](const auto& known) { return known->id == one.id; });
  }
  // The end of a scene press outweighs the rest: with one finger on a button and another lifting
  // off the scene, the scene is told.
  Input::overWidget(!sceneEnds && (onWidget || events.hovered));
}

UiTouch* UiCamera::currentTouch() { return events_->acting; }
Camera* UiCamera::currentCamera() { return events_->camera; }
Vec3 UiCamera::lastHit() { return events_->hit; }
Node* UiCamera::at(Vec2 screen) { return under(screen).node; }
bool UiCamera::isMeant(Vec2 screen) { return !events_->rule.objection(screen, at(screen)); }
void UiCamera::asks(Node& question) { events_->rule.asks(question, events_->selected); }
Node* UiCamera::selected() { return events_->selected; }
Event<>& UiCamera::clicks() { return events_->clicks; }
Event<const std::string&>& UiCamera::unheard() { return events_->unheard; }

void UiCamera::select(Node* node) {
  if (events_->selected == node) return;
  // Exchanged before sending, so selected() already gives the new node inside both handlers.
  const Ref<Node> left = std::exchange(events_->selected, Ref<Node>(node));
  send(left, "OnSelect", false);
  send(events_->selected, "OnSelect", true);
}
