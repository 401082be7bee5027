#include <gtest/gtest.h>

#include "engine/reflect/Type.h"

namespace {

struct Sender {
  virtual ~Sender() = default;
  virtual void send() {}
};
struct Closer {
  virtual ~Closer() = default;
  virtual void close() { ++closed; }
  int closed = 0;
};
struct Screen : Object, Sender, Closer {
  int heard = 0;
  void hear(int value) { heard += value; }
  void hearToo(int value) { heard += 10 * value; }
};
struct Record {
  int heard = 0;
  void hear(int value) { heard += value; }
};

using Heard = Delegate<void(int)>;

}  // namespace

TEST(Delegate, EqualsByOwnerAndFunction) {
  Screen one, two;
  EXPECT_EQ(Heard(&one, &Screen::hear), Heard(&one, &Screen::hear));
  EXPECT_FALSE(Heard(&one, &Screen::hear) == Heard(&two, &Screen::hear));
  EXPECT_FALSE(Heard(&one, &Screen::hear) == Heard(&one, &Screen::hearToo));
  // Both are the first virtual function of their class, so their pointers hold the same bytes.
  EXPECT_FALSE(Action(&one, &Sender::send) == Action(&one, &Closer::close));
  // One object, seen through two of its classes.
  EXPECT_EQ(Action(&one, &Closer::close), Action(static_cast<Closer*>(&one), &Closer::close));
  EXPECT_EQ(Heard(&one, &Screen::hear).owner(), Owner(static_cast<Closer*>(&one)));
  const Heard lambda(&one, [](int) {});
  EXPECT_EQ(lambda, Heard(lambda));
  EXPECT_FALSE(lambda == Heard(&one, [](int) {}));
}

TEST(Delegate, IsSilentOnceItsOwnerIsGone) {
  auto screen = std::make_unique<Screen>();
  const Heard direct(screen.get(), &Screen::hear);
  const Action throughInterface(static_cast<Closer*>(screen.get()), &Closer::close);
  const Delegate<int()> answer(screen.get(), [] { return 7; });
  EXPECT_EQ(answer(), 7);
  screen.reset();
  direct(1);
  throughInterface();
  EXPECT_TRUE(direct.gone() && throughInterface.gone());
  EXPECT_EQ(answer(), 0);
  EXPECT_TRUE(Heard(nullptr, [](int) {}).gone());
}

TEST(Delegate, KeepsItsRecordWhileItRuns) {
  auto record = std::make_shared<Record>();
  const std::weak_ptr<Record> watch = record;
  Heard heard(record, &Record::hear);
  bool alive = false;
  Action once(record, [&] {
    once = nullptr;
    heard = nullptr;
    alive = !watch.expired();
  });
  record.reset();
  once();
  EXPECT_TRUE(alive);
  EXPECT_TRUE(watch.expired());
}

TEST(Event, SurvivesWhatItsReceiversDo) {
  auto event = std::make_unique<Event<int>>();
  Screen screen;
  std::string calls;
  const Heard second(&screen, [&](int) { calls += "b"; });
  *event += Heard(&screen, [&](int) {
    calls += "a";
    *event -= second;
    *event += Heard(&screen, [&](int) { calls += "d"; });
  });
  *event += second;
  *event += Heard(&screen, [&](int) -> void { throw std::runtime_error("wrong"); });
  *event += Heard(&screen, [&](int) { calls += "c"; });
  (*event)(1);
  EXPECT_EQ(calls, "ac");
  (*event)(1);
  EXPECT_EQ(calls, "acacd");

  *event -= Heard(&screen, &Screen::hear);  // never added
  event->clear();
  *event += Heard(&screen, [&](int) { event.reset(); });
  *event += Heard(&screen, &Screen::hear);
  (*event)(5);
  EXPECT_FALSE(event);
  EXPECT_EQ(screen.heard, 5);
}

TEST(Dictionary, KeepsTheOrderOfItsPlaces) {
  Dictionary<std::string, int> dictionary;
  for (const char* key : {"a", "b", "c", "d"}) dictionary[key] = 1;
  dictionary.remove("b");
  dictionary.remove("c");
  dictionary["e"] = 1;  // takes the place freed last
  dictionary["a"] = 5;
  dictionary["f"] = 1;
  dictionary["g"] = 1;
  EXPECT_EQ(dictionary.keys(), (std::vector<std::string>{"a", "f", "e", "d", "g"}));
  EXPECT_EQ(Dictionary(dictionary).keys(), dictionary.keys());
  dictionary.clear();
  dictionary["z"] = 1;
  dictionary["y"] = 1;
  EXPECT_EQ(dictionary.keys(), (std::vector<std::string>{"z", "y"}));
}

TEST(Dictionary, CanBeChangedWhileItIsWalked) {
  Dictionary<int, std::string> dictionary;
  for (int i = 0; i < 6; ++i) dictionary[i] = std::string(40, 'a' + static_cast<char>(i));
  std::string visited;
  for (auto& [key, value] : dictionary) {
    dictionary.remove(key);
    dictionary.remove(3);
    dictionary[100 + key] = "new";  // joins the next walk, whichever place it took
    visited += value[0];            // still valid
  }
  EXPECT_EQ(visited, "abcef");
  EXPECT_EQ(dictionary.size(), 5);
  for (auto& [key, value] : dictionary) {
    dictionary.clear();
    EXPECT_EQ(value, "new");
  }
  EXPECT_TRUE(dictionary.empty());
}

TEST(StableSort, DependsOnNothingButTheComparison) {
  std::vector<std::pair<int, int>> items;
  for (int i = 0; i < 100; ++i) items.emplace_back(i * 7 % 10, i);
  stableSort(items, [](const auto& a, const auto& b) { return a.first < b.first; });
  EXPECT_TRUE(std::ranges::is_sorted(items));
  // A comparison that is never false keeps every item.
  stableSort(items, [](const auto&, const auto&) { return true; });
  stableSort(items, std::less<>());
  EXPECT_EQ(std::ranges::unique(items).begin(), items.end());
  EXPECT_EQ(items.size(), 100u);
}
