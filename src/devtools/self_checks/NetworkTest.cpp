/*
 * Starts two GET requests as routines on the script manager. Neither waits for the other, so the
 * replies can be logged in either order. An empty error text is taken as success.
 */
#include "devtools/self_checks/NetworkTest.h"

#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "scripting/AppConst.h"
#include "scripting/SkrelManager.h"

namespace SkrelFramework {

DESCRIBE(NetworkTest) { FUNCTIONS(Test); }

void NetworkTest::Test() {
  SkrelManager* const runner = SkrelManager::Instance();
  runner->run(LaterOpenWeb("https://example.com/"));
  runner->run(LaterOpenWeb(*AppConst::WebUrl + "files.txt"));
}

// The address is taken by value because the routine goes on after Test has returned, when a
// reference to the joined text would dangle.
Routine NetworkTest::LaterOpenWeb(std::string url) {
  Log::error("start open {}", url);
  const auto web = WebRequest::get(url);
  web->send();
  co_await web->finished();
  Log::error("web received!");
  Log::error("{} {}", web->error().empty() ? "respone" : "err",
             web->error().empty() ? web->text() : web->error());
}

}  // namespace SkrelFramework
