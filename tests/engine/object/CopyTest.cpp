/*
 * Checks which references a copied component ends up with. fill gives a Screen one value for each
 * kind of field: plain, reference, list, shared record, dictionary and action. The first test
 * copies a template and expects references into the copied tree to lead to the copy's own parts;
 * the second copies a live node and expects shared records to stay shared.
 */
#include <gtest/gtest.h>

#include "engine/object/Scene.h"

namespace copies {

struct Group {
  std::string name;
  std::vector<Ref<Node>> shown;
  DESCRIBED(Group)
};
struct Other {
  virtual ~Other() = default;
};
// Other has a virtual destructor and comes first, so the Component part does not begin at the
// address of the Screen. Code that turns one pointer into the other has to apply that offset, or
// the references to the Screen itself would go astray.
struct Screen : Other, Component {
  int number = 0;
  Ref<Node> below, outside;
  std::vector<Group> groups;
  std::shared_ptr<Group> shared;
  std::shared_ptr<std::vector<Ref<Screen>>> screens;
  Dictionary<std::string, Ref<Screen>> byName;
  Action clicked;
  DESCRIBED(Screen)
};

}  // namespace copies

DESCRIBE(copies::Group) { FIELDS(name, shown); }
DESCRIBE(copies::Screen, Component) {
  PARTS(number, below, outside, groups, shared, screens, byName, clicked);
}

using copies::Group;
using copies::Screen;

namespace {
// The screen's node must already have a child, as child(0) is stored as the inner reference.
// outside may be null.
void fill(Screen& screen, Node* outside) {
  Node* const child = screen.node().child(0);
  screen.number = 7;
  screen.below = child;
  screen.outside = outside;
  screen.groups = {{"first", {child, outside}}};
  screen.shared = std::make_shared<Group>(Group{"shared", {child}});
  screen.screens = std::make_shared<std::vector<Ref<Screen>>>(1, &screen);
  screen.byName["own"] = &screen;
  screen.clicked = Action(Owner::always(), [] {});
}

}  // namespace

TEST(Copies, PointIntoThemselves) {
  Node* const outside = Node::create("Outside");
  const auto original = Node::createTemplate("Screen");
  Node* const child = new Node("Child");
  child->parent(original.get());
  auto* const screen = original->add<Screen>();
  fill(*screen, outside);

  Screen* const copy = Node::instantiate(screen);
  Node* const copiedChild = copy->node().find("Child");
  EXPECT_EQ(copy->number, 7);
  EXPECT_EQ(copy->below, copiedChild);
  EXPECT_EQ(copy->outside, outside);
  EXPECT_EQ(copy->groups.at(0).shown, (std::vector<Ref<Node>>{copiedChild, outside}));
  EXPECT_EQ(copy->shared->name, "shared");
  EXPECT_EQ(copy->shared->shown.at(0), copiedChild);
  EXPECT_EQ(copy->screens->at(0), copy);
  EXPECT_EQ(copy->byName.get("own"), copy);
  // The handler set by fill is not carried over, so a copied action has to be connected again.
  EXPECT_TRUE(copy->clicked.gone());
  // The records of a template are copied too, not merely redirected: had the copy changed the
  // shared one, the original would now point at copiedChild.
  EXPECT_EQ(screen->shared->shown.at(0), child);
  EXPECT_EQ(screen->screens->at(0), screen);
}

TEST(Copies, OfLiveNodesShareTheirRecords) {
  Node* const node = Node::create("Card");
  Node::create("Child", node);
  auto* const screen = node->add<Screen>();
  fill(*screen, nullptr);
  Screen* const copy = Node::instantiate(screen, node);
  // Unlike with a template, both screens now hold the same record, so a change made through one is
  // seen by the other. Direct references such as below still move to the copy.
  EXPECT_EQ(copy->shared, screen->shared);
  EXPECT_EQ(copy->screens, screen->screens);
  EXPECT_EQ(copy->below, copy->node().child(0));
  EXPECT_EQ(copy->node().name, "Card(Clone)");
}

TEST(Copies, NeedATemplate) {
  EXPECT_THROW(Node::instantiate(static_cast<Node*>(nullptr)), std::invalid_argument);
}
