// The peers. Each adds its addresses to the web server.
#pragma once

#include "backend/Server.h"

namespace httplib {
class Server;
}
class GameServer;

void serveGateway(httplib::Server& web, Server& server);  // where everything is; version, notices
void serveOperations(httplib::Server& web, Server& server);  // the one address of the backend
void serveTables(httplib::Server& web, Server& server);      // configuration tables and their index
void serveComputers(httplib::Server& web, Server& server);   // tells which players are none
void serveOrders(httplib::Server& web, Server& server);      // payments that cost nothing
void serveAccounts(httplib::Server& web, Server& server);    // proves e-mail accounts
void serveReplays(httplib::Server& web, Server& server);     // records of championship battles
void serveReceivers(httplib::Server& web, Server& server);   // statistics and logs of games
std::unique_ptr<GameServer> serveGame(httplib::Server& web, Server& server);  // on TCP
