// The first peer that a game asks: it tells where all others are. Beside it lie the files that the
// game reads before its login.
#include <httplib.h>

#include "backend/Peers.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"

static json gateway(const Server& server) {
  json reply = {{"code", 0},
                {"snsUrl", server.address("run.php")},
                {"gameConfigUrl", server.address("load_config_new.php?key=keys")},
                {"announceUrl", server.address("notices.xml")},
                {"versionCheckUrl", server.address("version.xml")},
                {"agreementUrl", server.address("agreement")},
                {"email_url", server.address("email")}};
  // Without a socket port the reply has neither of these two keys.
  if (server.socketPort) {
    reply["socketIp"] = "127.0.0.1";
    reply["socketPort"] = server.socketPort;
  }
  // A file that holds no object changes nothing. Otherwise its top-level keys win over those
  // above: {"code": 5} would replace the 0, and new keys are added.
  if (const json further = server.sample("gateway.json"); further.is_object()) {
    reply.update(further);
  }
  return reply;
}

// The handlers keep a reference to the server, so it must live as long as they can be called. They
// read their files at each request, so a changed file counts without a restart.
void serveGateway(httplib::Server& web, Server& server) {
  web.Post("/", [&server](const httplib::Request&, httplib::Response& reply) {
    reply.set_content(gateway(server).dump(), "application/json");
  });
  web.Post("/agreement", [&server](const httplib::Request&, httplib::Response& reply) {
    // A file that cannot be read counts as empty text: the reply then still has code 0, with the
    // MD5 of nothing.
    const std::string text = Files::read(server.game + "/agreement.xml").value_or("");
    const json found = {
        {"code", 0}, {"url", server.address("agreement.xml")}, {"md5", codec::md5Text(text)}};
    reply.set_content(found.dump(), "application/json");
  });
  // The account servers of channels answer here what replies.json says.
  web.Post("/account", [&server](const httplib::Request&, httplib::Response& reply) {
    // value() throws on anything but an object, hence the test; an object without "account" gives
    // the refusal too.
    const json prepared = server.sample("replies.json");
    const json refused = {{"code", 1}, {"error_desc", "This server keeps no accounts."}};
    reply.set_content((prepared.is_object() ? prepared.value("account", refused) : refused).dump(),
                      "application/json");
  });
  for (const std::string name : {"notices.xml", "version.xml", "agreement.xml", "gamedata"}) {
    // The name is copied, since the loop's own ends with each round.
    web.Get("/" + name, [&server, name](const httplib::Request&, httplib::Response& reply) {
      const auto text = Files::read(server.game + "/" + name);
      reply.status = text ? 200 : 404;
      reply.set_content(text.value_or(""), "application/xml");
    });
  }
}
