/*
 * Checks delegates, the events built from them, a quick cast, a dictionary that keeps its order
 * and a stable sort. Most of it is about change at a bad moment: owners that end before a call,
 * receivers that alter or destroy their event, and walks whose dictionary is emptied or deleted
 * meanwhile. For the dictionary's order, a plain model takes the same random changes as the real
 * one, and both are compared after each step.
 */
#include <gtest/gtest.h>

#include "engine/reflect/Type.h"
#include "tests/engine/store/Logged.h"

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
// With several bases that have virtual functions, the Closer part lies at another address than the
// object itself. Delegates must still see one owner.
struct Screen : Object, Sender, Closer {
  int heard = 0;
  void hear(int value) { heard += value; }
  void hearToo(int value) { heard += 10 * value; }
};
// Not an Object, so delegates get it through a shared_ptr instead.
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
  // The two pointers differ in address, yet must name the same owner.
  EXPECT_EQ(Heard(&one, &Screen::hear).owner(), Owner(static_cast<Closer*>(&one)));
  const Heard lambda(&one, [](int) {});
  EXPECT_EQ(lambda, Heard(lambda));
  // Each lambda expression has a type of its own, so the same text written twice is not equal,
  // while a copy is.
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
  // A delegate whose owner has ended still has to return something: an empty value, here 0, and
  // not the 7 from before.
  EXPECT_EQ(answer(), 0);
  // Without an owner it counts as gone from the start.
  EXPECT_TRUE(Heard(nullptr, [](int) {}).gone());
}

TEST(Delegate, KeepsItsRecordWhileItRuns) {
  auto record = std::make_shared<Record>();
  const std::weak_ptr<Record> watch = record;
  Heard heard(record, &Record::hear);
  bool alive = false;
  Action once(record, [&] {
    // Drops the delegate that is running and, below, the other one. These two are the last to hold
    // the record, so the call itself must keep it, and the lambda with it, until it returns.
    once = nullptr;
    heard = nullptr;
    alive = !watch.expired();
  });
  record.reset();
  once();
  EXPECT_TRUE(alive);
  // The call has returned, and nothing holds the record any longer.
  EXPECT_TRUE(watch.expired());
}

TEST(FastCast, AnswersAsTheSlowOne) {
  struct Animal : Object {};
  struct Dog : Animal {};
  struct Puppy : Dog {};
  Animal animal;
  Dog dog;
  Puppy puppy;
  // The animal comes both before and after the dogs, so an answer for one type must not stick to
  // the next. Null must give null.
  for (Animal* const one : {&animal, static_cast<Animal*>(&dog), static_cast<Animal*>(&puppy),
                            &animal, static_cast<Animal*>(nullptr)})
    EXPECT_EQ(fastCast<Dog>(one), dynamic_cast<Dog*>(one));
}

TEST(Event, SurvivesWhatItsReceiversDo) {
  // The throwing receiver below is reported under this text and must not keep later receivers from
  // their turn.
  const Provoked errors({"in a receiver of an event"});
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
  // "b" was removed before its turn, and "d" joined too late for this call.
  EXPECT_EQ(calls, "ac");
  (*event)(1);
  // Now the first "d" is heard. The second one, added during this very call, would wait for the
  // next.
  EXPECT_EQ(calls, "acacd");

  *event -= Heard(&screen, &Screen::hear);  // never added
  event->clear();
  *event += Heard(&screen, [&](int) { event.reset(); });
  *event += Heard(&screen, &Screen::hear);
  (*event)(5);
  EXPECT_FALSE(event);
  // The first receiver destroys the event, yet the second still gets its 5. So the call can't rely
  // on the event's own memory once it runs.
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
  // Walks go by place: e sits where c was, f where b was, and g went to the end. Setting a again
  // moved nothing.
  EXPECT_EQ(dictionary.keys(), (std::vector<std::string>{"a", "f", "e", "d", "g"}));
  EXPECT_EQ(Dictionary(dictionary).keys(), dictionary.keys());
  dictionary.clear();
  dictionary["z"] = 1;
  dictionary["y"] = 1;
  // clear() also forgets the freed places, so the new keys stand in the order they came.
  EXPECT_EQ(dictionary.keys(), (std::vector<std::string>{"z", "y"}));
}

TEST(Dictionary, CanBeChangedWhileItIsWalked) {
  Dictionary<int, std::string> dictionary;
  // Forty letters are more than common libraries keep inside the string itself, so a value freed
  // too early would be read from memory that is gone.
  for (int i = 0; i < 6; ++i) dictionary[i] = std::string(40, 'a' + static_cast<char>(i));
  std::string visited;
  for (auto& [key, value] : dictionary) {
    dictionary.remove(key);
    dictionary.remove(3);
    dictionary[100 + key] = "new";  // joins the next walk, whichever place it took
    visited += value[0];            // still valid
  }
  // Removing 3 in the first round takes "d" away before its turn. Key 100 moves into that place
  // but is passed over, as it is newer than the walk.
  EXPECT_EQ(visited, "abcef");
  EXPECT_EQ(dictionary.size(), 5);
  for (auto& [key, value] : dictionary) {
    dictionary.clear();
    // The value outlives clear() until the walk moves on. Then nothing is left, and the loop ends
    // after one round.
    EXPECT_EQ(value, "new");
  }
  EXPECT_TRUE(dictionary.empty());
}

TEST(StableSort, DependsOnNothingButTheComparison) {
  std::vector<std::pair<int, int>> items;
  // The first numbers repeat every ten items while the second ones rise. The whole pairs can be
  // sorted afterwards only if equal first numbers kept their order.
  for (int i = 0; i < 100; ++i) items.emplace_back(i * 7 % 10, i);
  stableSort(items, [](const auto& a, const auto& b) { return a.first < b.first; });
  EXPECT_TRUE(std::ranges::is_sorted(items));
  // A comparison that is never false keeps every item.
  stableSort(items, [](const auto&, const auto&) { return true; });
  stableSort(items, std::less<>());
  // No two neighbours are equal and the size is still 100, so no item was lost or doubled.
  EXPECT_EQ(std::ranges::unique(items).begin(), items.end());
  EXPECT_EQ(items.size(), 100u);
}

// The entries by place, and the places that were freed.
struct PlainDictionary {
  std::vector<std::optional<std::pair<std::string, std::string>>> places;
  std::vector<std::size_t> free;

  void set(const std::string& key, const std::string& value) {
    std::size_t place = 0;
    while (place < places.size() && (!places[place] || places[place]->first != key)) ++place;
    // The key is new here: it takes the place freed last, or a fresh one at the end if none is
    // free.
    if (place == places.size() && !free.empty()) {
      place = free.back();
      free.pop_back();
    }
    if (place == places.size()) places.emplace_back();
    places[place] = {key, value};
  }
  void remove(const std::string& key) {
    for (std::size_t place = 0; place < places.size(); ++place) {
      if (!places[place] || places[place]->first != key) continue;
      // The place stays as a gap, so later entries keep theirs.
      places[place].reset();
      free.push_back(place);
    }
  }
  std::string text() const {
    std::string all;
    for (const auto& entry : places) all += entry ? entry->first + "=" + entry->second + " " : "";
    return all;
  }
};
static std::string textOf(const Dictionary<std::string, std::string>& dictionary) {
  std::string all;
  for (const auto& [key, value] : dictionary) all += key + "=" + value + " ";
  return all;
}
TEST(Dictionary, KeepsItsOrderThroughAnyChanges) {
  struct Pair {
    Dictionary<std::string, std::string> made;
    PlainDictionary plain;
  };
  std::vector<Pair> all(8);
  // A fixed start, so a failure comes again at the same step.
  std::uint32_t chance = 1;
  const auto below = [&](std::uint32_t end) {
    chance = chance * 1664525 + 1013904223;
    // Unsigned numbers wrap round without harm. The lowest bits of such a series repeat after a
    // few steps, so eight of them are dropped.
    return (chance >> 8) % end;
  };
  for (int step = 0; step < 40000; ++step) {
    Pair& pair = all[below(all.size())];
    // One key at first and up to 100 at the end, so early steps hit the same key again and again
    // and later ones fill the dictionaries.
    const std::string key = "key" + std::to_string(below(1 + step / 400));
    const std::uint32_t choice = below(100);
    // Of 100 steps about 55 set a key, 39 remove one, 2 clear and 4 copy.
    if (choice < 55) {
      pair.made[key] = std::to_string(step);
      pair.plain.set(key, std::to_string(step));
    } else if (choice < 94) {
      // The "=" ends the key, so key1 is not found within key12.
      EXPECT_EQ(pair.made.remove(key), pair.plain.text().find(key + "=") != std::string::npos);
      pair.plain.remove(key);
    } else if (choice < 96) {
      pair.made.clear();
      pair.plain = {};
    } else {  // a copy, which shares the keys at first
      // Taken as a copy because it may be the same pair that is overwritten below.
      const Pair other = all[below(all.size())];
      pair.made = other.made;
      // Filling the model anew closes its gaps: places a, gap, c become a, c, and the next key
      // goes to the end. A copied dictionary must do the same.
      pair.plain = {};
      for (const auto& entry : other.plain.places) {
        if (entry) pair.plain.set(entry->first, entry->second);
      }
    }
    ASSERT_EQ(textOf(pair.made), pair.plain.text()) << step;
    ASSERT_EQ(pair.made.contains(key), pair.plain.text().find(key + "=") != std::string::npos);
    std::vector<std::string> values;
    pair.made.each([&](const std::string& value) { values.push_back(value); });
    ASSERT_EQ(values, pair.made.values());
  }
}
TEST(Dictionary, KeepsWhatIsVisitedUntilTheWalkMovesOn) {
  // Tells when it ends, and changes the dictionary then.
  struct Item {
    std::function<void()> ended;
    ~Item() {
      if (ended) ended();
    }
  };
  auto dictionary = std::make_unique<Dictionary<int, std::shared_ptr<Item>>>();
  std::string ended;
  for (int i = 0; i < 5; ++i) {
    (*dictionary)[i] = std::make_shared<Item>();
    (*dictionary)[i]->ended = [&ended, &dictionary, i] {
      // Runs in the middle of remove() or of a walk, so the dictionary must already be fit for a
      // new entry by then.
      ended += std::to_string(i);
      if (dictionary) (*dictionary)[100 + i] = nullptr;
    };
  }
  dictionary->remove(4);
  // Item 4 ended at once, and its 104 took the place just freed.
  EXPECT_EQ(dictionary->keys(), (std::vector<int>{0, 1, 2, 3, 104}));
  for (auto& [key, item] : *dictionary) {
    for (auto& [inner, innerItem] : *dictionary) {
      // Both walks stand on key 1 now. The inner one moves on first, but the item must last until
      // the outer one does too, so "1" is added between keys 1 and 2.
      if (inner == key && key == 1) dictionary->remove(1);
    }
    EXPECT_EQ(ended, key < 2 ? "4" : "41");
    // The pointer is null before the items end, so they add nothing more. Items 0 and 3 end here,
    // while 2 is still being visited and ends after the loop body, which gives "032".
    if (key == 2) dictionary = nullptr;
    EXPECT_TRUE(item->ended);
  }
  EXPECT_EQ(ended, "41032");
}
