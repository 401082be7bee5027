// A small local server that stands in for all peers of the game, so that it can be played without
// any of them. It answers on this machine only. Each peer is a file of its own, which adds its
// addresses to the web server here.
#include <fcntl.h>
#include <httplib.h>
#include <poll.h>
#include <sys/file.h>

#include <csignal>
#include <filesystem>
#include <thread>

#include "backend/GameServer.h"
#include "backend/Gate.h"
#include "backend/Misbehaviour.h"
#include "backend/Peers.h"
#include "backend/Rivals.h"
#include "engine/store/Files.h"

namespace {

constexpr const char* usage =
    "backend --port NUMBER --data FOLDER [--game FOLDER] [--misbehave WORDS] [--developers]\n"
    "        [--until-closed]\n"
    "\n"
    "--port 0 takes a free port. The port is printed once it answers. --data is where the players\n"
    "are kept, --game the sample game data. --misbehave answers badly, as Misbehaviour.h tells:\n"
    "\"late every 3\". --developers takes what only developers ask for: changes to the bases of "
    "the\n"
    "computer, free items, and requests to /misbehave, /notice, /debug and /clock.\n"
    "--until-closed ends once nobody could read its port any more, and not by a signal.\n";

struct Options {
  int port = 0;  // 0: a free one
  std::string data;
  std::string game;  // the sample game data; empty for what comes with this program
  std::string misbehave = "well";
  bool developers = false, untilClosed = false;
};

std::optional<Options> read(const std::vector<std::string>& arguments) {
  Options options;
  const std::map<std::string, std::string*> texts = {
      {"--data", &options.data}, {"--game", &options.game}, {"--misbehave", &options.misbehave}};
  const std::map<std::string, bool*> switches = {{"--developers", &options.developers},
                                                 {"--until-closed", &options.untilClosed}};
  for (auto word = arguments.begin(); word != arguments.end(); ++word) {
    if (const auto flag = switches.find(*word); flag != switches.end()) {
      *flag->second = true;
      continue;
    }
    const auto text = texts.find(*word);
    if (std::next(word) == arguments.end()) return std::nullopt;
    if (text != texts.end()) {
      *text->second = *++word;
    } else if (*word != "--port" || !text::parse(*++word, options.port)) {
      return std::nullopt;
    }
  }
  const bool whole = !options.data.empty() && options.port >= 0 && options.port < 65536;
  return whole ? std::optional(options) : std::nullopt;
}

// Whoever starts this program names folders from where he is. The game's own files lie in the
// folder of the project, which has this program in its "build". False when there are none.
bool goHome(Options& options) {
  namespace fs = std::filesystem;
  options.data = fs::absolute(options.data);
  options.game = options.game.empty() ? "backend/data" : fs::absolute(options.game).string();
  fs::current_path(fs::read_symlink("/proc/self/exe").parent_path().parent_path());
  for (const std::string& needed :
       {options.game + "/new_player.json", std::string("assets/data/LevelSaveData.json")}) {
    if (Files::exists(needed)) continue;
    Log::error("{} is missing; this program needs the game's data", fs::absolute(needed).string());
    return false;
  }
  return true;
}

// By hand and from tests: to answer badly, and to live some seconds later.
void serveDevelopers(httplib::Server& web, Misbehaviour& misbehaviour) {
  web.Post("/misbehave", [&](const httplib::Request& request, httplib::Response& reply) {
    if (!misbehaviour.tell(request.body)) reply.status = 400;
  });
  web.Post("/clock", [](const httplib::Request& request, httplib::Response& reply) {
    int seconds = 0;
    if (text::parse(request.body, seconds) && seconds >= 0) {
      moveClock(seconds);
    } else {
      reply.status = 400;
    }
  });
}

void serveHealth(httplib::Server& web) {
  web.Get("/health", [](const httplib::Request&, httplib::Response& reply) {
    reply.set_content(R"({"status": "ok", "standIn": true})", "application/json");
  });
}

void serve(httplib::Server& web, Server& server, Misbehaviour& misbehaviour) {
  web.set_tcp_nodelay(true);  // replies leave at once: a login asks for fifty tables
  serveHealth(web);
  serveGateway(web, server);
  serveOperations(web, server);
  serveTables(web, server);
  serveComputers(web, server);
  serveOrders(web, server);
  serveAccounts(web, server);
  serveReplays(web, server);
  serveReceivers(web, server);
  misbehaviour.install(web);
  if (server.developers) serveDevelopers(web, misbehaviour);
  web.set_pre_routing_handler([&](const httplib::Request& request, httplib::Response& reply) {
    if (!gate::lets(request)) {
      reply.status = 403;
      return httplib::Server::HandlerResponse::Handled;
    }
    misbehaviour.begin(request.path);
    return httplib::Server::HandlerResponse::Unhandled;
  });
}

// The end signals are for whoever waits for them, not for the threads of the servers.
sigset_t holdEndSignals() {
  sigset_t ends;
  sigemptyset(&ends);
  sigaddset(&ends, SIGTERM);
  sigaddset(&ends, SIGINT);
  pthread_sigmask(SIG_BLOCK, &ends, nullptr);
  return ends;
}

// When a machine shuts down or a terminal is closed, all its programs hear of it at once. A game
// then still has something to tell, and holds the pipe open in which its port was told.
void awaitClosed() {
  std::signal(SIGHUP, SIG_IGN);
  pollfd output{STDOUT_FILENO, 0, 0};
  while (poll(&output, 1, -1) < 1) {
  }
}

// Two servers would write over each other's players. The lock ends with this program.
bool isAlone(const std::string& folder) {
  const int lock = open((folder + "/lock").c_str(), O_CREAT | O_RDWR | O_CLOEXEC, 0600);
  return lock < 0 || flock(lock, LOCK_EX | LOCK_NB) == 0;
}

// The port in use, or -1.
int bind(httplib::Server& web, int wanted) {
  // The library's own choice would let two servers share a port.
  web.set_socket_options([](int socket) {
    const int yes = 1;
    setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof(yes));
  });
  const std::string host = "127.0.0.1";
  if (wanted == 0) return web.bind_to_any_port(host);
  return web.bind_to_port(host, wanted) ? wanted : -1;
}

}  // namespace

int main(int count, char** arguments) try {
  std::optional<Options> options = read({arguments + 1, arguments + count});
  Misbehaviour misbehaviour;
  if (!options || !misbehaviour.tell(options->misbehave)) {
    std::fputs(usage, stderr);
    return 2;
  }
  if (!goHome(*options) || !Files::makeFolder(options->data)) return 1;
  if (!isAlone(options->data)) {
    Log::error("another server keeps its players in {}; end it, or choose another folder",
               options->data);
    return 1;
  }
  const sigset_t ends = holdEndSignals();

  Server server(options->game, options->data, options->developers);
  const std::unique_ptr<httplib::Server> opened = gate::webServer();
  httplib::Server& web = *opened;
  serve(web, server, misbehaviour);
  const std::unique_ptr<GameServer> game = serveGame(web, server);

  const int port = server.port = bind(web, options->port);
  if (port < 0) {
    Log::error("port {} is taken; choose another one, or 0 for any that is free", options->port);
    return 1;
  }
  Log::info("Stand-in for the game's servers on port {}, data in {}", port, options->data);
  std::thread serving([&] { web.listen_after_bind(); });
  while (!web.is_running()) std::this_thread::yield();
  std::printf("%d\n", port);  // whoever has started it can wait for this
  std::fflush(stdout);
  std::optional<Rivals> rivals(server);

  int signal = 0;
  options->untilClosed ? awaitClosed() : void(sigwait(&ends, &signal));
  rivals.reset();
  misbehaviour.end();
  web.stop();
  serving.join();
  Log::info("The stand-in has ended");
} catch (const std::exception& wrong) {
  Log::error("{}", wrong.what());
  return 1;
}
