/*
 * Exercises the observer lists, the condition links, the state machine, the bindable value and the
 * event bus. The observers write down what they hear in order, so most checks compare one list of
 * calls. Much of it concerns changes made during a notification: observers that remove themselves,
 * clear the list, die without signing off or switch the state from within an update.
 */
#include <gtest/gtest.h>

#include "core/patterns/ASubject.h"
#include "core/patterns/CustomObserverProxy.h"
#include "core/patterns/FSMMachine.h"
#include "core/patterns/QelObserverProxy.h"
#include "core/patterns/ZVBindableProperty.h"
#include "core/patterns/ZVEventManager.h"
#include "engine/object/Node.h"
#include "unmade/core/patterns/SampleConditionLink.h"

namespace {

using Calls = std::vector<std::string>;

struct Observer : Object, Gof::IQelObserver {
  Observer(Calls& calls, std::string name) : calls(calls), name(std::move(name)) {}
  void OnDataChanged() override {
    // Noted before then runs, so the call is on record whatever the action does to the list.
    calls.push_back(name);
    if (then) then();
  }
  Calls& calls;
  std::string name;
  std::function<void()> then;
};

}  // namespace

TEST(ObserverList, CallsTheLastOneFirstWhateverObserversDoToTheList) {
  Calls calls;
  const auto list = Gof::QelObserverProxy::NewInstance();
  Observer first(calls, "first"), second(calls, "second"), third(calls, "third");
  auto gone = std::make_unique<Observer>(calls, "gone");
  // The casts give the mixed pointers and the null one common type, which the loop needs.
  for (Gof::IQelObserver* one :
       {static_cast<Gof::IQelObserver*>(&first), static_cast<Gof::IQelObserver*>(gone.get()),
        static_cast<Gof::IQelObserver*>(nullptr), static_cast<Gof::IQelObserver*>(&second),
        static_cast<Gof::IQelObserver*>(&third)}) {
    list->AddObserver(one);
    // Adding the same observer again must change nothing: in the round below no name is heard
    // twice.
    list->AddObserver(one);
  }
  // Dies without leaving the list, which has to pass over it.
  gone = nullptr;
  // Removes itself in the middle of a round, and second and first must still get their turn.
  third.then = [&] { list->RemoveObserver(&third); };
  list->OnDataChanged();
  EXPECT_EQ(calls, (Calls{"third", "second", "first"}));
  calls.clear();
  // Clearing ends the running round as well, so first, which would be next, hears nothing.
  second.then = [&] { list->ClearObservers(); };
  list->OnDataChanged();
  EXPECT_EQ(calls, Calls{"second"});
}

TEST(CustomObservers, OneCanKeepTheNewsFromThoseBeforeIt) {
  struct Stopper : Gof::ICustomObserver<int> {
    bool OnCustomDataChanged(int* dt, const Value& args) override {
      heard += *dt + args.as<int>();
      return passes;
    }
    int heard = 0;
    bool passes = true;
  } first, second, third;
  const auto list = Gof::CustomObserverProxy<int>::NewInstance();
  for (Stopper* one : {&first, &second, &third}) list->AddObserver(one);
  second.passes = false;
  int data = 40;
  list->Notify(&data, 2);
  // Starting from the last, third and second hear 40 + 2 = 42; second answers false, so first
  // stays at 0.
  EXPECT_EQ((std::array{first.heard, second.heard, third.heard}), (std::array{0, 42, 42}));
}

TEST(Subject, ForgetsObserversWithTheirComponents) {
  struct Subject : Gof::ASubject {
  } subject;
  struct Listener : Gof::IObserver {
    void OnDataChanged(Gof::ASubject*) override { ++heard; }
    int heard = 0;
  } first, second, ignored;
  subject.NotifyChanged();
  Component* const runner = Node::create("one")->add<Component>();
  Component* const other = Node::create("other")->add<Component>();
  subject.Attach(runner, &first);
  // A component holds one observer: first keeps the place, and ignored is not heard.
  subject.Attach(runner, &ignored);
  subject.Attach(other, &second);
  subject.Detach(other);
  subject.NotifyChanged();
  subject.Attach(other, &second);
  subject.Detach(other);
  subject.Attach(other, &second);
  // The component goes with its node and takes first out of the list. So first has just the call
  // from before, and second, attached anew, gets its only one now.
  runner->node().destroy();
  subject.NotifyChanged();
  EXPECT_EQ((std::array{first.heard, second.heard, ignored.heard}), (std::array{1, 1, 0}));
}

TEST(ConditionLinks, EachOneOpensTheNext) {
  struct Link : Gof::SampleConditionLink {
    void follow(const std::shared_ptr<Link>& next) { nextConditionLink = next; }
  };
  struct Watcher : Gof::ILinkCondition {
    bool OnConditionChanged(Gof::EConditionSK step, Gof::SampleConditionLink* link) override {
      steps.emplace_back(link, step);
      return passes;
    }
    std::vector<std::pair<Gof::SampleConditionLink*, Gof::EConditionSK>> steps;
    bool passes = false;
  } watcher;
  using enum Gof::EConditionSK;
  const auto first = std::make_shared<Link>(), second = std::make_shared<Link>();
  first->follow(second);
  // Before the links are set up a condition is not taken: the link returns itself and keeps no
  // data.
  EXPECT_EQ(first->SetCondition(1), first.get());
  EXPECT_TRUE(first->Data().isNone());
  Gof::SampleConditionLink::InitConditionViewLinks({first, second}, &watcher);
  // The watcher refuses, so the chain stays at first, though the value 7 is kept.
  EXPECT_EQ(first->SetCondition(7), first.get());
  EXPECT_EQ(first->Data(), Value(7));
  watcher.steps.clear();
  watcher.passes = true;
  EXPECT_EQ(first->SetCondition(8), second.get());
  // Clear goes to both links before anything else. Then first passes through Enter, Stay and Exit
  // and hands over to second, which is entered and becomes the result.
  const decltype(watcher.steps) expected = {{first.get(), Clear}, {second.get(), Clear},
                                            {first.get(), Enter}, {first.get(), Stay},
                                            {first.get(), Exit},  {second.get(), Enter}};
  EXPECT_EQ(watcher.steps, expected);
}

namespace {

struct Machine : Gof::FSMMachine {
  struct State : Gof::FSMState {
    State(Machine& machine, std::string name) : machine(machine), name(std::move(name)) {
      mTransition = &machine;
    }
    void OnStateEnter() override { machine.calls.push_back("enter " + name); }
    void OnStateUpdate() override {
      machine.calls.push_back("update " + name);
      // Switches from within the update, so the exit and enter calls happen before OnUpdate goes
      // on; 0 means to stay.
      if (next) mTransition->SetState(next);
    }
    void OnStateExit() override { machine.calls.push_back("exit " + name); }
    void Reason() override { machine.calls.push_back("reason " + name); }
    Machine& machine;
    std::string name;
    int next = 0;
  };
  void InitStates() override {
    const auto a = std::make_shared<State>(*this, "a");
    a->next = 2;
    mStateDict[1] = a;
    mStateDict[2] = std::make_shared<State>(*this, "b");
  }
  Calls calls;
};

}  // namespace

TEST(StateMachine, TheStateThatAnUpdateEndsInDecidesNext) {
  Machine machine;
  // No states exist yet, so this selects nothing, and creating them afterwards does not make up
  // for it.
  machine.SetState(1);
  machine.InitStates();
  machine.OnUpdate();
  EXPECT_TRUE(machine.calls.empty());
  machine.SetState(1);
  machine.OnUpdate();
  // The update begins in a and ends in b. Reason is asked of b alone, and b gets no update of its
  // own in this round.
  EXPECT_EQ(machine.calls, (Calls{"enter a", "update a", "exit a", "enter b", "reason b"}));
  machine.calls.clear();
  machine.SetState(9);
  machine.SetState(2);
  // The unknown 9 adds no call of its own kind: over both changes b is left once and entered once.
  EXPECT_EQ(machine.calls, (Calls{"exit b", "enter b"}));
}

TEST(BindableValue, TellsEachSubscriberOnceAndOnlyOfChanges) {
  struct Screen : Object {
    // Reads the property again during the call: the pair 150, 150 shows that the new value is
    // stored before subscribers are told.
    void show(int value) { shown.emplace_back(value, gold->Value()); }
    std::vector<std::pair<int, int>> shown;
    ZVFramework::ZVIntProperty* gold = nullptr;
  } screen;
  ZVFramework::ZVIntProperty gold{100};
  screen.gold = &gold;
  const Delegate<void(int)> show(&screen, &Screen::show);
  gold.Subscribe(show);
  gold.Subscribe(show);
  // Equal to the starting value, so nobody is told.
  gold.Value(100);
  gold.Value(150);
  EXPECT_EQ(screen.shown, (std::vector<std::pair<int, int>>{{150, 150}}));
  // Drops the subscriber, so the change to 1 goes unheard.
  gold.Reset();
  gold.Value(1);
  EXPECT_EQ(screen.shown.size(), 1u);
}

TEST(EventBus, HoldsEachListenerOnceForEachName) {
  struct Listener : Object, ZVTools::IEventMessage {
    void OnEventReceived(const std::string& evtName, const Value& args) override {
      heard.push_back(evtName + args.text());
    }
    Calls heard;
  } listener;
  ZVTools::ZVEventManager& bus = *ZVTools::ZVEventManager::Instance();
  EXPECT_FALSE(bus.RemoveEvent("UpStar", &listener));
  EXPECT_TRUE(bus.AddEvent("UpStar", &listener));
  EXPECT_FALSE(bus.AddEvent("UpStar", &listener));
  bus.DispatchEvent("UpStar", 3);
  bus.DispatchEvent("Compound", 4);
  // The bus is shared and outlives this local listener, so it must be taken out before the test
  // ends.
  EXPECT_TRUE(bus.RemoveEvent("UpStar", &listener));
  bus.DispatchEvent("UpStar", 5);
  EXPECT_EQ(listener.heard, Calls{"UpStar3"});
}
