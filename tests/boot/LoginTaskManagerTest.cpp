// The chain of login steps: their order, pauses, progress and late answers.
#include <gtest/gtest.h>

#include "boot/login/LoginTaskManager.h"
#include "engine/time/FrameLoop.h"

namespace {

// Runs LoginTaskManager on steps that write into one shared string: a step adds its name when it
// starts and '-' when it is destroyed, while the callbacks add '.' for a finished step and '!' for
// the end of the chain. A test calls init, add and RunTasks in this order, then lets frames pass
// and finishes steps by hand.
struct Step : LoginTask {
  Step(std::string& seen, char name, float weight = 1)
      : LoginTask(weight), seen(seen), name(name) {}
  void StartTask(const OnTaskFinish& callback) override {
    LoginTask::StartTask(callback);
    seen += name;
  }
  void Destroy() override { seen += '-'; }

  std::string& seen;
  char name;
};

struct LoginChain : testing::Test {
  std::shared_ptr<Step> add(char name, float weight = 1) {
    const auto step = std::make_shared<Step>(seen, name, weight);
    runner->AddTask(step);
    return step;
  }
  void init() {
    runner->Init({Owner::always(), [this] { seen += '!'; }},
                 {Owner::always(), [this](const std::shared_ptr<LoginTask>&) {
                    seen += '.';
                    if (pausing) runner->Pause();
                  }});
  }
  void frames(int count) {
    while (count-- > 0) FrameLoop::frame(0.03);
  }
  // The manager outlives the fixture, while its callbacks and steps refer to the fixture's
  // members.
  void TearDown() override { runner->Clear(); }

  LoginTaskManager* runner = LoginTaskManager::Instance();
  std::string seen;
  bool pausing = false;
};

TEST_F(LoginChain, RunsOneStepAfterTheOtherAndTellsItsEnd) {
  init();
  const auto first = add('a', 1), second = add('b', 3);
  runner->RunTasks();
  // RunTasks starts nothing by itself; the first step waits for a frame.
  EXPECT_EQ(seen, "");
  frames(3);
  EXPECT_EQ(seen, "a");
  first->TaskFinished();
  EXPECT_EQ(seen, "a.");
  // Weights count, not steps: 1 of 1 + 3 is done.
  EXPECT_FLOAT_EQ(runner->percent(), 0.25f);
  frames(1);
  second->TaskFinished();
  EXPECT_EQ(seen, "a.b.");
  frames(6);
  EXPECT_EQ(seen, "a.b.!");
}

TEST_F(LoginChain, WaitsWhilePaused) {
  pausing = true;
  init();
  const auto first = add('a');
  add('b');
  runner->RunTasks();
  frames(1);
  first->TaskFinished();
  frames(5);
  EXPECT_EQ(seen, "a.");
  runner->Resume();
  frames(1);
  EXPECT_EQ(seen, "a.b");
}

TEST_F(LoginChain, IgnoresAnswersOfAnEarlierChain) {
  init();
  // Holding the pointer keeps the step alive after its chain is dropped.
  const auto old = add('a');
  runner->RunTasks();
  frames(1);
  init();
  add('b');
  add('c');
  runner->RunTasks();
  frames(1);
  old->TaskFinished();
  frames(3);
  EXPECT_EQ(seen, "a-b");
}

}  // namespace
