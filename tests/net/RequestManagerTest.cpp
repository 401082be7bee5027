// Managers that ask the backend for screens.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "net/requests/AbstractManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "ui/windows/UISingletonManager.h"

namespace asking {

// Two types without content of their own, since the manager finds an open request by its type.
struct Question : ZVSnsEvent {};
struct Other : ZVSnsEvent {};

struct Manager : AbstractManager {
  static Manager* Instance() { return Init<Manager>(); }
  // It notes when the manager itself reads a reply, to compare with the steps of the listeners.
  void Process(const std::shared_ptr<ZVSnsEvent>&) override { steps += "read "; }
  template <class T>
  std::shared_ptr<T> ask() {
    const auto evt = std::make_shared<T>();
    SendEvent(evt);
    return evt;
  }
  using AbstractManager::GetSendEvent;

  std::string steps;
  DESCRIBED(Manager)
};

}  // namespace asking

DESCRIBE(asking::Manager, AbstractManager) {}

using asking::Manager;

TEST(RequestManager, ReadsItsOwnRepliesAndTellsTheScreens) {
  // Without its holder the manager cannot be made, and the call gives null instead of failing.
  EXPECT_FALSE(Manager::Instance());
  UISingletonManager::Instance();  // holds the managers
  Manager* manager = Manager::Instance();
  ASSERT_TRUE(manager);
  EXPECT_EQ(Manager::Instance(), manager);

  std::string& steps = manager->steps;
  // It is declared before the other listener, which detaches it while a reply is being told.
  const ZVSnsEvent::SnsDlg second(Owner::always(), [&](const auto&) { steps += "2 "; });
  const ZVSnsEvent::SnsDlg first(Owner::always(), [&](const auto&) {
    steps += "1 ";
    manager->Detach(second);
  });
  manager->Attach(first);
  manager->Attach(second);
  // Attaching the same listener again has no effect: "1" appears once for each reply below.
  manager->Attach(first);

  // Two questions of one type are open at once. The later one is found first, and the earlier one
  // after that is answered.
  const auto early = manager->ask<asking::Question>(), late = manager->ask<asking::Question>();
  manager->ask<asking::Other>();
  EXPECT_EQ(manager->GetSendEvent<asking::Question>(), late);
  EXPECT_TRUE(manager->snsReceived(late));
  EXPECT_EQ(steps, "read 1 2 ");  // who leaves meanwhile still hears this one
  EXPECT_EQ(manager->GetSendEvent<asking::Question>(), early);
  // A reply that was already read, a null and one that was never asked are all accepted without a
  // step.
  EXPECT_TRUE(manager->snsReceived(late) && manager->snsReceived(nullptr) &&
              manager->snsReceived(std::make_shared<asking::Question>()));
  EXPECT_EQ(steps, "read 1 2 ");
  manager->snsReceived(early);
  EXPECT_EQ(steps, "read 1 2 read 1 ");

  manager->destroyNow();
  // After the end of the manager, the next call makes a new one.
  EXPECT_NE(Manager::Instance(), nullptr);
}
