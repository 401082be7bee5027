// Messages between scene objects: who hears them in which state, and when.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/objects/QELRandom.h"
#include "game/objects/QELStateMachine.h"
#include "tests/game/HomeScene.h"

// Writes down what it hears as "state:message" and handles none of it.
class Listener : public QELObject {
 public:
  std::string heard;
  std::function<void()> onMessage;

  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& /*data*/) override {}
  Vec3 GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) override { return {}; }
  std::string takeHeard() { return std::exchange(heard, ""); }
  DESCRIBED(Listener)
};
DESCRIBE(Listener, QELObject) {}

class ListeningMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override {
    auto& listener = *get<Listener>();
    if (!listener.heard.empty()) listener.heard += " ";
    listener.heard += fmt::format("{}:{}", int(state), int(message->messageID));
    // Called through a copy, because the callback may clear onMessage while it runs.
    if (const auto told = listener.onMessage) told();
    // Not handled, so the message goes on to the global state, number 0, and is heard a second
    // time.
    return false;
  }
  DESCRIBED(ListeningMachine)
};
DESCRIBE(ListeningMachine, QELStateMachine) {}

namespace {

// Two listeners with the numbers 1 and 2, by which messages name their receiver. They are made
// after HomeScene's constructor, since object() enters them in a dictionary of home() for the
// router to find.
struct Messages : HomeScene {
  Listener& first = object(1);
  Listener& second = object(2);
  MessageRouter& router = *MessageRouter::instance();
  void steps(int count) { FrameLoop::frame(count * Clock::stepTime()); }
  Listener& object(int uid) {
    auto* made = Node::create("Listener")->add<Listener>();
    made->uID = uid;
    made->SetStateMachine(made->add<ListeningMachine>());
    home().GetDictFromType(BID_Hut, true)[uid] = made;
    return *made;
  }
};

TEST_F(Messages, AreHeardInTheStateOfTheReceiver) {
  first.State(STATE_Idle);
  router.SendMessage(MSG_ChangeState, 1, 2, 0);
  // No object has the number 77, so this one is not heard.
  router.SendMessage(MSG_ChangeState, 77, 2, 0);
  EXPECT_EQ(first.takeHeard(), "1:4 0:4") << "what the state leaves is offered to the global one";
  // A change is heard as 1 in the state that is left and as 0 in the one entered, here from 1 to
  // 2, and it is not repeated in the global state.
  router.SendSetStateMessage(STATE_Attack, 1, 2, 0);
  EXPECT_EQ(first.takeHeard(), "1:1 2:0");
  router.SendSetStateMessage(STATE_Weak, 1, 2, 0);
  EXPECT_EQ(first.takeHeard(), "2:1 18:0");
  // STATE_Weak got its entry message, but State() goes on naming the attack.
  EXPECT_EQ(first.State(), STATE_Attack);
  first.State(STATE_SPRING_Update);
  // In STATE_SPRING_Update a change to idle is refused, while one to STATE_Destroy goes through.
  router.SendSetStateMessage(STATE_Idle, 1, 2, 0);
  EXPECT_EQ(first.takeHeard(), "");
  router.SendSetStateMessage(STATE_Destroy, 1, 2, 0);
  EXPECT_EQ(first.takeHeard(), "15:1 4:0");
  router.SendMessage(MSG_ChangeState, 1, 2, 0);
  EXPECT_EQ(first.takeHeard(), "") << "the dead hear nothing";
}

TEST_F(Messages, ComeOnTheStepWhenTheyAreDue) {
  router.SendMessage(MSG_BoardcastDestroy, 1, 2, 0.06f);
  router.SendMessage(MSG_ShockBack, 1, 3, 0.02f);
  router.SendMessage(MSG_ReplayDestroy, 1, 2, 0.02f);
  EXPECT_EQ(first.takeHeard(), "");
  steps(1);
  // Both messages with a delay of 0.02 come on the first step. The object is in state 0, so 7 is
  // heard there and again as global; 9 is heard in state 12 instead.
  EXPECT_EQ(first.takeHeard(), "0:7 0:7 12:9");
  steps(1);
  EXPECT_EQ(first.takeHeard(), "");
  steps(1);
  EXPECT_EQ(first.takeHeard(), "0:6 0:6");
}

// A receiver that clears the list while it is delivered, and one that sends anew.
TEST_F(Messages, MayBeSentAndDroppedDuringTheirDelivery) {
  // Drops what sender 9 still has waiting, so of the three messages only the one from 8 is heard.
  first.onMessage = [&] { router.RemoveDelayedMessage(9); };
  second.onMessage = [&] {
    // Process() runs twice for this message, so without this line two would be sent. The one that
    // is sent comes on the next step, not in this delivery.
    second.onMessage = nullptr;
    router.SendMessage(MSG_Attack, 1, 2, 0.02f);
  };
  for (const int sender : {8, 9, 9}) router.SendMessage(MSG_ChangeState, 1, sender, 0.02f);
  router.SendMessage(MSG_ChangeState, 2, 8, 0.02f);
  steps(1);
  EXPECT_EQ(first.takeHeard(), "0:4 0:4");
  steps(1);
  EXPECT_EQ(first.takeHeard(), "0:5 0:5");
}

TEST(Random, RepeatsItsSequence) {
  QELRandom random;
  random.SetSeed(0);
  for (const int value : {38, 19, 38, 37}) EXPECT_EQ(random.Rand(), value);
  random.SetSeed(0);
  // Rand() gave these numbers modulo 100: 7719 became 19.
  for (const int value : {38, 7719, 21238, 2437}) EXPECT_EQ(random.Rand(0), value);
}

}  // namespace
