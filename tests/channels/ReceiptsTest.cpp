// Receipts of purchases on iOS: the store's answers are the only proof that something was paid.
#include <gtest/gtest.h>

#include "channels/ios/AppleserverManager.h"
#include "channels/ios/IosStorekitDownload.h"
#include "channels/platform/ChannelSettings.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/FrameLoop.h"
#include "engine/web/Form.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

using namespace QuvSP;

namespace {

// Checks receipts against a local peer that plays both the online store and the sandbox. A test
// sets the two answers, hands in receipts and reads the results as one text, while `asked` shows
// which service was asked and how often. The last test sends a receipt to a service through
// another class, which has to deliver the answer a single time.
const std::string bought = R"({"status": 0, "receipt": {"in_app": [{"product_id": "gems"}]}})";

struct Receipts : testing::Test {
  void SetUp() override {
    Files::application("assets");
    auto& settings = *Resources::load<ChannelSettings>("ChannelSettings");
    settings.receiptUrl = store.address("/online");
    settings.receiptSandboxUrl = store.address("/sandbox");
    start();
  }
  // As a new run of the program does.
  void start() {
    // The new checker knows nothing of the receipts the old one has checked, so the same receipt
    // leads to a request again.
    if (checker) checker->node().destroy();
    checker = Node::create("Receipts")->add<AppleserverManager>();
  }
  void check(const std::string& receipt, bool refresh = false) {
    const auto tell = [this](CheckedSk result, const std::string& checked) {
      results += checked + "=" + enumText(result) + " ";
    };
    checker->ValidateReceipt(receipt, {Owner::always(), tell}, refresh);
  }
  // Waits for the first result and then half a second more, so that later or repeated results are
  // in the text too. Reading empties it.
  std::string told() {
    FrameLoop::runUntil([&] { return !results.empty(); });
    FrameLoop::run(0.5);
    return std::exchange(results, "");
  }

  Ref<AppleserverManager> checker;
  std::string results, online = bought, sandbox = bought;
  std::vector<std::string> asked;
  // Declared last and so destroyed first, while the strings its handler uses still exist.
  Peer store{[this](Peer::Link& link) {
    const std::string request = readRequest(link);
    const bool isSandbox = request.starts_with("POST /sandbox");
    asked.push_back((isSandbox ? "sandbox" : "online") +
                    request.substr(request.find("\r\n\r\n") + 4));
    const std::string& answer = isSandbox ? sandbox : online;
    // An empty answer plays a service that is busy.
    reply(link, answer.empty() ? "503 Busy" : "200 OK", answer);
  }};
};

TEST_F(Receipts, AreWorthWhatTheStoreAnswers) {
  const Provoked errors({"counts as not paid"});
  // A clear answer settles the matter with one request, and 21007 sends the receipt on to the
  // sandbox. An answer without a status, one that is not JSON and a busy service are tried five
  // times before the result is "Failed".
  const struct {
    std::string online, result;
    std::size_t requests;
  } cases[] = {{bought, "Success", 1},
               {R"({"status": 21007})", "Success", 2},  // the sandbox knows it
               {R"({"status": 0, "receipt": {"in_app": []}})", "InAppIsEmpty", 1},
               {R"({"status": 21003})", "None", 1},
               {R"({"receipt": {"in_app": [{"product_id": "gems"}]}})", "Failed", 5},
               {"<html>", "Failed", 5},
               {"", "Failed", 5}};
  for (const auto& [answer, result, requests] : cases) {
    start();
    online = answer;
    asked.clear();
    check("r1");
    EXPECT_EQ(told(), "r1=" + result + " ") << answer;
    EXPECT_EQ(asked.size(), requests) << answer;
    EXPECT_EQ(asked.front(), R"(online{"receipt-data":"r1"})");
  }
}

TEST_F(Receipts, AreCheckedInTurnAndAgainAfterAFailure) {
  online = "";
  check("r1");
  FrameLoop::run(0.1);
  // The first checker goes while its request is still failing. Its callback must not report as
  // well, or r1 would appear twice.
  start();  // before the answer was there
  online = bought;
  check("r1");
  FrameLoop::run(0.01);
  check("r2");
  EXPECT_EQ(told(), "r1=Success r2=Success ");
  asked.clear();
  check("r1");  // is known now
  // The result is there before any frame has run, so no request was needed.
  EXPECT_EQ(results, "r1=Success ");
  check("r3");
  check("r1", true);
  // Drops the immediate answer, so that the next text holds only what came from requests: one for
  // r3 and one for the forced repeat of r1.
  results.clear();
  EXPECT_EQ(told(), "r3=Success r1=Success ");
  EXPECT_EQ(asked.size(), 2u);
}

TEST_F(Receipts, ReachTheGameServiceOnce) {
  std::string delivered;
  const auto take = [&](const std::string& text, const std::string& transaction) {
    delivered += transaction + "=" + text + " ";
  };
  online = "";
  IosStorekitDownload& post = *IosStorekitDownload::Instance();
  post.Init({Owner::always(), take});
  const auto form = std::make_shared<Form>();
  form->add("receipt", "r1");
  post.AddFile(store.address("/online"), form, "t1");
  // Two requests have failed by now and nothing may be delivered. Once the service answers, the
  // post gets through without being added again.
  FrameLoop::runUntil([&] { return asked.size() == 2; });
  EXPECT_EQ(delivered, "");
  online = "ok";
  FrameLoop::run(2);
  EXPECT_EQ(delivered, "t1=ok ");
}

}  // namespace
