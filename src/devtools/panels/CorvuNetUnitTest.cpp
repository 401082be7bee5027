/*
 * Sends single posts, either to a given address or to the configured gateway, and writes the
 * outcome to the log. The two gateway routines share askGateway, which builds and sends the
 * request, and differ in what they log.
 */
#include "devtools/panels/CorvuNetUnitTest.h"

#include "boot/start/LuaGateway.h"
#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "net/requests/AssetsHelper.h"

using SkrelFramework::LuaGateway;
using ZVTools::ZVGdb;

namespace ZVTest {

DESCRIBE(CorvuNetUnitTest) {}

// The parameters are taken by value because the routine lives on after the call that made it, when
// references could be dangling.
Routine CorvuNetUnitTest::RequestWeb(std::string url, std::shared_ptr<Form> form) {
  const auto web = WebRequest::post(url, *form);
  web->send();
  co_await web->finished();
  if (web->failed()) ZVGdb::E(web->error());
  ZVGdb::E(web->text());
}

namespace {

// None, and a log line, when the game knows no gateway.
std::shared_ptr<WebRequest> askGateway() {
  const std::string& gateway = AssetsHelper::Instance()->SvConfig()->gateway;
  if (gateway.empty()) {
    ZVGdb::E("Gateway is empty!");
    return nullptr;
  }
  const auto web = WebRequest::post(gateway, *LuaGateway::GatewayForm());
  web->send();
  return web;
}

}  // namespace

Routine CorvuNetUnitTest::WwwLoadGameway() {
  const auto web = askGateway();
  // askGateway has already logged the reason, so the routine just ends.
  if (!web) co_return;
  co_await web->finished();
  ZVGdb::E(web->failed() ? web->error() : web->text());
}

Routine CorvuNetUnitTest::CorvuWebRequestLoadGameway() {
  const auto web = askGateway();
  if (!web) co_return;
  co_await web->finished();
  // There is no return here: after a failure the text and the done flag are logged as well.
  if (web->failed()) ZVGdb::E(web->error());
  ZVGdb::E(web->text() + ",isDone=" + text::boolean(web->done()));
}

}  // namespace ZVTest
