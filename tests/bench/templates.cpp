// What copies of templates and fields by name cost, each beside the plain C++ that does the same.
// Prints ratios of times measured in turns in one run.
#include "compare.h"
#include "engine/object/Node.h"

namespace bench {

struct Card : Component {
  std::string title = "Footman of the first line";
  int level = 1, count = 20;
  float share = 0.5f;
  Vec3 place;
  Ref<Node> icon;
  std::vector<int> costs{100, 200, 300};
  DESCRIBED(Card)
};

// 20 nodes with a component each, which refer to each other.
std::unique_ptr<Node> cardTemplate() {
  auto root = Node::createTemplate("Card");
  Node* group = root.get();
  std::vector<Card*> cards{root->add<Card>()};
  for (int i = 1; i < 20; ++i) {
    auto child = Node::createTemplate("Part");
    cards.push_back(child->add<Card>());
    Node* const added = child.release();
    added->parent(group, false);
    if (i % 5 == 0) group = added;
  }
  for (std::size_t i = 0; i < cards.size(); ++i) cards[i]->icon = &cards[i / 2]->node();
  return root;
}

// The same objects with the same values, allocated by hand and linked by nothing but a list.
struct Bare {
  std::vector<std::unique_ptr<Object>> objects;
  explicit Bare(const Card& original) {
    objects.reserve(40);
    for (int i = 0; i < 20; ++i) {
      auto node = std::make_unique<Node>("Part");
      auto card = std::make_unique<Card>();
      card->title = original.title;
      card->level = original.level;
      card->count = original.count;
      card->share = original.share;
      card->place = original.place;
      card->icon = node.get();
      card->costs = original.costs;
      objects.push_back(std::move(node));
      objects.push_back(std::move(card));
    }
  }
};

}  // namespace bench

DESCRIBE(bench::Card, Component) { PARTS(title, level, count, share, place, icon, costs); }

int main() {
  const std::unique_ptr<Node> original = bench::cardTemplate();
  bench::compare(
      "1000 copies of 20 nodes",
      [&] {
        Node* const screen = Node::create("Screen");
        for (int i = 0; i < 1000; ++i) Node::instantiate(original.get(), screen);
        screen->destroyNow();
      },
      [&] {
        std::vector<bench::Bare> all;
        for (int i = 0; i < 1000; ++i) all.emplace_back(*original->get<bench::Card>());
      });

  const Type& type = typeOf<bench::Card>();
  std::vector<std::string> names;
  std::unordered_map<std::string, const Field*> map;
  for (const Field& field : type.fields) {
    names.push_back(field.name);
    map[field.name] = &field;
  }
  std::size_t found = 0;
  bench::compare(
      "a million fields by name",
      [&] {
        for (int i = 0; i < 1'000'000; ++i) found += type.field(names[i % names.size()]) != nullptr;
      },
      [&] {
        for (int i = 0; i < 1'000'000; ++i)
          found += map.find(names[i % names.size()])->second != nullptr;
      });
  return found == 0;
}
