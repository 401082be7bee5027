/*
 * Runs the download queue against a local peer that sends back the request's method and body. A
 * listener writes down its entry's argument with the text it got, so a single list shows which
 * entries were answered, how and in what order. The frame loop has to be driven until the queue's
 * runner object is gone from the scene.
 */
#include <gtest/gtest.h>

#include "core/files/FileDownloadManager.h"
#include "engine/object/Scene.h"
#include "engine/time/FrameLoop.h"
#include "engine/web/Form.h"
#include "tests/engine/web/Peer.h"

using ZVTools::FileDownloadManager;

namespace {

struct Listener : Object, ZVTools::IFileDownload {
  void OnFileDownloadFinished(const std::string&, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override {
    heard.push_back(args.text() + ":" + text.value_or("failed"));
    EXPECT_EQ(text, bts);
    // Emptied before the call, so the action runs for the first answer only.
    if (then) std::exchange(then, nullptr)();
  }
  std::vector<std::string> heard;
  std::function<void()> then;
};

// Answers with the first letter of the method and the body sent; /missing does not exist.
void answer(Peer::Link& link) {
  const std::string request = readRequest(link);
  // Without a match find gives npos, the largest position, so just a path in the request line
  // counts.
  const bool missing = request.find(" /missing") < request.find("\r\n");
  // Four characters include the blank after GET and PUT, hence "PUT bytes" but "POSTorder=7".
  reply(link, missing ? "404 Not Found" : "200 OK",
        request.substr(0, 4) + request.substr(request.find("\r\n\r\n") + 4));
}

bool drained() { return !Scene::find("FileDownloadRunner"); }

}  // namespace

TEST(FileDownloads, EachEntryOfTheQueueHasItsOwnListenerAndContent) {
  Peer server(answer);
  const std::string address = server.address("/file");
  FileDownloadManager& downloads = *FileDownloadManager::Instance();
  Listener listener;
  auto gone = std::make_unique<Listener>();
  const auto form = std::make_shared<Form>();
  form->add("order", 7);
  downloads.AddFile(address, &listener, "get");
  downloads.AddFile("", &listener, "no address");
  downloads.AddFile(address, gone.get(), "gone");
  downloads.AddFile(address, form, &listener, "form");
  downloads.AddFile(server.address("/dropped"), &listener, "dropped");
  downloads.AddFile(address, "bytes", &listener, "put");
  // Runs within the first answer, while the other entries still wait: one listener dies, one entry
  // is withdrawn and one is added at the end.
  listener.then = [&] {
    gone = nullptr;
    downloads.DeleteFile(server.address("/dropped"));
    downloads.AddFile(address, &listener, "late");
  };
  ASSERT_TRUE(FrameLoop::runUntil(drained, 10));
  const std::vector<std::string> expected = {"get:GET ", "form:POSTorder=7", "put:PUT bytes",
                                             "late:GET "};
  EXPECT_EQ(listener.heard, expected);
}

TEST(FileDownloads, EveryFailedAttemptIsToldAndTheQueueGoesOn) {
  Peer server(answer);
  FileDownloadManager& downloads = *FileDownloadManager::Instance();
  Listener often, once, after;
  downloads.AddFile(server.address("/missing"), &often, "5");
  // The last argument allows a single attempt; the entry above, without it, is told of five
  // failures.
  downloads.AddFile(server.address("/missing"), nullptr, std::nullopt, &once, "1", 1);
  downloads.AddFile(server.address("/there"), &after, "x");
  ASSERT_TRUE(FrameLoop::runUntil(drained, 10));
  EXPECT_EQ(often.heard, std::vector<std::string>(5, "5:failed"));
  EXPECT_EQ(once.heard, std::vector<std::string>{"1:failed"});
  EXPECT_EQ(after.heard, std::vector<std::string>{"x:GET "});
}
