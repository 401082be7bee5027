#include "engine/widgets/UiCamera.h"

#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

DESCRIBE(UiCamera, Component) {}
DESCRIBE(Harmless, Component) {}

namespace {

constexpr float mouseThreshold = 4;    // pixels: moved farther, a press is no click
constexpr float fingerThreshold = 20;  // UI units
constexpr double doubleClickTime = 0.4;
constexpr double sightTime = 0.4;     // nobody answers sooner to what he sees
constexpr double glance = 0.03;       // between two looks at the screen
constexpr double readingTime = 0.6;   // nor to what he is asked, or while he clicks on
constexpr double hurry = 0.28;        // between the clicks of one who looks at nothing
constexpr double turnTime = 1;        // in which he comes back to a place when he clicks in turn
constexpr double patience = 6;        // who has clicked in vain for so long means what he sees
constexpr float samePlace = 0.03f;    // of the screen's height: so near together people click on
constexpr double longestFrame = 0.1;  // seconds: nobody sees more in a longer one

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

// What somebody means who clicks.
struct Aim {
  Ref<Node> node;
  std::string path;  // none for the scene
  Vec2 place;
  double time = 0;      // of the end of his click
  bool isOver = false;  // what he means has closed or stands for something else
  double inVain = 0;    // since when he has clicked there for nothing

  // Lists make their rows anew when one of them is clicked.
  bool is(const Node* hit) const {
    if (isOver || !hit) return !isOver && path.empty();
    const bool gone = !node || !node->activeInScene();
    return node == hit || (gone && path == hit->path());
  }
};

// What has come up just now: a press there was meant for something else.
struct Unseen {
  Ref<Node> part;
  double until = 0;
  bool isQuestion = false;  // who clicks on and on, wherever, has not read it yet

  bool has(const Node* hit) const {
    return part && hit && hit->isBelow(part.get()) && !(isQuestion && hit->get<Harmless>());
  }
};

// How far in front something lies, as it is drawn: the greater, the further.
struct Order {
  std::ptrdiff_t camera = 0;
  float nearness = 0;
  int depth = 0;
  std::vector<int> placeInTree;

  auto operator<=>(const Order&) const = default;
};

// What could be clicked a moment ago.
struct Sight {
  struct Box {
    Ref<BoxCollider> collider;
    Rect place;
    std::string path;
    Order order;
  };
  std::vector<std::shared_ptr<const Box>> boxes;
  double time = 0;

  // Without what lies behind the one of that path: nobody sees it go.
  std::vector<std::string> at(Vec2 screen, const std::string& path) const {
    std::vector<std::string> paths;
    const auto hit = std::ranges::find_if(boxes, [&](const auto& box) {
      return box->path == path && box->place.contains(screen);
    });
    for (const auto& box : boxes)
      if (box->place.contains(screen) && (hit == boxes.end() || box->order >= (*hit)->order))
        paths.push_back(box->path);
    std::ranges::sort(paths);
    return paths;
  }
};

struct Press : UiTouch {
  Aim aim;
  Ref<Camera> camera;
  double time = 0;         // of its begin
  Hit unseen;              // it began there, and holds that only once it lasts or is dragged
  bool onWidget = false;   // it began on one
  bool isTooEarly = false;  // in vain, but not in a row of clicks: he may try again
  bool onlyDrags = false;  // it began on the scene, which takes no click yet
  bool moved = false;      // past the threshold, if only once
};

struct Events {
  std::vector<std::unique_ptr<Press>> presses;
  Ref<Node> hovered, selected, clicked;
  double clickTime = 0;
  std::vector<Aim> aims;  // of the last clicks, while he clicks on
  std::vector<Sight> sights;
  std::vector<Unseen> unseen;
  double time = 0;  // that the player had to look at the screen
  Event<> clicks;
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
  for (int i = 0; !lowest && i < node.childCount(); ++i) count(*node.child(i));
  return lowest.value_or(0);
}

std::vector<int> placeInTree(const Node& node) {
  std::vector<int> place;
  for (const Node* at = &node; at; at = at->parent())
    place.insert(place.begin(), at->siblingIndex());
  return place;
}

float nearnessOf(const Camera& camera, const BoxCollider& box) {
  return -camera.distance(box.node().toWorld(box.center));
}

Order orderOf(const Camera& camera, const BoxCollider& box, std::ptrdiff_t rank = 0) {
  const Node& node = box.node();
  return {rank, nearnessOf(camera, box), depthOf(node), placeInTree(node)};
}

Hit topmost(Camera& camera, Vec2 screen) {
  const RayHit* front = nullptr;
  Order highest;
  const std::vector<RayHit> hits =
      castRayThrough(camera.ray(screen), camera.farPlane - camera.nearPlane, camera.layerMask);
  for (const RayHit& hit : hits) {
    if (!Panel::shows(*hit.node(), hit.point)) continue;
    Order order = orderOf(camera, *hit.collider);
    if (front && order <= highest) continue;
    front = &hit;
    highest = std::move(order);
  }
  return front ? Hit{front->node(), front->point, &camera} : Hit();
}

// Those that show widgets to be clicked, the frontmost first.
std::vector<Camera*> cameras() {
  std::vector<Camera*> all = Camera::all();
  std::erase_if(all, [](const Camera* camera) {
    const UiCamera* own = camera->node().get<UiCamera>();
    return !own || !own->running() || camera->target;
  });
  std::ranges::reverse(all);
  return all;
}

Hit under(Vec2 screen) {
  for (Camera* camera : cameras()) {
    if (!camera->pixels().contains(screen)) continue;
    if (const Hit hit = topmost(*camera, screen); hit.node) return hit;
  }
  return {};
}

// Rows at the end of a list are cut off in part.
bool isShown(const BoxCollider& box) {
  constexpr std::array shares{Vec2{0, 0}, Vec2{-0.4f, -0.4f}, Vec2{0.4f, 0.4f}};
  return std::ranges::any_of(shares, [&](Vec2 share) {
    const Vec3 place = box.center + Vec3(box.size.x * share.x, box.size.y * share.y);
    return Panel::shows(box.node(), box.node().toWorld(place));
  });
}

Sight look() {
  Sight sight;
  sight.time = events_->time;
  const std::vector<Camera*> eyes = cameras();
  Sight last = events_->sights.empty() ? Sight() : events_->sights.back();
  // What has gone may have moved the others in the tree.
  const auto isGone = [](const auto& one) { return !one->collider || !one->collider->running(); };
  if (std::ranges::any_of(last.boxes, isGone)) last.boxes.clear();
  auto next = last.boxes.begin();
  for (const Ref<BoxCollider>& box : BoxCollider::allRunning()) {
    if (!box) continue;
    const Node& node = box->node();
    const auto eye = std::ranges::find_if(eyes, [&](auto one) { return one->shows(node.layer); });
    if (eye == eyes.end() || !isShown(*box)) continue;
    const Vec2 a = (*eye)->toScreen(node.toWorld(box->center - box->size * 0.5f)).xy();
    const Vec2 b = (*eye)->toScreen(node.toWorld(box->center + box->size * 0.5f)).xy();
    const Rect place{a.x, a.y, b.x - a.x, b.y - a.y};
    const auto known = std::find_if(next, last.boxes.end(),
                                    [&](const auto& one) { return one->collider == box; });
    if (known != last.boxes.end()) next = known + 1;
    if (known != last.boxes.end() && (*known)->place == place &&
        (*known)->order.nearness == nearnessOf(**eye, *box)) {
      sight.boxes.push_back(*known);  // most stand still, and to describe them takes time
      continue;
    }
    sight.boxes.push_back(std::make_shared<const Sight::Box>(
        Sight::Box{box, place, node.path(), orderOf(**eye, *box, eyes.end() - eye)}));
  }
  return sight;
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
  const Ref<Node> left = std::exchange(events.hovered, hit.node);
  send(left, "OnHover", false);
  send(hit.node, "OnHover", true);
}

// Who clicks fast means what he has clicked before, not what has come up under his pointer since.
const Aim* lastAim(Vec2 place) {
  const float near = samePlace * Input::screenSize().y;
  const auto& aims = events_->aims;
  const auto last = std::find_if(aims.rbegin(), aims.rend(), [&](const Aim& aim) {
    const bool isPatient = aim.inVain == 0 || events_->time - aim.inVain < patience;
    return isPatient && (aim.place - place).length() < near;
  });
  return last == aims.rend() ? nullptr : &*last;
}

// It has lain there for a while, and nothing has gone from above it.
bool hasSeen(Vec2 place, const Node& hit) {
  const std::vector<std::string> now = look().at(place, hit.path());
  const bool isAtEdge = !std::ranges::binary_search(now, hit.path());
  return std::ranges::all_of(events_->sights, [&](const Sight& sight) {
    const std::vector<std::string> then = sight.at(place, hit.path());
    const bool wasThere = isAtEdge || std::ranges::binary_search(then, hit.path());
    return wasThere && std::ranges::includes(now, then);
  });
}

bool isMeant(Vec2 place, const Node* hit) {
  const auto hides = [&](const Unseen& one) { return one.has(hit); };
  if (std::ranges::any_of(events_->unseen, hides)) return false;
  const Aim* const last = hit && hit->get<Harmless>() ? nullptr : lastAim(place);
  return last ? last->is(hit) : !hit || hasSeen(place, *hit);
}

void hold(Press& press, const Hit& hit) {
  press.pressed = hit.node;
  press.camera = hit.camera;
  if (UiCamera::selected() != hit.node) UiCamera::select(nullptr);
  notice(hit);
  send(hit.node, "OnPress", true);
}

// A list that glides by can be stopped, whatever is under the finger.
void holdList(const Press& press, bool held) {
  const Ref<Node>& row = press.unseen.node;
  if (auto* const list = row ? row->get<DragForwarder>() : nullptr) list->OnPress(held);
}

void begin(Press& press) {
  for (Unseen& one : events_->unseen)
    if (one.isQuestion) one.until = std::max(one.until, events_->time + readingTime);
  const Hit hit = under(press.position);
  const bool meant = isMeant(press.position, hit.node);
  press.aim = {hit.node, hit.node ? hit.node->path() : "", press.position};
  press.onWidget = hit.node || !meant;
  if (meant) return hold(press, hit);
  press.time = events_->time;
  press.isTooEarly = events_->aims.empty();
  press.onlyDrags = !hit.node;
  press.aim.isOver = true;
  if (const Aim* const last = lastAim(press.position)) press.aim = *last;
  if (press.aim.inVain == 0) press.aim.inVain = events_->time;
  press.unseen = hit;
  holdList(press, true);
  Input::takePress(press.id);
}

bool isDrag(const Press& press, const Node& node) {
  const float threshold = press.id == UiTouch::mouse
                              ? mouseThreshold
                              : fingerThreshold / UiRoot::unitsPerPixel(node);
  return press.total.length() > threshold;
}

void drag(Press& press) {
  press.moved |= isDrag(press, *press.pressed);
  send(press.pressed, "OnDrag", Value::from(press.movement));
}

void dragScene(Press& press) {
  const bool isLong = press.total.length() > samePlace * Input::screenSize().y;
  if (!press.onlyDrags || !press.onWidget || !isLong) return;
  press.onWidget = false;
  Input::givePress(press.id);
}

// Whoever drags something or holds it for long looks at it.
void holdUnseen(Press& press) {
  const Ref<Node>& node = press.unseen.node;
  if (!node || !node->activeInScene()) return;
  if (!isDrag(press, *node) && events_->time - press.time < sightTime) return;
  press.movement = press.total;
  press.aim.isOver = true;
  hold(press, std::exchange(press.unseen, {}));
}

void click(const Ref<Node>& node) {
  Events& events = *events_;
  const double now = Clock::realNow();
  const bool second = events.clicked == node && now - events.clickTime <= doubleClickTime;
  events.clicked = second ? nullptr : node;
  events.clickTime = now;
  UiCamera::select(node);
  if (node && node->send("OnClick")) events.clicks();
  if (second) send(node, "OnDoubleClick");
}

void release(Press& press, bool lost) {
  const Ref<Node> released = press.pressed;
  if (!released) return holdList(press, false);
  const bool wasOver = press.aim.isOver;
  // A dragged widget gets out of the way either while it is pressed or when it hears the release.
  const Hit before = under(press.position);
  send(released, "OnPress", false);
  if (lost || !released || !released->activeInScene()) return;
  const Hit after = under(press.position);
  const bool stillOn = before.node == released || after.node == released;
  const Hit& below = before.node == released ? after : before;
  const bool clicks = !wasOver && (press.click == UiTouch::Click::Always ||
                                   (press.click == UiTouch::Click::ByMovement && !press.moved));
  if (clicks && stillOn) {
    click(released);
  } else if (below.node && below.node != released) {
    notice(below);
    send(below.node, "OnDrop", instanceOf(released.get()));
  }
}

// Following

Press& pressOf(const Pointing& now) {
  std::vector<std::unique_ptr<Press>>& presses = events_->presses;
  const auto known = std::ranges::find(presses, now.id, [](const auto& one) { return one->id; });
  if (known != presses.end()) return **known;
  auto press = std::make_unique<Press>();
  press->id = now.id;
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
  if (press.pressed && !press.pressed->activeInScene()) press.pressed = nullptr;
  if (now.begins) begin(press);
  dragScene(press);
  holdUnseen(press);
  if (press.pressed && press.movement != Vec2()) drag(press);
  if (now.ends) release(press, now.lost);
  events.acting = nullptr;
}

// Its end begins the pause after which something else can be meant. A drag is no click.
void end(const Press& press) {
  Events& events = *events_;
  if (press.moved || press.total.length() >= samePlace * Input::screenSize().y) {
    events.sights.clear();  // he has looked at what he has moved
  } else if (!press.isTooEarly) {
    Aim& aim = events.aims.emplace_back(press.aim);
    aim.place = press.position;
    aim.time = events.time;
  }
  std::erase_if(events.presses, [&](const auto& one) { return one.get() == &press; });
}

std::vector<Pointing> pointersDown() {
  std::vector<Pointing> all;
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
  events.time += std::min<double>(Clock::realFrameTime(), longestFrame);
  const bool hurries = !events.aims.empty() && events.time - events.aims.back().time <= hurry;
  // Who waits a little after a click in vain tries again.
  std::erase_if(events.aims, [&](const Aim& aim) {
    const double age = events.time - aim.time;
    return hurries ? age > turnTime : aim.inVain > 0 || age > doubleClickTime;
  });
  std::erase_if(events.sights, [&](const Sight& sight) {
    return events.time - sight.time > sightTime + glance;
  });
  if (events.sights.empty() || events.time - events.sights.back().time >= glance)
    events.sights.push_back(look());
  std::erase_if(events.unseen, [&](const Unseen& one) { return events.time >= one.until; });
  if ((!Input::held() && !Input::released()) || Input::pressed()) hover(under(Input::pointer()));
  if (Input::wheel() != 0) send(events.hovered, "OnScroll", Input::wheel());

  const std::vector<Pointing> pointers = pointersDown();
  for (const Pointing& one : pointers) follow(one);

  // A press belongs to where it began, and the end of one that began in the scene always gets
  // there.
  bool onWidget = false, sceneEnds = false;
  for (const Pointing& one : pointers) {
    const bool widget = pressOf(one).onWidget || (pressOf(one).onlyDrags && one.ends);
    onWidget |= widget;
    sceneEnds |= !widget && one.ends;
    if (one.ends) end(pressOf(one));
  }
  Input::overWidget(!sceneEnds && (onWidget || events.hovered));
}

UiTouch* UiCamera::currentTouch() { return events_->acting; }
Camera* UiCamera::currentCamera() { return events_->camera; }
Vec3 UiCamera::lastHit() { return events_->hit; }
Node* UiCamera::hovered() { return events_->hovered; }
Node* UiCamera::at(Vec2 screen) { return under(screen).node; }

bool UiCamera::isMeant(Vec2 screen) { return ::isMeant(screen, at(screen)); }

void UiCamera::changed(Node& part) {
  Events& events = *events_;
  const auto end = [&part, below = part.path() + "/"](Aim& aim) {
    aim.isOver |= aim.node ? aim.node->isBelow(&part) : aim.path.starts_with(below);
  };
  std::ranges::for_each(events.aims, end);
  for (const auto& press : events.presses) end(press->aim);
  events.unseen.push_back({&part, events.time + sightTime});
}

void UiCamera::asks(Node& part) {
  changed(part);
  events_->unseen.push_back({&part, events_->time + readingTime, true});
}

Node* UiCamera::selected() { return events_->selected; }
Event<>& UiCamera::clicks() { return events_->clicks; }

void UiCamera::select(Node* node) {
  if (events_->selected == node) return;
  const Ref<Node> left = std::exchange(events_->selected, Ref<Node>(node));
  send(left, "OnSelect", false);
  send(events_->selected, "OnSelect", true);
}
